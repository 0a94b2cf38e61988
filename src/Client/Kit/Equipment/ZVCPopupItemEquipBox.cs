/*
 * Holds the popup's parts, its one-time bindings and the common path behind the Open methods.
 * InitUI binds what is the same for all pieces; Show then fills the card and binds again the
 * buttons whose actions depend on the piece, and ends with UIOpened. Actions from the caller are
 * run through CloseThen, while m_dOnClose waits in its field until CloseInternal uses it up.
 */
using static Veltrane.Client.EquipButtons;

namespace Veltrane.Client;

/// <summary>Shows a piece of equipment, to look at, to confirm or to change; or both accessories of a unit, to pick one.</summary>
[ScreenLayout("AB_UI_ITEM_EQUIP_SLOT_CARD", "ZVM_UI_POPUP_ITEM_EQUIP_BOX", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupItemEquipBox : Popup<ZVCPopupItemEquipBox>
{
    public enum EQUIP_BOX_BOTTOM_MENU_TYPE
    {
        EBBMT_NONE,
        EBBMT_ENFORCE_AND_EQUIP,
        EBBMT_CHANGE,
        EBBMT_PRESET_CHANGE,
        EBBMT_OK,
    }

    /// <summary>
    /// Belongs to one opening: OpenForConfirm sets it after Show, and CloseInternal clears it as it
    /// runs it.
    /// </summary>
    Action? m_dOnClose;

    public Label m_lbTitle = null!;
    public ZVCUIInvenEquipSlot m_ZVCUIInvenEquipSlot = null!;
    public ZVCUIInvenEquipSlot m_ZVCUIInvenEquipSlot2 = null!;
    public EquipButtons m_Buttons = null!;
    public SceneObject m_objUpgradeEffect = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public PointerTriggers m_etBG = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_OK_BOX_CANCEL = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_OK_BOX_SELECT_1 = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_OK_BOX_SELECT_2 = null!;
    public ZVCUIUnitSelectListSlot m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT = null!;
    public SceneObject m_ZVM_UI_POPUP_ITEM_EQUIP_UNIT = null!;
    public SceneObject m_ZVM_UI_POPUP_ITEM_SLOT_01_NUMBER = null!;
    public SceneObject m_ZVM_UI_POPUP_ITEM_SLOT_02_NUMBER = null!;

    public override string MenuName => "ItemEquipBox";

    public static void CloseItemBox() => CheckInstanceAndClose();

    public static void ShowTitle(string title) => ZVCUtil.SetLabelText(LoadedInstance?.m_lbTitle, title);

    public static void ShowUpgradeCompleteEffect() => LoadedInstance?.m_objUpgradeEffect.Show();

    public override void CloseInternal()
    {
        base.CloseInternal();
        (var onClose, m_dOnClose) = (m_dOnClose, null);
        // The field is already null here, so if the callback opens the popup again with a new
        // m_dOnClose, that one is kept for the next closing.
        onClose?.Invoke();
    }

    protected override void InitUI()
    {
        m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT.Init();
        Bind(m_btnClose, Close);
        Bind(m_ZVM_UI_POPUP_OK_BOX_CANCEL, Close);
        // The piece is read from the card at the click, not at binding, so this single binding
        // serves whichever piece Show puts there later.
        Bind(m_Buttons.m_ReinforceButton, () => Enhance(m_ZVCUIInvenEquipSlot.GetZVMEquipItemData()));
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
    }

    /// <param name="onEquip">Behind both Equip and Change.</param>
    void Show(ZVMEquipItemData item, Shown buttons, Action? onEquip = null, Action? onUnEquip = null, Action? onOk = null)
    {
        // The popup is reused, so a title from ShowTitle or an upgrade effect may be left from the
        // last opening; both are reset here.
        m_lbTitle.Text = ZVCStringTable.GetString("SI_INVENTORY_EQUIPMENT");
        m_objUpgradeEffect.Hide();
        m_ZVCUIInvenEquipSlot.SetData(item);
        m_Buttons.Show(buttons);
        ShowSecondCard(false);
        // These actions capture the piece and the caller's callbacks, so they must be bound anew
        // at each opening, or a button would act on the piece shown before.
        Bind(m_Buttons.m_EquipButton, () => CloseThen(onEquip), HotkeyEventType.Confirm);
        Bind(m_Buttons.m_ChangeButton, () => CloseThen(onEquip), HotkeyEventType.Confirm);
        Bind(m_Buttons.m_UnEquipButton, () => CloseThen(onUnEquip ?? (() => ZVMItemManager.UnEquip(item.m_ItemUid))));
        Bind(m_Buttons.m_OkButton, () => CloseThen(onOk), HotkeyEventType.Confirm);
        UIOpened();
    }

    /// <summary>
    /// Switches what the choice between two pieces needs. The cancel button is among it, so a
    /// caller that wants cancel with a single card turns it on afterwards.
    /// </summary>
    void ShowSecondCard(bool show)
    {
        m_ZVCUIInvenEquipSlot2.SetActive(show);
        m_ZVM_UI_POPUP_ITEM_EQUIP_UNIT.SetActive(show);
        m_ZVM_UI_POPUP_ITEM_SLOT_01_NUMBER.SetActive(show);
        m_ZVM_UI_POPUP_ITEM_SLOT_02_NUMBER.SetActive(show);
        m_ZVM_UI_POPUP_OK_BOX_SELECT_1.Object.SetActive(show);
        m_ZVM_UI_POPUP_OK_BOX_SELECT_2.Object.SetActive(show);
        m_ZVM_UI_POPUP_OK_BOX_CANCEL.Object.SetActive(show);
    }
}
