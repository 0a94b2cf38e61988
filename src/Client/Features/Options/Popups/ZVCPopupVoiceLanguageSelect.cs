namespace Veltrane.Client;

/// <summary>The voices of another language are fetched at the next start.</summary>
[ScreenLayout("ab_ui_zvm_ui_game_option", "ZVM_UI_GAME_OPTION_POPUP_VOICE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupVoiceLanguageSelect : Popup<ZVCPopupVoiceLanguageSelect>
{
    ZVC_VOICE_CODE m_eSelectedVoiceCode;

    public List<VoiceButton> m_lstButtons = [];
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;

    public void Open()
    {
        m_eSelectedVoiceCode = ZVCUIVoiceManager.CurrentVoiceCode;
        foreach (var button in m_lstButtons)
        {
            button.m_tglButton.Object.SetActive(ZVCUIVoiceManager.GetAvailableVoiceCode().Contains(button.m_eVoiceCode));
            button.m_tglButton.Select(button.m_eVoiceCode == m_eSelectedVoiceCode, bForce: true);
        }

        UIOpened();
    }

    protected override void InitUI()
    {
        foreach (var button in m_lstButtons)
        {
            ZVCUtil.SetToggleValueChangedDelegate(button.m_tglButton, value => OnTglButtonSelect(value, button.m_eVoiceCode));
        }

        Bind(m_csbtnClose, Close);
        Bind(m_csbtnOK, () => CloseThen(OnOK), HotkeyEventType.Confirm);
    }

    void OnTglButtonSelect(bool value, ZVC_VOICE_CODE data) => m_eSelectedVoiceCode = value ? data : m_eSelectedVoiceCode;

    void OnOK()
    {
        ZVCUIVoiceManager.SetVoiceCode(m_eSelectedVoiceCode);
        Prompts.Tell("SI_DP_OPTION_GAME_VOICE_CHANGE_NOTICE");
        ZVCPatcher.ReserveIntegrityCheck(true);
    }

    [LayoutRecord]
    public sealed class VoiceButton
    {
        public ZVC_VOICE_CODE m_eVoiceCode;
        public ZVCUIComToggle m_tglButton = null!;
    }
}
