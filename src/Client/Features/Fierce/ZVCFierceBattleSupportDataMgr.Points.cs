/*
 * Keeps the player's points, ranks and received rewards for the season, and the rankings of the
 * boss groups. News arrives through methods such as UpdateFierceData and
 * UpdateRecevePointRewardID, and the screens read it back through the getters. The best points per
 * group are the base: GetTotalPoint adds them up, and the total decides which step rewards are due
 * and whether a rank reward is possible.
 */
namespace Veltrane.Client;

public sealed partial class ZVCFierceBattleSupportDataMgr
{
    public const int FIERCE_RANKING_DISPLAY_SIZE = 50;

    /// <summary>Below this place a player is told a percentage.</summary>
    public const int LastNumberedRank = 100;

    const int Everybody = 100;

    readonly Dictionary<int, FierceRankData> m_dicFierceRanking = [];
    HashSet<int> m_PointReward = [];
    bool m_bReceivedRankReward;

    public int totalRankPercent { get; private set; }

    public int totalRankNumber { get; private set; }

    public ZVMFierceDailyRewardInfo m_dailyRewardInfo { get; private set; } = new();

    /// <summary>
    /// Takes the best record of the group; the appended 0 keeps Max from throwing when there is
    /// none.
    /// </summary>
    public int GetPoint(int targetGroupID = 0) => RecordsOf(targetGroupID).Select(static record => record.point).Append(0).Max();

    public int GetBossGroupPoint() => GetPoint();

    /// <summary>
    /// Bests of 300 and 500 in two groups make 800.
    /// </summary>
    public int GetTotalPoint() => FierceTemplet?.FierceBossGroupIdList.Sum(GetPoint) ?? 0;

    public int GetRankingPercent(int targetGroupID = 0) => RecordOf(targetGroupID)?.rankPercent ?? Everybody;

    public string GetRankingDesc(int targetGroupID = 0) =>
        DescribeRank(GetPoint(targetGroupID), RecordOf(targetGroupID)?.rankNumber ?? 0, GetRankingPercent(targetGroupID));

    public int GetRankingTotalNumber() => totalRankNumber;

    public int GetRankingTotalPercent() => totalRankPercent;

    /// <summary>
    /// Rank 7 is told as a number, and so is 100; rank 250 at 40 percent is told as 40, and a
    /// number of 0 also falls to the percentage. 100 percent is told as 99, and a total of 0 points
    /// as not ranked.
    /// </summary>
    public string GetRankingTotalDesc() => DescribeRank(GetTotalPoint(), totalRankNumber, totalRankPercent);

    public bool IsReceivedPointReward(int rewardID) => m_PointReward.Contains(rewardID);

    public bool IsCanReceivePointReward() =>
        FierceTemplet is { } season
        && ZVMFiercePointRewardTemplet.Groups.TryGetValue(season.PointRewardGroupID, out var steps)
        && steps.Exists(step => step.Point <= GetTotalPoint() && !IsReceivedPointReward(step.Key));

    public void UpdateRecevePointRewardID(int receivedPointRewardID) => m_PointReward.Add(receivedPointRewardID);

    public bool IsPossibleRankReward() => GetTotalPoint() > 0 && !m_bReceivedRankReward;

    public void SetReceivedRankReward() => m_bReceivedRankReward = true;

    public void SetDailyRewardInfo(ZVMFierceDailyRewardInfo? dailyRewardInfo) => m_dailyRewardInfo = dailyRewardInfo ?? new();

    /// <summary>
    /// A later answer for the same group replaces the entry as a whole, including the flag for a
    /// complete ranking.
    /// </summary>
    public void UpdateFierceData(ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_ACK sPacket) =>
        m_dicFierceRanking[sPacket.fierceBossGroupId] = new(sPacket.leaderBoardfierceData, sPacket.userRank, sPacket.isAll);

    /// <summary>
    /// The count is tested first, because the indexer throws for a group without an entry.
    /// </summary>
    public bool IsHasFierceRankingData(bool All = false) =>
        GetBossGroupRankingDataCnt() > 0 && (!All || m_dicFierceRanking[CurBossGroupID].IsAll);

    public int GetBossGroupRankingDataCnt(int targetBossGroupID = 0) => RankingOf(targetBossGroupID).Count;

    /// <param name="Rank">From 0.</param>
    public ZVMFierceData? GetFierceRankingData(int Rank) => RankingOf(0).ElementAtOrDefault(Rank);

    /// <summary>"Top 100%" would praise whoever is last, and who has not hunted at all.</summary>
    static string DescribeRank(int points, int number, int percent) =>
        points == 0 ? ZVCStringTable.GetString("SI_FIERCE_NOT_RANKED")
        : number is not 0 and <= LastNumberedRank ? ZVCStringTable.GetString("SI_PF_FIERCE_BATTLE_RANK_IN_DESC", number)
        : ZVCStringTable.GetString("SI_PF_FIERCE_RANK_DESC_01", Math.Min(percent, Everybody - 1));

    /// <summary>
    /// A group without an entry gives a default record whose leaderboard is null, and so an empty
    /// list instead of null.
    /// </summary>
    List<ZVMFierceData> RankingOf(int groupID) =>
        m_dicFierceRanking.GetValueOrDefault(OrCurrent(groupID)).LeaderBoardFierceData?.fierceData ?? [];

    readonly record struct FierceRankData(ZVMLeaderBoardFierceData? LeaderBoardFierceData, int UserRank, bool IsAll);
}
