/*
 * Checks the loaded co-op tables against each other and ends in Log.ErrorAndExit when the error
 * count has grown. Validation goes through raids, sessions and stages group by group, then lets
 * artifact and reward rows check themselves. The tables must be loaded and the artifacts joined
 * beforehand. GuildSeasonTemplet uses NumberingFault for its own raid check too.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

public static partial class GuildDungeonTempletManager
{
    public static void Validation()
    {
        // The count may already hold errors from elsewhere, so only the growth from here on
        // decides about the exit.
        var errorsBefore = ErrorCount;
        foreach (var (group, raids) in dicRaidTemplet)
        {
            CheckRaids(group, raids);
        }

        foreach (var (group, sessions) in dicDungeonScheduleTemplet)
        {
            CheckSessions(group, sessions);
        }

        foreach (var (group, stages) in dicDungeonInfoTemplet)
        {
            CheckStages(group, stages);
        }

        foreach (var row in Artifacts.Concat<IZVMTemplet>(dicSeasonRewardTemplet.Values.SelectMany(static group => group)))
        {
            row.Validate();
        }

        if (ErrorCount > errorsBefore)
        {
            Log.ErrorAndExit($"GuildDungeonTempletManager validation Error. ErrorCount:{ErrorCount - errorsBefore}");
        }
    }

    /// <summary>Null when the numbers run from 1 without gap or repeat, in whatever order.</summary>
    internal static string? NumberingFault(IEnumerable<int> numbers)
    {
        // Sorting puts 3, 1, 2 against 1, 2, 3 and finds no fault, while 1, 3 against 1, 2 gives
        // totalCount:2 firstIndex:1 lastIndex:3 distinctCount:2. An empty input equals the empty
        // range, so sorted[0] is not reached without an element.
        int[] sorted = [.. numbers.Order()];
        return sorted.SequenceEqual(Enumerable.Range(1, sorted.Length))
            ? null
            : $"totalCount:{sorted.Length} firstIndex:{sorted[0]} lastIndex:{sorted[^1]} distinctCount:{sorted.Distinct().Count()}";
    }

    static void CheckRaids(int group, List<GuildRaidTemplet> raids)
    {
        var fault = NumberingFault(raids.Select(static raid => raid.raidStageIndex));
        Require(fault is null, $"[dicRaidTemplet] invalid index Order. seasonRaidGroup:{group} {fault}");
        var distinct = raids.DistinctBy(static raid => raid.stageId).Count();
        Require(
            distinct == raids.Count,
            $"[dicRaidTemplet] invalid raid count. exist duplicated stageid. seasonRaidGroup:{group} totalCount:{raids.Count} distinctCount:{distinct}"
        );
    }

    static void CheckSessions(int group, List<GuildDungeonScheduleTemplet> sessions)
    {
        var fault = NumberingFault(sessions.Select(static session => session.SeasonSessionIndex));
        Require(fault is null, $"[dicDungeonScheduleTemplet] Invalid Index Order. SeasonDungeonGroup:{group} {fault}");
        foreach (var session in sessions.Select(static session => session.SeasonSessionIndex))
        {
            // Turns the session's dungeon ids into stages and counts them per arena. Ids without a
            // stage drop out in GetSessionStages and so are not reported here.
            foreach (var (arena, count) in GetSessionStages(group, session).CountBy(static stage => stage.StageArenaIndex))
            {
                Require(count == 1, $"그룹:{group} 세션:{session} 아레나:{arena} 위치에 2개이상 중복된 던전값이 있음");
            }
        }
    }

    static void CheckStages(int group, List<GuildDungeonInfoTemplet> stages)
    {
        // Rows less distinct ids: five rows with four different ids give 1.
        var repeats = stages.Count - stages.DistinctBy(static stage => stage.SeasonDungeonId).Count();
        Require(
            repeats == 0,
            $"[dicDungeonInfoTemplet] dicDungeonInfoTemplet StageId Duplicate. SeasonDungeonGroup:{group} duplicateCount:{repeats}"
        );
        foreach (var arena in stages.GroupBy(static stage => stage.StageArenaIndex))
        {
            // Levels need to differ within an arena; two arenas may both have a level 1.
            repeats = arena.Count() - arena.DistinctBy(static stage => stage.StageLevelIndex).Count();
            Require(
                repeats == 0,
                $"[dicDungeonInfoTemplet] exist duplicate level index data. SeasonDungeonGroup:{group} arenaId:{arena.Key} duplicateCount:{repeats}"
            );
        }

        foreach (var stage in stages)
        {
            Require(
                ZVMDungeonManager.GetDungeonTempletBase(stage.SeasonDungeonId) is not null,
                $"SeasonDungeonId is not in DungeonTempletBase. seasonDungeonId:{stage.SeasonDungeonId}"
            );
            // GetArtifactGroupIdByArenaIndex hands this group on, so it has to name a loaded
            // artifact group.
            Require(
                dicDungeonArtifactTemplet.ContainsKey(stage.StageRewardArtifactGroup),
                $"[GuildDungeon] Error. ArtifactGroup값으로 된 ArtifactTempet 정보가 없음. m_SeasonDungeonGroup:{group}"
                    + $" m_StageRewardArtifactGroup:{stage.StageRewardArtifactGroup} "
            );
        }
    }
}
