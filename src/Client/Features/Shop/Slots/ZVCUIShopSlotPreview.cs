namespace Veltrane.Client;

/// <summary>A card for a product that is not on sale yet.</summary>
public sealed class ZVCUIShopSlotPreview : ZVCUIShopSlotCard
{
    protected override bool IsProductAvailable(ShopItemTemplet shopTemplet, out bool bAdmin)
    {
        bAdmin = false;
        return true;
    }

    /// <summary>A click shows what it holds, so nothing covers it.</summary>
    protected override void PostSetData(ShopItemTemplet shopTemplet)
    {
        m_objLocked?.Hide();
        m_objPriceRoot?.Show();
    }
}
