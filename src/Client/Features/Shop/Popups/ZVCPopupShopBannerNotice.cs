namespace Veltrane.Client;

/// <summary>The keeper announces a product that has just come into stock.</summary>
[ScreenLayout(ZVCUIShop.ASSET_BUNDLE_NAME, "ZVM_UI_POPUP_SHOP_BANNER_NOTICE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupShopBannerNotice : Popup<ZVCPopupShopBannerNotice>
{
    Action? dOnClose;

    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUINPCShop? m_NPCShop;
    public ZVCUIShopSlotPrefab m_PrefabSlot = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.ResourceOnly;

    /// <param name="onClose">Called too when there is nothing to show: other notices wait for it.</param>
    public static void Open(int productID, Action? onClose) =>
        ZVCShopManager.FetchShopItemList(
            ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_SMALL,
            isThere =>
            {
                if (!isThere)
                {
                    ZVCUIShop.SayListFailed(() => onClose?.Invoke());
                }
                else if (Instance is { } notice && notice.m_PrefabSlot.SetData(ShopItemTemplet.Find(productID)))
                {
                    notice.dOnClose = onClose;
                    notice.UIOpened();
                }
                else
                {
                    onClose?.Invoke();
                }
            },
            bForceRefreshServerItemList: true
        );

    public override void CloseInternal()
    {
        var onClose = dOnClose;
        dOnClose = null;
        Object.Hide();
        onClose?.Invoke();
    }

    protected override void InitUI()
    {
        m_NPCShop?.Init();
        Bind(m_btnClose, Close);
        m_PrefabSlot.Init(OnProductBuy);
    }

    void OnProductBuy(int productID) => ZVCPopupShopBuyConfirm.Instance?.Open(ShopItemTemplet.Find(productID)!, OnBuyConrifim);

    void OnBuyConrifim(int id, int count, List<int>? lstSelection) => CloseThen(() => ZVCShopManager.TryProductBuy(id, count));
}
