/*
 * Draws random missions for the slots of a pass week. GetRandomMissionIds fills a whole set from
 * the rows of the week, and the overloads of GetRandomMissionId pick one mission from a row's
 * pool, leaving out those already taken.
 */
namespace Veltrane.Model;

public sealed partial class ZVMEventPassMissionGroupTemplet
{
    /// <summary>Missions by slot. A row that is begun fills all its slots, even beyond <paramref name="maxCount"/>.</summary>
    public static SortedDictionary<int, int>? GetRandomMissionIds(EventPassMissionType type, int groupId, int week, int maxCount)
    {
        if (GetMissionGroupList(type, groupId, week) is not { } rows)
        {
            return null;
        }

        var drawn = new SortedDictionary<int, int>();
        // The count is tested before each row, not each slot. With maxCount 3 and rows for slots
        // 1-2, 3-4 and 5, the counts are 0, 2 and 4, so two rows are used and four missions
        // returned.
        foreach (var row in rows.TakeWhile(_ => drawn.Count < maxCount))
        {
            foreach (var slot in row.MissionSlots.Where(slot => !drawn.ContainsKey(slot)))
            {
                // Two slots with one mission would share its count and its reward.
                var missionId = GetRandomMissionId(row, drawn.Values);
                // A failed draw is not repeated and leaves the slot empty, though a later row that
                // lists the same slot may still fill it.
                if (missionId != 0 && IsRunning(missionId))
                {
                    drawn[slot] = missionId;
                }
            }
        }

        return drawn;
    }

    /// <summary>
    /// Draws again for one slot; 0 also when no row covers it.
    /// </summary>
    public static int GetRandomMissionId(
        EventPassMissionType type,
        int groupId,
        int week,
        int slotIndex,
        IEnumerable<int> exceptMissionIds
    ) => GetRandomMissionId(GetMissionGroup(type, groupId, week, slotIndex), exceptMissionIds);

    /// <summary>0 when nothing is left.</summary>
    public static int GetRandomMissionId(ZVMEventPassMissionGroupTemplet? row, IEnumerable<int> exceptMissionIds) =>
        row?.MissionIds.Except(exceptMissionIds).ToList() is { Count: > 0 } left ? left[RandomGenerator.Next(left.Count)] : 0;

    static bool IsRunning(int missionId)
    {
        var mission = ZVMMissionManager.GetMissionTemplet(missionId);
        if (mission is null)
        {
            Log.Warn($"missionTemplet is null, missionId: {missionId}");
        }

        return mission is { EnableByTag: true, EnableByInterval: true };
    }
}
