/*
 * Checks what an item slot shows, what it hands over when pressed, and how a reward is turned into
 * a list of slot data. The constructor registers item 7 in the static templet container and
 * Dispose drops it again, so ids such as 8 and 9 have no templet here. The first two tests work on
 * a real slot below the stage's common root, while the last one needs just the static conversion.
 */
using SlotData = Veltrane.Client.ZVCUISlot.SlotData;

namespace Veltrane.Client.Tests;

public sealed class SlotTests : IDisposable
{
    readonly UiStage stage = new();

    public SlotTests() =>
        ZVMTempletContainer<ZVMItemMiscTemplet>.SetForTest(
            7,
            new()
            {
                m_ItemMiscID = 7,
                m_ItemMiscName = "Bolts",
                m_ItemMiscIconName = "BOLT",
            }
        );

    public void Dispose()
    {
        ZVMTempletContainer<ZVMItemMiscTemplet>.Drop();
        stage.Dispose();
    }

    [Theory]
    [InlineData(1, "")]
    [InlineData(2, "2")]
    [InlineData(1234567, "1,234,567")]
    public void A_single_thing_shows_no_number(long count, string text)
    {
        var slot = ZVCUISlot.GetNewInstance(UiStage.Common)!;
        slot.SetActive(true);
        slot.SetData(SlotData.MakeMiscItemData(7, count));

        // A hidden label is read as an empty text, so a count of 1 must switch the label off and
        // not merely blank it.
        Assert.Equal(
            (text, text.Length > 0),
            (slot.m_lbItemCount!.Object.ActiveSelf ? slot.m_lbItemCount.Text : "", slot.m_lbItemCount.Object.ActiveSelf)
        );
    }

    [Fact]
    public void A_press_hands_over_what_is_shown_and_an_unknown_thing_empties_the_slot()
    {
        var slot = ZVCUISlot.GetNewInstance(UiStage.Common)!;
        slot.SetActive(true);
        SlotData? pressed = null;
        slot.SetData(SlotData.MakeMiscItemData(7, 5), true, true, false, (data, _) => pressed = data);
        UiStage.Click(slot);
        Assert.Equal((7, "Bolts"), (pressed!.ID, slot.GetName()));

        // Id 8 has no templet, so the slot must give up the icon of item 7 instead of keeping it.
        slot.SetMiscItemData(8, 5, true, true, false, null);
        Assert.True(slot.IsEmpty() && !slot.m_imgIcon.Object.ActiveSelf);
    }

    [Fact]
    public void A_reward_lists_its_kinds_in_order_and_adds_up_what_came_in_parts()
    {
        var reward = new ZVMRewardData { userExp = 30, bonusRatioOfUserExp = 10 };
        // Item 7 comes twice: 100 + 50 from the first entry and 20 from the second make 170, with
        // the bonus rate of 5 kept. The entry with id 0 is left out, and 9 is listed although it
        // has no templet.
        reward.miscItemDataList.AddRange([new(7, 100, 50, 5), new(0, 1, 0), new(9, 1, 0), new(7, 20, 0)]);

        var list = ZVCUISlot.MakeSlotDataListFromReward(reward);

        Assert.Equal(
            [(ZVMMain.IMI_USER_EXP, 30, 10), (7, 170, 5), (9, 1, 0)],
            list.Select(static data => (data.ID, (int)data.Count, data.BonusRate))
        );
    }
}
