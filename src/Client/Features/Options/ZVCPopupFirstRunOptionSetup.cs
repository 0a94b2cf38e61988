namespace Veltrane.Client;

/// <summary>Asks once on each device how rich the game may look: graphics, numbers in battle, strength of effects.</summary>
[ScreenLayout("ab_ui_zvm_ui_game_option", "ZVM_UI_GAME_OPTION_SETTING", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupFirstRunOptionSetup : Popup<ZVCPopupFirstRunOptionSetup>
{
    public const string FIRST_OPTION_SETUP_KEY = "FIRST_OPTION_SETUP_KEY";

    static bool m_sOptionSetupRequired = true;

    eUIState m_eCurrentState;
    OnClose? m_dOnClose;

    public Label m_lbTitle = null!;
    public Label m_lbSubTitle = null!;
    public SceneObject m_objGraphicRoot = null!;
    public ZVCUIComToggle m_tglGraphicLow = null!;
    public ZVCUIComToggle m_tglGraphicMid = null!;
    public ZVCUIComToggle m_tglGraphicHigh = null!;
    public SceneObject m_objGameRoot = null!;
    public SceneObject m_objGameSimple = null!;
    public SceneObject m_objGameFullInfo = null!;
    public ZVCUIComToggle m_tglGameSimple = null!;
    public ZVCUIComToggle m_tglGameFullInfo = null!;
    public SceneObject m_objEffectRoot = null!;
    public Image m_imgEffectTransparency = null!;
    public Slider m_sldrEffectTransparency = null!;
    public ZVCUIComStateButton m_csbtnEffectMinus = null!;
    public ZVCUIComStateButton m_csbtnEffectPlus = null!;
    public ZVCUIComStateButton m_btnOK = null!;

    public delegate void OnClose();

    enum eUIState
    {
        GraphicOption,
        GameOption,
        EffectTransparency,
    }

    public override string MenuName => ZVCStringTable.GetString("SI_DP_POPUP_FIRST_OPTION");

    /// <summary>Testers get it back by holding the space bar.</summary>
    public static bool IsOptionSetupRequired()
    {
        if (ZVCScenManager.CurrentUserData()?.IsSuperUser() == true && Input.IsHeld(Key.Space))
        {
            return true;
        }

        if (m_sOptionSetupRequired && StoredSettings.Store.Has(FIRST_OPTION_SETUP_KEY))
        {
            m_sOptionSetupRequired = false;
        }

        return m_sOptionSetupRequired;
    }

    public static void ResetSetupReq()
    {
        m_sOptionSetupRequired = true;
        StoredSettings.Store.Delete(FIRST_OPTION_SETUP_KEY);
    }

    /// <summary>A player who only confirms gets middle graphics, few numbers and full effects.</summary>
    public void Open(OnClose? onClose)
    {
        m_dOnClose = onClose;
        SetState(eUIState.GraphicOption);
        m_tglGameSimple.Select(true);
        m_tglGraphicMid.Select(true);
        SetEffectTransparencyValue(m_sldrEffectTransparency.Max);
        UIOpened();
    }

    public override void OnBackButton() => OnBtnOK();

    public override void CloseInternal()
    {
        SetOptionFromSelection();
        Object.Hide();
        m_dOnClose?.Invoke();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetToggleValueChangedDelegate(m_tglGameSimple, value => ShowPreview(simple: value));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglGameFullInfo, value => ShowPreview(simple: !value));
        ZVCUtil.SetBindFunction(m_btnOK, OnBtnOK);
        ZVCUtil.SetHotkey(m_btnOK, HotkeyEventType.Confirm, this);
        ZVCUtil.SetSliderValueChangedDelegate(m_sldrEffectTransparency, SetEffectTransparencyValue);
        ZVCUtil.SetBindFunction(m_csbtnEffectPlus, () => SetEffectTransparencyValue(m_sldrEffectTransparency.Value + 1));
        ZVCUtil.SetBindFunction(m_csbtnEffectMinus, () => SetEffectTransparencyValue(m_sldrEffectTransparency.Value - 1));
    }

    void OnBtnOK()
    {
        if (m_eCurrentState == eUIState.EffectTransparency)
        {
            Close();
        }
        else
        {
            SetState(m_eCurrentState + 1);
        }
    }

    void SetState(eUIState state)
    {
        m_eCurrentState = state;
        m_objGraphicRoot.SetActive(state == eUIState.GraphicOption);
        m_objGameRoot.SetActive(state == eUIState.GameOption);
        m_objEffectRoot.SetActive(state == eUIState.EffectTransparency);
        var step = state switch
        {
            eUIState.GraphicOption => "GRAPHIC",
            eUIState.GameOption => "GAME",
            _ => "EFFECT",
        };
        SetLabelText(m_lbTitle, ZVCStringTable.GetString($"SI_DP_POPUP_FIRST_OPTION_{step}_TITLE"));
        SetLabelText(m_lbSubTitle, ZVCStringTable.GetString($"SI_DP_POPUP_FIRST_OPTION_{step}_SUBTITLE"));
    }

    void ShowPreview(bool simple)
    {
        m_objGameSimple.SetActive(simple);
        m_objGameFullInfo.SetActive(!simple);
    }

    void SetEffectTransparencyValue(float value)
    {
        ZVCUtil.SetSliderValue(m_sldrEffectTransparency, value);
        // Squared: the eye takes half as strong for less than half.
        var opacity = m_sldrEffectTransparency.Value / 100;
        m_imgEffectTransparency.Color = Color.White.WithAlpha(opacity * opacity);
    }

    void SetOptionFromSelection()
    {
        if (ZVCScenManager.GetScenManager()?.GetGameOptionData() is not { } options)
        {
            return;
        }

        options.SetGameOptionDataByGrahpicQuality(
            m_tglGraphicHigh.m_bChecked ? ZVC_GAME_OPTION_GRAPHIC_QUALITY.VERY_HIGH
            : m_tglGraphicMid.m_bChecked ? ZVC_GAME_OPTION_GRAPHIC_QUALITY.NORMAL
            : ZVC_GAME_OPTION_GRAPHIC_QUALITY.VERY_LOW
        );
        options.UseDamageAndBuffNumberFx = m_tglGameSimple.m_bChecked ? GameOptionDamageNumber.Limited : GameOptionDamageNumber.On;
        options.UseClassGuide = true;
        options.EffectOpacity = (int)m_sldrEffectTransparency.Value;
        Log.Info($"First options: {options.GraphicQuality}, {options.UseDamageAndBuffNumberFx}, effects {options.EffectOpacity} %");
        options.Save();
        StoredSettings.Store.SetInt(FIRST_OPTION_SETUP_KEY, 0);
        StoredSettings.Store.Save();
    }
}
