/*
 * Most properties read from m_DataSt and write through Change, which also raises m_bChanged; Save
 * does its full work when that mark is set. Nothing here touches the store, and what ApplyToGame
 * passes on, such as frame rate, mute and bloom, reaches the game when Save or LoadLocal calls it.
 * The two developer's aids and UseVideoTexture can return something other than the stored value.
 * SetGameOptionDataByGrahpicQuality sets a whole group of these properties together, and
 * FindMatchingQuality compares them with each preset.
 */
namespace Veltrane.Client;

// The options that the player changes on this device.
public sealed partial class ZVCGameOptionData
{
    bool m_bKeyStringView;
    bool m_bHideGameHud;

    /// <summary>A developer's aid that no build offers: off, whatever is set.</summary>
    public bool UseKeyStringView
    {
        get => false;
        set => Change(ref m_bKeyStringView, value);
    }

    /// <inheritdoc cref="UseKeyStringView"/>
    public bool HideGameHud
    {
        get => false;
        set => Change(ref m_bHideGameHud, value);
    }

    public bool DisabledGraphicQuality
    {
        get => m_DataSt.m_bDisabledGraphicQuality;
        set => Change(ref m_DataSt.m_bDisabledGraphicQuality, value);
    }

    /// <summary>
    /// The label of the chosen preset and no more: setting it leaves the details alone.
    /// SetGameOptionDataByGrahpicQuality sets both.
    /// </summary>
    public ZVC_GAME_OPTION_GRAPHIC_QUALITY GraphicQuality
    {
        get => m_DataSt.m_eGraphicQuality;
        set => Change(ref m_DataSt.m_eGraphicQuality, value);
    }

    public GameOptionCameraShake CameraShakeLevel
    {
        get => m_DataSt.m_CameraShakeLevel;
        set => Change(ref m_DataSt.m_CameraShakeLevel, value);
    }

    /// <summary>
    /// ApplyToGame passes it to the camera as bloom in battle. Among the presets, VERY_HIGH alone
    /// turns it on.
    /// </summary>
    public bool UseGameEffect
    {
        get => m_DataSt.m_bUseGameEffect;
        set => Change(ref m_DataSt.m_bUseGameEffect, value);
    }

    public bool UseCommonEffect
    {
        get => m_DataSt.m_bUseCommonEffect;
        set => Change(ref m_DataSt.m_bUseCommonEffect, value);
    }

    public bool UseHitEffect
    {
        get => m_DataSt.m_bUseHitEffect;
        set => Change(ref m_DataSt.m_bUseHitEffect, value);
    }

    public bool UseBuffEffect
    {
        get => m_DataSt.m_bUseBuffEffect;
        set => Change(ref m_DataSt.m_bUseBuffEffect, value);
    }

    public int EffectOpacity
    {
        get => m_DataSt.m_EffectOpacity;
        set => Change(ref m_DataSt.m_EffectOpacity, value);
    }

    /// <summary>
    /// LoadLanguageCode and SaveOnlyLang go straight to the store and do not touch this value.
    /// Rollback keeps it.
    /// </summary>
    public ZVM_NATIONAL_CODE ZVM_NATIONAL_CODE
    {
        get => m_DataSt.m_eZVM_NATIONAL_CODE;
        set => Change(ref m_DataSt.m_eZVM_NATIONAL_CODE, value);
    }

    /// <summary>
    /// At sixty frames, anything but High makes ApplyToGame allow half rate for skeleton graphics.
    /// </summary>
    public GraphicOptionAnimationQuality AnimationQuality
    {
        get => m_DataSt.m_AnimationQuality;
        set => Change(ref m_DataSt.m_AnimationQuality, value);
    }

    /// <summary>
    /// GetFrameLimit turns Sixty into 60 and any other value into 30.
    /// </summary>
    public GraphicOptionGameFrameLimit GameFrameLimit
    {
        get => m_DataSt.m_GameFrameLimit;
        set => Change(ref m_DataSt.m_GameFrameLimit, value);
    }

    public GraphicOptionQualityLevel QualityLevel
    {
        get => m_DataSt.m_QualityLevel;
        set => Change(ref m_DataSt.m_QualityLevel, value);
    }

    public GameOptionGraphicAspectRatio AspectRatio
    {
        get => m_DataSt.m_AspectRatio;
        set => Change(ref m_DataSt.m_AspectRatio, value);
    }

