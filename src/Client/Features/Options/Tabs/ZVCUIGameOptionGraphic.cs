namespace Veltrane.Client;

/// <summary>A quality sets the details. Details that match no quality are the player's own, and the slider says so.</summary>
public sealed class ZVCUIGameOptionGraphic : ZVCUIGameOptionContentBase
{
    const int Best = (int)ZVC_GAME_OPTION_GRAPHIC_QUALITY.VERY_HIGH;
    const int LeastOpacity = 35;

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

    static string[] GRAPHIC_QUALITY_STRINGS => Texts("SI_DP_WORST", "SI_DP_LOW", "SI_DP_NORMAL", "SI_DP_GOOD", "SI_DP_BEST");

    static string[] GRAPHIC_ANIMATION_QUALITY_STRINGS => Texts("SI_DP_NORMAL", "SI_DP_OPTION_HIGH_QUALITY");

    static string[] GRAPHIC_GAME_FRAME_LIMIT_STRINGS => Texts("SI_DP_OPTION_30_FPS", "SI_DP_OPTION_60_FPS");

    static string[] GRAPHIC_QUALITY_LEVEL_STRINGS => Texts("SI_DP_LOW2", "SI_DP_HIGH");

    static string HIGH_GRAPHIC_OPTION_CHANGE_TITLE_STRING => Text("SI_DP_WARNING");

    static string HIGH_GRAPHIC_OPTION_CHANGE_CONTENT_STRING => Text("SI_DP_OPTION_CHANGE_WARNING");

    public override void Init()
    {
        Quality.Init(0, Best, (int)Options.GraphicQuality, GRAPHIC_QUALITY_STRINGS, ChangeGraphicQuality);
        Quality.SetWarningPopup(Best, HIGH_GRAPHIC_OPTION_CHANGE_TITLE_STRING, HIGH_GRAPHIC_OPTION_CHANGE_CONTENT_STRING);
        m_sldrEffectOpacity.Init(LeastOpacity, 100, Options.EffectOpacity, null, OnChangeGameOpacity);
        m_objAspectRatio.SetActive(ZVCDefineManager.DEFINE_ENGINE_STANDALONE_WIN);
        m_btnAspectRatioOption.Init(["4:3", "16:9", "21:9"], ChangeAspectRatio);
        Bind(m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT2_TOGGLE, OnClickUseGameEffectButton);
        Bind(m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT3_TOGGLE, OnClickUseCommonEffectButton);
        Bind(m_ZVM_UI_GAME_OPTION_GRAPHIC_HIT_EFFECT_TOGGLE, OnClickUseHitEffectButton);
        Bind(m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT7_TOGGLE, OnClickViewLiveIllustButton);
        Bind(m_ZVM_UI_GAME_OPTION_GRAPHIC_VIDEO_TEXTURE, OnClickUseVideoTexture);
        Bind(m_tglUseBuffEffect, OnClickUseBuffEffect);
        m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT4_BUTTON.Init(GRAPHIC_ANIMATION_QUALITY_STRINGS, OnClickAnimationQualityButton);
        m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT5_BUTTON.Init(GRAPHIC_GAME_FRAME_LIMIT_STRINGS, OnClickGameFrameLimitButton);
        m_ZVM_UI_GAME_OPTION_GRAPHIC_SLOT6_BUTTON.Init(GRAPHIC_QUALITY_LEVEL_STRINGS, OnClickQualityLevelButton);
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

    public static void ChangeAspectRatio(int value)
    {
        Options.AspectRatio = (GameOptionGraphicAspectRatio)value;
        var (width, height) = ZVCGameOptionDataSt.GetAspect(Options.AspectRatio);
        Log.Debug($"SetAspectRatio {width}:{height}");
        WindowMemory.TakeShape(Options.AspectRatio);
    }

    void ChangeGraphicQuality()
    {
        Options.DisabledGraphicQuality = false;
        Options.SetGameOptionDataByGrahpicQuality((ZVC_GAME_OPTION_GRAPHIC_QUALITY)Quality.GetValue());
        ApplyGameOptionData();
    }

    void OnClickUseGameEffectButton(bool use) => ChangeDetail(() => Options.UseGameEffect = use, isCostly: use);

    void OnClickUseCommonEffectButton(bool use) => ChangeDetail(() => Options.UseCommonEffect = use);

    void OnClickUseHitEffectButton(bool use) => ChangeDetail(() => Options.UseHitEffect = use);

    void OnClickUseBuffEffect(bool value) => ChangeDetail(() => Options.UseBuffEffect = value);

    void OnClickViewLiveIllustButton(bool view) => ChangeDetail(() => Options.ViewLiveIllust = view);

    void OnClickUseVideoTexture(bool use) => ChangeDetail(() => Options.UseVideoTexture = use);

    void OnClickAnimationQualityButton(int value) =>
        ChangeDetail(() => Options.AnimationQuality = (GraphicOptionAnimationQuality)value, isCostly: value > 0);

    void OnClickGameFrameLimitButton(int value) => ChangeDetail(() => Options.GameFrameLimit = (GraphicOptionGameFrameLimit)value);

    void OnClickQualityLevelButton(int value) => ChangeDetail(() => Options.QualityLevel = (GraphicOptionQualityLevel)value);

    /// <param name="isCostly">The player is asked first.</param>
    void ChangeDetail(Action change, bool isCostly = false)
    {
        if (isCostly)
        {
            ZVCPopupOKCancel.OpenOKCancelBox(
                HIGH_GRAPHIC_OPTION_CHANGE_TITLE_STRING,
                HIGH_GRAPHIC_OPTION_CHANGE_CONTENT_STRING,
                () => ChangeDetail(change),
                SetContent
            );
            return;
        }

        change();
        ChangeCustomGraphicQuality();
    }

    void ChangeCustomGraphicQuality()
    {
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
        if (ZVCScenManager.IsInBattle)
        {
            ZVC_SCEN_GAME.ApplyEffectOpacity();
        }
    }
}
