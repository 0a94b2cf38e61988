using static Veltrane.Client.ZVM_NATIONAL_CODE;

namespace Veltrane.Client;

/// <summary>Each language stands there in its own words: the player may know none of the others.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_LANGUAGE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupLanguageSelect : Popup<ZVCUIPopupLanguageSelect>
{
    readonly Dictionary<ZVM_NATIONAL_CODE, ZVCUIComToggle> m_dicLanguageButton = [];
    ZVM_NATIONAL_CODE m_eSelectedLanguage;
    Action<ZVM_NATIONAL_CODE>? dOnClose;

    public ZVCUIComStateButton? m_closeButton;
    public Label? m_lbTitle;

    /// <summary>Copied for each language.</summary>
    public ZVCUIComToggle m_tglButtonOrg = null!;
    public ZVCUIComToggleGroup m_tgrpLanguageButton = null!;
    public ZVCUIComStateButton? m_csbtnOK;
    public Label? m_lbOkBtn;

    public override string MenuName => "Language Select";

    public static string GetTitleText(ZVM_NATIONAL_CODE code) =>
        code switch
        {
            NNC_ENG => "Select Language",
            NNC_JAPAN => "言語",
            NNC_CENSORED_CHINESE or NNC_SIMPLIFIED_CHINESE => "选择语言",
            NNC_TRADITIONAL_CHINESE => "選擇語言",
            NNC_THAILAND => "เลือกภาษา",
            NNC_VIETNAM => "Chọn Ngôn ngữ",
            _ => "언어 선택",
        };

    public static string GetOKText(ZVM_NATIONAL_CODE code) =>
        code switch
        {
            NNC_ENG or NNC_VIETNAM => "OK",
            NNC_JAPAN => "確認",
            NNC_CENSORED_CHINESE or NNC_SIMPLIFIED_CHINESE => "确认",
            NNC_TRADITIONAL_CHINESE => "確認",
            NNC_THAILAND => "ตกลง",
            _ => "확인",
        };

    /// <summary>The patch scene has a popup of its own.</summary>
    public void Init()
    {
        Bind(m_csbtnOK, Close, HotkeyEventType.Confirm);
        Bind(m_closeButton, CloseWithoutCallback);
        m_tglButtonOrg.Object.Hide();
    }

    /// <param name="onClose">Gets the choice, unless the player leaves without one.</param>
    public void Open(IReadOnlyCollection<ZVM_NATIONAL_CODE> languages, Action<ZVM_NATIONAL_CODE>? onClose)
    {
        dOnClose = onClose;
        var present = ZVCStringTable.m_NationalCode;
        m_eSelectedLanguage =
            languages.Contains(present) ? present
            : languages.Count > 0 ? languages.First()
            : ZVCPublisherModule.Localization.GetDefaultLanguage();
        foreach (var code in languages.Where(code => !m_dicLanguageButton.ContainsKey(code)))
        {
            m_dicLanguageButton.Add(code, MakeToggle(code));
        }

        foreach (var (code, toggle) in m_dicLanguageButton)
        {
            toggle.Object.SetActive(languages.Contains(code));
        }

        m_dicLanguageButton.GetValueOrDefault(m_eSelectedLanguage)?.Select(true);
        ShowWords();
        UIOpened();
    }

    public void OnTglLanguage(bool value, int code)
    {
        if (!value)
        {
            return;
        }

        m_eSelectedLanguage = (ZVM_NATIONAL_CODE)code;
        ShowWords();
    }

    public void CloseWithoutCallback()
    {
        dOnClose = null;
        Close();
    }

    /// <summary>Leaves everything as it is. The first start has no way out without a language.</summary>
    public override void OnBackButton()
    {
        if (m_closeButton?.Object.ActiveSelf == true)
        {
            CloseWithoutCallback();
        }
    }

    public override void CloseInternal()
    {
        Object.Hide();
        Log.Debug($"Language Select : {m_eSelectedLanguage}");
        dOnClose?.Invoke(m_eSelectedLanguage);
    }

    protected override void InitUI() => Init();

    static string NameOf(ZVM_NATIONAL_CODE code) =>
        code switch
        {
            NNC_ENG => "English",
            NNC_JAPAN => "日本語",
            NNC_CENSORED_CHINESE or NNC_SIMPLIFIED_CHINESE or NNC_SIMPLIFIED_CHINESE2 => "简体中文",
            NNC_TRADITIONAL_CHINESE => "繁體中文",
            NNC_THAILAND => "ไทย",
            NNC_VIETNAM or NNC_VIETNAM2 => "Tiếng Việt",
            NNC_DEUTSCH => "Deutsch",
            NNC_FRENCH => "Français",
            _ => "한국어",
        };

    ZVCUIComToggle MakeToggle(ZVM_NATIONAL_CODE code)
    {
        var made = m_tglButtonOrg.Object.Copy(m_tgrpLanguageButton.Object);
        var toggle = made.GetComponent<ZVCUIComToggle>()!;
        toggle.SetToggleGroup(m_tgrpLanguageButton);
        toggle.m_DataInt = (int)code;
        toggle.OnValueChangedWithData = OnTglLanguage;
        made.FindDeep("Text")?.GetComponent<Label>()?.Text = NameOf(code);
        return toggle;
    }

    void ShowWords()
    {
        SetLabelText(m_lbTitle, GetTitleText(m_eSelectedLanguage));
        SetLabelText(m_lbOkBtn, GetOKText(m_eSelectedLanguage));
    }
}
