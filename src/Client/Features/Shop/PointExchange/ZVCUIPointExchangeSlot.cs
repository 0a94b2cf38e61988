namespace Veltrane.Client;

/// <summary>All products of a point exchange: the special ones, and below them the rest.</summary>
public sealed class ZVCUIPointExchangeSlot : Component
{
    public ZVCUIShopSlotBase m_specialSlotPrefab = null!;
    public ZVCUIShopSlotBase m_normalSlotPrefab = null!;
    public SceneObject m_specialRoot = null!;
    public SceneObject m_normalRoot = null!;

    public void SetData(ZVMPointExchangeTemplet exchange)
    {
        var products = ZVCUIPointExchangeLobby.ProductsOf(exchange);
        SetProductSlotData(m_specialRoot, m_specialSlotPrefab, products.FindAll(static product => product.m_PointExchangeSpecial));
        SetProductSlotData(m_normalRoot, m_normalSlotPrefab, products.FindAll(static product => !product.m_PointExchangeSpecial));
    }

    static void SetProductSlotData(SceneObject root, ZVCUIShopSlotBase template, List<ShopItemTemplet> products)
    {
        while (root.ChildCount < products.Count)
        {
            template.Copy(root).Init(static id => ZVCShopManager.SayRefusal(ZVCShopManager.OnBtnProductBuy(id)));
        }

        foreach (var (place, cell) in root.Children.Index())
        {
            cell.SetActive(cell.GetComponent<ZVCUIShopSlotBase>()!.SetData(products.ElementAtOrDefault(place)));
        }
    }
}
