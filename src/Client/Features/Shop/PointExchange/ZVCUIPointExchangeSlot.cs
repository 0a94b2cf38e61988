namespace Veltrane.Client;

/// <summary>All products of a point exchange: the special ones, and below them the rest.</summary>
public sealed class ZVCUIPointExchangeSlot : Component
{
    readonly List<ZVCUIShopSlotBase> specialSlots = [];
    readonly List<ZVCUIShopSlotBase> normalSlots = [];

    public ZVCUIShopSlotBase m_specialSlotPrefab = null!;
    public ZVCUIShopSlotBase m_normalSlotPrefab = null!;
    public SceneObject m_specialRoot = null!;
    public SceneObject m_normalRoot = null!;

    public void SetData(ZVMPointExchangeTemplet exchange)
    {
        SetProductSlotData(specialSlots, m_specialSlotPrefab, m_specialRoot, GetProductList(exchange, isSpecial: true));
        SetProductSlotData(normalSlots, m_normalSlotPrefab, m_normalRoot, GetProductList(exchange, isSpecial: false));
    }

    static List<ShopItemTemplet> GetProductList(ZVMPointExchangeTemplet exchange, bool isSpecial) =>
        ZVCUIPointExchangeLobby.ProductsOf(exchange).FindAll(product => product.m_PointExchangeSpecial == isSpecial);

    static void SetProductSlotData(
        List<ZVCUIShopSlotBase> slots,
        ZVCUIShopSlotBase template,
        SceneObject root,
        List<ShopItemTemplet> products
    )
    {
        foreach (var (slot, product) in slots.ShowCopies(products, template, root, static slot => slot.Init(OnClickProductBuy)))
        {
            slot.SetData(product);
        }
    }

    static void OnClickProductBuy(int productID) => ZVCShopManager.SayRefusal(ZVCShopManager.OnBtnProductBuy(productID));
}
