namespace Veltrane.Client;

/// <summary>A small item slot with a word about it, which is gone where a stage has no such reward. Pressing it explains the item.</summary>
public sealed class StageRewardIcon : Component
{
    public ZVCUISlot Slot = null!;

    public void Show(ZVCUISlot.SlotData? data, bool isTaken = false, bool showsCount = true)
    {
        Object.SetActive(data is not null);
        if (data is null)
        {
            return;
        }

        Slot.Init();
        Slot.SetData(data, bShowName: false, showsCount && ZVCUISlot.WillShowCount(data), bEnableLayoutElement: false, null);
        Slot.SetOpenTooltipOnPress();
        Slot.SetCompleteMark(isTaken);
    }
}
