namespace Veltrane.Client;

/// <summary>The question before an extraction. It stays open until the reply has come.</summary>
[ScreenLayout("ab_ui_rearm", "AB_UI_POPUP_REARM_RECORD_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupRearmamentExtractConfirm : Popup<ZVCUIPopupRearmamentExtractConfirm>
{
    List<long> m_lstSelectedUnitsUID = [];

    public Label m_lbResultText = null!;
    public ExtractYield m_Yield = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;

    public void Open(List<long> lstSelectedUnitsUID)
    {
        m_lstSelectedUnitsUID = lstSelectedUnitsUID;
        m_lbResultText.Text = ZVCStringTable.GetString("SI_PF_REARM_RECORD_CONFIRM_RESULT_TEXT", lstSelectedUnitsUID.Count);
        m_Yield.SetData(lstSelectedUnitsUID);
        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnOK, () => ZVCPacketSender.Send_ZVMPacket_EXTRACT_UNIT_REQ(m_lstSelectedUnitsUID), HotkeyEventType.Confirm);
        Bind(m_csbtnCancel, Close);
    }
}
