namespace Veltrane.Client;

/// <summary>One kind of a stage's rewards, and the slot in which a reward list shows it.</summary>
public abstract class StageRewardData(ZVCUISlot slot)
{
    public ZVCUISlot m_cSlot => slot;

    public void SetSlotActive(bool bSet) => slot.SetActive(bSet);

    /// <summary>Fills the slot. False for a stage that has no such reward.</summary>
    public abstract bool CreateSlotData(ZVMStageTemplet stage);

    protected bool Fill(ZVCUISlot.SlotData? data, Action<ZVCUISlot>? mark = null, bool showsCount = true, Action? onClick = null)
    {
        if (data is null)
        {
            return false;
        }

        slot.SetData(
            data,
            bShowName: false,
            showsCount && ZVCUISlot.WillShowCount(data),
            false,
            onClick is null ? null : (_, _) => onClick()
        );
        if (onClick is null)
        {
            slot.SetOpenItemBoxOnClick();
        }

        mark?.Invoke(slot);
        return true;
    }

    protected static ZVCUISlot.SlotData? Released(ZVM_REWARD_TYPE type, int id, int count) =>
        type != ZVM_REWARD_TYPE.RT_NONE && id != 0 && ZVMRewardTemplet.IsOpenedReward(type, id, false)
            ? ZVCUISlot.SlotData.MakeRewardTypeData(type, id, count)
            : null;
}
