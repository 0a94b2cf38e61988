namespace Veltrane.Client;

/// <summary>The home screen's banner of the point exchange that is running.</summary>
public sealed class ZVCUIPointExchangeLobby : Component
{
    const string TextureBundle = "ab_ui_zvm_ui_lobby_texture";

    public Label m_lbRemainTime = null!;
    public Image m_buttonImage = null!;
    public Image m_buttonTitleImage = null!;
    public ZVCUIComStateButton m_csbtnButton = null!;
    public SceneObject m_objRedDot = null!;

    public static ZVMPointExchangeTemplet? Current => ZVMPointExchangeTemplet.GetByTime(ZVCSynchronizedTime.ServiceTime);

    public static List<ShopItemTemplet> ProductsOf(ZVMPointExchangeTemplet exchange) =>
        ZVCShopManager.GetItemTempletListByTab(ShopTabTemplet.Find(exchange.ShopTabStrId, exchange.ShopTabSubIndex));

    public static void OpenPtExchangePopup()
    {
        if (Current is { } exchange)
        {
            ZVCUIPointExchangeTransition.Open(exchange);
        }
        else
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_EVENT_END);
        }
    }

    public void SetData()
    {
        Object.SetActive(Current is not null);
        if (Current is not { } exchange)
        {
            return;
        }

        ZVCUtil.SetBindFunction(m_csbtnButton, OpenPtExchangePopup);
        m_buttonImage.Sprite = Picture(exchange.BannerId);
        m_buttonTitleImage.Sprite = Picture(exchange.BannerTitleId);
        SetEventRemainTime(exchange.IntervalTemplet);
        CheckRedDot(exchange);

        static Sprite? Picture(string name) =>
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(ZVMAssetName.ParseBundleName(TextureBundle, name));
    }

    void SetEventRemainTime(ZVMIntervalTemplet interval) =>
        m_lbRemainTime.Text = interval.IsValid ? ZVCUtilString.GetRemainTimeStringEx(interval.GetEndDateUtc()) : "";

    void CheckRedDot(ZVMPointExchangeTemplet exchange) =>
        m_objRedDot.SetActive(
            ProductsOf(exchange)
                .Exists(static product =>
                    Bill.CanPay((product.m_PriceItemID, product.m_Price)) && ZVCShopManager.GetBuyCountLeft(product.m_ProductID) != 0
                )
        );
}
