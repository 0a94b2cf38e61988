using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client;

// What reward groups hold, for the screens that show what a stage or a season may give.
public static partial class ZVCUtil
{
    const int NoGrade = -1;

    /// <summary>0 (N) to 3 (SSR); -1 for what the tables do not know.</summary>
    public static int GetRewardGrade(int rewardID, ZVM_REWARD_TYPE rewardType)
    {
        switch (rewardType)
        {
            case RT_UNIT or RT_SHIP or RT_OPERATOR:
                return (int?)ZVMUnitTempletBase.Find(rewardID)?.m_ZVM_UNIT_GRADE ?? NoGrade;
            case RT_MISC:
                return (int?)ZVMItemMiscTemplet.Find(rewardID)?.m_ZVM_ITEM_GRADE ?? NoGrade;
            case RT_EQUIP:
                return (int?)ZVMEquipTemplet.Find(rewardID)?.m_ZVM_ITEM_GRADE ?? NoGrade;
            case RT_MOLD:
                return (int?)ZVMItemMoldTemplet.Find(rewardID)?.m_Grade ?? NoGrade;
            default:
                Log.Error($"not yet implemented type : {rewardType}");
                return 0;
        }
    }

    public static bool CheckExistRewardType(IEnumerable<int> groupIds, ZVM_REWARD_TYPE rewardType) =>
        RewardsOf(groupIds).Any(reward => reward.m_eRewardType == rewardType);

    public static HashSet<int> GetRewardIDs(IEnumerable<int> groupIds, ZVM_REWARD_TYPE rewardType) =>
        [.. RewardsOf(groupIds).Where(reward => reward.m_eRewardType == rewardType).Select(static reward => reward.m_RewardID)];

    public static int GetMaxGradeInRewardGroups(IEnumerable<int> groupIds, ZVM_REWARD_TYPE rewardType) =>
        GetRewardIDs(groupIds, rewardType).Select(id => GetRewardGrade(id, rewardType)).Append(NoGrade).Max();

    public static int GetMaxGradeInRewardGroups(int rewardGroupID) =>
        RewardsOf([rewardGroupID]).Select(static reward => GetRewardGrade(reward.m_RewardID, reward.m_eRewardType)).Append(NoGrade).Max();

    /// <summary>Whether the content that is open may show it.</summary>
    public static bool IsValidReward(ZVM_REWARD_TYPE rewardType, int rewardValueID) =>
        rewardType switch
        {
            RT_UNIT or RT_SHIP or RT_OPERATOR => ZVMUnitTempletBase.Find(rewardValueID)?.CollectionEnableByTag ?? false,
            RT_MOLD => ZVMItemMoldTemplet.Find(rewardValueID)?.EnableByTag ?? false,
            _ => true,
        };

    /// <summary>Units and skins get the whole screen; all else a toast, which has no title.</summary>
    public static void OpenRewardPopup(
        ZVMRewardData? rewardData,
        ZVMAdditionalReward? additionalReward,
        string Title,
        Action? onClose = null
    )
    {
        if (rewardData is { unitDataList.Count: > 0 } or { skinIdList.Count: > 0 })
        {
            ZVCUIResult.Instance?.OpenRewardGain(rewardData, additionalReward, Title, onClose);
        }
        else
        {
            ZVCPopupMessageToastSimple.Instance?.Open(rewardData, additionalReward, onClose);
        }
    }

    public static IEnumerable<ZVMRewardTemplet> RewardsOf(IEnumerable<int> groupIds) =>
        groupIds.SelectMany(static id => ZVMRewardManager.GetRewardGroup(id)?.List ?? []);
}