    /// <summary>
    /// When this is off, ApplyToGame sets SkeletonGraphic.HoldsCalmLoops.
    /// </summary>
    public bool ViewLiveIllust
    {
        get => m_DataSt.m_bViewLiveIllust;
        set => Change(ref m_DataSt.m_bViewLiveIllust, value);
    }

    public ZVC_GAME_OPTION_VOICE_LANGUAGE VoiceLanguage
    {
        get => m_DataSt.m_eVoiceLanguage;
        set => Change(ref m_DataSt.m_eVoiceLanguage, value);
    }

    public bool UseClassGuide
    {
        get => m_DataSt.m_bUseClassGuide;
        set => Change(ref m_DataSt.m_bUseClassGuide, value);
    }

    public bool UseNpcSubtitle
    {
        get => m_DataSt.m_bNpcSubtitle;
        set => Change(ref m_DataSt.m_bNpcSubtitle, value);
    }

    /// <summary>
    /// Save writes this one even when m_bChanged is not set.
    /// </summary>
    public bool UseLeftAlignTalkBox
    {
        get => m_DataSt.m_bUseLeftAlignTalkBox;
        set => Change(ref m_DataSt.m_bUseLeftAlignTalkBox, value);
    }

    public bool UseShowNormalSubtitleAfterLifeTime
    {
        get => m_DataSt.m_bShowNormalSubtitleAfterLifeTime;
        set => Change(ref m_DataSt.m_bShowNormalSubtitleAfterLifeTime, value);
    }

    public bool UseEmoticonBlock
    {
        get => m_DataSt.m_bUseEmoticonBlock;
        set => Change(ref m_DataSt.m_bUseEmoticonBlock, value);
    }

    public GameOptionDamageNumber UseDamageAndBuffNumberFx
    {
        get => m_DataSt.m_bUseDamageAndBuffNumberFx;
        set => Change(ref m_DataSt.m_bUseDamageAndBuffNumberFx, value);
    }

    public bool UseMemoryOptimize
    {
        get => m_DataSt.m_bMemoryOptimize;
        set => Change(ref m_DataSt.m_bMemoryOptimize, value);
    }

    public bool UseChatContent
    {
        get => m_DataSt.m_bUseChatContent;
        set => Change(ref m_DataSt.m_bUseChatContent, value);
    }

    public bool UseChatNotifySound
    {
        get => m_DataSt.m_bUseChatNotifySound;
        set => Change(ref m_DataSt.m_bUseChatNotifySound, value);
    }

    /// <summary>
    /// Reaches the sound manager through ApplyToGame, apart from the volumes; Rollback keeps it.
    /// </summary>
    public bool SoundMute
    {
        get => m_DataSt.m_bSoundMute;
        set => Change(ref m_DataSt.m_bSoundMute, value);
    }

    public ZVC_GAME_OPTION_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO
    {
        get => m_DataSt.m_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO;
        set => Change(ref m_DataSt.m_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO, value);
    }

    public GameOptionStreamingOption eStreamingOption
    {
        get => m_DataSt.m_eStreamingOption;
        set => Change(ref m_DataSt.m_eStreamingOption, value);
    }

    public bool UseVideoTexture
    {
        // Power saving overrides the player's choice without changing it, so the choice returns
        // when the mode ends. FindMatchingQuality reads this getter on both sides, so its
        // comparison stays even.
        get => m_DataSt.m_bUseVideoTexture && !ZVCPowerSaveMode.IsOn;
        set => Change(ref m_DataSt.m_bUseVideoTexture, value);
    }

    /// <summary>
    /// HideAll hides both sides; any other value but Normal hides the opponent alone.
    /// </summary>
    public bool StreamingHideMyInfo => m_DataSt.m_eStreamingOption == GameOptionStreamingOption.HideAll;

    public bool StreamingHideOpponentInfo => m_DataSt.m_eStreamingOption != GameOptionStreamingOption.Normal;

    /// <summary>
    /// Takes the field by reference, so one line serves all types, array elements included. The
    /// mark is raised even when the value is the same as before, so the next Save writes everything
    /// again.
    /// </summary>
    void Change<T>(ref T field, T value) => (field, m_bChanged) = (value, true);
}
