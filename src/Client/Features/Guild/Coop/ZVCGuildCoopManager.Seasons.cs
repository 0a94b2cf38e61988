using static ClientPacket.Common.GuildDungeonRewardCategory;

namespace Veltrane.Client;

// A season rewards the points that the player has won, and the fights that the player has fought.
public static partial class ZVCGuildCoopManager
{
    static List<GuildDungeonSeasonRewardData> m_LastReceivedSeasonRewardData = [];

    public static long m_KillPoint { get; private set; }

    public static int m_TryCount { get; private set; }

    static IEnumerable<GuildSeasonTemplet> Seasons => GuildSeasonTemplet.Values.Where(static season => season.EnableByTag);

    public static GuildSeasonTemplet? GetFirstSeasonTemplet() => Seasons.FirstOrDefault();

    public static bool CheckFirstSeasonStarted() =>
        GetFirstSeasonTemplet() is { } first && ZVCSynchronizedTime.IsFinished(ZVMTime.LocalToUTC(first.SeasonStartDate));

    public static bool HasNextSessionData(DateTime nextSessionStartTime) =>
        !(m_bGuildCoopDataRecved && nextSessionStartTime == default) && Seasons.Any(season => season.SeasonEndDate > nextSessionStartTime);

    public static long GetMyPoint(GuildDungeonRewardCategory category) =>
        category switch
        {
            RANK => m_KillPoint,
            DUNGEON_TRY => m_TryCount,
            _ => 0,
        };

    public static void AddMyPoint(GuildDungeonRewardCategory category, int point)
    {
        m_KillPoint += category == RANK ? point : 0;
        m_TryCount += category == DUNGEON_TRY ? point : 0;
    }

    /// <summary>The highest step whose reward the player has taken.</summary>
    public static int GetLastReceivedPoint(GuildDungeonRewardCategory category) => RecordOf(category)?.receivedValue ?? 0;

    public static bool CheckSeasonRewardEnable() => CheckSeasonRewardEnable(DUNGEON_TRY) || CheckSeasonRewardEnable(RANK);

    public static bool CheckSeasonRewardEnable(GuildDungeonRewardCategory category) =>
        GuildSeasonTemplet.Find(m_SeasonId) is { } season
        && (GuildDungeonTempletManager.GetSeasonRewardList(season.SeasonRewardGroup) ?? [])
            .Where(step => step.RewardCategory == category)
            .TakeWhile(step => step.RewardCountValue <= GetMyPoint(category))
            .Any(step => GetLastReceivedPoint(category) < step.RewardCountValue);

    public static void SetRewarded() => m_bCanReward = false;

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_SEASON_REWARD_ACK sPacket)
    {
        if (RecordOf(sPacket.rewardCategory) is { } record)
        {
            record.receivedValue = sPacket.rewardCountValue;
        }
        else
        {
            Log.Error($"m_LastReceivedSeasonRewardData  - {sPacket.rewardCategory} 에 해당하는 값이 없음");
        }
    }

    static void SetRewards(List<GuildDungeonSeasonRewardData> records, bool canReward)
    {
        (m_LastReceivedSeasonRewardData, m_bCanReward) = (records, canReward);
        (m_KillPoint, m_TryCount) = (RecordOf(RANK)?.totalValue ?? 0, RecordOf(DUNGEON_TRY)?.totalValue ?? 0);
    }

    static GuildDungeonSeasonRewardData? RecordOf(GuildDungeonRewardCategory category) =>
        m_LastReceivedSeasonRewardData.Find(record => record.category == category);
}
