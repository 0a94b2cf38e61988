namespace Veltrane.Client;

/// <summary>Writes a product's name, description and price into a layout, or fills a whole slot in it.</summary>
public sealed class ZVCUIComShopProductDataInjector : Component, IShopDataInjector
{
    public Label? m_lbName;
    public Label? m_lbDesc;
    public Label? m_lbStock;
    public ShopPrice? m_Price;
    public ZVCUIShopSlotBase? m_shopSlot;

    public void TriggerInjectData(ShopItemTemplet productTemplet)
    {
        m_lbName?.Text = productTemplet.GetItemName();
        m_lbDesc?.Text = productTemplet.GetItemDesc();
        m_lbStock?.Text = productTemplet.GetStockText() ?? "";
        m_Price?.SetData(productTemplet);
        m_shopSlot?.Init(static id => ZVCShopManager.OnBtnProductBuy(id));
        m_shopSlot?.SetData(productTemplet);
    }
}
