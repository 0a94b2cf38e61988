/*
 * Works out what a purchase would give beyond what the player may own, and which products are
 * unlocked by buying another one out. MakeShopBuySubstituteItemList is the way in for the first:
 * it takes a package apart through PackageSubstitutes, or handles a single product itself, and
 * both routes end in Substitute, which pairs the surplus with its refund. Choices in a custom
 * package are read through Chosen, where the position in the selection is the group's index.
 * Linked products are searched for once per product and then served from a shared cache until it
 * is cleared.
 */
namespace Veltrane.Client;

// What packages hold, what of it the player has already, and which products follow one another.
public static partial class ZVCShopManager
{
    /// <summary>
    /// Keyed by the product that must be bought out. A null value records that nothing follows it,
    /// so the search is not repeated. Entries keep the visibility found at the time until
    /// ClearLinkedItemCache runs.
    /// </summary>
    static readonly Dictionary<int, List<ShopItemTemplet>?> s_dicLinkedItemCache = [];

    /// <summary>A reward of which the player owns as many as allowed, and what is given in its place.</summary>
    public readonly record struct ShopRewardSubstituteData(ZVMRewardInfo Before, ZVMRewardInfo After);

    /// <summary>What a package holds whatever the player chooses.</summary>
    public static List<ZVMRandomBoxItemTemplet> GetPackageContents(ZVMItemMiscTemplet item)
    {
        // Group 0 stands for no fixed contents and gives an empty list without an error; a group
        // that is set but unknown is logged.
        var rows = item.m_RewardGroupID == 0 ? [] : ZVCRandomBoxManager.GetRandomBoxItemTempletList(item.m_RewardGroupID);
        if (rows is null)
        {
            Log.Error("rewardgroup null! ID : " + item.m_RewardGroupID);
        }

        return rows ?? [];
    }

    /// <summary>
    /// For a package the list may be empty; for a single product, null means nothing to replace.
    /// With buyCount 3 and 1 over, the result is one pair for a count of 1; with all 3 over, it is
    /// null.
    /// </summary>
    public static List<ShopRewardSubstituteData>? MakeShopBuySubstituteItemList(
        ShopItemTemplet? shopItemTemplet,
        int buyCount,
        List<int>? lstSelection
    )
    {
        if (shopItemTemplet?.MiscProductTemplet is { } item && (item.IsPackageItem || item.IsCustomPackageItem))
        {
            // OfType drops the nulls that stand for rewards without a surplus.
            return [.. PackageSubstitutes(item, lstSelection ?? []).OfType<ShopRewardSubstituteData>()];
        }

        var over = shopItemTemplet is null ? 0 : GetItemOverCount(shopItemTemplet.m_ItemType, shopItemTemplet.m_ItemID, buyCount);
        return over != buyCount && shopItemTemplet is { } product && Substitute(product.m_ItemType, product.m_ItemID, over) is { } only
            ? [only]
            : null;
    }

    public static ZVMRewardInfo? GetSubstituteItem(ZVM_REWARD_TYPE rewardType, int ID, int overCount) =>
        ShopCustomer.GetSubstitute(rewardType, ID, overCount);

    /// <summary>
    /// Without a signed-in user the comparisons with null come out false, so nothing counts as
    /// owned.
    /// </summary>
    public static bool IsHaveUnit(ZVM_REWARD_TYPE rewardType, int itemID) =>
        rewardType switch
        {
            ZVM_REWARD_TYPE.RT_UNIT => User?.m_ArmyData.HaveUnit(itemID, bIncludeRearm: false) == true,
            ZVM_REWARD_TYPE.RT_SHIP => User?.m_ArmyData.GetSameKindShipCountFromID(itemID) > 0,
            ZVM_REWARD_TYPE.RT_OPERATOR => User?.m_ArmyData.GetOperatorCountByID(itemID) > 0,
            _ => false,
        };

    public static bool IsAllCustomSlotSelected(ZVMItemMiscTemplet? customItemTemplet, List<int>? lstSelection) =>
        customItemTemplet?.ValidateCustompackageSelection(lstSelection) == true;

