namespace Veltrane.Client;

/// <summary>One track's part of a level.</summary>
[LayoutRecord]
public sealed class EventPassRewardGroup
{
    public ZVCUISlot rewardIconSlot = null!;
    public ZVCUIComStateButton csbtnGetReward = null!;
    public SceneObject? objRewardLocked;

    public void Show(ZVM_REWARD_TYPE type, int id, int count, bool isReached, bool isReceived, bool isLocked)
    {
        var data = ZVCUISlot.SlotData.MakeRewardTypeData(type, id, count);
        rewardIconSlot.SetData(
            data,
            bShowName: false,
            ZVCUISlot.WillShowCount(data),
            bEnableLayoutElement: false,
            data.eType == ZVCUISlot.eSlotMode.ItemMisc ? rewardIconSlot.OpenItemBox : null
        );
        rewardIconSlot.SetCompleteMark(isReceived);
        rewardIconSlot.SetDisable(isLocked);
        ZVCUtil.SetGameobjectActive(objRewardLocked, isLocked);
        csbtnGetReward.Object.SetActive(isReached && !isLocked);
        csbtnGetReward.SetLock(isReceived);
    }
}
