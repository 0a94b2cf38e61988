namespace Veltrane.Client;

/// <summary>What something costs, and whether the player can pay it. A touch explains the item.</summary>
public sealed class ZVCUIPriceTag : Component, IPointerDown
{
    int m_priceItemID;

    public Image? m_imgIcon;
    public Label? m_lbPrice;
    public Color m_colHasEnough = Color.White;
    public Color m_colNotEnough = Palette.Harm;

    /// <returns>Whether the player can pay.</returns>
    public bool SetData(int priceItemID, int price, bool showMinus = false, bool changeColor = true, bool bHidePriceIcon = false)
    {
        m_priceItemID = priceItemID;
        var canPay = ZVCScenManager.CurrentUserData()?.CheckPrice(price, priceItemID) ?? false;
        if (price == 0 && bHidePriceIcon)
        {
            ZVCUtil.SetGameobjectActive(m_imgIcon, false);
            ZVCUtil.SetLabelText(m_lbPrice, ZVCUtilString.GET_STRING_SHOP_FREE);
            return canPay;
        }

        SetPriceSprite(priceItemID);
        Show(price, showMinus, changeColor, canPay);
        return canPay;
    }

    /// <returns>Whether the player can pay.</returns>
    public bool SetData(ShopItemTemplet shopTemplet, bool showMinus = false, bool changeColor = true) =>
        SetData(shopTemplet.m_PriceItemID, shopTemplet.m_Price, showMinus, changeColor, bHidePriceIcon: true);

    /// <summary>Compares the price with a count that the caller knows.</summary>
    public bool SetDataByHaveCount(int price, int haveCount, bool showMinus = false, bool changeColor = true)
    {
        Show(price, showMinus, changeColor, haveCount >= price);
        return haveCount >= price;
    }

    public void SetLabelTextColor(Color color) => ZVCUtil.SetLabelTextColor(m_lbPrice, color);

    public void SetPriceSprite(int itemID) =>
        ZVCUtil.SetImageSprite(m_imgIcon, ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(itemID), bDisableIfSpriteNull: true);

    public void OnPointerDown(PointerEventData eventData)
    {
        if (m_priceItemID != 0)
        {
            ZVCUITooltip.Instance?.Open(ZVCUISlot.SlotData.MakeMiscItemData(m_priceItemID, 1), eventData.Position);
        }
    }

    void Show(int price, bool showMinus, bool changeColor, bool canPay)
    {
        if (changeColor)
        {
            SetLabelTextColor(canPay ? m_colHasEnough : m_colNotEnough);
        }

        ZVCUtil.SetLabelText(m_lbPrice, showMinus ? $"-{price:N0}" : $"{price:N0}");
    }
}