    /// <summary>Whether one group's choice is something that can be owned only once, and is chosen in another group too.</summary>
    /// <param name="bIgnoreIfFirstItem">Only the groups before it count.</param>
    public static bool IsCustomPackageSelectionHasDuplicate(
        ZVMItemMiscTemplet? customItemTemplet,
        int targetIndex,
        List<int>? lstSelection,
        bool bIgnoreIfFirstItem
    )
    {
        // If groups 0 and 2 hold the same one-time item, both are duplicates, but with
        // bIgnoreIfFirstItem only group 2 is. An index outside the selection gives null and so
        // false.
        var chosen = Chosen(customItemTemplet, lstSelection);
        return chosen.ElementAtOrDefault(targetIndex) is { } target
            && ZVMItemManager.IsRedudantItemProhibited(target.RewardType, target.RewardId)
            && chosen
                .Where((_, group) => bIgnoreIfFirstItem ? group < targetIndex : group != targetIndex)
                .Any(other => other?.RewardType == target.RewardType && other.RewardId == target.RewardId);
    }

    /// <summary>The products that open when this one is bought out; null for none.</summary>
    public static List<ShopItemTemplet>? GetLinkedItem(int productID)
    {
        if (!s_dicLinkedItemCache.TryGetValue(productID, out var linked))
        {
            linked =
            [
                .. Products.Where(product =>
                    product.m_UnlockInfo is (STAGE_UNLOCK_REQ_TYPE.SURT_SHOP_BUY_ITEM_ALL, var id, _, _)
                    && id == productID
                    && CanExhibitItem(product, bIgnoreContentUnlock: true)
                ),
            ];
            // An empty result is stored as null, which is what HasLinkedItem tests for.
            s_dicLinkedItemCache[productID] = linked = linked.Count > 0 ? linked : null;
        }

        return linked;
    }

    public static bool HasLinkedItem(int productID) => GetLinkedItem(productID) is not null;

    public static void ClearLinkedItemCache() => s_dicLinkedItemCache.Clear();

    public static ShopLevelUpPackageGroupTemplet? GetLevelUpPackageGroupTemplet(int key) => ShopLevelUpPackageGroupTemplet.Find(key);

    /// <summary>
    /// Zip stops at the shorter list: two choices for three groups give two elements.
    /// </summary>
    static List<ZVMCustomPackageElement?> Chosen(ZVMItemMiscTemplet? item, List<int>? selection) =>
        [.. (item?.CustomPackageTemplets ?? []).Zip(selection ?? [], static (group, index) => group.Get(index))];

    static IEnumerable<ShopRewardSubstituteData?> PackageSubstitutes(ZVMItemMiscTemplet item, List<int> selection)
    {
        foreach (var row in GetPackageContents(item))
        {
            yield return Substitute(
                row.m_reward_type,
                row.m_RewardID,
                GetItemOverCount(row.m_reward_type, row.m_RewardID, row.TotalQuantity_Max)
            );
        }

        foreach (var (group, element) in Chosen(item, selection).Index())
        {
            if (element is { RewardType: var type, RewardId: var id, TotalRewardCount: var count })
            {
                // An item already chosen in an earlier group will be owned by then, so the whole
                // count of the repeat is surplus even if the player has none today.
                var isRepeated = IsCustomPackageSelectionHasDuplicate(item, group, selection, bIgnoreIfFirstItem: true);
                yield return Substitute(type, id, isRepeated ? count : GetItemOverCount(type, id, count));
            }
        }
    }

    /// <summary>
    /// Before carries the surplus and not the whole gain. Null when nothing is over or no
    /// substitute exists.
    /// </summary>
    static ShopRewardSubstituteData? Substitute(ZVM_REWARD_TYPE type, int id, int over) =>
        over > 0 && GetSubstituteItem(type, id, over) is { } refund
            ? new(
                new()
                {
                    rewardType = type,
                    ID = id,
                    Count = over,
                },
                refund
            )
            : null;
}
