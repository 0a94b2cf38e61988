/*
 * Holds a season of the co-op and cuts its time span into numbered sessions. LoadFromLua reads the
 * columns, PostJoin takes the dates from the interval table and builds sessionDatas from them, and
 * the session lookups then work on that list. Until PostJoin has run, the dates are at their
 * default and there are no sessions. Schedules and rewards come from GuildDungeonTempletManager by
 * the group numbers read here.
 */
namespace Veltrane.Model;

/// <summary>A season of the guild co-op: a session of five days each week. Dates are service time, and known from the sign-in on.</summary>
public sealed partial class GuildSeasonTemplet : IZVMTempletEx
{
    const int SessionDays = 5;
    const int BreakDays = 2;

    public int SeasonId;
    public string SeasonName = "";
    public string SeasonBgPrefabName = "";
    public string SeasonDateStrId = "";
    public int SeasonDungeonGroup;
    public int SeasonRaidGroup;
    public int SeasonRewardGroup;

    /// <summary>
    /// Stays empty unless the OPEN_TAG_GUILD_DUNGEON format tag is present, since Read skips the
    /// column otherwise.
    /// </summary>
    string m_OpenTag = "";
    List<SessionData> sessionDatas = [];

    /// <summary>The earliest first.</summary>
    public static IEnumerable<GuildSeasonTemplet> Values => GuildDungeonTempletManager.OrderedSeasons;

    public int Key => SeasonId;

    public DateTime SeasonStartDate { get; private set; }

    public DateTime SeasonEndDate { get; private set; }

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public static GuildSeasonTemplet? Find(int seasonId) => ZVMTempletContainer<GuildSeasonTemplet>.Find(seasonId);

    public static GuildSeasonTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new GuildSeasonTemplet();
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    public void PostJoin()
    {
        // The dates must be set before MakeSessionData, whose loop runs from start to end. Without
        // an interval both become the default, so the loop makes no session and the list is empty,
        // not null.
        var interval = ZVMIntervalTemplet.Find(SeasonDateStrId);
        ZVMTempletError.Require(
            interval is not null,
            $"[GuildSeasonTemplet] Date Setting Fail. IntervalTemplet is null. SeasonId:{SeasonId} intervalTemplet.Key:{SeasonDateStrId}"
        );
        (SeasonStartDate, SeasonEndDate) = (interval?.StartDate ?? default, interval?.EndDate ?? default);
        var sessions = MakeSessionData(SeasonDungeonGroup);
        ZVMTempletError.Require(
            sessions is not null,
            $"[GuildSeasonTemplet] MakeSessionData Fail. SeasonId:{SeasonId} SeasonDungeonGroup:{SeasonDungeonGroup}"
        );
        sessionDatas = sessions ?? [];
    }

    /// <summary>Null when one of them has no schedule.</summary>
    public List<SessionData>? MakeSessionData(int dungeonGroup)
    {
        List<SessionData> sessions = [];
        // Starts lie seven days apart: for a season from day 0 to day 19, sessions begin on days
        // 0, 7 and 14 and end on days 5, 12 and 19. The next start, day 21, is past the end.
        for (var start = SeasonStartDate; start < SeasonEndDate; start = start.AddDays(SessionDays + BreakDays))
        {
            // Taken before the session is added, so the first gets 1; it must match a
            // SeasonSessionIndex in the schedule.
            var id = sessions.Count + 1;
            if (GetSessionScheduleTemplet(dungeonGroup, id) is not { } schedule)
            {
                Log.Error($"[MakeSessionData] GetSessionScheduleTempelt Fail. seasonDungeonGroupId:{dungeonGroup} sessionIdex:{id},");
                return null;
            }

            sessions.Add(new(id, start, start.AddDays(SessionDays), schedule));
        }

        return sessions;
    }

    public GuildDungeonScheduleTemplet? GetSessionScheduleTemplet(int dungeonGroup, int sessionId)
    {
        // -1 is answered with null and an info line, not an error.
        if (sessionId == -1)
        {
            Log.Info($"No Data. session id {sessionId}");
            return null;
        }

        // Gathers the matches rather than taking the first, so that a repeated session index can
        // be told from a single one; one row alone is accepted.
        var rows = GuildDungeonTempletManager.GetDungeonScheduleList(dungeonGroup)?.FindAll(row => row.SeasonSessionIndex == sessionId);
        if (rows is [var only])
        {
            return only;
        }

        var fault = rows is null ? "sessionSchedule(seasonDungeonGroupId) is null." : "session schedule is invalid. duplicate sessionId.";
        Log.Error($"{fault} seasonId:{SeasonId} seasonDungeonGroupId:{dungeonGroup} sessionId:{sessionId}");
        return null;
    }

    /// <summary>The last that has begun: a break still belongs to the session before it.</summary>
    public SessionData GetCurrentSession(DateTime time) => sessionDatas.FindLast(session => session.StartDate <= time);

    /// <summary>
    /// Takes the number of the session wanted, not of the one before it, and caps it at the last:
    /// with three sessions, 4 gives session 3. Without sessions nothing matches and the default
    /// comes back.
    /// </summary>
    public SessionData GetNextSession(int number) => GetSessionDate(Math.Min(number, sessionDatas.Count));

    public SessionData GetSessionDate(int sessionId) => sessionDatas.Find(session => session.SessionId == sessionId);

    public SessionData GetLastSession() => sessionDatas.LastOrDefault();

    /// <summary>
    /// The count has to equal a step's RewardCountValue; a count between two steps finds nothing.
    /// </summary>
    public GuildSeasonRewardTemplet? GetRewardData(GuildDungeonRewardCategory category, int countValue) =>
        GuildDungeonTempletManager
            .GetSeasonRewardList(SeasonRewardGroup)
            ?.Find(row => row.RewardCategory == category && row.RewardCountValue == countValue);

    public bool isBetween(DateTime time) => time.IsBetween(SeasonStartDate, SeasonEndDate);

    bool Read(ZVMLua lua) =>
        lua.GetData("m_SeasonID", ref SeasonId)
        & lua.GetData("m_SeasonName", ref SeasonName)
        & lua.GetData("m_SeasonBgPrefabName", ref SeasonBgPrefabName)
        & lua.GetData("m_DateStrID", ref SeasonDateStrId)
        & lua.GetData("m_SeasonDungeonGroup", ref SeasonDungeonGroup)
        & lua.GetData("m_SeasonRaidGroup", ref SeasonRaidGroup)
        & lua.GetData("m_SeasonRewardGroup", ref SeasonRewardGroup)
        & (
            !ZVMContentsVersionManager.HasDFChangeTagType(DataFormatChangeTagType.OPEN_TAG_GUILD_DUNGEON)
            || lua.GetData("m_OpenTag", ref m_OpenTag)
        );

    /// <summary>Sessions count from 1; the default value means none.</summary>
    public readonly record struct SessionData(int SessionId, DateTime StartDate, DateTime EndDate, GuildDungeonScheduleTemplet? templet);
}
