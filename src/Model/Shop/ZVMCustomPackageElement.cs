/*
 * Holds one reward that can be picked for a custom package and checks that its row makes sense.
 * LoadFromLUA turns a table row into an element, and ZVMCustomPackageGroupTemplet gathers the
 * elements that share a GroupId. That group's Validate then calls Validate here for each of its
 * elements.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>One thing that the player may pick for a custom package.</summary>
public sealed class ZVMCustomPackageElement
{
    /// <summary>Its place in its group, from 0.</summary>
    public int Index;

    public int GroupId;
    public ZVM_REWARD_TYPE RewardType;
    public int RewardId;
    public int FreeRewardCount;
    public int PaidRewardCount;
    public string? OpenTag;

    /// <summary>
    /// The id of the group, so the elements of one group share this key and Index tells them apart.
    /// </summary>
    public int Key => GroupId;

    public int TotalRewardCount => FreeRewardCount + PaidRewardCount;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(OpenTag);

    /// <summary>
    /// Null when the row fails the contents version check. The two counts fall back to 0 and the
    /// tag to null.
    /// </summary>
    public static ZVMCustomPackageElement? LoadFromLUA(ZVMLua lua) =>
        ZVMContentsVersionManager.CheckContentsVersion(lua)
            ? new()
            {
                Index = lua.GetInt32("m_Index"),
                GroupId = lua.GetInt32("m_CustomRewardGroupID"),
                RewardType = lua.GetEnum<ZVM_REWARD_TYPE>("m_RewardType"),
                RewardId = lua.GetInt32("m_RewardID"),
                FreeRewardCount = lua.GetInt32("m_FreeValue", 0),
                PaidRewardCount = lua.GetInt32("m_PaidValue", 0),
                OpenTag = lua.GetString("m_OpenTag", null),
            }
            : null;

    public void Validate()
    {
        // Tests the lower bound alone; the group compares the index with the element's position.
        if (Index < 0)
        {
            Log.ErrorAndExit($"[CustomPackageElement] index 범위가 유효하지 않음. groupId:{GroupId} index:{Index}");
        }

        var row =
            $"groupId:{GroupId} rewardType:{RewardType} rewardId:{RewardId} freeRewardCount:{FreeRewardCount} paidRewardCount:{PaidRewardCount}";
        // One count of at least 1 is enough: free 0 with paid 5 passes, 0 with 0 does not.
        Require(
            ZVMRewardTemplet.IsValidReward(RewardType, RewardId) && (FreeRewardCount >= 1 || PaidRewardCount >= 1),
            $"[CustomPackageElement] 보상 설정이 유효하지 않음. {row}"
        );
        // Keeps a custom package from holding another one. An id without a misc item passes here,
        // since null differs from true.
        Require(
            RewardType != ZVM_REWARD_TYPE.RT_MISC || ZVMItemMiscTemplet.Find(RewardId)?.IsCustomPackageItem != true,
            $"[CustomPackageElement] 커스텀패키지에 포함 불가한 항목. {row}"
        );
        Require(PaidRewardCount == 0 || RewardType.CanBePaid(RewardId), $"[CustomPackageElement] 유료 재화 설정 오류.. {row}");
    }

    public override string ToString() =>
        $"rewardType:{RewardType} rewardId:{RewardId} FreeRewardCount:{FreeRewardCount} PaidRewardCount:{PaidRewardCount}";
}
