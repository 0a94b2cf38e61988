/*
 * Ties a raid season to its period, its boss and its reward steps. LoadFromLua reads plain ids;
 * PostJoin then resolves the date id to an interval and the board id to the matching reward rows,
 * so both of those tables must be filled before it runs. Until then the season holds the Invalid
 * interval and an empty reward list.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>A period with one raid boss and one board of rewards for raid points.</summary>
public sealed class ZVMRaidSeasonTemplet : IZVMTempletEx
{
    public int RaidSeasonId;
    public int RaidBoardId;
    public int RaidBossId;
    public int AssistActivatePoint;

    string dateStrId = "";

    public static IEnumerable<ZVMRaidSeasonTemplet> Values => ZVMTempletContainer<ZVMRaidSeasonTemplet>.Values;

    public int Key => RaidSeasonId;

    public ZVMIntervalTemplet IntervalTemplet { get; set; } = ZVMIntervalTemplet.Invalid;

    public IReadOnlyList<ZVMRaidSeasonRewardTemplet> RaidSeasonRewardTemplet { get; set; } = [];

    public static ZVMRaidSeasonTemplet? Find(int key) => ZVMTempletContainer<ZVMRaidSeasonTemplet>.Find(key);

    public static ZVMRaidSeasonTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVMRaidSeasonTemplet();
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    public void PostJoin()
    {
        var name = $"[ZVMRaidSeasonTemplet:{Key}]";
        // An unknown id becomes Unuseable, so that the property is not null when IsRepeatDate is
        // read below.
        IntervalTemplet = ZVMIntervalTemplet.Find(dateStrId) ?? ZVMIntervalTemplet.Unuseable;
        Require(IntervalTemplet != ZVMIntervalTemplet.Unuseable, $"{name} 잘못된 interval id:{dateStrId}");
        Require(!IntervalTemplet.IsRepeatDate, $"{name} 반복 기간설정 사용 불가. id:{dateStrId}");
        // The steps keep the order of Values and are not sorted by RaidPoint. A season with board
        // 5 takes the rows whose RewardBoardId is 5.
        RaidSeasonRewardTemplet = [.. ZVMRaidSeasonRewardTemplet.Values.Where(step => step.RewardBoardId == RaidBoardId)];
        Require(RaidSeasonRewardTemplet.Count > 0, $"{name} 해당시즌에 맞는 보상정보가 없음. raidBoardId:{RaidBoardId}");
    }

    bool Read(ZVMLua lua) =>
        lua.GetData("m_DateStrID", ref dateStrId)
        & lua.GetData("Raid_Season_ID", ref RaidSeasonId)
        & lua.GetData("Reward_Board_ID", ref RaidBoardId)
        & lua.GetData("Raid_Boss_ID", ref RaidBossId)
        & lua.GetData("Assist_Activate_Point", ref AssistActivatePoint);
}
