/*
 * Holds the passives and random stats that command module slots draw from, both looked up by group
 * id. LoadFromLua fills the two tables, and Join then builds one lottery for each passive group,
 * from which Decide draws. Until the first Join, Decide finds no lottery and returns null. Drop
 * empties the tables and the lotteries together.
 */
namespace Veltrane.Model;

/// <summary>What the slots of command modules draw from, by group.</summary>
public static class ZVMShipModuleGroupTemplet
{
    static Dictionary<int, List<ZVMCommandModulePassiveTemplet>> commandModulePassiveTemplets = [];
    static Dictionary<int, List<ZVMCommandModuleRandomStatTemplet>> commandModuleStatTemplets = [];
    static readonly Dictionary<int, RatioLottery<ZVMCommandModulePassiveTemplet>> commandModuleRatios = [];

    public static void LoadFromLua()
    {
        var passives = ZVMTempletLoader<ZVMCommandModulePassiveTemplet>.LoadGroup(
            "AB_SCRIPT",
            "LUA_COMMANDMODULE_PASSIVE_TEMPLET",
            "COMMANDMODULE_PASSIVE_TEMPLET",
            ZVMCommandModulePassiveTemplet.LoadFromLUA
        );
        var stats = ZVMTempletLoader<ZVMCommandModuleRandomStatTemplet>.LoadGroup(
            "AB_SCRIPT",
            "LUA_COMMANDMODULE_RANDOM_STAT",
            "COMMANDMODULE_RANDOM_STAT",
            ZVMCommandModuleRandomStatTemplet.LoadFromLUA
        );
        // Neither field is assigned before both tables have loaded, so a failure leaves the
        // earlier contents of both in place.
        if (passives is null || stats is null)
        {
            ZVMTempletError.Add("[ZVMShipModuleGroupTemplet] loading failed");
            return;
        }

        // The loader's own grouping is flattened and made again by PassiveGroupId, while the stats
        // below keep the loader's keys.
        commandModulePassiveTemplets = passives
            .Values.SelectMany(static rows => rows)
            .GroupBy(static row => row.PassiveGroupId)
            .ToDictionary(static group => group.Key, static group => group.ToList());
        commandModuleStatTemplets = stats;
    }

    public static void Join()
    {
        // Cleared first, so that a group missing from newly loaded tables does not keep its old
        // lottery.
        commandModuleRatios.Clear();
        foreach (var stat in commandModuleStatTemplets.Values.SelectMany(static rows => rows))
        {
            stat.Join();
        }

        foreach (var (groupId, rows) in commandModulePassiveTemplets)
        {
            var lottery = commandModuleRatios[groupId] = new();
            foreach (var row in rows)
            {
                // Each row enters its group's lottery under its own Ratio, so a changed Ratio has
                // no effect on draws until Join runs again.
                lottery.AddCase(row.Ratio, row);
            }
        }
    }

    public static void Validate()
    {
        foreach (var passive in commandModulePassiveTemplets.Values.SelectMany(static rows => rows))
        {
            passive.Validate();
        }

        foreach (var stat in commandModuleStatTemplets.Values.SelectMany(static rows => rows))
        {
            stat.Validate();
        }
    }

    [DropsTables]
    public static void Drop()
    {
        commandModulePassiveTemplets = [];
        commandModuleStatTemplets = [];
        commandModuleRatios.Clear();
    }

    /// <summary>
    /// Null for an unknown group. The list is the stored one and not a copy.
    /// </summary>
    public static IReadOnlyList<ZVMCommandModulePassiveTemplet>? GetPassiveListsByGroupId(int passiveGroupId) =>
        commandModulePassiveTemplets.GetValueOrDefault(passiveGroupId);

    public static IReadOnlyList<ZVMCommandModuleRandomStatTemplet>? GetStatListsByGroupId(int statGroupId) =>
        commandModuleStatTemplets.GetValueOrDefault(statGroupId);

    /// <summary>Null for an unknown group.</summary>
    public static ZVMCommandModulePassiveTemplet? Decide(int passiveGroupId) =>
        commandModuleRatios.GetValueOrDefault(passiveGroupId)?.Decide();
}
