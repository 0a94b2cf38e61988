using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.LocalServer;

/// <summary>Some lists hold missions that are drawn for each player, anew every week. A dull one can be drawn again.</summary>
sealed class RandomMissions : Feature
{
    public RandomMissions(GameServer server)
        : base(server) => Change<ZVMPacket_RANDOM_MISSION_CHANGE_REQ>(Redraw);

    public static IEnumerable<ZVMMissionTemplet> Of(Player player) =>
        player
            .User.m_MissionData.GetAllMissions()
            .Select(static record => GetMissionTemplet(record.mission_id))
            .OfType<ZVMMissionTemplet>()
            .Where(static mission => mission.IsRandomMission);

    public override void OnNewDay(Player player, DateTime lastDay) => Draw(player);

    /// <summary>Also when a list opens to the player in the middle of a week. What he has for this week stays.</summary>
    public static void Draw(Player player)
    {
        var (records, weeks) = (player.User.m_MissionData, player.State<RandomMissionWeeks>().ByTab);
        var week = TimeReset.CalcLastReset(TimeResetType.Week);
        foreach (var tab in DicMissionTab.Values.Where(static tab => tab is { m_MissionPoolID: > 0, EnableByTag: true }))
        {
            if (weeks.GetValueOrDefault(tab.m_tabID) >= week || !CheckMissionTabUnlocked(tab.m_tabID, player.User))
            {
                continue;
            }

            weeks[tab.m_tabID] = week;
            records.RemoveAllRandomMissionInTab(tab.m_tabID);
            records.SetRandomMissionRefreshCount(tab.m_tabID, tab.m_MissionRefreshFreeCount);
            var drawn = Shuffled(tab).Take(tab.m_MissionDisplayCount).Select(static mission => ZVMMissionData.Begin(mission)).ToList();
            drawn.ForEach(records.AddMission);
            player.Send(new ZVMPacket_RANDOM_MISSION_REFRESH_NOT { tabId = tab.m_tabID, missionDataList = drawn });
        }
    }

    static IEnumerable<ZVMMissionTemplet> Shuffled(ZVMMissionTabTemplet tab) =>
        DicPoolList[tab.m_MissionPoolID]
            .Select(static id => GetMissionTemplet(id))
            .OfType<ZVMMissionTemplet>()
            .Where(static mission => mission.EnableByTag)
            .OrderBy(static _ => ZVMRandom.RandomInt())
            .ToList();

    static ZVMPacket_RANDOM_MISSION_CHANGE_ACK Redraw(Player player, ZVMPacket_RANDOM_MISSION_CHANGE_REQ request)
    {
        var records = player.User.m_MissionData;
        var dull = Of(player)
            .FirstOrDefault(mission => mission.m_MissionID == request.missionId && mission.m_MissionTabId == request.tabId);
        RefusedException.Unless(dull is not null, NEC_FAIL_MISSION_INVALID_MISSION_ID);
        RefusedException.Unless(GetMissionStateData(dull, player.User).state == MissionState.ONGOING, NEC_FAIL_MISSION_ALREADY_COMPLETED);
        var tab = dull.m_TabTemplet;
        var paid = records.DecreaseRandomMissionRefreshCount(tab.m_tabID)
            ? null
            : player.Pay(tab.m_MissionRefreshReqItemID, tab.m_MissionRefreshReqItemValue);
        var next = Shuffled(tab).First(mission => records.GetMissionData(mission) is null);
        var record = ZVMMissionData.Begin(next);
        records.RemoveMission(dull.m_GroupId);
        records.AddMission(record);
        return new()
        {
            beforeGroupId = dull.m_GroupId,
            afterMissionData = record,
            remainRefreshCount = records.GetRandomMissionRefreshCount(tab.m_tabID),
            costItemData = paid,
        };
    }

    /// <summary>For which week a list was last drawn, by its renewal.</summary>
    sealed class RandomMissionWeeks
    {
        public Dictionary<int, DateTime> ByTab { get; set; } = [];
    }
}
