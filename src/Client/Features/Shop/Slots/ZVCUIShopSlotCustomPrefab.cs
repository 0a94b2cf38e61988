namespace Veltrane.Client;

/// <summary>A layout with a slot for each product of its row.</summary>
public sealed class ZVCUIShopSlotCustomPrefab : Component
{
    public List<ZVCUIShopSlotBase> m_lstShopSlot = null!;

    public void SetData(
        ZVCShopCustomTabTemplet tabTemplet,
        ZVCUIShopSlotBase.OnBuy onBuy,
        ZVCUIShopSlotBase.OnRefreshRequired onRefreshRequired
    )
    {
        if (tabTemplet.m_UseProductID.Count != m_lstShopSlot.Count)
        {
            Log.Error("ZVCShopCustomTabTemplet에 지정된 상품 수가 프리팹의 슬롯과 수가 맞지 않음");
        }

        foreach (var (place, slot) in m_lstShopSlot.Index())
        {
            // One that cannot be had keeps its place, and says so.
            var product = ShopItemTemplet.Find(tabTemplet.m_UseProductID.ElementAtOrDefault(place));
            slot.Init(onBuy, onRefreshRequired);
            slot.SetData(product);
            slot.Object.SetActive(product is not null);
        }
    }
}
