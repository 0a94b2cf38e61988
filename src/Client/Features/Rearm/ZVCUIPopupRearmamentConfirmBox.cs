namespace Veltrane.Client;

/// <summary>The last question before a rearmament. It stays open until the reply has come.</summary>
[ScreenLayout("ab_ui_rearm", "AB_UI_POPUP_REARM_FINAL_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupRearmamentConfirmBox : Popup<ZVCUIPopupRearmamentConfirmBox>
{
    long m_lResourceRearmUID;
    int m_iTargetRearmID;

    public ZVCUIUnitSelectListSlot m_BaseUnitSlot = null!;
    public ZVCUIUnitSelectListSlot m_TargetUnitSlot = null!;
    public Label m_lbDesc = null!;
    public ZVCUIComStateButton m_btnOK = null!;
    public ZVCUIComStateButton m_btnCancel = null!;

    public void Open(long resourceUnitUID, int TargetUnitID)
    {
        if (ZVCUIPopupRearmamentConfirm.Preview(resourceUnitUID, TargetUnitID) is not { } after)
        {
            return;
        }

        (m_lResourceRearmUID, m_iTargetRearmID) = (resourceUnitUID, TargetUnitID);
        m_BaseUnitSlot.SetDataForRearm(Holdings.Unit(resourceUnitUID), ZVMDeckIndex.None, false, null, bShowEqup: false);
        m_TargetUnitSlot.SetDataForRearm(after, ZVMDeckIndex.None, false, null, bShowEqup: false);
        m_lbDesc.Text = ZVCStringTable.GetString(
            "SI_PF_REARM_REARM_CONFIRM_POPUP_FINAL_BOX_DESC",
            ZVMUnitTempletBase.Find(TargetUnitID)!.GetUnitName()
        );
        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(
            m_btnOK,
            () => ZVCPacketSender.Send_ZVMPacket_REARMAMENT_UNIT_REQ(m_lResourceRearmUID, m_iTargetRearmID),
            HotkeyEventType.Confirm
        );
        Bind(m_btnCancel, Close);
        m_BaseUnitSlot.Init();
        m_TargetUnitSlot.Init();
    }
}
