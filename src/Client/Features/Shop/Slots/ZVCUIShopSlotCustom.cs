namespace Veltrane.Client;

/// <summary>A custom package: what it always holds, and an empty place for each choice.</summary>
public sealed class ZVCUIShopSlotCustom : ZVCUIShopSlotCard
{
    public List<ZVCUISlot> m_lstItemSlot = null!;

    protected override void SetGoodsImage(ShopItemTemplet shopTemplet, bool bFirstBuy)
    {
        base.SetGoodsImage(shopTemplet, bFirstBuy);
        PackageSlots.Fill(m_lstItemSlot, shopTemplet.MiscProductTemplet);
        m_lstItemSlot.ForEach(slot => slot.SetOnClick((_, _) => OnBtnBuy()));
    }
}
