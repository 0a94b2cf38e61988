/*
 * Plays cards from team A's deck in a simulated battle and checks the price, the limits, the place
 * of landing and the way back. Each test gets a BattleField of its own, because xUnit builds the
 * class anew for every test. Begin sets the battle up and Play has to follow before a card is
 * accepted. Deploy answers at once with an error code, while the unit and the records sent to
 * clients show up only after Run has let time pass.
 */
namespace Veltrane.Model.Tests;

public sealed class DeploymentTests : IDisposable
{
    readonly BattleField field = new("m_RespawnCountMaxSameTime=2", "m_BossUnitStrID='SHIP'");

    public void Dispose() => field.Dispose();

    [Fact]
    public void A_card_is_paid_played_and_replaced()
    {
        field.Begin(soldiers: 6);
        field.Play();
        field.TeamA.m_fRespawnCost = 5;
        // The wish for 900 is accepted, not refused; the unit is moved back to the border of the
        // zone. With a zone of 0.4 that would be -1000 + 2000 * 0.4 = -200.
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, field.Deploy(12, x: 900));
        // A soldier costs 2, so 5 falls to 3 and the 2 is booked as used.
        Assert.Equal((3f, 2f, 1), (field.TeamA.m_fRespawnCost, field.TeamA.m_fUsedRespawnCost, field.TeamA.m_respawn_count));

        // The next unit takes the slot, and the one played waits at the end of the line.
        var deck = field.Game.GetGameData()!.m_ZVMGameTeamDataA.m_DeckData;
        Assert.NotEqual(12, deck.GetListUnitDeck(1));
        field.Run(0.5f);
        // Nobody lands in the enemy's half.
        Assert.Equal(-1000 + 2000 * field.Game.m_fRespawnValidLandTeamA, field.Find(BattleField.Soldier)!.m_UnitDataGame.m_RespawnPosX);
        var change = Assert.Single(field.Game.Records.SelectMany(record => record.m_ZVMGameSyncData_Deck));
        Assert.Equal(
            (ZVM_TEAM_TYPE.NTT_A1, 1, deck.GetListUnitDeck(1)),
            (change.m_ZVM_TEAM_TYPE, change.m_UnitDeckIndex, change.m_UnitDeckUID)
        );
    }

    [Fact]
    public void A_card_can_take_all_that_the_gauge_holds()
    {
        field.Begin();
        field.Play();
        // Exactly the price of a soldier: a gauge equal to the cost is enough.
        field.TeamA.m_fRespawnCost = 2;
        Assert.Equal((ZVM_ERROR_CODE.NEC_OK, 0f), (field.Deploy(11), field.TeamA.m_fRespawnCost));
    }

    [Fact]
    public void What_cannot_be_played_changes_nothing()
    {
        field.Begin(soldiers: 4);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_NO_GAME_STATE, field.Deploy(11));
        field.Play();
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_UNIT_NULL, field.Deploy(99));
        // Uid 1 gets the same answer as the unknown 99.
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_UNIT_NULL, field.Deploy(1));
        field.TeamA.m_fRespawnCost = 1;
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_NO_RESPAWN_COST, field.Deploy(11));
        // A refused card neither takes from the gauge nor counts as played.
        Assert.Equal((1f, 0), (field.TeamA.m_fRespawnCost, field.TeamA.m_respawn_count));

        field.TeamA.m_fRespawnCost = 10;
        // The array is filled from left to right, so both places allowed by
        // m_RespawnCountMaxSameTime are taken before 13 is tried.
        Assert.Equal([ZVM_ERROR_CODE.NEC_OK, ZVM_ERROR_CODE.NEC_OK], new[] { field.Deploy(11), field.Deploy(12) });
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_MAX_UNIT_COUNT_SAME_TIME, field.Deploy(13));
        // Two soldiers at 2 each leave 6 of 10; the refused third is not charged.
        Assert.Equal(6, field.TeamA.m_fRespawnCost);
        field.Game.SetGameState(ZVM_GAME_STATE.NGS_FINISH);
        Assert.NotEqual(ZVM_ERROR_CODE.NEC_OK, field.Deploy(13));
    }

    [Fact]
    public void A_unit_on_the_field_can_come_again_or_go_back()
    {
        field.Begin();
        field.Play();
        field.TeamA.m_fRespawnCost = 10;
        field.Deploy(11);
        field.Run(0.5f);
        // Half a second after landing the unit is still starting, and a second call for it is
        // turned down.
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RE_RESPAWN_UNIT_START, field.Deploy(11));
        field.Run(2);
        var soldier = field.Find(BattleField.Soldier)!;
        // By now it has walked on from its landing place at -900, so the return to that place can
        // be seen.
        Assert.True(soldier.m_UnitSyncData.m_PosX > -800);
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, field.Deploy(11));
        field.Run(0.25f);
        // Playing the card again moves the same unit object and makes no second one.
        Assert.Same(soldier, field.Find(BattleField.Soldier));
        Assert.Equal(-900, soldier.m_UnitSyncData.m_PosX);

        field.Run(2);
        Assert.NotEqual(ZVM_ERROR_CODE.NEC_OK, Retreat(1));
        // Also once the battle is decided.
        field.Game.SetGameState(ZVM_GAME_STATE.NGS_FINISH);
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, Retreat(11));
        Assert.Null(field.Find(BattleField.Soldier));

        ZVM_ERROR_CODE Retreat(long uid) => field.Game.OnRecv(new ZVMPacket_GAME_UNIT_RETREAT_REQ { unitUID = uid }, ZVM_TEAM_TYPE.NTT_A1);
    }

    [Fact]
    public void Each_assist_unit_comes_once_for_the_whole_gauge()
    {
        field.Begin(change: data =>
            data.m_ZVMGameTeamDataA.m_listAssistUnitData.Add(new() { m_UnitID = BattleField.Wolf, m_UnitUID = 21 })
        );
        // Points the automatic play at the first entry of the assist list, the wolf just added.
        field.Game.GetGameData()!.m_ZVMGameTeamDataA.m_DeckData.SetAutoRespawnIndexAssist(0);
        field.Play();
        (field.TeamA.m_fRespawnCostAssist, field.TeamA.m_bAutoRespawn) = (5, true);
        Assert.True(field.RunUntil(() => field.Find(BattleField.Wolf) is not null, seconds: 1));
        // Below 1 and not exactly 0, since the gauge may refill a little in the frames around the
        // landing.
        Assert.True(field.TeamA.m_fRespawnCostAssist < 1);
        // The wolf was the only assist unit, so no next one is left to point at.
        Assert.Equal(-1, field.Game.GetGameData()!.m_ZVMGameTeamDataA.m_DeckData.GetAutoRespawnIndexAssist());
    }
}
