/*
 * Keeps the mission records of players: deeds add to counts, a new day or a new run starts records
 * afresh, and claims are checked and paid. A head is the first mission of a group, and its group's
 * record moves on from rung to rung. Cumulative missions advance through Count, while others are
 * measured from what the player has and only need a record, which BeginMeasured provides. Changes
 * to records are passed to MissionNews, which tells the client once they are saved.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.LocalServer;

/// <summary>Counts what players do, starts the days and weeks anew, and pays out.</summary>
sealed partial class Missions : Feature
{
    /// <summary>
    /// One instance serves all players and keeps their untold groups apart by player.
    /// </summary>
    readonly MissionNews news;

    public Missions(GameServer server)
        : base(server)
    {
        news = new(server);
        Change<ZVMPacket_MISSION_COMPLETE_REQ>(Complete);
        Change<ZVMPacket_MISSION_COMPLETE_ALL_REQ>(CompleteAll);
        Change<ZVMPacket_MISSION_GIVE_ITEM_REQ>(GiveItem);
    }

    /// <summary>
    /// The first mission of each count that is kept for everybody. The record of its group then moves on by itself. Those of the season
    /// pass and of guilds are drawn for each player: <see cref="HeadsOf"/>.
    /// </summary>
    public static IEnumerable<ZVMMissionTemplet> Heads =>
        DicMissionId.Values.Where(static mission =>
            mission is { EnableByTag: true, IsRandomMission: false, m_TabTemplet: { EnableByTag: true } tab }
            && (
                tab.m_Visible
                || tab.m_MissionType
                    is ZVM_MISSION_TYPE.EVENT
                        or ZVM_MISSION_TYPE.BINGO
                        or ZVM_MISSION_TYPE.POINT_EXCHANGE
                        or ZVM_MISSION_TYPE.GROWTH_COMPLETE
                        or ZVM_MISSION_TYPE.MENTORING
                        or ZVM_MISSION_TYPE.GUILD
            )
            && GetMissionTemplet(mission.m_MissionRequire)?.m_GroupId != mission.m_GroupId
        );

    public override void OnNewDay(Player player, DateTime lastDay)
    {
        var records = player.User.m_MissionData;
        // Made into a list before anything changes, because Begin replaces the very records that
        // IsOver judges.
        var ended = Heads.Where(head => records.GetMissionData(head) is { } old && IsOver(head, old)).ToList();
        // Must come before Begin, which would wipe the counts that unclaimed rewards are worked
        // out from. Missions of past newcomers are mailed too, but are not in the list that begins
        // anew unless they are over as well.
        MailUnclaimed(player, ended.Concat(Heads.Where(head => IsOfPastNewcomer(head.m_TabTemplet, player.User))));
        ended.ForEach(head => Begin(player, head));
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply) => BeginMeasured(player);

    /// <summary>
    /// Without this set of known missions MissionNews drops its notices for the player.
    /// </summary>
    public override void OnJoined(Player player) => news.Forget(player);

    public override void OnGranted(Player player, ZVMRewardData reward)
    {
        // A reward without such points brings 0 here, and Count ignores it.
        Count(player, new(ZVM_MISSION_COND.HAVE_DAILY_POINT, reward.DailyMissionPoint, 0));
        Count(player, new(ZVM_MISSION_COND.HAVE_WEEKLY_POINT, reward.WeeklyMissionPoint, 0));
        // Rewards may also meet missions that no deed counts, so those are looked at as well.
        news.Look(player);
    }

    public override void OnDeed(Player player, Deed deed)
    {
        Count(player, deed);
        if (deed is { Kind: ZVM_MISSION_COND.USE_RESOURCE, Subject: ZVMMain.IMI_ZERODUZE })
        {
            // Spending this item counts twice, once as a resource and once under its own kind: 60
            // spent adds to both. The subject is cleared because the kind already says what was
            // spent.
            Count(player, deed with { Kind = ZVM_MISSION_COND.USE_ZERODUZE, Subject = 0 });
        }

        news.Look(player);
    }

    /// <summary>Marks missions of sample players as done. The caller gives what such missions would have brought.</summary>
    public static void MarkDone(Player player, IEnumerable<ZVMMissionTemplet> missions)
    {
        foreach (var mission in missions)
        {
            // The record begins with its full count and is then set complete, without a reward and
            // without news to the client.
            player.User.m_MissionData.AddOrUpdateMission(ZVMMissionData.Begin(mission, mission.m_Times));
            player.User.m_MissionData.SetCompleteMissionData(mission.m_MissionID);
        }
    }

    /// <summary>A tab that comes back, next month or next week, begins anew. Those of new players run once for each.</summary>
    static bool IsOfEarlierRun(ZVMMissionTabTemplet tab, ZVMMissionData record) =>
        tab is { HasDateLimit: true, IsNewbieMission: false, IsReturningMission: false }
        && record.last_update_date < tab.m_startTimeUtc.Ticks;

    /// <summary>
    /// Over either because its day, week or month has passed, or because its tab has come back
    /// since the record was last updated.
    /// </summary>
    static bool IsOver(ZVMMissionTemplet head, ZVMMissionData record) =>
        CheckCanReset(head.m_ResetInterval, record) || IsOfEarlierRun(head.m_TabTemplet, record);

    /// <summary>
    /// Turns an ID from a client into a mission, or refuses the request, so callers need no null
    /// check.
    /// </summary>
    static ZVMMissionTemplet Named(int missionId) =>
        GetMissionTemplet(missionId) ?? throw new RefusedException(NEC_FAIL_MISSION_INVALID_MISSION_ID);

    /// <summary>
    /// The first mission of the tab that can be paid, in the order of its list, or null if there is
    /// none.
    /// </summary>
    ZVMMissionTemplet? NextCompletable(Player player, int tabId) =>
        GetMissionTempletListByType(tabId).Find(mission => CanPay(player, mission) == NEC_OK);

    /// <summary>
    /// Heads is the same for everybody; the season pass and the random missions depend on the
    /// player, so this has to be asked anew for each.
    /// </summary>
    IEnumerable<ZVMMissionTemplet> HeadsOf(Player player) =>
        Heads.Concat(Server.Feature<EventPass>().MissionsOf(player)).Concat(RandomMissions.Of(player));

    /// <summary>Whether a mission can be paid. The event pass pays only those that it has drawn for the player.</summary>
    ZVM_ERROR_CODE CanPay(Player player, ZVMMissionTemplet mission) =>
        CanComplete(mission, player.User, player.User.m_MissionData.GetMissionData(mission)) is var code && code != NEC_OK ? code
        : mission.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.EVENT_PASS ? Server.Feature<EventPass>().CanPay(player, mission)
        : NEC_OK;

    static List<ZVMRewardInfo> RewardsOf(ZVMMissionTemplet mission) =>
        [.. mission.m_MissionReward.Select(static reward => Grants.Of(reward.reward_type, reward.reward_id, reward.reward_value))];

    void Count(Player player, Deed deed)
    {
        // Keeps an empty deed from beginning records or sending notices.
        if (deed.Times <= 0)
        {
            return;
        }

        var user = player.User;
        foreach (var head in HeadsOf(player).Where(head => head.m_MissionCond.mission_cond == deed.Kind && IsCumulative(head)))
        {
            // A mission without subjects takes any; one with subjects 3 and 4 ignores a deed with
            // subject 5.
            var isMeant = head.m_MissionCond.value1 is var subjects && (subjects.Count == 0 || subjects.Contains(deed.Subject));
            if (!isMeant || !head.EnableByInterval || !IsMissionOpened(head, user) || !CheckMissionTabUnlocked(head.m_MissionTabId, user))
            {
                continue;
            }

            var record = user.m_MissionData.GetMissionData(head);
            if (record is not null && IsOver(head, record))
            {
                // A battle may end in the next month, before the player is here again.
                MailUnclaimed(player, [head]);
                // Treated as missing, so that the deed counts for the new run and not for the one
                // just mailed.
                record = null;
            }

            // A record is begun only when the first fitting deed comes, which then counts from 0.
            record ??= Begin(player, head);
            // A completed record takes no further counts.
            if (!record.isComplete)
            {
                (record.times, record.last_update_date) = (record.times + deed.Times, ServiceTime.UtcNow.Ticks);
                news.Add(player, record.group_id);
                // Gets the count before and after the deed, such as 3 and 5 for a deed of 2, so
                // that it can tell which steps were passed.
                Festival.PayIfDue(player, head, record.times - deed.Times, record.times);
            }
        }
    }

    /// <summary>
    /// Puts a fresh record in place of the group's old one, so anything still owed on it has to be
    /// paid beforehand.
    /// </summary>
    public ZVMMissionData Begin(Player player, ZVMMissionTemplet head)
    {
        var record = ZVMMissionData.Begin(head);
        player.User.m_MissionData.AddOrUpdateMission(record);
        news.Add(player, record.group_id);
        return record;
    }

    /// <summary>No deed brings the record of a mission that is read off what the player has, and without one it cannot be claimed.</summary>
    void BeginMeasured(Player player)
    {
        var user = player.User;
        foreach (
            var head in Heads.Where(head =>
                !IsCumulative(head) && user.m_MissionData.GetMissionData(head) is null && IsMissionOpened(head, user)
            )
        )
        {
            // The loop walks the mission table and not the player's records, so adding a record
            // here does not disturb it.
            Begin(player, head);
        }
    }

    ZVMPacket_MISSION_COMPLETE_ACK Complete(Player player, ZVMPacket_MISSION_COMPLETE_REQ request)
    {
        var mission = Named(request.missionID);
        var record = player.User.m_MissionData.GetMissionData(mission);
        if (mission.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.TUTORIAL)
        {
            // Only the client knows whether it has shown a step of the tutorial, so its word counts.
            RefusedException.Unless(record?.IsPast(mission.m_MissionID) != true, NEC_FAIL_MISSION_ALREADY_COMPLETED);
        }
        else
        {
            RefusedException.UnlessOk(CanPay(player, mission));
        }

        // Must come before PayOut, which marks the mission complete before it grants anything.
        Grants.CheckRoom(player.User, RewardsOf(mission));
        var reward = PayOut(player, mission);
        return new()
        {
            missionID = mission.m_MissionID,
            rewardDate = reward,
            additionalReward = reward.Additional,
        };
    }

    /// <summary>Also what becomes completable on the way: the next rung, or the box that the points reach.</summary>
    ZVMPacket_MISSION_COMPLETE_ALL_ACK CompleteAll(Player player, ZVMPacket_MISSION_COMPLETE_ALL_REQ request)
    {
        var reply = new ZVMPacket_MISSION_COMPLETE_ALL_ACK { rewardDate = new() };
        var mission = NextCompletable(player, request.tabId) ?? throw new RefusedException(NEC_FAIL_MISSION_NOT_ENOUGH_MISSION_COND_VALUE);
        // Asks anew after each payment, since one may make another mission payable. It ends
        // because paid missions are no longer completable, and it stops at the first one without
        // room, even if a later one would fit.
        for (; mission is not null && Grants.HasRoom(player.User, RewardsOf(mission)); mission = NextCompletable(player, request.tabId))
        {
            reply.missionIDList.Add(mission.m_MissionID);
            reply.rewardDate.Add(PayOut(player, mission));
        }

        // Reached with nothing paid only if the very first mission had no room.
        RefusedException.Unless(reply.missionIDList.Count > 0, NEC_FAIL_POST_RECV_ITEM_FULL);
        reply.additionalReward = reply.rewardDate.Additional;
        return reply;
    }

    ZVMPacket_MISSION_GIVE_ITEM_ACK GiveItem(Player player, ZVMPacket_MISSION_GIVE_ITEM_REQ request)
    {
        var mission = Named(request.missionId);
        var state = GetMissionStateData(mission, player.User);
        // The item is the first subject of the mission; without a subject the pattern fails and
        // the request is refused.
        if (
            mission.m_MissionCond is not { mission_cond: ZVM_MISSION_COND.DONATE_MISSION_ITEM, value1: [var itemId, ..] }
            || state.state != MissionState.ONGOING
        )
        {
            throw new RefusedException(NEC_FAIL_MISSION_INVALID_MISSION_ID);
        }

        // No more than is still missing: with 10 needed and 7 given, at most 3 are accepted.
        RefusedException.Unless(request.count > 0 && request.count <= mission.m_Times - state.progressCount, NEC_FAIL_INVALID_REQUEST);
        var left = player.Pay(itemId, request.count);
        // This handler does not touch the record itself; progress comes from counting the reported
        // deed by its kind and item.
        player.Report(ZVM_MISSION_COND.DONATE_MISSION_ITEM, request.count, itemId);
        return new() { costItems = [left] };
    }

    /// <summary>
    /// Callers have to check the claim and the room first, as nothing here refuses. The record is
    /// completed before the reward is granted, so whatever the reward sets off already finds the
    /// mission done.
    /// </summary>
    ZVMRewardData PayOut(Player player, ZVMMissionTemplet mission)
    {
        if (mission.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.MENTORING)
        {
            Server.Feature<Mentoring>().OnMissionDone(player, mission);
        }

        player.User.m_MissionData.SetCompleteMissionData(mission.m_MissionID);
        news.Add(player, mission.m_GroupId);
        if (player.User.m_MissionData.GetMissionData(mission) is { } record && GetNextMissionTemplet(record) is { } next)
        {
            // Client and server have both begun that record by their own clocks. The server's counts, so it is sent.
            news.Add(player, next.m_GroupId);
        }

        // Completing this mission may have opened others that are measured, and they cannot be
        // claimed without a record.
        BeginMeasured(player);
        if (KindOfCompleting(mission) is { } kind)
        {
            player.Report(kind, subject: mission.m_MissionID);
        }

        // Daily or weekly points among the rewards are counted by OnGranted, which can make a
        // point box payable for the next round of CompleteAll.
        return player.Grant(RewardsOf(mission));
    }

    /// <summary>
    /// The deed that a completion counts as, or null for none. The arm for point boxes comes first,
    /// so a daily box does not count as a daily mission cleared, whatever its interval.
    /// </summary>
    static ZVM_MISSION_COND? KindOfCompleting(ZVMMissionTemplet mission) =>
        mission.m_ResetInterval switch
        {
            _ when mission.m_MissionCond.mission_cond is ZVM_MISSION_COND.HAVE_DAILY_POINT or ZVM_MISSION_COND.HAVE_WEEKLY_POINT => null,
            ZVM_MISSION_RESET_INTERVAL.DAILY => ZVM_MISSION_COND.MISSION_CLEAR_DAILY,
            ZVM_MISSION_RESET_INTERVAL.WEEKLY => ZVM_MISSION_COND.MISSION_CLEAR_WEEKLY,
            ZVM_MISSION_RESET_INTERVAL.MONTHLY => ZVM_MISSION_COND.MISSION_CLEAR_MONTHLY,
            _ => mission.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.ACHIEVE ? ZVM_MISSION_COND.ACHIEVEMENT_CLEAR : null,
        };
}
