/*
 * Sends player and developer requests to a running battle through field.Game.OnRecv and checks the
 * error codes that come back. Each test first calls Begin and Play on its BattleField, because the
 * requests are aimed at units and states of a battle in progress. xUnit builds a new instance for
 * each test, so the field is not shared between them, and Dispose releases it.
 */
namespace Veltrane.Model.Tests;

public sealed class BattleRequestTests : IDisposable
{
    readonly BattleField field = new("", "m_BossUnitStrID='SHIP'");

    public void Dispose() => field.Dispose();

    [Fact]
    public void Players_command_only_their_own_units()
    {
        field.Begin();
        field.Play();
        var enemyShip = field.Game.GetLiveBossUnit(bTeamA: false)!.m_UnitDataGame.m_GameUnitUID;
        Assert.Equal(
            ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_UNIT,
            field.Game.OnRecv(new ZVMPacket_GAME_SHIP_SKILL_REQ { gameUnitUID = enemyShip }, ZVM_TEAM_TYPE.NTT_A1)
        );
        // The enemy ship exists but belongs to team B, so A1 gets "can't use"; unit 99 matches
        // nothing and gets "can't find".
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_USE_UNIT_SKILL_CANT_USE_SKILL, UseSkill(enemyShip));
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_USE_UNIT_SKILL_CANT_FIND_UNIT, UseSkill(99));

        ZVM_ERROR_CODE UseSkill(short unit) =>
            field.Game.OnRecv(new ZVMPacket_GAME_USE_UNIT_SKILL_REQ { gameUnitUID = unit }, ZVM_TEAM_TYPE.NTT_A1, out _, null);
    }

    [Fact]
    public void A_finished_battle_can_go_on_but_not_stop()
    {
        field.Begin();
        field.Play();
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, Pause(true));
        field.Game.SetGameState(ZVM_GAME_STATE.NGS_FINISH);
        // The pause set before the finish may still be lifted, but a new one is refused, so
        // nothing keeps the battle from reaching NGS_END.
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, Pause(false));
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_GAME_IS_PAUSE, Pause(true));
        Assert.True(field.RunTo(ZVM_GAME_STATE.NGS_END));

        ZVM_ERROR_CODE Pause(bool on) => field.Game.OnRecv(new ZVMPacket_GAME_PAUSE_REQ { isPause = on });
    }

    [Theory]
    [InlineData(false, ZVM_ERROR_CODE.NEC_FAIL_GAME_IS_NOT_LOCAL, 0)]
    [InlineData(true, ZVM_ERROR_CODE.NEC_OK, 1)]
    public void Developers_conjure_units_on_their_own_device(bool local, ZVM_ERROR_CODE expected, int wolves)
    {
        field.Begin(change: data => data.m_bLocal = local);
        field.Play();
        var ack = new ZVMPacket_GAME_DEV_RESPAWN_ACK();
        var request = new ZVMPacket_GAME_DEV_RESPAWN_REQ
        {
            unitID = BattleField.Wolf,
            unitLevel = 1,
            respawnPosX = -1,
        };
        Assert.Equal(expected, field.Game.OnRecv(request, ack, ZVM_TEAM_TYPE.NTT_B1));
        Assert.Equal(wolves, field.Game.m_listZVMUnit.Count(unit => unit.IsBTeam() && !unit.IsBoss()));
        // A refused request leaves unitData null in the ack.
        Assert.Equal(local ? BattleField.Wolf : null, ack.unitData?.m_UnitID);
        field.Run(3);
    }
}
