/*
 * Spoils the client's record in four ways and checks what the player is told on clicking the start
 * button. Only the squad's state is put back: the full bag stays while energy runs short, and both
 * stay when the entries are used up. The test thus also expects the entry limit to be told before
 * energy, and energy before the bag.
 */
namespace Veltrane.Roads.Tests;

public sealed class StageStartTests
{
    const int SupplyRun = 16011;

    /// <summary>Only the client's record is spoilt, so the server would let a request through.</summary>
    [Fact]
    public Task Start_says_what_is_in_its_way_and_asks_for_no_battle() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.ChecksRecord = false;
                road.PrepareStage(SupplyRun);
                var (bag, deck) = (road.User.m_InventoryData, road.User.m_ArmyData.GetDeckData(new(ZVM_DECK_TYPE.NDT_DAILY, 0))!);

                deck.m_DeckState = ZVM_DECK_STATE.DECK_STATE_WARFARE;
                Refused(road, "busy", "That squad is away*");
                deck.m_DeckState = ZVM_DECK_STATE.DECK_STATE_NORMAL;

                bag.m_MaxItemEqipCount = 0;
                Refused(road, "full", nameof(ZVCPopupInventoryAdd));

                bag.GetItemMisc(ZVMMain.IMI_ZERODUZE)!.CountFree = 1;
                Refused(road, "energy", nameof(ZVCPopupItemLack));

                road.User.UpdateStagePlayData(
                    new()
                    {
                        stageId = SupplyRun,
                        playCount = 5,
                        nextResetDate = DateTime.UtcNow.AddDays(1),
                    }
                );
                Refused(road, "entries", "SI_DP_ENTER_LIMIT_OVER");
            }
        );

    /// <summary>
    /// Escape closes what was told, and the wait makes sure that the next refusal starts from the
    /// same screen with its start button.
    /// </summary>
    static void Refused(Road road, string reason, string told)
    {
        road.Click("StartButton");
        road.Frames(1);
        road.Shot($"refused-{reason}.png");
        road.Expect(told);
        road.Press(Key.Escape);
        road.WaitScene(ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY);
    }
}
