/*
 * Checks a season once its dates are set: order and weekday, sessions against the schedule table,
 * dungeons, raid stages and overlap with other seasons. It relies on PostJoin having built
 * sessionDatas and on the manager's tables being loaded.
 */
using static Veltrane.Model.GuildDungeonTempletManager;
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

public sealed partial class GuildSeasonTemplet
{
    /// <summary>Also true of a season that ends at the very moment at which the other begins.</summary>
    public bool IsOverlapped(GuildSeasonTemplet other) => SeasonStartDate < other.SeasonEndDate && other.SeasonStartDate <= SeasonEndDate;

    /// <summary>Nothing can be checked before the dates are known.</summary>
    public void Validate()
    {
        if (SeasonEndDate == default)
        {
            return;
        }

        const string Name = "[GuildSeasonTemplet]";
        // Without sessions GetLastSession returns the default struct, so lastEnd is the default
        // date and the end-date check below fails.
        var (schedules, lastEnd) = (GetDungeonScheduleList(SeasonDungeonGroup)?.Count ?? 0, GetLastSession().EndDate);
        Require(
            SeasonStartDate <= SeasonEndDate,
            $"{Name} Invalid Date. SeasonId:{SeasonId} SeasonStartDate:{SeasonStartDate} SeasonEndDate:{SeasonEndDate}"
        );
        Require(SeasonStartDate.DayOfWeek == DayOfWeek.Wednesday, $"{Name} Invalid Start Date. StartDate:{SeasonStartDate}");
        Require(
            sessionDatas.Count == 0 || sessionDatas.Count == schedules,
            $"{Name} session Count Data error. SeasonId:{SeasonId} calSessionCount:{sessionDatas.Count} GuildDungeonScheduleCount:{schedules}"
        );
        Require(dungeonValidation(), $"{Name} schedule 내 던전 중 info 에 지정되지 않은 던전이 있음.");
        // Sessions end five days after their start, and starts lie seven days apart, so three
        // sessions need a season of 19 days.
        Require(
            SeasonEndDate == lastEnd,
            $"{Name} seasonEndDate != LastSessionEndDate. seasonEndDate:{SeasonEndDate}, LastSessionEndDate:{lastEnd}"
        );
        Require(
            raidValidation(),
            $"{Name} seasonRaidTemplet Error. Invalid raid index. seasonId:{SeasonId} SeasonRaidGroup:{SeasonRaidGroup}"
        );
        // A season without dates cannot match, as no start lies before the default end.
        var overlapped = ZVMTempletContainer<GuildSeasonTemplet>.Find(other => other != this && IsOverlapped(other));
        Require(overlapped is null, $"Invalid GuildSeasonTemplet Exist. idA:{SeasonId} idB:{overlapped?.SeasonId}");
    }

    /// <summary>
    /// False without info rows for the group. The templet is not null here because MakeSessionData
    /// adds a session just when it has found the schedule.
    /// </summary>
    bool dungeonValidation() =>
        GetDungeonInfoList(SeasonDungeonGroup) is { } stages
        && !sessionDatas
            .SelectMany(static session => session.templet!.GetDungeonList())
            .Except(stages.Select(static stage => stage.SeasonDungeonId))
            .Any();

    /// <summary>
    /// False for a missing raid group, for stage numbers that do not run from 1 and for repeated
    /// stage ids.
    /// </summary>
    bool raidValidation() =>
        GetRaidTempletList(SeasonRaidGroup) is { } raids
        && NumberingFault(raids.Select(static raid => raid.raidStageIndex)) is null
        && raids.DistinctBy(static raid => raid.stageId).Count() == raids.Count;
}
