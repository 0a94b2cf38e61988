/*
 * Opens the item popup for a shop product, either a fixed one or an entry of a random shop. Both
 * overloads first let the general Open fill the popup in ShopBuy mode, which shows the price root,
 * and then write the price and, through SetOldPrice, the former price if the player pays less.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

public sealed partial class ZVCPopupItemBox
{
    public SceneObject m_objPriceRoot = null!;
    public ZVCUIPriceTag m_priceTag = null!;
    public SceneObject m_objSalePriceRoot = null!;
    public Label m_lbOldPrice = null!;
    public Image m_imgOldPrice = null!;

    public void Open(ShopItemTemplet productTemplet, Action? onOkButton)
    {
        var user = ZVCScenManager.CurrentUserData();
        var isFirstBuy = ZVCShopManager.IsFirstBuy(productTemplet.m_ProductID, user);
        var data = SlotData.MakeShopItemData(productTemplet, isFirstBuy);
        Open(eMode.ShopBuy, data, onOkButton, bShowCount: IsCountVisible(productTemplet.m_ItemType));
        // Must follow Open, which has just written the item's ordinary description into the same
        // label.
        m_lbItemDesc.Text = ZVCUtilString.GetShopDescriptionText(ZVCStringTable.GetString(productTemplet.m_Item_Desc_Popup), isFirstBuy);
        // Without user data the list price is used, and as both prices are then equal, no sale is
        // shown.
        var price = user?.m_ShopData.GetRealPrice(productTemplet) ?? productTemplet.m_Price;
        if (productTemplet.m_PriceItemID != 0)
        {
            m_priceTag.SetData(productTemplet.m_PriceItemID, price, changeColor: false, bHidePriceIcon: true);
        }
        else
        {
            m_priceTag.SetData(productTemplet, changeColor: false);
        }

        SetOldPrice(productTemplet.m_PriceItemID, price, productTemplet.m_Price);
    }

    public void Open(ZVMShopRandomListData randomProductData, bool showDropInfo, Action? onOkButton)
    {
        var showsCount = IsCountVisible(randomProductData.itemType);
        Open(eMode.ShopBuy, SlotData.MakeShopItemData(randomProductData), onOkButton, singleOpenOnly: false, showsCount, showDropInfo);
        m_priceTag.SetData(randomProductData.priceItemId, randomProductData.GetPrice(), changeColor: false, bHidePriceIcon: true);
        SetOldPrice(randomProductData.priceItemId, randomProductData.GetPrice(), randomProductData.price);
    }

    /// <summary>
    /// Decides only whether the slot is told to draw a number beside the picture.
    /// </summary>
    static bool IsCountVisible(ZVM_REWARD_TYPE type) =>
        type
            is ZVM_REWARD_TYPE.RT_MISC
                or ZVM_REWARD_TYPE.RT_USER_EXP
                or ZVM_REWARD_TYPE.RT_MOLD
                or ZVM_REWARD_TYPE.RT_SKIN
                or ZVM_REWARD_TYPE.RT_MISSION_POINT;

    void SetOldPrice(int priceItemId, int realPrice, int oldPrice)
    {
        // A list price of 100 and a real price of 80 show 100 as the old price. With 100 for both,
        // the root is hidden and its label and icon keep their former content unseen.
        m_objSalePriceRoot.SetActive(realPrice < oldPrice);
        if (realPrice < oldPrice)
        {
            m_imgOldPrice.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(priceItemId);
            m_lbOldPrice.Text = $"{oldPrice:N0}";
        }
    }
}
