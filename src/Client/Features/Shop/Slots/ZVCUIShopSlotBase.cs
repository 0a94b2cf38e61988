/*
 * Fills one shop slot from either a product or an entry of the supply shop. Init must bind the
 * callbacks first; then one of the SetData methods draws the slot and returns whether to show it.
 * Subclasses supply the picture through SetGoodsImage and may add more in PostSetData. A press
 * goes through Refusal before it reaches the owner's callback. Locks and countdowns are kept in
 * the other half of the class.
 */
namespace Veltrane.Client;

/// <summary>One product in a list: what it is and costs, how many are left, and why or until when it cannot be had.</summary>
public abstract partial class ZVCUIShopSlotBase : Component
{
    protected const string SHOP_ICON_BUNDLE_NAME = "AB_UI_ZVM_UI_SHOP_IMG";

    /// <summary>
    /// Null for a supply shop entry, which turns off the countdowns, the red dot and the refusals.
    /// </summary>
    ShopItemTemplet? m_ProductTemplet;
    OnBuy? dOnBuy;
    OnRefreshRequired? dOnRefreshRequired;

    public ZVCUIComStateButton? m_cbtnBuy;
    public Label? m_lbName;
    public ShopPrice? m_Price;
    public SceneObject? m_objPriceRoot;
    public Image? m_imgRibbon;
    public Label? m_lbRibbon;
    public Label? m_lbBuyCount;
    public Image? m_imgStock;
    public SceneObject? m_objSoldOut;
    public ShopReddot? m_Reddot;
    public Label? m_lbProfitRate;
    public SceneObject? m_objAdmin;
    public ZVCUIComStateButton? m_csbtnAdminReset;

    /// <summary>
    /// Receives ProductID, which is the entry's index in the supply shop.
    /// </summary>
    public delegate void OnBuy(int shopItemID);

    /// <summary>
    /// Called when a date has passed, so that the owner can fill the slot again.
    /// </summary>
    public delegate void OnRefreshRequired();

    /// <summary>For an entry of the supply shop, its key.</summary>
    public int ProductID { get; private set; }

    /// <summary>Takes the place of the product's own picture; empty for none.</summary>
    [NotInLayout]
    public string m_OverrideImageAsset { get; set; } = "";

    public virtual void Init(OnBuy? onBuy, OnRefreshRequired? onRefreshRequired = null)
    {
        (dOnBuy, dOnRefreshRequired) = (onBuy, onRefreshRequired);
        ZVCUtil.SetBindFunction(m_cbtnBuy, OnBtnBuy);
        m_objAdmin?.Hide();
    }

    /// <returns>Whether the slot is to be shown.</returns>
    public bool SetData(ShopItemTemplet? shopTemplet)
    {
        (m_ProductTemplet, ProductID) = (shopTemplet, shopTemplet?.m_ProductID ?? 0);
        // The fields above are set even on this way out, so the slot no longer counts down for its
        // former product.
        if (shopTemplet is not { } product || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return false;
        }

        var isAvailable = IsProductAvailable(product, out var bAdmin);
        var (left, isFirstBuy) = (ZVCShopManager.GetBuyCountLeft(ProductID), ZVCShopManager.IsFirstBuy(ProductID, user));
        // The first purchase gives a changed reward only for this kind of event, and only until it
        // is made.
        var isDoubled = isFirstBuy && product.m_PurchaseEventType == PURCHASE_EVENT_REWARD_TYPE.FIRST_PURCHASE_CHANGE_REWARD_VALUE;
        m_objAdmin?.SetActive(bAdmin);
        m_csbtnAdminReset?.Object.Hide();
        m_lbName?.Text = product.GetItemName();
        m_Price?.SetData(product);
        // The rate is in percent: 250 shows as X 2.5, and 100 or less hides the badge.
        ShopPrice.ShowBadge(m_lbProfitRate, product.m_ProfitRate > 100 ? $"X {product.m_ProfitRate / 100f:#.##}" : null);
        // The one-plus-one ribbon is dropped once the first purchase no longer applies; other
        // ribbons stay.
        SetRibbon(product.m_TagImage != ShopItemRibbon.ONE_PLUS_ONE || isDoubled ? product.m_TagImage : ShopItemRibbon.None);
        SetRedDot();
        ShowStock(product, left);
        SetGoodsImage(product, isFirstBuy);
        ShowTerms(product, user, left, isAvailable);
        // Comes last, so that a subclass can change what was drawn above.
        PostSetData(product);

        // A page that is arranged by hand keeps its places.
        return isAvailable || product.TabTemplet?.m_ShopDisplay == ShopDisplayType.Custom;
    }

