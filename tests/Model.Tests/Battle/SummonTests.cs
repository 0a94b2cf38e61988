/*
 * Plays out summons in a running battle: a unit that calls another, a unit that turns into
 * another, and summons set off by a death. Each test builds its own field and writes the soldier's
 * file before Begin, then deploys cards 11 and 12 and lets time pass. The results are read from
 * the units on the field, because summoned bodies join the same list as deployed ones.
 */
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
        // The offset of 50 is met only roughly, hence the tolerance.
        Assert.Equal(soldier.m_UnitDataGame.m_RespawnPosX + 50, wolf.m_UnitDataGame.m_RespawnPosX, tolerance: 20);
        Assert.Equal((soldier.m_UnitDataGame.m_GameUnitUID, ZVM_TEAM_TYPE.NTT_A1), (wolf.GetMasterUnitGameUID(), wolf.GetTeam()));
        // The side has no leader, and the summon no id.
        Assert.Equal(0, wolf.GetTeamData()!.m_LeaderUnitUID);
        Assert.False(field.Game.m_GameRecord.GetUnitHp2(wolf.m_UnitDataGame.m_GameUnitUID)!.isLeader);

        // Half health makes it visible that the successor takes over the rate and not full health.
        soldier.SetHPRate(0.5f);
        soldier.StateChange("CHANGE", bForceChange: true, bImmediate: true);
        // The change is due at 0.25 seconds, so half a second is enough to pass it.
        field.Run(0.5f);
        Assert.Null(field.Find(BattleField.Soldier));
        // The boss is a SHIP as well and has to be left out to find the successor.
        var successor = Assert.Single(field.Game.m_listZVMUnit, unit => unit.m_UnitData!.m_UnitID == BattleField.Ship && !unit.IsBoss());
        Assert.Equal(0.5f, successor.GetHPRate(), tolerance: 0.01f);
        // The card stays in play with its successor.
        Assert.False(field.Game.IsGameUnitAllDie(11));
    }

    [Fact]
    public void A_summon_called_by_a_death_is_not_called_back_by_its_own()
    {
        using var field = new BattleField("", "m_BossUnitStrID='SHIP'");
        // The mark must outlive the test, since the death event fires only for units carrying it.
        // The soldier spreads it over 5000, across its own team, and renews it every half second.
        field.Tables.LoadBuffs("{m_BuffID=5, m_BuffStrID='MARK', m_bUnitDieEvent=true, m_fLifeTime=100}");
        field.Tables["SOLDIER"] = """
            ZVMUnitTemplet = { BASE_UNIT_STR_ID='BASE',
                m_listStaticBuffData={ {m_BuffStrID='MARK', m_fRange=5000, m_bMyTeam=true, m_fRebuffTime=0.5} },
                m_listBuffUnitDieEvent={ {m_BuffStrID='MARK', m_listZVMEventRespawn={ {m_UnitStrID='WOLF', m_bMaxCountReRespawn=true, m_MaxCount=1} }} },
            }
            """;
        field.Begin(soldiers: 2);
        field.Play();
        // Enough to pay for both cards without waiting.
        field.TeamA.m_fRespawnCost = 10;
        field.Deploy(11);
        field.Run(1);
        field.Deploy(12);
        // Leaves time for the second soldier to land and for the marks to spread before it dies.
        field.Run(2);
        field.Game.m_listZVMUnit.Last(unit => unit.m_UnitData!.m_UnitUID == 12).EventDie(bImmediate: false);

        // Each that falls calls the other, until that one is falling too.
        List<ZVMUnit> wolves = [];
        // Each round waits for new wolves and then kills those present. If a wolf's death could
        // call back the one it came from, fresh wolves would keep appearing.
        for (var round = 0; round < 3; round++)
        {
            field.Run(1.5f);
            wolves = [.. field.Game.m_listZVMUnit.Where(unit => unit.m_UnitData!.m_UnitID == BattleField.Wolf)];
            wolves.ForEach(wolf => wolf.EventDie(bImmediate: false));
        }

        field.Run(0.1f);
        Assert.Equal(2, wolves.Count);
        // An empty list would prove nothing, so it counts as a failure; both wolves must still be
        // there and none may have been called anew.
        Assert.All(wolves, wolf => Assert.True(wolf.IsDyingOrDie()), throwIfEmpty: true);
    }
}
