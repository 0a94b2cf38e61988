namespace Veltrane.LocalServer;

/// <summary>What a running battle has cost, in case it is to be given back.</summary>
static class Stake
{
    public static bool IsHeld(Player player) => player.State<DungeonStake>().Items.Count > 0;

    /// <returns>What is left of each item.</returns>
    public static List<ZVMItemMiscData> Pay(Player player, List<(int ItemId, long Count)> costs)
    {
        var bag = player.User.m_InventoryData;
        // Of a battle whose end could not be saved, or of a run that has been left between two battles: going on there costs it again.
        var returned = costs.Count > 0 ? Take(player) : [];
        bag.AddItemMisc(returned);
        var left = costs
            .Where(static cost => cost.Count > 0)
            .Select(cost =>
            {
                bag.GetUsableMiscItemCount(cost.ItemId, cost.Count, out var free, out var paid);
                player.State<DungeonStake>().Items.Add(new(cost.ItemId, free, paid));
                return player.Deposit(cost.ItemId, cost.Count);
            });
        return [.. left.Union(returned.Select(item => bag.GetItemMisc(item.ItemID)!))];
    }

    /// <summary>It is not given back any more: only now do the missions hear of it.</summary>
    public static void Spend(Player player) =>
        Take(player).ForEach(item => player.Report(ZVM_MISSION_COND.USE_RESOURCE, item.TotalCount, item.ItemID));

    /// <summary>For giving it back.</summary>
    public static List<ZVMItemMiscData> Take(Player player)
    {
        var stake = player.State<DungeonStake>();
        (var items, stake.Items) = (stake.Items, []);
        return items;
    }

    sealed class DungeonStake
    {
        public List<ZVMItemMiscData> Items { get; set; } = [];
    }
}
