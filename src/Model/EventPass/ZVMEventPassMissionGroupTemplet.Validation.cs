/*
 * Checks the mission rows once they are loaded. Validate looks at one row and needs the missions
 * and their tabs in place, while ValidateServerOnly compares the rows that share a week. Both
 * report through ZVMTempletError.
 */
namespace Veltrane.Model;

public sealed partial class ZVMEventPassMissionGroupTemplet
{
    /// <summary>The rows of one week share no mission.</summary>
    public static void ValidateServerOnly()
    {
        foreach (var rows in missionGroupMap.Values.SelectMany(static weeks => weeks.Values))
        {
            // Starts anew for each week, so a mission may come back in another week but not in
            // another row of this one.
            var seen = new HashSet<int>();
            foreach (var row in rows)
            {
                // Add refuses an id seen before, and Find returns the first such id, or 0 when
                // there is none.
                var repeated = row.MissionIds.Find(id => !seen.Add(id));
                ZVMTempletError.Require(
                    repeated == 0,
                    $"[EventPassMissionGroupTemplet] mission id is duplicated, mission group id: {row.MissionGroupId}, mission id: {repeated}"
                );
            }
        }
    }

    public void Validate()
    {
        // Every entry is evaluated, but only the first fault in list order is reported; the others
        // show once it is mended.
        if (Faults().OfType<string>().FirstOrDefault() is { } fault)
        {
            ZVMTempletError.Add(fault);
        }
    }

    /// <summary>
    /// A mission whose tab is unknown counts as the wrong type, since null differs from EVENT_PASS.
    /// </summary>
    static string? FindMissionFault(int missionId) =>
        ZVMMissionManager.GetMissionTemplet(missionId) is not { } mission ? $"mission id is invalid, id: {missionId}"
        : ZVMMissionManager.GetMissionTabTemplet(mission.m_MissionTabId)?.m_MissionType != ZVM_MISSION_TYPE.EVENT_PASS
            ? $"[EventPass] 해당 미션의 타입이 EVENT_PASS가 아닙니다. missionId: {missionId}"
        : null;

    /// <summary>
    /// The first and last entries together leave a weekly row exactly as many missions as slots: 4
    /// slots need 4. The two HasTrack entries concern the whole table, not this row. A pool of 2
    /// for 3 slots is a fault because a draw does not use a mission twice.
    /// </summary>
    string?[] Faults() =>
        [
            MissionType == EventPassMissionType.Weekly && IsRetryEnable
                ? $"[EventPassMissionGroupTemplet] 주간 미션의 갱신은 활성화되지 않아야합니다. mission group id: {MissionGroupId}"
                : null,
            Repeats(MissionIds)
                ? $"[EventPassGroupTemplet] mission id is duplicated, group id: {MissionGroupId}, mission id list:{string.Join(", ", MissionIds)}"
                : null,
            .. MissionIds.Select(FindMissionFault),
            HasTrack(EventPassMissionType.Daily) ? null : "daily mission group is not initialized",
            HasTrack(EventPassMissionType.Weekly) ? null : "weekly mission group is not initialized",
            MissionIds.Count < MissionSlots.Count
                ? $"mission pool의 개수가 mission slot의 개수 보다 작습니다. index: {Key}, mission pool의 개수: {MissionIds.Count}, mission slot의 개수: {MissionSlots.Count} "
                : null,
        ];
}
