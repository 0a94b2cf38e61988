namespace Veltrane.Client;

/// <summary>A product with room for a count, but for no description.</summary>
public sealed class ZVCUIShopSlotSmall : ZVCUIShopSlotCard
{
    public Label m_lbCount = null!;

    protected override void SetGoodsImage(ShopItemTemplet shopTemplet, bool bFirstBuy)
    {
        base.SetGoodsImage(shopTemplet, bFirstBuy);
        ShowCount(ZVCUISlot.SlotData.MakeShopItemData(shopTemplet, bFirstBuy).Count, shopTemplet.IsSubscribeItem());
        ZVCShopManager.ShowShopItemCashCount(m_lbCount, shopTemplet.m_FreeValue, shopTemplet.m_PaidValue);
    }

    protected override void SetGoodsImage(ZVMShopRandomListData shopRandomTemplet)
    {
        base.SetGoodsImage(shopRandomTemplet);
        ShowCount(shopRandomTemplet.itemCount, isDaily: false);
    }

    /// <summary>Empty, since only a front page gives such a slot a picture.</summary>
    protected override string OwnPicture(ShopItemTemplet product) => "";

    void ShowCount(long count, bool isDaily) =>
        m_lbCount.Text = count > 1 ? ZVCStringTable.GetString(isDaily ? "SI_SHOP_COUNT_DAILY" : "SI_SHOP_COUNT", count) : "";
}
