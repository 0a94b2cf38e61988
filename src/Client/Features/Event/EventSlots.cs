namespace Veltrane.Client;

static class EventSlots
{
    extension(ZVCUISlot slot)
    {
        /// <param name="onClick">Without one, a click tells what the reward is.</param>
        public void ShowReward(ZVMRewardInfo reward, bool isClaimed, ZVCUISlot.OnClick? onClick = null)
        {
            var data = ZVCUISlot.SlotData.MakeRewardTypeData(reward.rewardType, reward.ID, reward.Count);
            slot.SetData(data, bEnableLayoutElement: false, onClick ?? slot.OpenItemBox);
            slot.SetCompleteMark(isClaimed);
        }
    }
}
