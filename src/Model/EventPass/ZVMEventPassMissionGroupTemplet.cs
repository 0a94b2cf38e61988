/*
 * Loads the mission rows of the passes and finds them by type, group and week. LoadFromLUA files
 * each accepted row in missionGroupMap under every week it names, and the lookups read from there.
 * A week without rows of its own gets those of the last week in the group. LoadFromLua must have
 * run before any lookup, and it empties the map first.
 */
using Weeks = System.Collections.Generic.OrderedDictionary<
    int,
    System.Collections.Generic.List<Veltrane.Model.ZVMEventPassMissionGroupTemplet>
>;

namespace Veltrane.Model;

/// <summary>In which weeks of a pass which mission slots are filled from which pool.</summary>
public sealed partial class ZVMEventPassMissionGroupTemplet : IZVMTemplet
{
    /// <summary>
    /// Weeks keep the order in which they were first named, and naming one again does not move it:
    /// 1, 3, 2, 3 ends with 2.
    /// </summary>
    static readonly Dictionary<(EventPassMissionType Type, int GroupId), Weeks> missionGroupMap = [];
    static int index;

    public int MissionGroupId;
    public EventPassMissionType MissionType;
    public List<int> MissionSlots = [];
    public List<int> MissionIds = [];

    /// <summary>
    /// A running number from 1, given on loading, as the table's own group id can recur over
    /// several rows.
    /// </summary>
    public int Key { get; private set; }

    /// <summary>
    /// Needs a spare mission in the pool: 5 missions for 3 slots allow a retry, 3 for 3 do not.
    /// </summary>
    public bool IsRetryEnable => MissionIds.Count > MissionSlots.Count;

    public static void LoadFromLua()
    {
        Drop();
        TableFiles.Rows(LoadFromLUA, "LUA_EVENT_PASS_MISSION_GROUP_TEMPLET", "EVENT_PASS_MISSION_GROUP_TEMPLET");
    }

    public static Weeks? GetMissionGroupData(EventPassMissionType type, int groupId) => missionGroupMap.GetValueOrDefault((type, groupId));

    /// <summary>
    /// In a group with weeks 1 to 3 in that order, week 7 gets the rows of week 3.
    /// </summary>
    public static List<ZVMEventPassMissionGroupTemplet>? GetMissionGroupList(EventPassMissionType type, int groupId, int week) =>
        GetMissionGroupData(type, groupId)?.GetValueOrDefault(week) ?? GetLastMissionGroups(type, groupId);

    /// <summary>The rows of the week that the file names last, which need not be the highest.</summary>
    public static List<ZVMEventPassMissionGroupTemplet>? GetLastMissionGroups(EventPassMissionType type, int groupId)
    {
        if (GetMissionGroupData(type, groupId) is { } weeks)
        {
            // There is at least one entry, because a group is only created for a row that names a
            // week. If the last one is week 0, there is nothing to fall back on.
            var (week, rows) = weeks.GetAt(weeks.Count - 1);
            return week == 0 ? null : rows;
        }

        // Quiet while the type has no rows at all, as before loading.
        if (HasTrack(type))
        {
            Log.Error($"missionGroupId doesn't exist, id: {groupId}");
        }

        return null;
    }

    public static ZVMEventPassMissionGroupTemplet? GetMissionGroup(EventPassMissionType type, int groupId, int week, int slotIndex) =>
        GetMissionGroupList(type, groupId, week)?.Find(row => row.MissionSlots.Contains(slotIndex));

    static bool HasTrack(EventPassMissionType type) => missionGroupMap.Keys.Any(key => key.Type == type);

    static ZVMEventPassMissionGroupTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVMEventPassMissionGroupTemplet();
        var isNamed = lua.GetData("MissionGroupID", ref row.MissionGroupId) & lua.GetData("GroupEnum", out row.MissionType);
        lua.GetDataList("EventMissionWeek", out List<int> weeks);
        lua.GetDataList("MissionSlotIndex", out row.MissionSlots);
        lua.GetDataList("MissionID", out row.MissionIds);
        var isComplete = isNamed && weeks.Count > 0 && row.MissionSlots.Count > 0 && row.MissionIds.Count > 0;
        // Rejected before anything is stored, so a bad row takes no key and leaves no empty group
        // behind.
        if (
            !lua.Expect(!Repeats(row.MissionSlots), $"[EventPass] 슬롯인덱스가 겹칩니다. missionGroupId: {row.MissionGroupId}")
            || !lua.Expect(isComplete, $"[EventPassMissionGroupTemplet] data is invalid, mission group id: {row.MissionGroupId}")
        )
        {
            return null;
        }

        row.Key = ++index;
        missionGroupMap.TryAdd((row.MissionType, row.MissionGroupId), []);
        var group = missionGroupMap[(row.MissionType, row.MissionGroupId)];
        // The same object is filed under each week, so a change to it shows in all of them.
        foreach (var week in weeks)
        {
            group.TryAdd(week, []);
            group[week].Add(row);
        }

        return row;
    }

    static bool Repeats(List<int> values) => values.Distinct().Count() < values.Count;

    [DropsTables]
    static void Drop()
    {
        // Map and numbering are reset together; otherwise a second load would add its rows to the
        // old ones.
        missionGroupMap.Clear();
        index = 0;
    }
}
