/*
 * Keeps the random-stat rows grouped by m_StatGroupID in one static dictionary, which every lookup
 * here reads. LoadFromLUA_EquipRandomStat has to run before the lookups are of use, and Validate
 * checks the rows it has read. Before loading and after Drop the dictionary is empty, so lookups
 * answer with null or false, just as they do for an unknown group id.
 */
using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

/// <summary>The groups of stats from which equipment rolls its sub stats.</summary>
public static class ZVMEquipTuningManager
{
    public const int MAX_PRECISION = 100;

    // What one change costs unless the equipment's own row says otherwise.
    public const int CREDIT_COST_REFINE = 150;
    public const int TUNING_MATERIAL_COST_REFINE = 1;
    public const int CREDIT_COST_STAT_CHANGE = 750;
    public const int TUNING_MATERIAL_COST_STAT_CHANGE = 1;

    static Dictionary<int, ZVMEquipStatGroupTemplet> equipRandomStatGroups = [];

    /// <summary>
    /// Replaces all groups at once: the field is assigned only when the new dictionary is complete,
    /// so an exception while reading leaves the earlier groups in place. GroupBy yields each id
    /// once, which is why ToDictionary meets no duplicate key.
    /// </summary>
    public static void LoadFromLUA_EquipRandomStat(string fileName) =>
        equipRandomStatGroups = ZVMTempletLoader
            .LoadCommonPath("AB_SCRIPT", fileName, "ITEM_EQUIP_RANDOM_STAT", ZVMEquipRandomStatTemplet.LoadFromLUA)
            .GroupBy(static stat => stat.m_StatGroupID)
            .ToDictionary(static group => group.Key, static group => new ZVMEquipStatGroupTemplet(group.Key, group));

    [DropsTables]
    public static void Drop() => equipRandomStatGroups = [];

    public static void Validate()
    {
        foreach (var stat in equipRandomStatGroups.Values.SelectMany(static group => group.Values))
        {
            stat.Validate();
        }
    }

    public static bool TryGetStatGroupTemplet(int groupId, [MaybeNullWhen(false)] out ZVMEquipStatGroupTemplet result) =>
        equipRandomStatGroups.TryGetValue(groupId, out result);

    /// <summary>In the order of the table; null without the group.</summary>
    public static IReadOnlyList<ZVMEquipRandomStatTemplet>? GetEquipRandomStatGroupList(int statGroupID) =>
        equipRandomStatGroups.GetValueOrDefault(statGroupID)?.Values;

    /// <summary>Whether a change could give another stat.</summary>
    public static bool IsChangeableStatGroup(int statGroupID) => equipRandomStatGroups.GetValueOrDefault(statGroupID) is { Count: > 1 };

    /// <summary>
    /// Null in two cases that the caller cannot tell apart: the group does not exist, or it has no
    /// row for that stat.
    /// </summary>
    public static ZVMEquipRandomStatTemplet? GetEquipRandomStat(int statGroupID, ZVM_STAT_TYPE statType) =>
        TryGetStatGroupTemplet(statGroupID, out var group) && group.TryGetValue(statType, out var stat) ? stat : null;
}
