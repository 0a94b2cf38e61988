/*
 * Reads and checks one step of a consumer package: the item and amount to be spent, and the
 * rewards and mail text for it. Rows with the same Key belong to one package;
 * ConsumerPackageGroupTemplet gathers them and calls Validate on each.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>What a consumer package pays once the player has spent so much of an item.</summary>
public sealed class ConsumerPackageGroupData : PackageStep
{
    public int ConsumeRequireItemId { get; private init; }

    public long ConsumeRequireItemValue { get; private init; }

    /// <summary>
    /// Null for a row that fails the contents version check. Reward 1 takes its free count from
    /// m_RewardValue_1 and its paid count from m_PaidValue_1.
    /// </summary>
    public static ConsumerPackageGroupData? LoadFromLUA(ZVMLua lua) =>
        ZVMContentsVersionManager.CheckContentsVersion(lua)
            ? new()
            {
                Key = lua.GetInt32("m_PackageID"),
                ConsumeRequireItemId = lua.GetInt32("ConsumeRequireItemID"),
                ConsumeRequireItemValue = lua.GetInt64("ConsumeRequireItemValue"),
                MailTitle = lua.GetString("m_MailTitle") ?? "",
                MailDesc = lua.GetString("m_MailDesc") ?? "",
                RewardInfos = LoadRewards(lua, "m_RewardValue"),
            }
            : null;

    public void Validate()
    {
        var package = $"[ConsumerPackageTemplet:{Key}]";
        Require(RewardInfos.Count > 0, $"{package} 패키지 보상 정보가 하나 이상 존재하지 않음 m_RewardCount:0");
        Require(
            ZVMItemManager.GetItemMiscTempletByID(ConsumeRequireItemId) is not null,
            $"{package} invalid ConsumeRequireItemID:{ConsumeRequireItemId}"
        );
        // 0 is allowed: such a step is reached before anything is spent.
        Require(ConsumeRequireItemValue >= 0, $"{package} invalid ConsumeRequireItemValue:{ConsumeRequireItemValue}");
        // The flag picks the message: true for a reward that exists but may not be paid for, false
        // for one that does not exist.
        foreach (var (reward, exists) in FaultyRewards)
        {
            Add(
                exists
                    ? $"{package} 쿼츠, 주화 외에 유료 보상이 설정되어 있음. m_RewardType:{reward.rewardType} m_RewardID:{reward.ID}"
                    : $"{package} 패키지 보상 정보가 존재하지 않음 m_RewardType:{reward.rewardType}, m_RewardID:{reward.ID}"
            );
        }
    }
}
