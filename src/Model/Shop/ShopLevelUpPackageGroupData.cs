/*
 * Reads one step of a level-up package and checks its rewards. LoadFromLUA builds the step from a
 * table row, and ShopLevelUpPackageGroupTemplet gathers the steps that share a Key, which is the
 * package id, and validates them one by one.
 */
namespace Veltrane.Model;

/// <summary>What a level-up package pays at one player level.</summary>
public sealed class ShopLevelUpPackageGroupData : PackageStep
{
    public int LevelRequire { get; private init; }

    /// <summary>
    /// Null for a row of another contents version or one that lacks any of the four columns. The
    /// new step may use the out variables because the whole chain has succeeded by then.
    /// </summary>
    public static ShopLevelUpPackageGroupData? LoadFromLUA(ZVMLua lua) =>
        ZVMContentsVersionManager.CheckContentsVersion(lua)
        && lua.GetData("m_PackageID", out int id, 0)
        && lua.GetData("m_LevelRequire", out int level, 0)
        && lua.GetData("m_MailTitle", out string? title, "")
        && lua.GetData("m_MailDesc", out string? desc, "")
            ? new()
            {
                Key = id,
                LevelRequire = level,
                MailTitle = title,
                MailDesc = desc,
                RewardInfos = LoadRewards(lua, "m_FreeValue"),
            }
            : null;

    public void Validate()
    {
        var step = $"m_PackageID : {Key}, m_LevelRequire : {LevelRequire}";
        if (RewardInfos.Count == 0)
        {
            Log.ErrorAndExit($"[ShopLevelUpPackageTemplet] 레벨업 패키지 보상 정보가 하나 이상 존재하지 않음 {step}, m_RewardCount : 0");
        }

        // The flag picks the message: true for a reward that exists but may not have a paid
        // amount, false for one that does not exist.
        foreach (var (reward, exists) in FaultyRewards)
        {
            ZVMTempletError.Add(
                exists
                    ? $"[ShopLevelUpPackageTemplet] 유료 재화 설정 오류. m_RewardType:{reward.rewardType} m_RewardID:{reward.ID} m_PaidRewardValue"
                    : $"[ShopLevelUpPackageTemplet] 레벨업 패키지 보상 정보가 존재하지 않음 {step}, m_RewardType : {reward.rewardType}, m_RewardID : {reward.ID}"
            );
        }
    }
}
