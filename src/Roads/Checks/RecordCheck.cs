using System.Reflection;

namespace Veltrane.Roads;

/// <summary>
/// After a road the client has built its record of the player from many replies, and the server has changed its own by its rules. If a
/// handler or a rule has forgotten something, the two differ: signing in afresh shows it.
/// </summary>
static class RecordCheck
{
    /// <summary>Stands for a part that the client knows to be outdated: only a sign-in brings the new one.</summary>
    public const string Outdated = "outdated";

    const int MostDifferences = 12;

    public static void Run(Road road) => road.Server.Alone(() => Compare(road));

    static void Compare(Road road)
    {
        road.AwaitNotices();
        var (kept, scene, day, hasGoneOn) = (Lines(), road.Game.GetNowScenID(), Today(), false);
        Connection.Sending += Note;
        road.SignInAgain();
        Connection.Sending -= Note;
        if (day != Today())
        {
            // It has begun just now, and has renewed much.
            return;
        }

        if (
            hasGoneOn
            && scene
                is (
                    ZVM_SCEN_ID.NSI_GAME
                    or ZVM_SCEN_ID.NSI_CUTSCENE_DUNGEON
                    or ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY
                    or ZVM_SCEN_ID.NSI_DIVE
                    or ZVM_SCEN_ID.NSI_GUILD_LOBBY
                    or ZVM_SCEN_ID.NSI_GUILD_COOP
                )
        )
        {
            // The opening leads from one battle into the next by itself, and each has its price. A dive may run by itself, too, and a new
            // day's attendance is noted in the guild's hall, to which a new session leads back.
            return;
        }

        var fresh = Lines();
        var outdated = kept.Where(static line => line.Value == Outdated).Select(static line => line.Key).ToList();
        var differences = kept
            .Keys.Union(fresh.Keys)
            .Where(path => kept.GetValueOrDefault(path) != fresh.GetValueOrDefault(path) && !outdated.Exists(path.StartsWith))
            .Select(path =>
                $"  {path}: client {kept.GetValueOrDefault(path, "nothing")}, server {fresh.GetValueOrDefault(path, "nothing")}"
            )
            .ToList();
        if (differences.Count > 0)
        {
            throw new RoadFailure(
                $"the client's record differs from a fresh sign-in in {differences.Count} places:\n"
                    + string.Join('\n', differences.Take(MostDifferences))
            );
        }

        static DateTime Today() => DailyReset.GetDateExpression(ServiceTime.Now);

        void Note(Connection connection, ISerializable request) =>
            hasGoneOn |= request is ZVMPacket_GAME_LOAD_REQ or ZVMPacket_DIVE_MOVE_FORWARD_REQ or ZVMPacket_GUILD_ATTENDANCE_REQ;
    }

    // The record of a first clear keeps its rewards, and on the client those are the very units and items that change later.
    // The days of missions and the standings in the arena are compared below. What a subscription has paid out is counted by the server alone.
    [Record(
        nameof(ZVMMissionData.last_update_date),
        nameof(ZVMUserDateData.m_LastLogInTime),
        nameof(ZVMUserDateData.m_LastLogOutTime),
        nameof(ZVMDungeonClearData.rewardData),
        nameof(ZVMDungeonClearData.missionReward),
        nameof(ZVMDungeonClearData.oneTimeRewards),
        nameof(ZVMShopSubscriptionData.rewardCount),
        nameof(ZVMUserData.m_PvpData),
        nameof(ZVMPacket_JOIN_LOBBY_ACK.asyncPvpState),
        nameof(ZVMPacket_JOIN_LOBBY_ACK.leaguePvpState)
    )]
    static ZVMPacket_JOIN_LOBBY_ACK Join()
    {
        var reply = new ZVMPacket_JOIN_LOBBY_ACK();
        ZVCScenManager.CurrentUserData()!.FillJoin(reply);
        return reply;
    }

    /// <summary>Who stays signed in for more than a season is taken into the running one only by the next sign-in.</summary>
    [Record]
    static Dictionary<ZVM_GAME_TYPE, PvpState> Standings()
    {
        var (user, now) = (ZVCScenManager.CurrentUserData()!, ServerClock.UtcNow);
        ZVM_GAME_TYPE[] types = [ZVM_GAME_TYPE.NGT_PVP_RANK, ZVM_GAME_TYPE.NGT_ASYNC_PVP, ZVM_GAME_TYPE.NGT_PVP_LEAGUE];
        return types.ToDictionary(
            static type => type,
            type =>
            {
                var state = ZVCPVPManager.GetState(user, type)!.DeepCopy();
                if (ZVMPVPManager.FindSeason(type, now) is { } season && state.SeasonID != 0 && state.SeasonID + 1 < season.Key)
                {
                    state = state.In(season, ZVMPVPManager.GetWeekID(season, now));
                }

                // A week of the league begins for a player with the sign-in that mails him the last one's reward.
                state.WeekID = type == ZVM_GAME_TYPE.NGT_PVP_LEAGUE ? 0 : state.WeekID;
                return state;
            }
        );
    }

    /// <summary>
    /// The days by which missions reset. Between two clients the server's clock does not run as theirs do, so that moments would differ.
    /// Steps of the tutorial have none, and the client takes no notice of theirs.
    /// </summary>
    [Record]
    static Dictionary<int, DateTime> MissionDays() =>
        ZVCScenManager
            .CurrentUserData()!
            .m_MissionData.GetAllMissions()
            .Where(static record => ZVMMissionManager.GetMissionTabTemplet(record.tabId)?.m_MissionType != ZVM_MISSION_TYPE.TUTORIAL)
            .ToDictionary(
                static record => record.group_id,
                static record => DailyReset.GetDateExpression(ServiceTime.FromUtcTime(record.LastUpdateDate))
            );

    /// <summary>What the client knows of the player, as values by their paths.</summary>
    /// <param name="leavesOut">Fields, by name.</param>
    public static Dictionary<string, string> Lines(Predicate<string>? leavesOut = null)
    {
        Dictionary<string, string> lines = [];
        foreach (var part in Marked.With<RecordAttribute>())
        {
            var except = part.GetCustomAttribute<RecordAttribute>()!.Except;
            new RecordLines(lines, leavesOut ?? except.Contains).Add(part.Name, part.Invoke(null, null));
        }

        return lines;
    }
}
