namespace Veltrane.Client;

/// <summary>A quality sets the details. Details that match no quality are the player's own, and the slider says so.</summary>
public sealed class ZVCUIGameOptionGraphic : ZVCUIGameOptionContentBase
{
    const int Best = (int)ZVC_GAME_OPTION_GRAPHIC_QUALITY.VERY_HIGH;
    const int LeastOpacity = 35;
    const string WarningTitle = "SI_DP_WARNING";
    const string Warning = "SI_DP_OPTION_CHANGE_WARNING";

    public ZVCUIGameOptionSliderWithButton m_GraphicSlot1SliderWithButton = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT2_TOGGLE = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT3_TOGGLE = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GRAPHIC_HIT_EFFECT_TOGGLE = null!;
    public ZVCUIGameOptionSliderWithButton m_sldrEffectOpacity = null!;
    public ZVCUIGameOptionMultiStateButton m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT4_BUTTON = null!;
    public ZVCUIGameOptionMultiStateButton m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT5_BUTTON = null!;
    public ZVCUIGameOptionMultiStateButton m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT6_BUTTON = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT7_TOGGLE = null!;
    public ZVCUIComToggle m_tglUseBuffEffect = null!;
    public SceneObject m_objAspectRatio = null!;
    public ZVCUIGameOptionMultiStateButton m_btnAspectRatioOption = null!;
    public ZVCUIComToggle m_ZVM_UI_GAME_OPTION_GRAPHIC_VIDEO_TEXTURE = null!;

    ZVCUIGameOptionSliderWithButton Quality => m_GraphicSlot1SliderWithButton;

    public override void Init()
    {
        var qualities = Texts("SI_DP_WORST", "SI_DP_LOW", "SI_DP_NORMAL", "SI_DP_GOOD", "SI_DP_BEST");
        Quality.Init(0, Best, (int)Options.GraphicQuality, qualities, ChangeGraphicQuality);
        Quality.SetWarningPopup(Best, Text(WarningTitle), Text(Warning));
        m_sldrEffectOpacity.Init(LeastOpacity, 100, Options.EffectOpacity, null, OnChangeGameOpacity);
        m_objAspectRatio.SetActive(ZVCDefineManager.DEFINE_ENGINE_STANDALONE_WIN);
        m_btnAspectRatioOption.Init(["4:3", "16:9", "21:9"], ChangeAspectRatio);

        Bind(m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT2_TOGGLE, use => ChangeDetail(() => Options.UseGameEffect = use, isCostly: use));
        Bind(m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT3_TOGGLE, use => ChangeDetail(() => Options.UseCommonEffect = use));
        Bind(m_ZVM_UI_GAME_OPTION_GRAPHIC_HIT_EFFECT_TOGGLE, use => ChangeDetail(() => Options.UseHitEffect = use));
        Bind(m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT7_TOGGLE, view => ChangeDetail(() => Options.ViewLiveIllust = view));
        Bind(m_ZVM_UI_GAME_OPTION_GRAPHIC_VIDEO_TEXTURE, use => ChangeDetail(() => Options.UseVideoTexture = use));
        Bind(m_tglUseBuffEffect, use => ChangeDetail(() => Options.UseBuffEffect = use));
        m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT4_BUTTON.Init(
            Texts("SI_DP_NORMAL", "SI_DP_OPTION_HIGH_QUALITY"),
            value => ChangeDetail(() => Options.AnimationQuality = (GraphicOptionAnimationQuality)value, isCostly: value > 0)
        );
        m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT5_BUTTON.Init(
            Texts("SI_DP_OPTION_30_FPS", "SI_DP_OPTION_60_FPS"),
            value => ChangeDetail(() => Options.GameFrameLimit = (GraphicOptionGameFrameLimit)value)
        );
        m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT6_BUTTON.Init(
            Texts("SI_DP_LOW2", "SI_DP_HIGH"),
            value => ChangeDetail(() => Options.QualityLevel = (GraphicOptionQualityLevel)value)
        );
    }

    public override void SetContent()
    {
        Quality.SetDisabled(Options.DisabledGraphicQuality, Text("SI_DP_CUSTOM"));
        if (Options.DisabledGraphicQuality)
        {
            ApplyGameOptionData();
        }
        else
        {
            Quality.ChangeValue((int)Options.GraphicQuality);
        }
    }

    static void ChangeAspectRatio(int value)
    {
        Options.AspectRatio = (GameOptionGraphicAspectRatio)value;
        var (width, height) = ZVCGameOptionDataSt.GetAspect(Options.AspectRatio);
        Log.Debug($"SetAspectRatio {width}:{height}");
        Screen.SetWindow(Screen.Size with { X = Screen.Height * width / height }, fullScreen: false);
    }

    void ChangeGraphicQuality()
    {
        Options.DisabledGraphicQuality = false;
        Options.SetGameOptionDataByGrahpicQuality((ZVC_GAME_OPTION_GRAPHIC_QUALITY)Quality.GetValue());
        ApplyGameOptionData();
    }

    /// <param name="isCostly">The player is asked first.</param>
    void ChangeDetail(Action change, bool isCostly = false)
    {
        if (isCostly)
        {
            ZVCPopupOKCancel.OpenOKCancelBoxbyStringID(WarningTitle, Warning, () => ChangeDetail(change), SetContent);
            return;
        }

        change();
        var matching = Options.FindMatchingQuality();
        (Options.DisabledGraphicQuality, Options.GraphicQuality) = (matching is null, matching ?? Options.GraphicQuality);
        SetContent();
    }

    void ApplyGameOptionData()
    {
        Show(m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT2_TOGGLE, Options.UseGameEffect);
        Show(m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT3_TOGGLE, Options.UseCommonEffect);
        Show(m_ZVM_UI_GAME_OPTION_GRAPHIC_HIT_EFFECT_TOGGLE, Options.UseHitEffect);
        Show(m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT7_TOGGLE, Options.ViewLiveIllust);
        Show(m_ZVM_UI_GAME_OPTION_GRAPHIC_VIDEO_TEXTURE, Options.UseVideoTexture);
        Show(m_tglUseBuffEffect, Options.UseBuffEffect);
        m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT4_BUTTON.ChangeValue((int)Options.AnimationQuality);
        m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT5_BUTTON.ChangeValue((int)Options.GameFrameLimit);
        m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT6_BUTTON.ChangeValue((int)Options.QualityLevel);
        m_btnAspectRatioOption.ChangeValue((int)Options.AspectRatio);
        m_sldrEffectOpacity.ChangeValue(Options.EffectOpacity);
        Options.ApplyToGame();
    }

    void OnChangeGameOpacity()
    {
        Options.EffectOpacity = m_sldrEffectOpacity.GetValue();
        if (IsInBattle)
        {
            ZVC_SCEN_GAME.ApplyEffectOpacity();
        }
    }
}
