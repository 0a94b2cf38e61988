namespace Veltrane.Model;

/// <summary>The missions and their tabs, and the rules by which a player gets on with them.</summary>
public static partial class ZVMMissionManager
{
    static readonly Dictionary<int, DateTime> DicCounterGroupResetDate = [];
    static ILookup<int, ZVMMissionTemplet> byTab = Index(static _ => 0, []);
    static ILookup<int, ZVMMissionTemplet> byRequired = byTab;
    static (string Missions, string Tabs) files = ("", "");

    /// <summary>In the order of the table, like the tabs.</summary>
    public static IReadOnlyDictionary<int, ZVMMissionTemplet> DicMissionId { get; private set; } = new Dictionary<int, ZVMMissionTemplet>();

    public static IReadOnlyDictionary<int, ZVMMissionTabTemplet> DicMissionTab { get; private set; } =
        new Dictionary<int, ZVMMissionTabTemplet>();

    /// <summary>The ids of the missions of each pool; 0 has those without one.</summary>
    public static Dictionary<int, List<int>> DicPoolList { get; private set; } = [];

    public static Dictionary<int, HashSet<int>> DicGroupListByTab { get; private set; } = [];

    /// <summary>0 without one.</summary>
    public static int GuildTabId => GetMissionTabTemplet(ZVM_MISSION_TYPE.GUILD)?.m_tabID ?? 0;

    static ZVMUserData? SignedIn => ModelCallbacks.CurrentUser?.Invoke();

    public static bool LoadFromLUA(string missionFileName, string tabFileName)
    {
        Drop();
        files = (missionFileName, tabFileName);
        var tabs = ZVMTempletLoader.LoadDictionary(TableFiles.Scripts, tabFileName, "MissionTabTemplet", ZVMMissionTabTemplet.LoadFromLUA);
        if (tabs is null)
        {
            return false;
        }

        DicMissionTab = tabs;
        var missions = ZVMTempletLoader.LoadDictionary(
            TableFiles.Scripts,
            missionFileName,
            "m_dicZVMMissionTempletByID",
            ZVMMissionTemplet.LoadFromLUA
        );
        Take(missions ?? []);
        return missions is not null;
    }

    public static void Join() => ZVMTempletError.Visit(files.Missions, DicMissionId, static mission => mission.Join());

    public static void PostJoin()
    {
        DicCounterGroupResetDate.Clear();
        ZVMTempletError.Visit(files.Tabs, DicMissionTab, static tab => tab.PostJoin());
        ZVMTempletError.Visit(files.Missions, DicMissionId, static mission => mission.PostJoin());
    }

    public static ZVMMissionTemplet? GetMissionTemplet(int missionID) => DicMissionId.GetValueOrDefault(missionID);

    public static ZVMMissionTabTemplet? GetMissionTabTemplet(int tabID) => DicMissionTab.GetValueOrDefault(tabID);

    public static ZVMMissionTabTemplet? GetMissionTabTemplet(ZVM_MISSION_TYPE missionType) =>
        DicMissionTab.Values.FirstOrDefault(tab => tab.m_MissionType == missionType);

    /// <summary>The missions of a tab that take part now.</summary>
    public static List<ZVMMissionTemplet> GetMissionTempletListByType(int tabID) =>
        [.. byTab[tabID].Where(static mission => mission.EnableByTag && mission.EnableByInterval)];

    public static List<ZVMMissionTemplet> GetMissionTempletListByTabID(int tabID) => [.. byTab[tabID]];

    public static List<ZVMMissionTemplet> GetMissionTempletListByGroupID(int groupID) =>
        [.. DicMissionId.Values.Where(mission => mission.m_GroupId == groupID)];

    public static ZVMMissionTemplet? GetNextMissionTemplet(ZVMMissionData missionData) => Follower(missionData.mission_id);

    /// <summary>The tab with which a chain goes on.</summary>
    public static ZVMMissionTabTemplet? GetNextMissionTabTemplet(int tabID) =>
        Follower(GetMissionTabTemplet(tabID)?.m_completeMissionID ?? 0)?.m_TabTemplet;

    public static bool ContainsCounterGroupResetData(int groupID) => DicCounterGroupResetDate.ContainsKey(groupID);

    /// <summary>A count lasts as long as the last tab that uses it.</summary>
    public static void AddCounterGroupResetData(int groupID, ZVMMissionTemplet mission)
    {
        if (!DicCounterGroupResetDate.TryGetValue(groupID, out var date) || date < mission.m_TabTemplet.m_endTime)
        {
            DicCounterGroupResetDate[groupID] = mission.m_TabTemplet.m_endTime;
        }
    }

    static ZVMMissionTemplet? Follower(int missionID) => missionID == 0 ? null : byRequired[missionID].FirstOrDefault();

    static void Take(Dictionary<int, ZVMMissionTemplet> missions)
    {
        DicMissionId = missions;
        byTab = Index(static mission => mission.m_MissionTabId, missions.Values);
        byRequired = Index(static mission => mission.m_MissionRequire, missions.Values);
        DicPoolList = Index(static mission => mission.m_MissionPoolID, missions.Values)
            .ToDictionary(static pool => pool.Key, static pool => pool.Select(static mission => mission.m_MissionID).ToList());
        DicGroupListByTab = byTab.ToDictionary(
            static tab => tab.Key,
            static tab => tab.Select(static mission => mission.m_GroupId).ToHashSet()
        );
    }

    static ILookup<int, ZVMMissionTemplet> Index(Func<ZVMMissionTemplet, int> key, IEnumerable<ZVMMissionTemplet> missions) =>
        missions.ToLookup(key);

    [DropsTables]
    static void Drop()
    {
        DicMissionTab = new Dictionary<int, ZVMMissionTabTemplet>();
        Take([]);
        DicCounterGroupResetDate.Clear();
        DoAfterLogout();
    }
}
