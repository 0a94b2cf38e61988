namespace Veltrane.Client;

/// <summary>Where one option is stored, and what a device that never stored it gets.</summary>
sealed record StoredOption(string Key, int Fallback, Func<ZVCGameOptionDataSt, int> Get, Action<ZVCGameOptionDataSt, int> Set)
{
    const string Prefix = "ZVM_LOCAL_SAVE_GAME_OPTION_";

    public static readonly StoredOption TalkBox = Flag(
        "GAME_DEFAULT_TALK_BOX_TYPE",
        true,
        static data => data.m_bUseLeftAlignTalkBox,
        static (data, value) => data.m_bUseLeftAlignTalkBox = value
    );

    public static readonly StoredOption Language = Number(
        "GAME_LANG",
        0,
        static data => (int)data.m_eZVM_NATIONAL_CODE,
        static (data, value) => data.m_eZVM_NATIONAL_CODE = (ZVM_NATIONAL_CODE)value
    );

    /// <summary>All but the box of talks, which is stored at every save.</summary>
    public static readonly StoredOption[] All =
    [
        Flag(
            "DISABLED_GRAPHIC_QUALITY",
            false,
            static data => data.m_bDisabledGraphicQuality,
            static (data, value) => data.m_bDisabledGraphicQuality = value
        ),
        Number(
            "GRAPHIC_QUALITY",
            3,
            static data => (int)data.m_eGraphicQuality,
            static (data, value) => data.m_eGraphicQuality = (ZVC_GAME_OPTION_GRAPHIC_QUALITY)value
        ),
        Number(
            "GRAPHIC_USE_CAMERA_SHAKE",
            1,
            static data => (int)data.m_CameraShakeLevel,
            static (data, value) => data.m_CameraShakeLevel = (GameOptionCameraShake)value
        ),
        Flag("GRAPHIC_USE_GAME_EFFECT", false, static data => data.m_bUseGameEffect, static (data, value) => data.m_bUseGameEffect = value),
        Flag(
            "GRAPHIC_USE_COMMON_EFFECT",
            true,
            static data => data.m_bUseCommonEffect,
            static (data, value) => data.m_bUseCommonEffect = value
        ),
        Number(
            "GRAPHIC_ANIMATION_QUALITY",
            0,
            static data => (int)data.m_AnimationQuality,
            static (data, value) => data.m_AnimationQuality = (GraphicOptionAnimationQuality)value
        ),
        Number(
            "GRAPHIC_GAME_FRAME_LIMIT",
            1,
            static data => (int)data.m_GameFrameLimit,
            static (data, value) => data.m_GameFrameLimit = (GraphicOptionGameFrameLimit)value
        ),
        Number(
            "GRAPHIC_QUALITY_LEVEL",
            1,
            static data => (int)data.m_QualityLevel,
            static (data, value) => data.m_QualityLevel = (GraphicOptionQualityLevel)value
        ),
        Number(
            "GRAPHIC_ASPECT_RATIO",
            1,
            static data => (int)data.m_AspectRatio,
            static (data, value) => data.m_AspectRatio = (GameOptionGraphicAspectRatio)value
        ),
        Flag(
            "GRAPHIC_VIEW_LIVE_ILLUST",
            true,
            static data => data.m_bViewLiveIllust,
            static (data, value) => data.m_bViewLiveIllust = value
        ),
        Flag("GRAPHIC_BUFF_EFFECT", true, static data => data.m_bUseBuffEffect, static (data, value) => data.m_bUseBuffEffect = value),
        Flag("GAME_USE_HIT_EFFECT", true, static data => data.m_bUseHitEffect, static (data, value) => data.m_bUseHitEffect = value),
        Number("GRAPHIC_EFFECT_OPACITY", 100, static data => data.m_EffectOpacity, static (data, value) => data.m_EffectOpacity = value),
        Language,
        Flag(
            "GAME_USE_EMOTICON_BLOCK_VER2",
            false,
            static data => data.m_bUseEmoticonBlock,
            static (data, value) => data.m_bUseEmoticonBlock = value
        ),
        Number(
            "GAME_USE_DAMAGE_AND_BUFF_NUMBER_FX",
            0,
            static data => (int)data.m_bUseDamageAndBuffNumberFx,
            static (data, value) => data.m_bUseDamageAndBuffNumberFx = (GameOptionDamageNumber)value
        ),
        Flag(
            "GRAPHIC_USE_VIDEO_TEXTURE",
            true,
            static data => data.m_bUseVideoTexture,
            static (data, value) => data.m_bUseVideoTexture = value
        ),
        Flag("GAME_MEMORY_OPTIMIZE", true, static data => data.m_bMemoryOptimize, static (data, value) => data.m_bMemoryOptimize = value),
        Number(
            "GAME_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO",
            0,
            static data => (int)data.m_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO,
            static (data, value) =>
                data.m_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO = (ZVC_GAME_OPTION_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO)value
        ),
        Flag("GAME_NPC_SUBTITLE", true, static data => data.m_bNpcSubtitle, static (data, value) => data.m_bNpcSubtitle = value),
        Flag(
            "GAME_NPC_SUBTITLE_SHOW_NORMAL_AFTER_LIFE_TIME",
            false,
            static data => data.m_bShowNormalSubtitleAfterLifeTime,
            static (data, value) => data.m_bShowNormalSubtitleAfterLifeTime = value
        ),
        Flag("GAME_USE_CLASS_GUIDE", true, static data => data.m_bUseClassGuide, static (data, value) => data.m_bUseClassGuide = value),
        Flag("CHAT_NOTIFY", true, static data => data.m_bUseChatContent, static (data, value) => data.m_bUseChatContent = value),
        Flag(
            "CHAT_NOTIFY_SOUND",
            true,
            static data => data.m_bUseChatNotifySound,
            static (data, value) => data.m_bUseChatNotifySound = value
        ),
        Flag("SOUND_MUTE", false, static data => data.m_bSoundMute, static (data, value) => data.m_bSoundMute = value),
        Number(
            "VOICE_LANGUAGE",
            0,
            static data => (int)data.m_eVoiceLanguage,
            static (data, value) => data.m_eVoiceLanguage = (ZVC_GAME_OPTION_VOICE_LANGUAGE)value
        ),
        Number(
            "GAME_STREAMING_OPTION",
            0,
            static data => (int)data.m_eStreamingOption,
            static (data, value) => data.m_eStreamingOption = (GameOptionStreamingOption)value
        ),
    ];

    public void Load(ZVCGameOptionDataSt data) => Set(data, StoredSettings.Store.GetInt(Key, Fallback));

    public void Save(ZVCGameOptionDataSt data) => StoredSettings.Store.SetInt(Key, Get(data));

    static StoredOption Number(string name, int fallback, Func<ZVCGameOptionDataSt, int> get, Action<ZVCGameOptionDataSt, int> set) =>
        new(Prefix + name, fallback, get, set);

    static StoredOption Flag(string name, bool fallback, Func<ZVCGameOptionDataSt, bool> get, Action<ZVCGameOptionDataSt, bool> set) =>
        new(Prefix + name, fallback ? 1 : 0, data => get(data) ? 1 : 0, (data, value) => set(data, value == 1));
}
