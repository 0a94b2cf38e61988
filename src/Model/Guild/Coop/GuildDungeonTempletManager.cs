/*
 * Loads five co-op tables into dictionaries of lists and answers lookups on them by group,
 * session, arena or id. LoadFromLua comes first, then Join, which links artifacts to battle
 * conditions, and Validation after that; Drop empties the tables again. Seasons are kept in
 * ZVMTempletContainer instead, from which the current one is picked by date. A session reaches its
 * stages through its schedule row, whose dungeon ids are looked up in the info rows of the same
 * group.
 */
namespace Veltrane.Model;

/// <summary>The tables of the guild co-op, each by the group that a season or an arena names.</summary>
public static partial class GuildDungeonTempletManager
{
    /// <summary>A season counts as running until so many minutes before its end.</summary>
    public const int IntervalMinuts = 10;

    /// <summary>
    /// Starts empty, so a lookup before loading returns null rather than failing; Load replaces the
    /// whole dictionary.
    /// </summary>
    static Dictionary<int, List<GuildSeasonRewardTemplet>> dicSeasonRewardTemplet = [];
    static Dictionary<int, List<GuildDungeonInfoTemplet>> dicDungeonInfoTemplet = [];
    static Dictionary<int, List<GuildDungeonScheduleTemplet>> dicDungeonScheduleTemplet = [];
    static Dictionary<int, List<GuildDungeonArtifactTemplet>> dicDungeonArtifactTemplet = [];
    static Dictionary<int, List<GuildRaidTemplet>> dicRaidTemplet = [];

    /// <summary>Sorted when asked for: the dates come only with the sign-in.</summary>
    public static IEnumerable<GuildSeasonTemplet> OrderedSeasons =>
        ZVMTempletContainer<GuildSeasonTemplet>.Values.OrderBy(static season => season.SeasonStartDate);

    static IEnumerable<GuildDungeonArtifactTemplet> Artifacts => dicDungeonArtifactTemplet.Values.SelectMany(static group => group);

    /// <summary>
    /// Stops at the first table that cannot be loaded and returns false; tables loaded before it
    /// keep their new contents.
    /// </summary>
    public static bool LoadFromLua() =>
        Load(
            ref dicSeasonRewardTemplet,
            "GUILD_SEASON_REWARD_TEMPLET",
            GuildSeasonRewardTemplet.LoadFromLua,
            nameof(dicSeasonRewardTemplet)
        )
        && Load(ref dicDungeonInfoTemplet, "GUILD_DUNGEON_INFO_TEMPLET", GuildDungeonInfoTemplet.LoadFromLua, nameof(dicDungeonInfoTemplet))
        && Load(
            ref dicDungeonScheduleTemplet,
            "GUILD_DUNGEON_SCHEDULE_TEMPLET",
            GuildDungeonScheduleTemplet.LoadFromLua,
            nameof(dicDungeonScheduleTemplet)
        )
        && Load(
            ref dicDungeonArtifactTemplet,
            "GUILD_DUNGEON_ARTIFACT_TEMPLET",
            GuildDungeonArtifactTemplet.LoadFromLua,
            nameof(dicDungeonArtifactTemplet)
        )
        && Load(ref dicRaidTemplet, "GUILD_RAID_TEMPLET", GuildRaidTemplet.LoadFromLua, nameof(dicRaidTemplet));

    public static void Join()
    {
        foreach (var artifact in Artifacts)
        {
            artifact.Join();
        }
    }

    [DropsTables]
    public static void Drop()
    {
        // Clears the dictionaries, not the lists in them, so a list that a caller still holds
        // keeps its rows.
        dicSeasonRewardTemplet.Clear();
        dicDungeonInfoTemplet.Clear();
        dicDungeonScheduleTemplet.Clear();
        dicDungeonArtifactTemplet.Clear();
        dicRaidTemplet.Clear();
    }

    public static GuildSeasonTemplet? GetGuildSeasonTemplet(int seasonId) => GuildSeasonTemplet.Find(seasonId);

