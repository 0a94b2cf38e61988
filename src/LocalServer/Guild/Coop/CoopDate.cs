namespace Veltrane.LocalServer;

/// <summary>A session of the guilds' season. All times are service time.</summary>
public readonly record struct CoopDate(GuildSeasonTemplet Season, GuildSeasonTemplet.SessionData Session)
{
    /// <summary>The time after a session in which battles that were begun before its end still count.</summary>
    static TimeSpan Settling => TimeSpan.FromMinutes(ZVMCommonConst.GuildDungeonConstTemplet.AdjustTime);

    /// <summary>Tells sessions of all seasons apart, and puts them in order.</summary>
    public int Number => NumberOf(Season.SeasonId, Session.SessionId);

    public DateTime Start => Session.StartDate;

    public DateTime End => Session.EndDate;

    public IEnumerable<GuildDungeonInfoTemplet> Arenas =>
        GuildDungeonTempletManager.GetSessionStages(Season.SeasonDungeonGroup, Session.SessionId);

    public IReadOnlyList<GuildRaidTemplet> Bosses => GuildDungeonTempletManager.GetRaidTempletList(Season.SeasonRaidGroup) ?? [];

    /// <summary>The session that runs, or the one before the break. Null before the very first.</summary>
    public static CoopDate? At(DateTime time) =>
        GuildDungeonTempletManager.GetCurrentSeasonTemplet(time) is { } season
        && season.GetCurrentSession(time) is { SessionId: > 0 } session
            ? new(season, session)
            : null;

    public static CoopDate? Find(int number) =>
        GuildSeasonTemplet.Find(SeasonOf(number)) is { } season && season.GetSessionDate(number % 100) is { SessionId: > 0 } session
            ? new(season, session)
            : null;

    public static int NumberOf(int season, int session) => (season * 100) + session;

    public static int SeasonOf(int number) => number / 100;

    public GuildDungeonState StateAt(DateTime time) =>
        time < End ? GuildDungeonState.PlayableGuildDungeon
        : time < End + Settling ? GuildDungeonState.Adjust
        : Session == Season.GetLastSession() ? GuildDungeonState.SeasonOut
        : GuildDungeonState.SessionOut;

    /// <summary>Whether what has been fought for is certain, and can be collected.</summary>
    public bool IsSettledAt(DateTime time) => time >= End + Settling;

    /// <summary>The smallest date if none follows.</summary>
    public static DateTime NextStart(DateTime time) =>
        GuildSeasonTemplet
            .Values.Where(season => season.EnableByTag && season.SeasonEndDate > time)
            .SelectMany(static season => Enumerable.Range(1, season.GetLastSession().SessionId).Select(season.GetSessionDate))
            .Where(session => session.StartDate > time)
            .Select(static session => session.StartDate)
            .FirstOrDefault();
}
