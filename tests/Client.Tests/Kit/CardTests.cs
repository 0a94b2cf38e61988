/*
 * Refills a list of two unit cards between a press and its release, and expects the click to go to
 * the unit that was pressed, or to nobody when that unit has left the list.
 */
namespace Veltrane.Client.Tests;

public sealed class CardTests : IDisposable
{
    readonly UiStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(new long[] { 1, 2 }, new long[] { 1 })]
    [InlineData(new long[] { 2, 1 }, new long[] { 1 })]
    [InlineData(new long[] { 2, 3 }, new long[0])]
    public void A_list_that_fills_its_cards_under_the_finger_leaves_the_click_to_whoever_was_pressed(long[] afterwards, long[] expected)
    {
        var list = UiStage.Make("""<Object><Use layout="kit@CARD_UNIT"/><Use layout="kit@CARD_UNIT" pos="800 0"/></Object>""");
        var cards = list.Children.Select(static child => child.GetComponent<ZVCUIUnitSelectListSlot>()!).ToArray();
        var clicked = new List<long>();
        Array.ForEach(cards, static card => card.Init());
        Fill([1, 2]);
        UiStage.Release(cards[0]);
        // The finger goes down while cards[0] holds unit 1. After a refill with {2, 1} that card
        // holds unit 2, yet unit 1 is expected; after {2, 3} unit 1 is gone and the list of clicks
        // stays empty.
        UiStage.Press(cards[0]);
        Fill(afterwards);
        UiStage.Release(cards[0]);
        Assert.Equal(expected, clicked);

        void Fill(long[] uids)
        {
            // Zip pairs cards and uids by position. The callbacks of both fills write to the same
            // list, so a click is recorded under the uid of the unit the card hands over.
            foreach (var (card, uid) in cards.Zip(uids))
            {
                card.SetData(
                    new() { m_UnitUID = uid, m_UnitID = 1001 },
                    ZVMDeckIndex.None,
                    bEnableLayoutElement: true,
                    (unit, _, _, _, _) => clicked.Add(unit!.m_UnitUID)
                );
            }
        }
    }
}
