using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>What a purchase brings: packages come unpacked, and what the player cannot own twice comes as its refund.</summary>
static class ShopGoods
{
    /// <summary>Refuses a choice that the package does not offer, and goods for which there is no room.</summary>
    public static List<ZVMRewardInfo> Of(Player player, ShopItemTemplet product, int count, List<int> selection)
    {
        var customer = Shop.Customer(player);
        var goods = Promised(player.User, product, count, selection)
            .Where(static info => info.Count > 0)
            .GroupBy(static info => (info.rewardType, info.ID, info.paymentType))
            .SelectMany(same => WithRefund(customer, Times(same.First(), same.Sum(static info => (long)info.Count))))
            .ToList();
        if (product.m_BuffRewardID > 0)
        {
            goods.Add(Grants.Of(ZVM_REWARD_TYPE.RT_BUFF, product.m_BuffRewardID));
        }

        Grants.CheckRoom(player.User, goods);
        return goods;
    }

    /// <summary>The fixed contents of a package; of anything else, the thing itself.</summary>
    public static IEnumerable<ZVMRewardInfo> Contents(ShopItemTemplet product) =>
        product.MiscProductTemplet is { } item && (item.IsPackageItem || item.IsCustomPackageItem)
            ? (ZVCRandomBoxManager.GetRandomBoxItemTempletList(item.m_RewardGroupID) ?? [])
                .SelectMany(static row => Shares(row.m_reward_type, row.m_RewardID, row.FreeQuantity_Max, row.PaidQuantity_Max))
                .Select(info => Times(info, (long)info.Count * product.TotalValue))
            : Shares(product.m_ItemType, product.m_ItemID, product.m_FreeValue, product.m_PaidValue);

    static IEnumerable<ZVMRewardInfo> Promised(ZVMUserData user, ShopItemTemplet product, int count, List<int> selection)
    {
        var each = Contents(product).ToList();
        if (product.MiscProductTemplet is { IsCustomPackageItem: true } item)
        {
            RefusedException.Unless(
                item.SelectCustomPackageElement(selection, out var chosen),
                NEC_FAIL_CUSTOM_PACKAGE_INVALID_SELECTION_DATA
            );
            each.AddRange(chosen.SelectMany(static one => Shares(one.RewardType, one.RewardId, one.FreeRewardCount, one.PaidRewardCount)));
        }

        var isFirst =
            product.m_PurchaseEventType == PURCHASE_EVENT_REWARD_TYPE.FIRST_PURCHASE_CHANGE_REWARD_VALUE
            && !user.m_ShopData.histories.ContainsKey(product.m_ProductID);
        var first = Grants.Of(product.m_ItemType, product.m_ItemID, isFirst ? product.m_PurchaseEventValue : 0);
        return each.Select(info => Times(info, (long)info.Count * (isFirst ? count - 1 : count))).Append(first);
    }

    static IEnumerable<ZVMRewardInfo> Shares(ZVM_REWARD_TYPE type, int id, int free, int paid)
    {
        var bought = Grants.Of(type, id, paid);
        bought.paymentType = ZVM_ITEM_PAYMENT_TYPE.NIPT_PAID;
        return new[] { Grants.Of(type, id, free), bought }.Where(static info => info.Count > 0);
    }

    static ZVMRewardInfo Times(ZVMRewardInfo info, long total)
    {
        RefusedException.Unless(total <= int.MaxValue, NEC_FAIL_INVALID_ITEM_COUNT);
        return new()
        {
            rewardType = info.rewardType,
            ID = info.ID,
            paymentType = info.paymentType,
            Count = (int)total,
        };
    }

    static IEnumerable<ZVMRewardInfo> WithRefund(ShopCustomer customer, ZVMRewardInfo info)
    {
        var over = Math.Clamp(customer.GetOverCount(info.rewardType, info.ID, info.Count), 0, info.Count);
        if (over < info.Count)
        {
            yield return Times(info, info.Count - over);
        }

        if (ShopCustomer.GetSubstitute(info.rewardType, info.ID, over) is { Count: > 0 } refund)
        {
            yield return refund;
        }
    }
}
