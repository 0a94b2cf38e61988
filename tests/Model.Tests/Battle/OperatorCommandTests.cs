/*
 * Checks how an operator's tactical command enters a team and how a reserved command waits for its
 * moment. The first test writes a command table and a skill that points to it, then lets the game
 * derive the team's command from the operator. The second works on a reservation alone.
 */
namespace Veltrane.Model.Tests;

public sealed class OperatorCommandTests : IDisposable
{
    readonly WrittenTables tables = new();

    public void Dispose()
    {
        // The skill container is static, so its contents would outlive this test and reach others.
        ZVMTempletContainer<ZVMOperatorSkillTemplet>.Drop();
        tables.Dispose();
    }

    /// <summary>
    /// In a ranked match ban level 2 costs 6 seconds at the start, but level 9 only 12, so the
    /// delay doesn't keep growing in proportion. The dungeon ignores the ban.
    /// </summary>
    [Theory]
    [InlineData(ZVM_GAME_TYPE.NGT_PVP_RANK, 2, 6)]
    [InlineData(ZVM_GAME_TYPE.NGT_PVP_RANK, 9, 12)]
    [InlineData(ZVM_GAME_TYPE.NGT_DUNGEON, 2, 0)]
    public void A_banned_operator_commands_later(ZVM_GAME_TYPE type, byte banLevel, float coolTime)
    {
        tables["COMMANDS"] = """
            m_dicTacticalCommandTempletByID = { { m_TCID=5, m_TCStrID='RALLY', m_ZVM_TACTICAL_COMMAND_TYPE='NTCT_ACTIVE', m_StartCost=2 } }
            """;
        ZVMTacticalCommandManager.LoadFromLUA("COMMANDS");
        ZVMTempletContainer<ZVMOperatorSkillTemplet>.SetForTest(
            7,
            new()
            {
                m_OperSkillID = 7,
                m_OperSkillType = OperatorSkillType.m_Tactical,
                m_OperSkillTarget = "RALLY",
            }
        );
        var game = new LaneGame { m_ZVMGameData = new() { m_ZVM_GAME_TYPE = type } };
        // The key must equal the operator's id, 3, for the ban to apply to the team below.
        game.m_ZVMGameData.m_dicZVMBanOperatorData[3] = new() { m_OperatorID = 3, m_BanLevel = banLevel };
        var team = new ZVMGameTeamData
        {
            m_Operator = new()
            {
                id = 3,
                mainSkill = new() { id = 7, level = 4 },
            },
        };
        game.AddTacticalCommand(team);
        var command = Assert.Single(team.m_listTacticalCommandData);
        // Skill 7 names RALLY, which leads to command 5; the level 4 comes from the operator's
        // skill.
        Assert.Equal((5, 4, coolTime), (command.m_TCID, command.m_Level, command.m_fCoolTimeNow));
        command.Update(100);
        // A step far longer than the delay ends at exactly 0, not below.
        Assert.Equal(0, command.m_fCoolTimeNow);
    }

    [Fact]
    public void A_waiting_command_lets_no_other_pass()
    {
        var waiting = new ZVMReservedTacticalCommand();
        ZVMTacticalCommandData first = new(),
            second = new();
        waiting.SetNewData(0.5f, new(), first, ZVM_TEAM_TYPE.NTT_A1);
        // Without a delay this one would be ready at once, yet the reservation keeps the first
        // command and its half second.
        waiting.SetNewData(0, new(), second, ZVM_TEAM_TYPE.NTT_A1);
        Assert.Equal((false, first), (waiting.CheckApplyTiming(), waiting.GetZVMTacticalCommandData()));
        waiting.Update(0.5f);
        Assert.True(waiting.CheckApplyTiming());
        waiting.Invalidate();
        Assert.False(waiting.CheckApplyTiming());
    }
}
