namespace Veltrane.Client;

/// <summary>What the player writes is mailed to us, with the logs of this run.</summary>
[ScreenLayout("AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX", "ZVM_UI_POPUP_BUG_REPORT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupBugReport : Popup<ZVCPopupBugReport>
{
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public InputField m_ifDescription = null!;

    public override string MenuName => "BugReport";

    public void Open()
    {
        m_ifDescription.Text = "";
        UIOpened();
        m_ifDescription.Activate();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnOK, RequestSendReport);
        Bind(m_csbtnCancel, Close);
    }

    void RequestSendReport()
    {
        if (m_ifDescription.Text.Length == 0)
        {
            Prompts.Tell("SI_PF_BUG_REPORT_POPUP_NOTICE_INPUT");
        }
        else
        {
            ZVCPopupOKCancel.OpenOKCancelBoxbyStringID("SI_PF_BUG_REPORT_POPUP_TITLE", "SI_PF_BUG_REPORT_POPUP_OK_DESC", SendReport);
        }
    }

    void SendReport() => CloseThen(() => ZVCReportManager.SendReport(m_ifDescription.Text, bAttachLog: true));
}
