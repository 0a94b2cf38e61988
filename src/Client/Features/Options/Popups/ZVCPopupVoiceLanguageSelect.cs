namespace Veltrane.Client;

/// <summary>The voices of another language are fetched at the next start.</summary>
[ScreenLayout("ab_ui_zvm_ui_game_option", "ZVM_UI_GAME_OPTION_POPUP_VOICE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupVoiceLanguageSelect : Popup<ZVCPopupVoiceLanguageSelect>
{
    /// <summary>By voice code.</summary>
    public ZVCUIComToggle[] m_lstButtons = [];
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;

    public void Open()
    {
        foreach (var (code, button) in m_lstButtons.Index())
        {
            button.Object.SetActive(ZVCUIVoiceManager.GetAvailableVoiceCode().Contains((ZVC_VOICE_CODE)code));
            button.Select((ZVC_VOICE_CODE)code == ZVCUIVoiceManager.CurrentVoiceCode, bForce: true);
        }

        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnOK, () => CloseThen(OnOK), HotkeyEventType.Confirm);
    }

    void OnOK()
    {
        ZVCUIVoiceManager.SetVoiceCode((ZVC_VOICE_CODE)Array.FindIndex(m_lstButtons, static button => button.m_bSelect));
        ZVCPopupOKCancel.OpenOKBoxByStringID("SI_DP_NOTICE", "SI_DP_OPTION_GAME_VOICE_CHANGE_NOTICE");
        ZVCPatcher.ReserveIntegrityCheck(true);
    }
}
