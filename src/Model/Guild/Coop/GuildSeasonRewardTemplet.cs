/*
 * Describes a reward step: a category, the count it belongs to and the item paid. The manager
 * keeps the steps by SeasonRewardGroup; GuildSeasonTemplet.GetRewardData picks one by category and
 * exact count, and Validate checks the item once the tables are loaded.
 */
namespace Veltrane.Model;

/// <summary>A step of a co-op season's rewards, reached by points or by the number of fights.</summary>
public sealed class GuildSeasonRewardTemplet : IZVMTemplet
{
    public int SeasonRewardGroup;
    public GuildDungeonRewardCategory RewardCategory;
    public int RewardCountValue;
    public ZVM_REWARD_TYPE RewardItemType;
    public int RewardItemId;
    public int RewardItemValue;

    public int Key => SeasonRewardGroup;

    public static GuildSeasonRewardTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new GuildSeasonRewardTemplet();
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    /// <summary>
    /// Leaves out RewardItemType, so a caller that needs the kind of reward must read that field
    /// itself.
    /// </summary>
    public (int ItemId, int Count) GetRewardData() => (RewardItemId, RewardItemValue);

    public void Validate()
    {
        var group = $"SeasonRewardGroup:{SeasonRewardGroup}";
        // A negative category is reported; 0 is allowed.
        ZVMTempletError.Require(
            RewardCategory >= 0,
            $"[GuildSeasonRewardTemplet] RewardCategory Error. {group} RewardCategory:{RewardCategory}"
        );
        // Both lower bounds are 1, so a field left at 0 is reported.
        ZVMTempletError.Require(
            RewardItemId >= 1 && RewardItemValue >= 1,
            $"[GuildSeasonRewardTemplet] reward item Error. {group} RewardItemId:{RewardItemId} RewardItemValue:{RewardItemValue}"
        );
        ZVMTempletError.Require(
            ZVMRewardTemplet.IsValidReward(RewardItemType, RewardItemId),
            $"[GuildSeasonRewardTemplet] invalid m_RewardItemType - m_RewardItemID. {group} m_RewardItemType:{RewardItemType}"
                + $" m_RewardItemID:{RewardItemId}"
        );
    }

    /// <summary>
    /// Tries the columns one after another even when one fails, and combines the results for
    /// LoadFromLua.
    /// </summary>
    bool Read(ZVMLua lua) =>
        lua.GetData("m_SeasonRewardGroup", ref SeasonRewardGroup)
        & lua.GetDataEnum("m_RewardCategory", out RewardCategory)
        & lua.GetData("m_RewardCountValue", ref RewardCountValue)
        & lua.GetDataEnum("m_RewardItemType", out RewardItemType)
        & lua.GetData("m_RewardItemID", ref RewardItemId)
        & lua.GetData("m_RewardItemValue", ref RewardItemValue);
}
