namespace Veltrane.Client;

/// <summary>A product whose picture is a whole layout, which fills itself from the product.</summary>
public class ZVCUIShopSlotPrefab : ZVCUIShopSlotCard
{
    SceneObject? m_prefabInstance;

    public EmbeddedLayout m_rtPrefabRoot = null!;

    /// <summary>The slot's own marks and frame, around the layout.</summary>
    public SceneObject? m_objUIRoot;

    /// <summary>Null where the product names no layout.</summary>
    public static SceneObject? ShowProduct(EmbeddedLayout place, string layout, ShopItemTemplet? product)
    {
        var shown = place.Show(layout);
        if (shown is null && layout.Length > 0)
        {
            Log.Error($"SetPrefabData Fail, file : {layout}");
        }

        if (product is not null)
        {
            shown?.GetComponent<IShopPrefab>()?.SetData(product);
            shown?.GetComponentsBelow<IShopDataInjector>(withInactive: true).ForEach(injector => injector.TriggerInjectData(product));
        }

        return shown;
    }

    public void ShowBannerOnly(bool value) => m_objUIRoot?.SetActive(!value);

    protected override void SetGoodsImage(ShopItemTemplet shopTemplet, bool bFirstBuy)
    {
        base.SetGoodsImage(shopTemplet, bFirstBuy);
        if ((m_prefabInstance = ShowProduct(m_rtPrefabRoot, shopTemplet.m_CardPrefab, shopTemplet)) is not null)
        {
            m_imgItem?.Object.Hide();
            m_imgIcon?.Object.Hide();
        }
    }

    protected override void PostSetData(ShopItemTemplet shopTemplet)
    {
        var own = m_prefabInstance?.GetComponentBelow<ZVCUIComShopBuyButton>(withInactive: true);
        own?.SetData(shopTemplet, OnBtnBuy);

        // A button of the layout's own says itself that all is bought, and what the product still pays stays readable.
        var isSaidByButton = own is not null && m_objSoldOut is { ActiveSelf: true };
        if (isSaidByButton || m_prefabInstance?.GetComponent<IShopPrefab>()?.IsHideLockObject() == true)
        {
            m_objLocked?.Hide();
        }

        if (own is not null)
        {
            m_objPriceRoot?.Hide();
            m_objSoldOut?.Hide();
        }
    }
}
