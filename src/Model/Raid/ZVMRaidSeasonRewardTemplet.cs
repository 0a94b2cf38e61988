/*
 * Describes one step on a reward board: the points it takes and the reward it pays. Rows pass the
 * contents version check on loading, and Validate later tests their reward type and id against the
 * reward data. A season does not own its steps; it gathers them from Values by RewardBoardId, so
 * several seasons may share a board.
 */
namespace Veltrane.Model;

/// <summary>What a player may take once the season's raid points reach a mark.</summary>
public sealed class ZVMRaidSeasonRewardTemplet : IZVMTemplet
{
    public int RewardBoardId;
    public int RaidPoint;
    public ZVM_REWARD_TYPE RewardType;
    public int RewardId;
    public int RewardValue;

    int id;

    public static IEnumerable<ZVMRaidSeasonRewardTemplet> Values => ZVMTempletContainer<ZVMRaidSeasonRewardTemplet>.Values;

    public int Key => id;

    public static ZVMRaidSeasonRewardTemplet? Find(int key) => ZVMTempletContainer<ZVMRaidSeasonRewardTemplet>.Find(key);

    public static ZVMRaidSeasonRewardTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVMRaidSeasonRewardTemplet();
        // A row for another contents version gives null without its columns being read.
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    public void Validate() =>
        ZVMTempletError.Require(
            ZVMRewardTemplet.IsValidReward(RewardType, RewardId),
            $"ZVMRaidSeasonRewardTemplet: Invalid reward data. type:{RewardType} id:{RewardId}"
        );

    bool Read(ZVMLua lua) =>
        lua.GetData("ID", ref id)
        & lua.GetData("Reward_Board_ID", ref RewardBoardId)
        & lua.GetData("Raid_Point", ref RaidPoint)
        & lua.GetDataEnum("Reward_Type", out RewardType)
        & lua.GetData("Reward_ID", ref RewardId)
        & lua.GetData("Reward_Value", ref RewardValue);
}
