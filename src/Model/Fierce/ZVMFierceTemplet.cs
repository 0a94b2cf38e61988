/*
 * Works out which season of the boss battle is running and whether a moment lies inside its
 * periods. Read keeps the two periods as text ids, PostJoin turns them into intervals, and the
 * date properties read those intervals. Validate comes last, since it compares the dates,
 * including those of the season before, and looks into the groups of the boss and reward tables.
 * The searches for a previous, next or current season see only seasons whose open tag is on.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>A season of the boss battle: a period of play, then one in which rewards are collected. Dates are service time.</summary>
public sealed class ZVMFierceTemplet : IZVMTempletEx
{
    const int BossGroups = 3;
    const int DailyRewardKinds = 2;
    /// <summary>
    /// The shortest time allowed between the end of one season's rewards and the start of the next
    /// season's play.
    /// </summary>
    static readonly TimeSpan LeastBreak = TimeSpan.FromMinutes(10);

    public int FierceID;
    public int PointRewardGroupID;
    public int RankRewardGroupID;
    public int DailyEnterLimit = 3;

    string gameIntervalId = "";
    string rewardIntervalId = "";
    string m_OpenTag = "";

    public static IEnumerable<ZVMFierceTemplet> Values => ZVMTempletContainer<ZVMFierceTemplet>.Values;

    public int Key => FierceID;

    public List<int> FierceBossGroupIdList { get; } = [];

    public List<ZVMRewardInfo> DailyRewards { get; } = [];

    /// <summary>
    /// Invalid stands in until PostJoin, so the date properties never meet a null.
    /// </summary>
    public ZVMIntervalTemplet GameInterval { get; set; } = ZVMIntervalTemplet.Invalid;

    public ZVMIntervalTemplet RewardInterval { get; set; } = ZVMIntervalTemplet.Invalid;

    public DateTime FierceGameStart => GameInterval.StartDate;

    public DateTime FierceGameEnd => GameInterval.EndDate;

    public DateTime FierceRewardPeriodStart => RewardInterval.StartDate;

    public DateTime FierceRewardPeriodEnd => RewardInterval.EndDate;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    static IEnumerable<ZVMFierceTemplet> Enabled => Values.Where(static season => season.EnableByTag);

    public static ZVMFierceTemplet? Find(int key) => ZVMTempletContainer<ZVMFierceTemplet>.Find(key);

    /// <summary>
    /// Takes the last match in the order of Values, so it gives the nearest season only if the rows
    /// stand by rising id. With seasons 1, 2 and 3 and the tag of 2 closed, the one before 3 is 1.
    /// </summary>
    public static ZVMFierceTemplet? GetPrevFierceTemplet(int fierceId) => Enabled.LastOrDefault(season => season.FierceID < fierceId);

    public static ZVMFierceTemplet? GetNextFierceTemplet(int fierceId) => Enabled.FirstOrDefault(season => season.FierceID > fierceId);

    /// <summary>The first season that is not over, even if it has not begun yet.</summary>
    public static ZVMFierceTemplet? GetCurrentFierceTemplet(DateTime current) =>
        Enabled.FirstOrDefault(season => season.FierceRewardPeriodEnd > current);

    public static ZVMFierceTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVMFierceTemplet();
        return
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.Expect(row.Read(lua), $"[FierceTemplet] data is invalid, fierce id: {row.FierceID}")
            ? row
            : null;
    }

    public bool IsGamePeriodOut(DateTime current) => IsOut(current, FierceGameStart, FierceGameEnd);

    public bool IsSeasonOut(DateTime current) => IsOut(current, FierceGameStart, FierceRewardPeriodEnd);

    public bool IsRewardPeriodOut(DateTime current) => IsOut(current, FierceRewardPeriodStart, FierceRewardPeriodEnd);

    public void PostJoin()
    {
        GameInterval = Link(gameIntervalId, nameof(gameIntervalId));
        RewardInterval = Link(rewardIntervalId, nameof(rewardIntervalId));
    }

    public void Validate()
    {
        // Find gives 0 when every group is known. That cannot be mistaken for a real id, because
        // Read keeps only ids above 0.
        var unknownGroup = FierceBossGroupIdList.Find(static id => !ZVMFierceBossGroupTemplet.Groups.ContainsKey(id));
        // Without an earlier season the difference is null, and a comparison with null is false,
        // so the negation lets the first season pass. If the last rewards end at 12:00, a start at
        // 12:10 passes and one at 12:09 fails. The check is skipped when the interval is invalid,
        // as its dates mean nothing then.
        var hasBreak = !GameInterval.IsValid || !(FierceGameStart - GetPrevFierceTemplet(FierceID)?.FierceRewardPeriodEnd < LeastBreak);
        // Only the first fault in this order is reported; an empty text means that none was found.
        var fault =
            !hasBreak ? "격전지원 간의 시즌 초기화 작업 시간이 부여되지 않았습니다."
            : !ZVMFiercePointRewardTemplet.Groups.ContainsKey(PointRewardGroupID)
                ? $"PointRewardTemplet group doesn't contain, group id: {PointRewardGroupID}"
            : !ZVMFierceRankRewardTemplet.Groups.ContainsKey(RankRewardGroupID)
                ? $"FierceRankRewardTemplet group doesn't contain, group id: {RankRewardGroupID}"
            : unknownGroup != 0 ? $"FierceBossGroupTemplet group doesn't contain, group id: {unknownGroup}"
            : FierceGameStart > FierceGameEnd ? "FierceGameStart > FierceGameEnd"
            : FierceRewardPeriodStart > FierceRewardPeriodEnd ? "FierceRewardPeriodStart > FierceRewardPeriodEnd"
            : FierceGameEnd > FierceRewardPeriodEnd ? "FierceGameEnd > FierceRewardPeriodEnd"
            : "";
        Require(fault.Length == 0, fault);
    }

    /// <summary>
    /// Both ends belong to the period. While the tag is closed the answer is false for any date, so
    /// false alone does not show that the season is open.
    /// </summary>
    bool IsOut(DateTime current, DateTime start, DateTime end) => EnableByTag && (current < start || end < current);

    ZVMIntervalTemplet Link(string id, string column)
    {
        // An unknown id becomes the Invalid interval rather than null. Repeating intervals are
        // refused because a season is read as one start and one end.
        var interval = ZVMIntervalTemplet.Find(id) ?? ZVMIntervalTemplet.Invalid;
        Require(interval.IsValid, $"잘못된 interval id:{id}");
        Require(!interval.IsRepeatDate, $"[Fierce:{FierceID}] 반복 기간설정 사용 불가. {column}:{id}");
        return interval;
    }

    bool Read(ZVMLua lua)
    {
        // The operands run from left to right, so FierceID is already filled when the message
        // about the open tag is built. Keep it first.
        var isWhole =
            lua.GetData("FierceID", ref FierceID)
            & lua.GetData("m_GameDateStrID", ref gameIntervalId)
            & lua.GetData("m_RewardDateStrID", ref rewardIntervalId)
            & lua.GetData("PointRewardGroupID", ref PointRewardGroupID)
            & lua.GetData("RankRewardGroupID", ref RankRewardGroupID)
            & lua.GetData("DailyEnterLimit", ref DailyEnterLimit)
            & lua.Expect(lua.GetData("m_OpenTag", ref m_OpenTag), $"[FierceTemplet] ID[{FierceID}] - no OpenTag");
        // Missing or zero ids are skipped, so the list may hold fewer than three groups and does
        // not show which column an id came from.
        FierceBossGroupIdList.AddRange(
            Enumerable.Range(1, BossGroups).Select(i => lua.GetInt32($"FierceBossGroupID_{i}", 0)).Where(static id => id > 0)
        );
        for (var i = 1; i <= DailyRewardKinds; i++)
        {
            var reward = ZVMRewardInfo.Read(lua, $"DailyRewardType_{i}", $"DailyRewardID_{i}", $"DailyRewardCount_{i}");
            // A daily reward is optional, but once its type is set, its id and count must be there
            // too. They are read before the reward is added, so that the list receives the filled
            // one.
            if (reward.rewardType != ZVM_REWARD_TYPE.RT_NONE)
            {
                isWhole &= lua.GetData($"DailyRewardID_{i}", ref reward.ID) & lua.GetData($"DailyRewardCount_{i}", ref reward.Count);
                DailyRewards.Add(reward);
            }
        }

        return isWhole;
    }
}
