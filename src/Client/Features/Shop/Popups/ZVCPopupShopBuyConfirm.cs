using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client;

/// <summary>Confirms the purchase of anything that is no package.</summary>
[ScreenLayout(ZVCUIShop.ASSET_BUNDLE_NAME, "ZVM_UI_POPUP_SHOP_BUY_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupShopBuyConfirm : ShopConfirmPopup<ZVCPopupShopBuyConfirm>
{
    public Label m_lbItemInventoryCount = null!;

    /// <summary>A piece of equipment shows its whole card, in place of the slot and its words.</summary>
    public SceneObject m_objItemSlot = null!;
    public SceneObject m_objEquipSlot = null!;
    public EmbeddedLayout m_equipCard = null!;

    /// <summary>What furniture can do, and for whom it is.</summary>
    public ZVCUIComOfficeInteriorDetail m_comInteriorDetail = null!;
    public ZVCUIComOfficeInteriorInteractionBubble m_comInteriorInteractionBubble = null!;

    public override string MenuName => "ItemBox";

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
        m_comInteriorDetail.SetData(product.MiscProductTemplet);
        m_comInteriorInteractionBubble.SetData(product.MiscProductTemplet);
        SetTextFromSlotdata(product, ZVCUISlot.SlotData.MakeShopItemData(product, IsFirstBuy(product)));
        Show(product, onBuy, null, CanChangeBuyCount(product));
    }

    /// <summary>Material for enchanting is equipment too, but is bought by the handful.</summary>
    static bool IsWearable(ShopItemTemplet product) =>
        product.m_ItemType == RT_EQUIP
        && ZVMItemManager.GetEquipTemplet(product.m_ItemID) is { m_ItemEquipPosition: not ITEM_EQUIP_POSITION.IEP_ENCHANT };

    static bool CanChangeBuyCount(ShopItemTemplet product) =>
        !product.IsSubscribeItem()
        && !IsWearable(product)
        && product.m_ItemType is RT_UNIT or RT_SHIP or RT_MISC or RT_USER_EXP or RT_MOLD or RT_MISSION_POINT or RT_OPERATOR or RT_EQUIP;

    void SetTextFromSlotdata(ShopItemTemplet product, ZVCUISlot.SlotData goods)
    {
        // What pays over time is known by its own name, not by that of its first instalment.
        m_lbItemName.Text = product.PaysOverTime ? product.GetItemName() : ZVCUISlot.GetName(goods);
        m_lbItemDesc.Text = ZVCUtilString.GetShopDescriptionText(product.GetItemDescPopup(), IsFirstBuy(product));
        m_objItemSlot.SetActive(!IsWearable(product));
        m_objEquipSlot.SetActive(IsWearable(product));
        if (IsWearable(product))
        {
            m_equipCard
                .Show("ab_ui_item_equip_slot_card@EQUIP_CARD")
                ?.GetComponent<ZVCUIInvenEquipSlot>()
                ?.SetData(ZVCEquipSortSystem.MakeTempEquipData(goods.ID, goods.GroupID));
        }
    }
}
