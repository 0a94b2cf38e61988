namespace Veltrane.Model.Tests;

public sealed class SummonTests
{
    [Fact]
    public void A_unit_calls_others_and_changes_into_them()
    {
        using var field = new BattleField("", "m_BossUnitStrID='SHIP'");
        field.Tables["SOLDIER"] = """
            ZVMUnitTemplet = { BASE_UNIT_STR_ID='BASE', m_dicZVMUnitState={
                {m_StateName='USN_START', m_ZVM_UNIT_STATE_TYPE='NUST_START', m_AnimName='SECOND', m_AnimEndChangeState='USN_ASTAND',
                    m_listZVMEventRespawn={ {m_UnitStrID='WOLF', m_fOffsetX=50, m_MaxCount=2, m_fEventTime=0.25} }},
                {m_StateName='CHANGE', m_ZVM_UNIT_STATE_TYPE='NUST_SKILL', m_ZVM_SKILL_TYPE='NST_SKILL', m_SuperArmorLevel='NSAL_NO', m_AnimName='SECOND',
                    m_ZVMEventUnitChange={m_UnitStrID='SHIP', m_fEventTime=0.25}},
            } }
            """;
        field.Begin();
        field.Play();
        field.Deploy(11);
        Assert.True(field.RunUntil(() => field.Find(BattleField.Wolf) is not null, seconds: 3));
        var (soldier, wolf) = (field.Find(BattleField.Soldier)!, field.Find(BattleField.Wolf)!);
        Assert.Equal(soldier.m_UnitDataGame.m_RespawnPosX + 50, wolf.m_UnitDataGame.m_RespawnPosX, tolerance: 20);
        Assert.Equal((soldier.m_UnitDataGame.m_GameUnitUID, ZVM_TEAM_TYPE.NTT_A1), (wolf.GetMasterUnitGameUID(), wolf.GetTeam()));
        // The side has no leader, and the summon no id.
        Assert.Equal(0, wolf.GetTeamData()!.m_LeaderUnitUID);
        Assert.False(field.Game.m_GameRecord.GetUnitHp2(wolf.m_UnitDataGame.m_GameUnitUID)!.isLeader);

        soldier.SetHPRate(0.5f);
        soldier.StateChange("CHANGE", bForceChange: true, bImmediate: true);
        field.Run(0.5f);
        Assert.Null(field.Find(BattleField.Soldier));
        var successor = Assert.Single(field.Game.m_listZVMUnit, unit => unit.m_UnitData!.m_UnitID == BattleField.Ship && !unit.IsBoss());
        Assert.Equal(0.5f, successor.GetHPRate(), tolerance: 0.01f);
        // The card stays in play with its successor.
        Assert.False(field.Game.IsGameUnitAllDie(11));
    }
}
