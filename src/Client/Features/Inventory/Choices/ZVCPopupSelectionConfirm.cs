using static Veltrane.Model.ZVM_ITEM_MISC_TYPE;

namespace Veltrane.Client;

/// <summary>Shows what was picked from a choice box in full. One more question follows before the box is used up.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_selection", "ZVM_UI_POPUP_SELECTION_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupSelectionConfirm : Popup<ZVCPopupSelectionConfirm>
{
    ZVMItemMiscTemplet m_ZVMItemMiscTemplet = null!;
    int m_targetID;
    long m_targetCount;
    int m_setOptionID;

    public Label m_lbTitle = null!;
    public ZVCPopupSelectionConfirmUnit m_unit = null!;
    public ZVCPopupSelectionConfirmShip m_ship = null!;
    public ZVCPopupSelectionConfirmOperator m_operator = null!;
    public ZVCPopupSelectionConfirmEquip m_equip = null!;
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

        (m_ZVMItemMiscTemplet, m_targetID, m_targetCount, m_setOptionID) = (box, id, count, setItemID);
        m_lbTitle.Text = ZVCStringTable.GetString(title);
        ShowContent(box.m_ItemMiscType);
        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_btnOk, OnClickOk, HotkeyEventType.Confirm);
        Bind(m_btnCancel, Close);
        m_misc.Init();
        m_unit.m_slot.Init();
        m_ship.m_slot.Init();
        m_operator.m_slot.Init();
    }

    void ShowContent(ZVM_ITEM_MISC_TYPE type)
    {
        CandidateSheet? sheet = type switch
        {
            IMT_CHOICE_UNIT => m_unit,
            IMT_CHOICE_SHIP => m_ship,
            IMT_CHOICE_OPERATOR => m_operator,
            _ => null,
        };
        m_unit.Object.SetActive(sheet == m_unit);
        m_ship.Object.SetActive(sheet == m_ship);
        m_operator.Object.SetActive(sheet == m_operator);
        sheet?.SetData(m_targetID);
        m_equip.Object.SetActive(type == IMT_CHOICE_EQUIP);
        if (type == IMT_CHOICE_EQUIP)
        {
            m_equip.SetData(m_targetID, m_setOptionID);
        }

        var item = type == IMT_CHOICE_MISC ? ZVCUISlot.SlotData.MakeMiscItemData(m_targetID, m_targetCount) : null;
        m_misc.SetData(ZVCPopupMiscUseCount.USE_ITEM_TYPE.Common, m_ZVMItemMiscTemplet.Key, item);
    }

    void OnClickOk()
    {
        var box = m_ZVMItemMiscTemplet;
        var boxes = box.m_ItemMiscType == IMT_CHOICE_MISC ? (int)m_misc.m_useCount : 1;
        CloseThen(() =>
            ZVCPopupResourceConfirmBox.Instance?.OpenForSelection(
                box,
                m_targetID,
                m_targetCount * boxes,
                () => ZVCPacketSender.Send_ZVMPacket_CHOICE_ITEM_USE_REQ(box.Key, m_targetID, boxes, m_setOptionID),
                setItemID: m_setOptionID
            )
        );
    }
}
