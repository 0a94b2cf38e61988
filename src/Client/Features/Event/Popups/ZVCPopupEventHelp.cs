namespace Veltrane.Client;

/// <summary>How an event goes.</summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT", "ZVM_UI_POPUP_EVENT_HELP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEventHelp : Popup<ZVCPopupEventHelp>
{
    public Label m_desc = null!;
    public ZVCUIComStateButton m_close = null!;
    public ZVCUIComStateButton m_back = null!;

    public override string MenuName => "Help";

    public void Open(int eventID)
    {
        if (ZVMEventTabTemplet.Find(eventID) is { } tab)
        {
            m_desc.Text = ZVCStringTable.GetString(tab.m_EventHelpDesc);
            UIOpened();
        }
    }

    protected override void InitUI()
    {
        Bind(m_close, Close);
        Bind(m_back, Close);
    }
}
