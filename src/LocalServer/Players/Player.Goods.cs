namespace Veltrane.LocalServer;

// The only ways by which goods come and go, so that the missions hear of all.
public sealed partial class Player
{
    /// <summary>Takes the price, free items first, or refuses the request. Tells what is left, which is what replies carry.</summary>
    public ZVMItemMiscData Pay(int itemId, long count)
    {
        var left = Deposit(itemId, count);
        if (count > 0)
        {
            Report(ZVM_MISSION_COND.USE_RESOURCE, count, itemId);
        }

        return left;
    }

    /// <summary>The same for what may yet be given back. The missions do not hear of it.</summary>
    public ZVMItemMiscData Deposit(int itemId, long count)
    {
        NeedChange();
        CheckMeans((itemId, count));
        var inventory = User.m_InventoryData;
        if (count > 0)
        {
            inventory.RemoveItemMisc(itemId, count);
        }

        return inventory.GetItemMisc(itemId) ?? new(itemId, 0, 0);
    }

    /// <summary>Pays several prices. Prices of 0 are left out.</summary>
    public List<ZVMItemMiscData> Pay(params IEnumerable<(int ItemId, long Count)> prices) =>
        [.. Totals(prices).Select(price => Pay(price.ItemId, price.Count))];

    /// <summary>Refuses as paying would, and takes nothing.</summary>
    public void CheckMeans(params IEnumerable<(int ItemId, long Count)> prices)
    {
        foreach (var (itemId, count) in Totals(prices))
        {
            RefusedException.Unless(count >= 0, ZVM_ERROR_CODE.NEC_FAIL_INVALID_ITEM_COUNT);
            RefusedException.Unless(User.m_InventoryData.GetCountMiscItem(itemId) >= count, LackOf(itemId));
        }
    }

    /// <summary>
    /// Whether or not there is room: ask <see cref="Grants.HasRoom"/> where that matters. Tells what the client is to add.
    /// </summary>
    public ZVMRewardData Grant(params IEnumerable<ZVMRewardInfo> promised) => Grant(Grants.Make(this, promised));

    public ZVMRewardData Grant(ZVM_REWARD_TYPE type, int id, int count = 1) => Grant(Grants.Of(type, id, count));

    /// <summary>For a reward put together beforehand, with <see cref="Grants.Make"/> or by hand.</summary>
    public ZVMRewardData Grant(ZVMRewardData reward)
    {
        NeedChange();
        // The player's record keeps the records that it is given, and the reply must not change with them.
        User.GetReward(reward.DeepCopy());
        server.Features.ForEach(feature => feature.OnGranted(this, reward));
        reward.miscItemDataList.ForEach(item => Report(ZVM_MISSION_COND.COLLECT_RESOURCE, item.TotalCount, item.ItemID));
        return reward;
    }

    static IEnumerable<(int ItemId, long Count)> Totals(IEnumerable<(int ItemId, long Count)> prices) =>
        prices
            .Where(static price => price.Count != 0)
            .GroupBy(static price => price.ItemId, static price => price.Count)
            .Select(static counts => (counts.Key, counts.Sum()));

    static ZVM_ERROR_CODE LackOf(int itemId) =>
        itemId switch
        {
            ZVMMain.IMI_CREDIT => ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_CREDIT,
            ZVMMain.IMI_ZERODUZE => ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_ZERODUZE,
            ZVMMain.IMI_INFORMATION => ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_INFORMATION,
            ZVMMain.IMI_QUARTZ => ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_CASH,
            _ => ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_ITEM,
        };
}
