using static Veltrane.Model.ZVM_ITEM_MISC_TYPE;

namespace Veltrane.Client;

/// <summary>Shows what was picked from a choice box in full. One more question follows before the box is used up.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_selection", "ZVM_UI_POPUP_SELECTION_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupSelectionConfirm : Popup<ZVCPopupSelectionConfirm>
{
    public Label m_lbTitle = null!;
    public CandidateSheet m_unit = null!;
    public SceneObject m_objEquip = null!;
    public ZVCUIInvenEquipSlot m_equip = null!;
    public ZVCPopupMiscUseCountContents m_misc = null!;
    public ZVCUIComStateButton m_btnOk = null!;
    public ZVCUIComStateButton m_btnCancel = null!;

    /// <param name="count">What one box gives.</param>
    public void Open(ZVMItemMiscTemplet? itemMiscTemplet, int id, long count = 1, int setItemID = 0)
    {
        var title = itemMiscTemplet?.m_ItemMiscType switch
        {
            IMT_CHOICE_UNIT or IMT_CHOICE_OPERATOR => "SI_DP_CHOICE_UNIT_CONFIRM",
            IMT_CHOICE_SHIP => "SI_DP_CHOICE_SHIP_CONFIRM",
            IMT_CHOICE_EQUIP => "SI_DP_CHOICE_EQUIP_CONFIRM",
            IMT_CHOICE_MISC => "SI_DP_CHOICE_MISC_CONFIRM",
            _ => null,
        };
        if (itemMiscTemplet is not { } box || title is null)
        {
            return;
        }

        var (isEquip, isMisc) = (box.m_ItemMiscType == IMT_CHOICE_EQUIP, box.m_ItemMiscType == IMT_CHOICE_MISC);
        m_lbTitle.Text = ZVCStringTable.GetString(title);
        m_objEquip.SetActive(isEquip);
        m_equip.SetData(isEquip ? ZVCEquipSortSystem.MakeTempEquipData(id, setItemID) : null);
        m_misc.SetData(ZVCPopupMiscUseCount.USE_ITEM_TYPE.Common, box.Key, isMisc ? ZVCUISlot.SlotData.MakeMiscItemData(id, count) : null);
        m_unit.SetData(isEquip || isMisc ? null : ZVMUnitTempletBase.Find(id));
        Bind(m_btnOk, () => CloseThen(() => AskAgain(isMisc ? (int)m_misc.m_useCount : 1)), HotkeyEventType.Confirm);
        UIOpened();

        void AskAgain(int boxes) =>
            ZVCPopupResourceConfirmBox.Instance?.OpenForSelection(
                box,
                id,
                count * boxes,
                () => ZVCPacketSender.Send_ZVMPacket_CHOICE_ITEM_USE_REQ(box.Key, id, boxes, setItemID),
                setItemID: setItemID
            );
    }

    protected override void InitUI()
    {
        Bind(m_btnCancel, Close);
        m_misc.Init();
        m_unit.Init();
        Object.Hide();
    }
}
