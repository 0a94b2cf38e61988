/*
 * Shows a price with its icon, old price and discount badges. Both SetData methods reduce their
 * source to the same few values and pass them to the private Show, with discountEnd set beforehand
 * because Show reads it. OnFrame then renews the remaining time once a second. The static helpers
 * also serve other countdowns and badges of the shop.
 */
namespace Veltrane.Client;

/// <summary>What a product costs, with its discount: on slots, banners and popups.</summary>
public sealed class ShopPrice : Component
{
    /// <summary>
    /// Null when there is no discount or it has no end, which also stops the countdown in OnFrame.
    /// </summary>
    DateTime? discountEnd;

    public Image m_imgPrice = null!;
    public Label m_lbPrice = null!;
    public Label? m_lbOldPrice;

    /// <summary>These two lie on plates, which go with them.</summary>
    public Label? m_txtDiscountRate;
    public Label? m_txtDiscountDay;

    public static string TimeLeft(DateTime endUtc) =>
        ZVCSynchronizedTime.IsFinished(endUtc) ? ZVCStringTable.GetString("SI_DP_QUIT") : ZVCUtilString.GetRemainTimeStringOneParam(endUtc);

    /// <summary>Shows a label's plate with this text, or hides it for none.</summary>
    public static void ShowBadge(Label? label, string? text)
    {
        // Only null hides the plate; an empty text would leave it visible and blank.
        label?.Object.Parent?.SetActive(text is not null);
        label?.Text = text ?? "";
    }

    public void SetData(ShopItemTemplet product, int count = 1)
    {
        var price = ZVCScenManager.CurrentUserData()?.m_ShopData.GetRealPrice(product, count) ?? product.m_Price;
        // A discount that is not running counts as 0, which removes both the rate and the
        // countdown.
        var rate = product.IsDiscountRunning() ? product.m_DiscountRate : 0;
        discountEnd = rate > 0 && product.HasDiscountDateLimit ? product.DiscountEndDateUtc : null;
        // The cast comes before the multiplication: 300,000,000 times 10 would not fit in an int.
        Show(product.m_PriceItemID, price, (long)product.m_Price * count, rate, count);
    }

    public void SetData(ZVMShopRandomListData entry)
    {
        // Clears the end date a product may have left in this component.
        discountEnd = null;
        Show(entry.priceItemId, entry.GetPrice(), entry.price, entry.discountRatio, 1);
    }

    protected override void OnFrame()
    {
        if (discountEnd is { } end && ShopClock.Ticks)
        {
            ShowBadge(m_txtDiscountDay, TimeLeft(end));
        }
    }

    void Show(int itemID, int price, long oldPrice, float rate, int count)
    {
        m_imgPrice.Object.SetActive(price > 0);
        m_imgPrice.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(itemID);
        m_lbPrice.Text = price > 0 ? $"{price:N0}" : ZVCUtilString.GET_STRING_SHOP_FREE;
        // The first match wins: a price of 500 with 300 in hand shows as harm, even when several
        // are bought.
        m_lbPrice.Color =
            price == 0 ? Palette.Good
            : Holdings.Count(itemID) < price ? Palette.Harm
            : count > 1 ? Palette.Gold
            : Palette.Text;
        m_lbOldPrice?.Object.SetActive(price < oldPrice);
        m_lbOldPrice?.Text = $"{oldPrice:N0}";
        // The text gets the discount and what remains in tenths: a rate of 25 gives 25 and 7.5.
        ShowBadge(m_txtDiscountRate, rate > 0 ? ZVCStringTable.GetString("SI_DP_SHOP_DISCOUNT_RATE", (int)rate, (100 - rate) / 10) : null);
        ShowBadge(m_txtDiscountDay, discountEnd is { } end ? TimeLeft(end) : null);
    }
}
