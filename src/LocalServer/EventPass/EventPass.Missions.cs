using static ClientPacket.Event.EventPassMissionType;
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.LocalServer;

// The missions of a day or week are drawn when somebody first asks for them: a deed, the screen, or the dots.
sealed partial class EventPass
{
    /// <summary>The missions whose progress counts for the player.</summary>
    public IEnumerable<ZVMMissionTemplet> MissionsOf(Player player) =>
        PassSeason.Of(player) is { IsFull: false } season ? [.. Drawn(season, Daily), .. Drawn(season, Weekly)] : [];

    /// <summary>Whether the pass pays for one of its missions. The day's are over once enough of them are done.</summary>
    public ZVM_ERROR_CODE CanPay(Player player, ZVMMissionTemplet mission) =>
        PassSeason.Of(player) is not { } season ? NEC_FAIL_EVENT_PASS_SEASON_OUT
        : season.IsFull ? NEC_FAIL_EVENT_PASS_CAN_NOT_PROCESS_MISSION
        : Drawn(season, Weekly).Contains(mission) ? NEC_OK
        : !Drawn(season, Daily).Contains(mission) ? NEC_FAIL_EVENT_PASS_INVALID_MISSION_ID
        : IsDone(season, Daily) ? NEC_FAIL_EVENT_PASS_NOT_ENOUGH_DAILY_MISSION_QUOTA
        : NEC_OK;

    /// <summary>The veteran has levels and a day's missions to claim; the hoarder is through, with the core pass.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie || PassSeason.Of(player) is not { } season)
        {
            return;
        }

