using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>Asks for the reason before a member is expelled.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_KICK", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildKick : Popup<ZVCPopupGuildKick>
{
    OnClose? m_dOnClose;

    /// <summary>By its place in the list, from 1; 0 until one is chosen.</summary>
    int m_selectedReason;

    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public List<ZVCUIComToggle> m_lstTglBanReason = [];
    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComStateButton m_btnOK = null!;
    public ZVCUIComStateButton m_btnCancel = null!;

    public delegate void OnClose(int reason);

    public void Open(string userName, OnClose onClose)
    {
        m_dOnClose = onClose;
        m_selectedReason = 0;
        m_lstTglBanReason.ForEach(static toggle => toggle.Select(false, bForce: true, bImmediate: true));
        m_lbTitle.Text = GetString("SI_PF_CONSORTIUM_MEMBER_FORCE_EXIT_CONFIRM_POPUP_TITLE_DESC");
        m_lbDesc.Text = GetString("SI_DP_CONSORTIUM_MEMBER_FORCE_EXIT_CONFIRM_POPUP_BODY_DESC", userName);
        m_btnOK.Lock();
        UIOpened();
    }

    protected override void InitUI()
    {
        foreach (var (place, toggle) in m_lstTglBanReason.Index())
        {
            ZVCUtil.SetToggleValueChangedDelegate(
                toggle,
                isOn =>
                {
                    m_selectedReason = isOn ? place + 1 : m_selectedReason;
                    m_btnOK.SetLock(m_selectedReason == 0);
                }
            );
        }

        Bind(m_btnClose, Close);
        Bind(m_btnCancel, Close);
        m_btnOK.m_bGetCallbackWhileLocked = true;
        Bind(m_btnOK, OnOK);
    }

    void OnOK()
    {
        if (m_selectedReason == 0)
        {
            Prompts.Say("SI_GUILD_KICK_NO_REASON");
        }
        else
        {
            CloseThen(() => m_dOnClose?.Invoke(m_selectedReason));
        }
    }
}
