namespace Veltrane.Client;

/// <summary>The last look before a purchase: the product, how many, and what they cost.</summary>
public abstract class ShopConfirmPopup<T> : Popup<T>, IScroll
    where T : ShopConfirmPopup<T>
{
    ZVCUIShop.OnProductBuyDelegate? dOnOKButton;

    public Label m_lbItemName = null!;
    public Label m_lbItemDesc = null!;
    public Label m_lbItemRemainCount = null!;
    public ZVCUISlot m_ZVCUIItemSlot = null!;
    public BuyCountSelector m_objBuyCount = null!;
    public ShopPrice m_Price = null!;
    public PointerTriggers m_objBG = null!;
    public ZVCUIComStateButton m_btnCancel = null!;
    public ZVCUIComStateButton m_btnBuy = null!;
    public ZVCUIComStateButton m_csbtnLinkedItem = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.ResourceOnly;
    public override IReadOnlyList<int> UpsideMenuShowResourceList => ZVCShopManager.GetUpsideMenuItemList(Product);

    protected ShopItemTemplet? Product { get; private set; }
    protected List<int>? m_lstSelection { get; private set; }

    public override void RefreshPrices() => UpdatePriceInfo();

    public void OnScroll(PointerEventData eventData) => m_objBuyCount.Turn(Input.WheelStep);

    protected override void InitUI()
    {
        m_ZVCUIItemSlot.Init();
        m_objBuyCount.Init(this, UpdatePriceInfo);
        m_objBG.Add(PointerEventKind.PointerClick, _ => Close());
        Bind(m_btnCancel, Close);
        Bind(m_btnBuy, OnOK, HotkeyEventType.Confirm);
        Bind(m_csbtnLinkedItem, OnBtnLinkedItem);
    }

    /// <param name="onBuy">Null when the product is only looked at.</param>
    protected void Show(ShopItemTemplet product, ZVCUIShop.OnProductBuyDelegate? onBuy, List<int>? selection, bool canChangeCount)
    {
        (Product, dOnOKButton, m_lstSelection) = (product, onBuy, selection);
        m_lbItemRemainCount.Text = product.GetStockText() ?? "";
        m_csbtnLinkedItem.Object.SetActive(onBuy is not null && ZVCShopManager.HasLinkedItem(product.m_ProductID));
        m_objBuyCount.Reset(product, canChangeCount && onBuy is not null && product.m_QuantityLimit != 1);
        UIOpened();
    }

    protected virtual void ShowGoods(ShopItemTemplet product, int count)
    {
        // Only the first of them is a first purchase.
        var goods = ZVCUISlot.SlotData.MakeShopItemData(product, IsFirstBuy(product));
        goods = goods with { Count = goods.Count + (ZVCUISlot.SlotData.MakeShopItemData(product, bFirstBuy: false).Count * (count - 1)) };
        var showsCount =
            product.m_ItemType is not (ZVM_REWARD_TYPE.RT_UNIT or ZVM_REWARD_TYPE.RT_SHIP or ZVM_REWARD_TYPE.RT_OPERATOR)
            && goods.Count > 1;
        m_ZVCUIItemSlot.SetData(goods, bShowName: false, showsCount, bEnableLayoutElement: false, null);
        ZVCShopManager.ShowShopItemCashCount(m_ZVCUIItemSlot, goods, goods.Count, 0);
        m_ZVCUIItemSlot.SetOnClickAction(
            ZVCUISlot.SlotClickType.RatioList,
            ZVCUISlot.SlotClickType.ChoiceList,
            ZVCUISlot.SlotClickType.BoxList,
            ZVCUISlot.SlotClickType.Tooltip
        );
    }

    protected static bool IsFirstBuy(ShopItemTemplet product) =>
        ZVCShopManager.IsFirstBuy(product.m_ProductID, ZVCScenManager.CurrentUserData());

    void OnBtnLinkedItem() => ZVCPopupShopLinkPreview.Instance?.Open(Product!.m_ProductID);

    void UpdatePriceInfo()
    {
        if (Product is not null)
        {
            m_Price.SetData(Product, m_objBuyCount.Count);
            m_objBuyCount.m_lbBuyCount.Color = m_Price.m_lbPrice.Color;
            ShowGoods(Product, m_objBuyCount.Count);
        }
    }

    void OnOK()
    {
        if (
            dOnOKButton is not null
            && ZVCShopManager.MakeShopBuySubstituteItemList(Product, m_objBuyCount.Count, m_lstSelection) is { Count: > 0 } substitutes
        )
        {
            ZVCPopupShopCustomPackageSubstitude.Instance?.Open(substitutes, ConfirmBuy);
        }
        else
        {
            ConfirmBuy();
        }
    }

    void ConfirmBuy() => CloseThen(() => dOnOKButton?.Invoke(Product!.m_ProductID, m_objBuyCount.Count, m_lstSelection));
}