    /// <summary>Between seasons, the one that began last.</summary>
    public static GuildSeasonTemplet? GetCurrentSeasonTemplet(DateTime time)
    {
        // Drops seasons whose tag is closed or whose start lies ahead, so neither the search nor
        // the fallback can return one.
        var begun = ZVMTempletContainer<GuildSeasonTemplet>
            .Values.Where(season => season.EnableByTag && season.SeasonStartDate <= time)
            .ToList();
        // With an end at 12:00, a season runs at 11:49, since 11:59 is earlier, but not at 11:50.
        // The fallback then takes the latest start among those begun, which can be the same
        // season, and gives null if none has begun.
        return begun.Find(season => season.SeasonStartDate < time && time.AddMinutes(IntervalMinuts) < season.SeasonEndDate)
            ?? begun.MaxBy(static season => season.SeasonStartDate);
    }

    /// <summary>
    /// Null for an unknown group; otherwise the stored list itself, not a copy, so a change by the
    /// caller would change the table.
    /// </summary>
    public static List<GuildSeasonRewardTemplet>? GetSeasonRewardList(int group) => dicSeasonRewardTemplet.GetValueOrDefault(group);

    public static List<GuildDungeonInfoTemplet>? GetDungeonInfoList(int group) => dicDungeonInfoTemplet.GetValueOrDefault(group);

    public static List<GuildDungeonScheduleTemplet>? GetDungeonScheduleList(int group) =>
        dicDungeonScheduleTemplet.GetValueOrDefault(group);

    public static List<GuildDungeonArtifactTemplet>? GetDungeonArtifactList(int group) =>
        dicDungeonArtifactTemplet.GetValueOrDefault(group);

    public static List<GuildRaidTemplet>? GetRaidTempletList(int group) => dicRaidTemplet.GetValueOrDefault(group);

    /// <summary>
    /// Walks through the groups and takes the first match, as the dictionary is keyed by group and
    /// not by artifact.
    /// </summary>
    public static GuildDungeonArtifactTemplet? GetArtifactTemplet(int artifactId) =>
        Artifacts.FirstOrDefault(artifact => artifact.artifactId == artifactId);

    public static GuildRaidTemplet? GetGuildRaidTemplet(int raidGroup, int bossStageId) =>
        GetRaidTempletList(raidGroup)?.Find(raid => raid.stageId == bossStageId);

    /// <summary>The arenas of a session, in the order of its schedule.</summary>
    public static IEnumerable<GuildDungeonInfoTemplet> GetSessionStages(int dungeonGroup, int sessionIndex) =>
        (GetDungeonScheduleList(dungeonGroup)?.Find(row => row.SeasonSessionIndex == sessionIndex)?.GetDungeonList() ?? [])
            .Select(id => GetDungeonInfoList(dungeonGroup)?.Find(stage => stage.SeasonDungeonId == id))
            .OfType<GuildDungeonInfoTemplet>();

    /// <summary>
    /// Gives 0 when the session has no stage in that arena, so callers must treat 0 as no group.
    /// </summary>
    public static int GetArtifactGroupIdByArenaIndex(int dungeonGroup, int sessionIndex, int arenaIndex) =>
        GetSessionStages(dungeonGroup, sessionIndex).FirstOrDefault(stage => stage.StageArenaIndex == arenaIndex)?.StageRewardArtifactGroup
        ?? 0;

    static bool Load<T>(ref Dictionary<int, List<T>> groups, string table, Func<ZVMLua, T?> read, string name)
        where T : class, IZVMTemplet
    {
        // On failure the dictionary passed by ref is left as it was; name serves the log alone.
        if (ZVMTempletLoader<T>.LoadGroup(TableFiles.Scripts, $"LUA_{table}", table, read) is not { } loaded)
        {
            Log.Error($"[GuildDungeonManager] {name} is null");
            return false;
        }

        groups = loaded;
        return true;
    }
}