        var isThrough = sample == SamplePlayer.Hoarder;
        season.AddExp(isThrough ? season.Templet.PassMaxExp : (season.Templet.PassLevelUpExp * 16) + 640);
        season.Record.HasCorePass = isThrough;
        season.Record.NormalRewardLevel = isThrough ? season.Level : season.Level - 2;
        season.Record.CoreRewardLevel = isThrough ? season.Level : 0;
        if (!isThrough)
        {
            foreach (var (index, mission) in Drawn(season, Daily).Index())
            {
                var isDue = index < season.Templet.DailyMissionClearCount;
                player.User.m_MissionData.AddOrUpdateMission(ZVMMissionData.Begin(mission, isDue ? mission.m_Times : mission.m_Times / 2));
            }
        }
    }

    static int ClearCount(PassSeason season, EventPassMissionType type) =>
        type == Daily ? season.Templet.DailyMissionClearCount : season.Templet.WeeklyMissionClearCount;

    static DateTime LastReset(EventPassMissionType type) =>
        type == Daily ? DailyReset.CalcLastReset(ServiceTime.Now) : WeeklyReset.CalcLastReset(ServiceTime.Now, DayOfWeek.Monday);

    PassMissions Current(PassSeason season, EventPassMissionType type)
    {
        var since = LastReset(type);
        if (season.Record.Missions.GetValueOrDefault(type) is not { } missions || missions.Since < since)
        {
            season.Player.State<PassRecords>().CountUnclaimed(season.Player, type);
            season.Record.Missions[type] = missions = Draw(season, type, since);
        }

        return missions;
    }

    /// <summary>When their day or week is over: whoever has done missions and not claimed them has their experience all the same.</summary>
    public static void CountUnclaimed(PassSeason season, EventPassMissionType type)
    {
        if (!season.Record.Missions.Remove(type, out var missions))
        {
            return;
        }

        var drawn = missions.Drawn.Select(static slot => GetMissionTemplet(slot.missionId)).OfType<ZVMMissionTemplet>();
        var done = drawn
            .Select(mission => (Mission: mission, Record: season.Player.User.m_MissionData.GetMissionData(mission)))
            .Where(static one => one.Record is { } record && (record.isComplete || record.times >= one.Mission.m_Times))
            .OrderByDescending(static one => one.Record!.isComplete)
            .Take(type == Daily ? ClearCount(season, type) : int.MaxValue)
            .ToList();
        season.AddExp(done.Where(static one => !one.Record!.isComplete).Sum(static one => one.Mission.m_MissionReward.Sum(ExpOf)));
        season.AddExp(done.Count >= ClearCount(season, type) && !missions.IsFinalTaken ? FinalExp(season, type) : 0);
    }

    static long ExpOf(MissionReward reward) => reward.reward_type == ZVM_REWARD_TYPE.RT_PASS_EXP ? reward.reward_value : 0;

    static int FinalExp(PassSeason season, EventPassMissionType type) =>
        type == Daily ? season.Templet.DailyMissionClearRewardExp : season.Templet.WeeklyMissionClearRewardExp;

    PassMissions Draw(PassSeason season, EventPassMissionType type, DateTime since)
    {
        var pass = season.Templet;
        var (groupId, slots) =
            type == Daily ? (pass.DailyMissionGroupId, pass.DailyMissionMaxSlot) : (pass.WeeklyMissionGroupId, pass.WeeklyMissionMaxSlot);
        var week = pass.GetWeekSinceEventStart(ServiceTime.Now);
        var drawn = ZVMEventPassMissionGroupTemplet.GetRandomMissionIds(type, groupId, week, slots) ?? [];
        foreach (var missionId in drawn.Values)
        {
            BeginAnew(season.Player, missionId);
        }

        return new()
        {
            Since = since,
            Week = week,
            Drawn = [.. drawn.Select(static slot => new ZVMEventPassMissionInfo { slotIndex = slot.Key, missionId = slot.Value })],
        };
    }

    /// <summary>The player may have had the same mission before, today or in the last season.</summary>
    void BeginAnew(Player player, int missionId)
    {
        if (GetMissionTemplet(missionId) is { } mission && player.User.m_MissionData.GetMissionData(mission) is not null)
        {
            Server.Feature<Missions>().Begin(player, mission);
        }
    }

    IEnumerable<ZVMMissionTemplet> Drawn(PassSeason season, EventPassMissionType type) =>
        Current(season, type).Drawn.Select(static slot => GetMissionTemplet(slot.missionId)).OfType<ZVMMissionTemplet>();

    int CountDone(PassSeason season, EventPassMissionType type) =>
        Drawn(season, type).Count(mission => season.Player.User.m_MissionData.GetMissionData(mission) is { isComplete: true });

    bool IsDone(PassSeason season, EventPassMissionType type) => CountDone(season, type) >= ClearCount(season, type);

    bool HasDue(PassSeason season, EventPassMissionType type) =>
        !season.IsFull
        && (
            IsDone(season, type)
                ? !Current(season, type).IsFinalTaken
                : Drawn(season, type).Any(mission => GetMissionStateData(mission, season.Player.User).IsMissionCanClear)
        );

    ZVMPacket_EVENT_PASS_MISSION_ACK ShowMissions(Player player, ZVMPacket_EVENT_PASS_MISSION_REQ request)
    {
        var (season, type) = (PassSeason.Asked(player), request.missionType);
        RefusedException.Unless(Enum.IsDefined(type), NEC_FAIL_EVENT_PASS_MISSION_GET_LIST);
        var missions = Current(season, type);
        var (reset, end) = (missions.Since.AddDays(type == Daily ? 1 : 7), season.Templet.EventPassEndDate);
        return new()
        {
            missionType = type,
            isFinalMissionCompleted = missions.IsFinalTaken,
            missionInfoList = missions.Drawn,
            // The season's last week ends with it.
            nextResetDate = reset < end ? reset : end,
        };
    }

    ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_ACK CompleteFinal(Player player, ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_REQ request)
    {
        var (season, type) = (PassSeason.Asked(player), request.missionType);
        RefusedException.Unless(Enum.IsDefined(type) && !season.IsFull, NEC_FAIL_EVENT_PASS_CAN_NOT_PROCESS_MISSION);
        RefusedException.Unless(IsDone(season, type), NEC_FAIL_EVENT_PASS_INSUFFICIENT_MISSION_COMPLETE_COUNT);
        var missions = Current(season, type);
        RefusedException.Unless(
            !missions.IsFinalTaken,
            type == Daily ? NEC_FAIL_EVENT_PASS_COMPLETE_FINAL_DAILY_MISSION : NEC_FAIL_EVENT_PASS_COMPLETE_FINAL_WEEKLY_MISSION
        );
        missions.IsFinalTaken = true;
        season.AddExp(FinalExp(season, type));
        return new() { missionType = type, totalExp = season.Record.TotalExp };
    }

    /// <summary>Another mission for the slot of one that the player does not like. The first times are free.</summary>
    ZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_ACK Exchange(Player player, ZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_REQ request)
    {
        var season = PassSeason.Asked(player);
        var missions = Current(season, Daily);
        var slot =
            missions.Drawn.Find(drawn => drawn.missionId == request.missionId)
            ?? throw new RefusedException(NEC_FAIL_EVENT_PASS_INVALID_MISSION_ID);
        var pool = ZVMEventPassMissionGroupTemplet.GetMissionGroup(
            Daily,
            season.Templet.DailyMissionGroupId,
            missions.Week,
            slot.slotIndex
        );
        RefusedException.Unless(pool is { IsRetryEnable: true }, NEC_FAIL_EVENT_PASS_MISSION_RETRY_DISABLE);
        RefusedException.Unless(slot.retryCount < ZVMEventPassConst.TotalMissionRerollCount, NEC_FAIL_EVENT_PASS_MAX_RETRY_COUNT);
        var isOpen =
            !season.IsFull
            && !IsDone(season, Daily)
            && GetMissionStateData(GetMissionTemplet(slot.missionId), player.User).state == MissionState.ONGOING;
        RefusedException.Unless(isOpen, NEC_FAIL_EVENT_PASS_CAN_NOT_RESET_MISSION);
        var next = ZVMEventPassMissionGroupTemplet.GetRandomMissionId(pool, missions.Drawn.Select(static drawn => drawn.missionId));
        RefusedException.Unless(next != 0, NEC_FAIL_EVENT_PASS_NO_PRESENT_MISSION);
        var isFree = slot.retryCount < ZVMEventPassConst.FreeMissionRerollCount;
        var left = isFree ? [] : player.Pay([(ZVMEventPassConst.RetryResourceID, ZVMEventPassConst.RetryMissionCostCredit)]);
        (slot.missionId, slot.retryCount) = (next, slot.retryCount + 1);
        BeginAnew(player, next);
        return new() { missionInfo = slot, costItems = left };
    }
}
