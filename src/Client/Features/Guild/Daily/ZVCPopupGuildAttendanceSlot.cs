namespace Veltrane.Client;

/// <summary>One reward for attending, and how many members it takes.</summary>
public sealed class ZVCPopupGuildAttendanceSlot : Component
{
    public Label m_lbNeedMemberCount = null!;
    public Label m_lbReward = null!;
    public Image m_imgRewardIcon = null!;

    /// <summary>Enough members came yesterday.</summary>
    public SceneObject m_objComplete = null!;

    /// <param name="needMemberCount">0: everybody gets it, on any day.</param>
    public void SetData(int needMemberCount, RewardUnit reward, bool bComplete)
    {
        m_lbNeedMemberCount.Text =
            needMemberCount < 1
                ? ZVCStringTable.GetString("SI_PF_CONSORTIUM_POPUP_ATTENDANCE_REWARD_BASIC")
                : ZVCStringTable.GetString("SI_DP_CONSORTIUM_ATTENDANCE_REWARD_CONDITION", needMemberCount);
        m_imgRewardIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(reward.ItemID);
        m_lbReward.Text = $"{GetRewardName(reward)} {reward.Count:N0}";
        m_objComplete.SetActive(bComplete);
    }

    static string GetRewardName(RewardUnit reward) =>
        reward.RewardType == ZVM_REWARD_TYPE.RT_MISC ? ZVMItemManager.GetItemMiscTempletByID(reward.ItemID)?.GetItemName() ?? "" : "";
}
