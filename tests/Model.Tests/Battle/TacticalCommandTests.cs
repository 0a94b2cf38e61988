/*
 * Checks a team's tactical commands in a running battle: what a use costs, whom its buff reaches,
 * and how deployments earn a combo command. Begin must come first: it loads the buff that the
 * commands name, registers the command in a static container and starts the battle with the
 * command's data in team A's list. The tests then send requests or deploy units, and read the
 * outcome from the team, the ack and the recorded events. The data object that Begin returns is
 * shared with the battle, so both sides see a change to it.
 */
namespace Veltrane.Model.Tests;

public sealed class TacticalCommandTests : IDisposable
{
    /// <summary>
    /// The boss and the WOLF give the enemy side a unit that must stay free of the buff and one
    /// that must take it.
    /// </summary>
    readonly BattleField field = new("", "m_BossUnitStrID='SHIP', m_listDungeonUnitRespawnB={ {m_UnitStrID='WOLF'} }");

    public void Dispose()
    {
        // The container is static, so the command would otherwise outlive this test.
        ZVMTempletContainer<ZVMTacticalCommandTemplet>.Drop();
        field.Dispose();
    }

    [Fact]
    public void A_command_costs_more_each_time_and_spares_bosses()
    {
        var data = Begin(
            new()
            {
                m_TCID = 5,
                m_ZVM_TACTICAL_COMMAND_TYPE = ZVM_TACTICAL_COMMAND_TYPE.NTCT_ACTIVE,
                m_StartCost = 2,
                m_CostAdd = 3,
                m_fCoolTime = 10,
                m_lstBuffStrID_Enemy = { "WEAK" },
            }
        );
        field.Run(1);
        // Set after the second has run, so that the sums below start from exactly 6.
        field.TeamA.m_fRespawnCost = 6;
        var ack = new ZVMPacket_GAME_TACTICAL_COMMAND_ACK();
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, Use(5));
        // The first use takes the start cost alone: 6 - 2 = 4.
        Assert.Equal(
            (4f, 10f, 1),
            (field.TeamA.m_fRespawnCost, ack.cTacticalCommandData!.m_fCoolTimeNow, ack.cTacticalCommandData.m_UseCount)
        );
        Assert.True(field.Find(BattleField.Wolf)!.IsBuffLive(7));
        Assert.DoesNotContain(field.Game.m_listZVMUnit, unit => unit.IsBoss() && unit.m_UnitFrameData.m_dicBuffData.Count > 0);

        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_TACTICAL_COMMAND_INVALID_TC, Use(6));
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_TACTICAL_COMMAND_NO_COST, Use(5));
        // With the cooldown cleared, cost alone stands in the way: the second use needs 2 + 3 = 5
        // and the team has 4.
        data.m_fCoolTimeNow = 0;
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_TACTICAL_COMMAND_NO_COST, Use(5));
        Assert.Equal((4f, 1), (field.TeamA.m_fRespawnCost, data.m_UseCount));

        // The ack is shared by the calls, so its contents belong to the latest one.
        ZVM_ERROR_CODE Use(short id) => field.Game.OnRecv(new ZVMPacket_GAME_TACTICAL_COMMAND_REQ { TCID = id }, ack, ZVM_TEAM_TYPE.NTT_A1);
    }

    [Fact]
    public void The_right_deployments_earn_a_command()
    {
        var combo = new ZVMTacticalCombo { m_ZVM_TACTICAL_COMBO_TYPE = ZVM_TACTICAL_COMBO_TYPE.NTCBT_RESPAWN_COST, m_ValueInt = 2 };
        Begin(
            new()
            {
                m_TCID = 5,
                m_ZVM_TACTICAL_COMMAND_TYPE = ZVM_TACTICAL_COMMAND_TYPE.NTCT_COMBO,
                m_listComboType = { combo, combo },
                m_fComboResetCoolTime = 3,
                m_fCoolTime = 20,
                m_lstBuffStrID_Enemy = { "WEAK" },
            }
        );
        // The wait of 4 after the first deployment outlasts the reset time of 3, so that step is
        // lost. The second deployment starts over, and the third follows within 1 second and
        // completes the pair. The cost is refilled to 10 each time so that no deployment fails for
        // want of it.
        foreach (var (unit, wait) in new[] { (11, 4), (12, 1), (13, 1) })
        {
            field.TeamA.m_fRespawnCost = 10;
            Assert.Equal(ZVM_ERROR_CODE.NEC_OK, field.Deploy(unit));
            field.Run(wait);
        }

        Assert.True(field.RunUntil(() => field.Find(BattleField.Wolf)?.IsBuffLive(7) == true, seconds: 3));
        field.Run(0.5f);
        var events = field
            .Game.Records.SelectMany(one => one.m_ZVMGameSyncData_GameEvent)
            .Select(one => $"{one.m_ZVM_GAME_EVENT_TYPE} {one.m_fValue}");
        // The completing deployment shows up as the skill's success, not as a third combo success.
        Assert.Equal(
            [
                "NGET_TC_COMBO_SUCCESS 1",
                "NGET_TC_COMBO_FAIL 0",
                "NGET_TC_COMBO_SUCCESS 1",
                "NGET_TC_COMBO_SKILL_SUCCESS 0",
                "NGET_TC_COMBO_SKILL_REAL_APPLY_AFTER_SUCCESS 0",
            ],
            events
        );
    }

    ZVMTacticalCommandData Begin(ZVMTacticalCommandTemplet command)
    {
        field.Tables.LoadBuffs("{m_BuffID=7, m_BuffStrID='WEAK', m_fLifeTime=30}");
        ZVMTempletContainer<ZVMTacticalCommandTemplet>.SetForTest(command.m_TCID, command);
        var data = new ZVMTacticalCommandData { m_TCID = command.m_TCID };
        // The data has to be in the list before play starts.
        field.Begin(soldiers: 4, change: game => game.m_ZVMGameTeamDataA.m_listTacticalCommandData.Add(data));
        field.Play();
        return data;
    }
}
