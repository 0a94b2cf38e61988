/*
 * Lets the player pick how many times to use one mold in one craft slot, then sends the start
 * request. Open stores the mold and slot and sets the count to 1. The buttons and price refreshes
 * go through SetCount, which limits the count and redraws the amount, time and materials together.
 * OnClickMake checks the cost and the room for equipment before it closes the popup and sends.
 */
namespace Veltrane.Client;

/// <summary>How many to craft from a mold.</summary>
[ScreenLayout("ab_ui_zvm_ui_factory", "ZVM_UI_FACTORY_CRAFT_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupForgeCraft : Popup<ZVCPopupForgeCraft>
{
    ZVMMoldItemData m_cZVMMoldItemData = new();
    /// <summary>
    /// Null until the first successful Open. SetCount and OnClickMake use it without a check, so
    /// neither may run earlier.
    /// </summary>
    ZVMItemMoldTemplet mold = null!;
    int m_CurrCountToMake = 1;
    int m_Index;

    public ZVCUISlot m_AB_ICON_SLOT = null!;
    public Label m_ZVM_UI_POPUP_CRAFT_NAME = null!;
    public Label m_ZVM_UI_POPUP_CRAFT_COUNT = null!;
    public Label m_ZVM_UI_POPUP_CRAFT_TIME_TEXT = null!;
    public Label m_STACK_TEXT = null!;
    public List<ZVCUIItemCostSlot> m_lst_Material = [];
    public PointerTriggers m_etBG = null!;
    public ZVCUIComStateButton m_btnMinus = null!;
    public ZVCUIComStateButton m_btnPlus = null!;
    public ZVCUIComStateButton m_btnMax = null!;
    public ZVCUIComStateButton m_btnCraft = null!;
    public ZVCUIComStateButton m_btnCancel = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_FORGE_CRAFT_POPUP;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.ResourceOnly;

    public override IReadOnlyList<int> UpsideMenuShowResourceList => ZVCUIForgeCraft.RESOURCE_LIST;

    static ZVMUserData User => ZVCScenManager.CurrentUserData()!;

    /// <param name="index">Of the craft slot.</param>
    public void Open(ZVMMoldItemData? cZVMMoldItemData, int index)
    {
        // Without mold data, or with an ID that has no templet, the popup isn't shown and the
        // fields keep their earlier values.
        if (cZVMMoldItemData is null || ZVMItemMoldTemplet.Find(cZVMMoldItemData.m_MoldID) is not { } templet)
        {
            return;
        }

        (m_cZVMMoldItemData, mold, m_Index) = (cZVMMoldItemData, templet, index);
        Object.Show();
        m_AB_ICON_SLOT.SetData(ZVCUISlot.SlotData.MakeMoldItemData(cZVMMoldItemData), bEnableLayoutElement: false);
        m_ZVM_UI_POPUP_CRAFT_NAME.Text = mold.GetItemName();
        m_ZVM_UI_POPUP_CRAFT_COUNT.Text = ZVCUIForgeCraftMoldSlot.HeldText(mold, cZVMMoldItemData.m_Count);
        // Draws the count, time and materials for the new mold, so it has to follow the assignment
        // of the fields above.
        SetCount(1);
        UIOpened();
    }

    /// <summary>
    /// Runs the current count through SetCount again, which applies the limit anew as well as
    /// redrawing the cost.
    /// </summary>
    public override void RefreshPrices() => SetCount(m_CurrCountToMake);

    protected override void InitUI()
    {
        m_AB_ICON_SLOT.Init();
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
        Bind(m_btnMinus, () => SetCount(m_CurrCountToMake - 1), HotkeyEventType.Minus);
        Bind(m_btnPlus, () => SetCount(m_CurrCountToMake + 1), HotkeyEventType.Plus);
        // The computed amount is only a wish: SetCount still limits it, so a result of 0 becomes
        // 1.
        Bind(m_btnMax, () => SetCount(ZVCUtil.GetEquipCreatableCount(m_cZVMMoldItemData, User.m_InventoryData)));
        Bind(m_btnCraft, OnClickMake, HotkeyEventType.Confirm);
        Bind(m_btnCancel, Close);
        Bind(m_btnClose, Close);
    }

    void SetCount(int wanted)
    {
        // A permanent mold is bound only by the general maximum, any other also by the number
        // held.
        var most = mold.m_bPermanent
            ? ZVMConst.Craft.MAX_CRAFT_START_COUNT
            : Math.Min(ZVMConst.Craft.MAX_CRAFT_START_COUNT, m_cZVMMoldItemData.m_Count);
        // The lower bound is applied last and therefore wins. With 3 held and a general maximum
        // above that, a wish for 5 gives 3 and a wish for 0 gives 1.
        m_CurrCountToMake = (int)Math.Max(1, Math.Min(wanted, most));
        m_STACK_TEXT.Text = $"{m_CurrCountToMake}";
        // The templet's time is in minutes for one craft: a time of 30 with a count of 3 shows 90
        // minutes.
        m_ZVM_UI_POPUP_CRAFT_TIME_TEXT.Text = ZVCUtilString.GetTimeSpanString(TimeSpan.FromMinutes(mold.m_Time * m_CurrCountToMake));
        Bill.Show(
            m_lst_Material,
            FactoryPrices.OfCraft(User, mold, m_CurrCountToMake),
            ZVCUIBaseSceneMenu.IsEventEnabled(ZVC_SCEN_BASE.eUIOpenReserve.Factory_Craft)
        );
    }

    void OnClickMake()
    {
        // The prices are worked out afresh at the click, for the count now shown. If the check
        // fails, the popup stays open and nothing is sent.
        if (!Bill.Check(FactoryPrices.OfCraft(User, mold, m_CurrCountToMake)))
        {
            return;
        }

        // Only molds that make equipment need room in the equipment inventory; others go straight
        // to sending.
        if (!mold.IsEquipMold || User.m_InventoryData.CanGetMoreEquipItem(1))
        {
            // The lambda reads the slot, mold and count from the fields when it runs, so closing
            // must not reset them.
            CloseThen(() => ZVCPacketSender.Send_ZVMPacket_CRAFT_START_REQ(m_Index, mold.Key, m_CurrCountToMake));
        }
        else if (!ZVCUtil.TryOfferMoreRoom(ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP, isFull: true, showResource: true))
        {
            // Reached only when the offer to expand the inventory returns false.
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_CANNOT_EXPAND_INVENTORY);
        }
    }
}