    /// <inheritdoc cref="SetData(ShopItemTemplet)"/>
    public bool SetData(ZVMShopRandomListData? shopRandomTemplet, int index)
    {
        (m_ProductTemplet, ProductID) = (null, index);
        if (shopRandomTemplet is not { } entry)
        {
            return false;
        }

        // An entry without a type is not looked up; an empty name means either that or an unknown
        // item, and both are logged and hidden.
        var name = entry.itemType == ZVM_REWARD_TYPE.RT_NONE ? "" : ZVCUISlot.GetName(ZVCUISlot.SlotData.MakeShopItemData(entry));
        if (name.Length == 0)
        {
            Log.Error(
                entry.itemType == ZVM_REWARD_TYPE.RT_NONE
                    ? "RandomShopTemplet Type None! Index : " + index
                    : "itemTemplet null! ID : " + entry.itemId
            );
            return false;
        }

        m_objAdmin?.Hide();
        m_lbName?.Text = name;
        m_Price?.SetData(entry);
        // Slots can be filled again with another kind of goods, so the badges, ribbon, dot and
        // lock of a former product are cleared here.
        ShopPrice.ShowBadge(m_lbProfitRate, null);
        ShopPrice.ShowBadge(m_lbBuyCount, null);
        SetRibbon(ShopItemRibbon.None);
        SetRedDot();
        SetGoodsImage(entry);
        ClearTerms();
        // An entry is sold out once bought; it has no stock count.
        m_objSoldOut?.SetActive(entry.isBuy);
        return true;
    }

    /// <summary>
    /// A dot needs a product with a quantity limit that can be bought now; everything else gets
    /// none.
    /// </summary>
    public void SetRedDot() =>
        m_Reddot?.SetData(
            m_ProductTemplet is { m_QuantityLimit: > 0 } product && ZVCShopManager.CanBuy(product)
                ? ZVCShopManager.GetReddotType(product)
                : ShopReddotType.NONE
        );

    public void OnBtnBuy()
    {
        if (Refusal() is { } refusal)
        {
            ZVCPopupMessageManager.AddPopupMessage(refusal);
        }
        else
        {
            dOnBuy?.Invoke(ProductID);
            // Asked again after the callback, in case that changed the state of the dot.
            SetRedDot();
        }
    }

    protected abstract void SetGoodsImage(ShopItemTemplet shopTemplet, bool bFirstBuy);

    /// <summary>
    /// Does nothing by default, for slots that do not show supply entries.
    /// </summary>
    protected virtual void SetGoodsImage(ZVMShopRandomListData shopRandomTemplet) { }

    protected virtual void PostSetData(ShopItemTemplet shopTemplet) { }

    /// <summary>
    /// Products locked for a stated reason are included, so that the slot can show that reason. The
    /// out value decides whether the admin object appears.
    /// </summary>
    protected virtual bool IsProductAvailable(ShopItemTemplet shopTemplet, out bool bAdmin) =>
        ZVCShopManager.IsProductAvailable(shopTemplet, out bAdmin, bIncludeLockedItemWithReason: true);

    void SetRibbon(ShopItemRibbon ribbonType)
    {
        m_imgRibbon?.Object.SetActive(ribbonType != ShopItemRibbon.None);
        m_imgRibbon?.Color = ZVCShopManager.GetRibbonColor(ribbonType);
        m_lbRibbon?.Text = ZVCShopManager.GetRibbonString(ribbonType);
    }

    void ShowStock(ShopItemTemplet product, int left)
    {
        m_objSoldOut?.SetActive(left == 0);
        // The cast keeps the fraction: 3 left of 4 fills 0.75. The lower bound of 1 avoids
        // dividing by zero for a product without a limit.
        m_imgStock?.FillAmount = (float)left / Math.Max(1, product.m_QuantityLimit);
        ShopPrice.ShowBadge(m_lbBuyCount, product.GetStockText());
    }
}
