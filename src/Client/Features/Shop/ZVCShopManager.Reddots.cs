/*
 * Decides which products carry a red dot and remembers on the device when the player looked at
 * them. SetLastCheckedUTCTime writes a time in UTC ticks under GetReddotKey, and GetReddotType
 * compares it with the product's next reset to tell whether the dot is due again.
 * CheckTabReddotCount applies that to the limited products that can still be bought.
 */
using System.Globalization;

namespace Veltrane.Client;

// Red dots. When the player last looked at a product is kept on the device.
public static partial class ZVCShopManager
{
    public static ShopReddotType GetReddotType(ShopItemTemplet shopItemTemplet)
    {
        if (!IsDotAllowed(shopItemTemplet))
        {
            return ShopReddotType.NONE;
        }

        // Looking clears only the REDDOT_CHECKED kind. Other kinds stay, and so does a product
        // with no readable stored time.
        if (
            shopItemTemplet.m_Reddot != ShopReddotType.REDDOT_CHECKED
            || !long.TryParse(StoredSettings.Store.GetString(GetReddotKey(shopItemTemplet)), CultureInfo.InvariantCulture, out var seen)
        )
        {
            return shopItemTemplet.m_Reddot;
        }

        var reset = User?.m_ShopData.histories.GetValueOrDefault(shopItemTemplet.m_ProductID)?.nextResetDate;
        // Seen at 100 with a reset at 150: no dot at 120, a dot again at 200. A reset before 100
        // brings none. A missing reset compares as false, so Value is not read on null.
        return reset >= seen && ZVCSynchronizedTime.IsFinished(reset.Value) ? ShopReddotType.REDDOT_CHECKED : ShopReddotType.NONE;
    }

    /// <summary>
    /// The user's id is part of the key, so accounts sharing a device keep separate times.
    /// </summary>
    public static string GetReddotKey(ShopItemTemplet shopItemTemplet) =>
        $"REDDOT_CHECK_UTC_TIME_{User?.m_UserUID}_{shopItemTemplet.m_ProductID}";

    public static void SetLastCheckedUTCTime(ShopItemTemplet shopItemTemplet)
    {
        if (shopItemTemplet.m_Reddot == ShopReddotType.REDDOT_CHECKED && IsDotAllowed(shopItemTemplet))
        {
            StoredSettings.Store.SetString(GetReddotKey(shopItemTemplet), ServerClock.UtcNow.Ticks.ToString(CultureInfo.InvariantCulture));
            ZVCUIShop.OpenedInstance?.RefreshShopRedDot();
        }
    }

    /// <param name="tabSubIndex">0 for all pages of the type.</param>
    public static void SetLastCheckedUTCTime(string? tabType, int tabSubIndex)
    {
        // IsInTab takes NoneTabName as the whole shop; the test here keeps that name from marking
        // everything as seen.
        foreach (var product in Products.Where(product => tabType != ShopTabTemplet.NoneTabName && IsInTab(product, tabType, tabSubIndex)))
        {
            SetLastCheckedUTCTime(product);
        }
    }

    /// <summary>Counts the products with a dot: of the whole shop, unless a tab is named.</summary>
    /// <param name="reddotType">The strongest kind among them.</param>
    public static int CheckTabReddotCount(out ShopReddotType reddotType, string? tabType = ShopTabTemplet.NoneTabName, int tabSubIndex = 0)
    {
        // Filled on first use, and tried again as long as it is empty.
        if (m_lstSpecialItemTemplet.Count == 0 && User is not null)
        {
            m_lstSpecialItemTemplet = GetLimitedCountSpecialItems();
        }

        var dots = m_lstSpecialItemTemplet
            .Where(product => IsInTab(product, tabType, tabSubIndex) && product.TabTemplet?.m_Visible == true)
            .Where(static product =>
                CanBuy(product)
                && CanExhibitItem(product, bIncludeLockedItemWithReason: true)
                && User!.m_ShopData.GetPurchasedCount(product) < product.m_QuantityLimit
            )
            .Select(GetReddotType)
            .Where(static dot => dot != ShopReddotType.NONE)
            .ToList();
        // Max would throw on an empty sequence, so the default value stands in.
        reddotType = dots.DefaultIfEmpty().Max();
        return dots.Count;
    }

    /// <summary>
    /// An empty list allows the dot in all countries.
    /// </summary>
    static bool IsDotAllowed(ShopItemTemplet product) =>
        product.m_hsReddotAllow.Count == 0 || product.m_hsReddotAllow.Contains(ZVMContentsVersionManager.GetCountryTag());

    static bool IsInTab(ShopItemTemplet product, string? tabType, int subIndex) =>
        (tabType == ShopTabTemplet.NoneTabName || tabType == product.m_TabID) && (subIndex < 1 || subIndex == product.m_TabSubIndex);
}
