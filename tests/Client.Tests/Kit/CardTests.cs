namespace Veltrane.Client.Tests;

public sealed class CardTests : IDisposable
{
    readonly UiStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void A_list_that_fills_its_cards_under_the_finger_leaves_the_click_to_whoever_was_pressed(long uidAfterwards, bool isClicked)
    {
        var card = UiStage.Make("""<Object><Use layout="kit@CARD_UNIT"/></Object>""").GetComponentBelow<ZVCUIUnitSelectListSlot>()!;
        card.Init();
        var clicked = new List<long>();
        Fill(1);
        UiStage.Release(card);
        UiStage.Press(card);
        Fill(uidAfterwards);
        UiStage.Release(card);
        Assert.Equal(isClicked ? [uidAfterwards] : [], clicked);

        void Fill(long uid) =>
            card.SetData(
                new() { m_UnitUID = uid, m_UnitID = 1001 },
                ZVMDeckIndex.None,
                bEnableLayoutElement: true,
                (unit, _, _, _, _) => clicked.Add(unit!.m_UnitUID)
            );
    }
}
