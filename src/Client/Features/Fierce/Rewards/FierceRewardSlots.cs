namespace Veltrane.Client;

static class FierceRewardSlots
{
    /// <summary>Shows the rewards of a table's row in the slots that a layout has for them.</summary>
    public static void Show(this List<ZVCUISlot> slots, List<ZVM_REWARD_DATA> rewards)
    {
        foreach (var (slot, reward) in slots.ShowFor(rewards))
        {
            slot.SetData(ZVCUISlot.SlotData.MakeRewardTypeData(reward.RewardType, reward.RewardID, reward.RewardQuantity));
        }
    }
}
