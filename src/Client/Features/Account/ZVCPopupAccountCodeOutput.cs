namespace Veltrane.Client;

/// <summary>Shows the code that proves on the other device that both accounts are in one hand. The server ends it, not this clock.</summary>
[ScreenLayout("AB_UI_ZVM_UI_ACCOUNT_LINK", "ZVM_UI_POPUP_ACCOUNT_CODE_OUTPUT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupAccountCodeOutput : Popup<ZVCPopupAccountCodeOutput>
{
    const string DEBUG_HEADER = "[SteamLink][CodeOutput]";

    float m_remainingTime;
    float m_prevTimeTextUpdate;

    public ZVCUIComStateButton m_ok = null!;
    public ZVCUIComStateButton m_cancel = null!;
    public Label m_privateLinkCodeText = null!;
    public Label m_timerText = null!;

    public override string MenuName => "AccountLink";

    public void Open(string privateLinkCode, float remainingTime)
    {
        Log.Debug($"{DEBUG_HEADER} Open");
        m_privateLinkCodeText.Text = privateLinkCode;
        m_remainingTime = remainingTime;
        ShowTime();
        UIOpened();
    }

    public override void OnBackButton() => OnClickClose();

    public override void CloseInternal()
    {
        base.CloseInternal();
        Log.Debug($"{DEBUG_HEADER} CloseInternal");
    }

    protected override void InitUI()
    {
        Bind(m_cancel, OnClickClose);
        m_ok.Object.Hide();
    }

    protected override void OnFrame()
    {
        m_remainingTime = MathF.Max(0, m_remainingTime - Time.Delta);
        if ((int)m_remainingTime != (int)m_prevTimeTextUpdate)
        {
            ShowTime();
        }
    }

    void ShowTime()
    {
        m_prevTimeTextUpdate = m_remainingTime;
        m_timerText.Text = ZVCUtilString.GetTimeSpanStringMS(TimeSpan.FromSeconds((int)m_remainingTime));
    }

    void OnClickClose()
    {
        Log.Debug($"{DEBUG_HEADER} OnClickClose");
        ZVCAccountLinkMgr.CheckForCancelProcess();
    }
}
