using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Adds up the enemies that fall in the stages of a kill-count event, and pays for them.</summary>
sealed class KillCounts : Feature
{
    const int CrowdKillsPerDay = 40_000;

    /// <summary>The hour up to which each player has been told of the others' kills.</summary>
    readonly Dictionary<long, DateTime> told = [];

    public KillCounts(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_KILL_COUNT_USER_REWARD_REQ>(ClaimOwn);
        Change<ZVMPacket_KILL_COUNT_SERVER_REWARD_REQ>(ClaimShared);
    }

    static IEnumerable<ZVMKillCountTemplet> Running => ZVMTempletContainer<ZVMKillCountTemplet>.Values.Where(IsOpen);

    /// <summary>The start of the event's present run, in service time.</summary>
    public static DateTime StartOf(int eventId) => ZVMEventTabTemplet.Find(eventId)?.EventDateStart ?? default;

    /// <summary>The count that a battle of the stage begins with; null where kills do not count.</summary>
    public static int? StartOf(ZVMStageTemplet stage, int earlierKills = 0) =>
        stage.m_STAGE_SUB_TYPE == STAGE_SUB_TYPE.SST_KILLCOUNT ? earlierKills : null;

    /// <summary>For a stage that has been won, once the notice has its record of plays.</summary>
    public static void Add(Seat seat, ZVMStageTemplet stage, ZVMPacket_GAME_END_NOT notice)
    {
        if (seat.Battle.Kills is not { } kills)
        {
            return;
        }

        notice.killCountDelta = kills;
        notice.stagePlayData!.bestKillCount = Math.Max(notice.stagePlayData.bestKillCount, kills);
        if (stage.KillCountTemplet is { } counted && IsOpen(counted))
        {
            notice.killCountData = seat.Player.State<KillTally>().Of(counted.EventId);
            notice.killCountData.killCount += kills;
        }
    }

    /// <summary>What the player could still have claimed in a run that is over, and counts as claimed from then on.</summary>
    public static List<ZVMRewardInfo> TakeRest(Player player, EventRun<ZVMKillCountData> run)
    {
        var own = run.Record;
        if (own.killCount == 0 || ZVMKillCountTemplet.Find(own.killCountId) is not { } count)
        {
            return [];
        }

        // By a run's end all players together have always reached the last of their steps.
        var isShared = ZVMContentUnlockManager.IsContentUnlocked(player.User, count.UnlockInfo);
        List<ZVMKillCountStepTemplet> due =
        [
            .. count.UserSteps.Where(step => step.StepId > own.userCompleteStep && step.KillCount <= own.killCount),
            .. count.ServerSteps.Where(step => isShared && step.StepId > own.serverCompleteStep),
        ];
        own.userCompleteStep = Math.Max(
            own.userCompleteStep,
            due.Where(static step => step.IsUserStep).Max(static step => (int?)step.StepId) ?? 0
        );
        own.serverCompleteStep = isShared ? count.GetMaxServerStep() : own.serverCompleteStep;
        return due.ConvertAll(static step => step.RewardInfo);
    }

    /// <summary>The veteran has something to claim, the hoarder nothing any more.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        foreach (var count in sample == SamplePlayer.Rookie ? [] : Running)
        {
            var own = player.State<KillTally>().Of(count.EventId);
            own.killCount = count.UserSteps[sample == SamplePlayer.Veteran ? 0 : ^1].KillCount + 12;
            if (sample == SamplePlayer.Hoarder)
            {
                own.userCompleteStep = count.GetMaxUserStep();
                own.serverCompleteStep = count.ServerSteps.Count(step => Shared(player, count.EventId) >= step.KillCount);
            }
        }
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        reply.killCountDataList = [.. Running.Select(count => player.State<KillTally>().Of(count.EventId))];
        reply.serverKillCountDataList = AllShared(player);
    }

    public override void OnTimePassed(Player player)
    {
        var hour = ServiceTime.Now.Date.AddHours(ServiceTime.Now.Hour);
        if (player.Session is not null && told.GetValueOrDefault(player.Uid) != hour)
        {
            told[player.Uid] = hour;
            Server.Changes.Make(() => player.Send(new ZVMPacket_SERVER_KILL_COUNT_NOT { serverKillCountDataList = AllShared(player) }));
        }
    }

    static bool IsOpen(ZVMKillCountTemplet count) => ZVMOpenTagManager.IsOpened(count.OpenTag);

    static long Shared(Player player, int eventId) =>
        Crowd.DoneSince(StartOf(eventId), ServiceTime.Now, CrowdKillsPerDay) + player.State<KillTally>().Of(eventId).killCount;

    static List<ZVMServerKillCountData> AllShared(Player player) =>
        [.. Running.Select(count => new ZVMServerKillCountData { killCountId = count.EventId, killCount = Shared(player, count.EventId) })];

    static ZVMKillCountTemplet Asked(Player player, int eventId)
    {
        player.RunningEvent(eventId, ZVM_EVENT_TYPE.KILLCOUNT);
        return ZVMKillCountTemplet.Find(eventId) ?? throw new RefusedException(NEC_FAIL_KILL_COUNT_INVALID_TEMPLET);
    }

    /// <summary>The next step of a ladder, if the kills suffice for it.</summary>
    static ZVMKillCountStepTemplet Next(IReadOnlyList<ZVMKillCountStepTemplet> steps, int claimed, int asked, long kills)
    {
        RefusedException.Unless(asked > claimed, NEC_FAIL_KILL_COUNT_REWARD_ALREADY_GIVEN);
        RefusedException.Unless(asked == claimed + 1 && asked <= steps.Count, NEC_FAIL_KILL_COUNT_INVALID_STEP);
        RefusedException.Unless(kills >= steps[claimed].KillCount, NEC_FAIL_KILL_COUNT_NOT_ENOUGH_COUNT);
        return steps[claimed];
    }

    ZVMPacket_KILL_COUNT_USER_REWARD_ACK ClaimOwn(Player player, ZVMPacket_KILL_COUNT_USER_REWARD_REQ request)
    {
        var (count, own) = (Asked(player, request.templetId), player.State<KillTally>().Of(request.templetId));
        var step = Next(count.UserSteps, own.userCompleteStep, request.stepId, own.killCount);
        own.userCompleteStep = step.StepId;
        return new() { rewardData = player.Grant(step.RewardInfo), killCountData = player.State<KillTally>().Events };
    }

    ZVMPacket_KILL_COUNT_SERVER_REWARD_ACK ClaimShared(Player player, ZVMPacket_KILL_COUNT_SERVER_REWARD_REQ request)
    {
        var (count, own) = (Asked(player, request.templetId), player.State<KillTally>().Of(request.templetId));
        var step = Next(count.ServerSteps, own.serverCompleteStep, request.stepId, Shared(player, count.EventId));
        RefusedException.Unless(ZVMContentUnlockManager.IsContentUnlocked(player.User, count.UnlockInfo), NEC_FAIL_KILLCOUNT_REWARD_LOCKED);
        own.serverCompleteStep = step.StepId;
        return new() { rewardData = player.Grant(step.RewardInfo), killCountData = player.State<KillTally>().Events };
    }
}
