/*
 * Plays battles to their end and checks who is declared the winner. Ranked play is decided by the
 * ships' HP rates when the clock runs out, while a raid can also be lost earlier, once team A has
 * no units left. Both tests read the outcome from field.Runtime.
 */
namespace Veltrane.Model.Tests;

public sealed class BattleResultTests : IDisposable
{
    readonly BattleField field = new("m_fGameTime=20, m_DungeonType='NDT_RAID'", "m_BossUnitStrID='SHIP'");

    public void Dispose() => field.Dispose();

    [Theory]
    [InlineData(0.4f, 0.35f, ZVM_TEAM_TYPE.NTT_A1, 0)]
    [InlineData(0.3f, 0.35f, ZVM_TEAM_TYPE.NTT_B1, 350)]
    [InlineData(0.3f, 0.3f, ZVM_TEAM_TYPE.NTT_DRAW, 300)]
    public void Between_players_the_better_ship_wins_at_the_end(float shipA, float shipB, ZVM_TEAM_TYPE winner, float leftOfB)
    {
        field.Begin(soldiers: 0, type: ZVM_GAME_TYPE.NGT_PVP_RANK);
        field.Play();
        field.Run(1);
        field.Game.GetLiveBossUnit(bTeamA: true)!.SetHPRate(shipA);
        var enemy = field.Game.GetLiveBossUnit(bTeamA: false)!;
        enemy.SetHPRate(shipB);
        Assert.Equal(ZVM_TEAM_TYPE.NTT_INVALID, field.Runtime.m_WinTeam);
        // Leaves less time than the single 0.0625 step below, so the clock runs out within that
        // step.
        field.Runtime.m_fRemainGameTime = 0.01f;
        field.Run(0.0625f);
        Assert.Equal((ZVM_GAME_STATE.NGS_FINISH, winner), (field.Runtime.m_ZVM_GAME_STATE, field.Runtime.m_WinTeam));
        // The losing ship drops to 0; as winner or in a draw it keeps its HP, 0.35 of 1000 being
        // 350.
        Assert.Equal(leftOfB, enemy.m_UnitSyncData.GetHP(), tolerance: 0.1f);
    }

    [Fact]
    public void A_raid_is_lost_with_the_last_unit()
    {
        field.Begin(soldiers: 2, type: ZVM_GAME_TYPE.NGT_RAID);
        field.Play();
        field.TeamA.m_fRespawnCost = 10;
        field.Deploy(11);
        field.Deploy(12);
        field.Run(1);
        Assert.Equal(2, field.Game.m_listZVMUnit.Count(unit => !unit.IsBoss()));
        // Fallen units do not come back in raids.
        Assert.NotEqual(ZVM_ERROR_CODE.NEC_OK, field.Deploy(11));
        field.Game.AllKill(ZVM_TEAM_TYPE.NTT_A1);
        Assert.True(field.RunUntil(() => field.Runtime.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_FINISH, seconds: 10));
        Assert.Equal(ZVM_TEAM_TYPE.NTT_B1, field.Runtime.m_WinTeam);
        // Time is left, so the defeat came from the deaths and not from the clock.
        Assert.True(field.Runtime.m_fRemainGameTime > 0);
    }
}
