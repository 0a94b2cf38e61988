using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client;

/// <summary>Confirms the purchase of anything that is no package.</summary>
// TODO(ZVCUIComOfficeInteriorDetail): for furniture, the marks for what it can do
[ScreenLayout(ZVCUIShop.ASSET_BUNDLE_NAME, "ZVM_UI_POPUP_SHOP_BUY_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupShopBuyConfirm : ShopConfirmPopup<ZVCPopupShopBuyConfirm>
{
    public Label m_lbItemInventoryCount = null!;

    public void Open(ShopItemTemplet product, ZVCUIShop.OnProductBuyDelegate onBuy)
    {
        var isCounted =
            product.MiscProductTemplet?.m_ItemMiscType
            is ZVM_ITEM_MISC_TYPE.IMT_MISC
                or ZVM_ITEM_MISC_TYPE.IMT_RESOURCE
                or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_MISC
                or ZVM_ITEM_MISC_TYPE.IMT_PIECE;
        m_lbItemInventoryCount.Text = isCounted
            ? ZVCStringTable.GetString("SI_DP_ITEM_COUNT_ONE_PARAM", $"<color=#ffcf3b>{Holdings.Count(product.m_ItemID):N0}</color>")
            : "";
        Show(product, onBuy, null, CanChangeBuyCount(product));
    }

    static bool CanChangeBuyCount(ShopItemTemplet product) =>
        !product.IsSubscribeItem()
        && (
            product.m_ItemType is RT_UNIT or RT_SHIP or RT_MISC or RT_USER_EXP or RT_MOLD or RT_MISSION_POINT or RT_OPERATOR
            || (
                product.m_ItemType == RT_EQUIP
                && ZVMItemManager.GetEquipTemplet(product.m_ItemID)?.m_ItemEquipPosition == ITEM_EQUIP_POSITION.IEP_ENCHANT
            )
        );
}
