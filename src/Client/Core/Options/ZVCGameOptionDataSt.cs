/*
 * Plain storage behind ZVCGameOptionData, which reads and writes the fields and keeps the change
 * marks itself. Field initializers are the defaults: LoadLocal lays stored values over them, and
 * Rollback starts from a new object and carries over what should survive. Fields without an
 * initializer begin as false or as the enum member with value zero. The arrays are indexed by
 * group enums, so their length and order must follow those.
 */
namespace Veltrane.Client;

/// <summary>
/// The values of all options; a new one holds the initial values. Only those that have a row in <see cref="StoredOption"/> outlast the game.
/// </summary>
public sealed class ZVCGameOptionDataSt
{
    public const int MAX_SOUND_VOLUME = 100;
    /// <summary>
    /// Initial volume of SE, the second entry of m_SoundVolumes; VOICE is the third.
    /// </summary>
    public const int DEFAULT_EFFECT_VOLUME = 60;
    public const int DEFAULT_VOICE_VOLUME = 80;

    // Kept by the server with the account.
    public bool m_bActionCamera = true;
    public bool m_bTrackCamera = true;
    public bool m_bViewSkillCutIn = true;
    public ZVM_GAME_AUTO_RESPAWN_TYPE m_bUsePvPAutoRespawn;
    public bool m_bAutoSyncFriendDeck = true;
    public PrivatePvpInvitation m_ePrivatePvpInviteOption;

    public bool m_bDisabledGraphicQuality;
    /// <summary>
    /// A label only; the details below have their own initial values.
    /// </summary>
    public ZVC_GAME_OPTION_GRAPHIC_QUALITY m_eGraphicQuality = ZVC_GAME_OPTION_GRAPHIC_QUALITY.HIGH;
    public GameOptionCameraShake m_CameraShakeLevel;

    /// <summary>Bloom in battle.</summary>
    public bool m_bUseGameEffect;

    /// <summary>Bloom elsewhere.</summary>
    public bool m_bUseCommonEffect = true;
    public bool m_bUseHitEffect = true;

    /// <summary>Percent.</summary>
    public int m_EffectOpacity = 100;
    public ZVM_NATIONAL_CODE m_eZVM_NATIONAL_CODE;
    public GraphicOptionAnimationQuality m_AnimationQuality;
    public GraphicOptionGameFrameLimit m_GameFrameLimit = GraphicOptionGameFrameLimit.Sixty;
    public GraphicOptionQualityLevel m_QualityLevel = GraphicOptionQualityLevel.High;
    public GameOptionGraphicAspectRatio m_AspectRatio = GameOptionGraphicAspectRatio.Ratio16_9;
    public bool m_bViewLiveIllust = true;
    public bool m_bUseBuffEffect;
    public bool m_bUseVideoTexture = true;

    /// <summary>0 to 100, by sound group.</summary>
    public int[] m_SoundVolumes = [MAX_SOUND_VOLUME, DEFAULT_EFFECT_VOLUME, DEFAULT_VOICE_VOLUME, MAX_SOUND_VOLUME];
    public bool m_bSoundMute;
    public ZVC_GAME_OPTION_VOICE_LANGUAGE m_eVoiceLanguage;

    /// <summary>By alarm group.</summary>
    public bool[] m_bAllowAlarms = new bool[(int)ZVC_GAME_OPTION_ALARM_GROUP.MAX];
    /// <summary>
    /// By push group. Rollback hands this same array to the new object, while the alarms start
    /// again as all false.
    /// </summary>
    public bool[] m_bAllowPushes = new bool[(int)ZVC_GAME_OPTION_PUSH_GROUP.MAX];

    public bool m_bUseClassGuide = true;
    public bool m_bUseEmoticonBlock;
    public GameOptionDamageNumber m_bUseDamageAndBuffNumberFx;
    public ZVC_GAME_OPTION_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO m_CUTSCEN_NEXT_TALK_CHANGE_SPEED_WHEN_AUTO;
    public bool m_bNpcSubtitle = true;
    public bool m_bShowNormalSubtitleAfterLifeTime;
    public bool m_bUseLeftAlignTalkBox = true;

    /// <summary>Also recycles messages.</summary>
    public bool m_bMemoryOptimize;
    public GameOptionStreamingOption m_eStreamingOption;
    public bool m_bUseChatContent = true;
    public bool m_bUseChatNotifySound = true;

    /// <summary>
    /// Any other value falls back to 16 to 9, the same as the initial ratio.
    /// </summary>
    public static (int Width, int Height) GetAspect(GameOptionGraphicAspectRatio ratio) =>
        ratio switch
        {
            GameOptionGraphicAspectRatio.Ratio4_3 => (4, 3),
            GameOptionGraphicAspectRatio.Ratio21_9 => (21, 9),
            _ => (16, 9),
        };

    /// <summary>
    /// Replaces the initial true: left alignment is on where the JPN tag is present and off
    /// elsewhere.
    /// </summary>
    public void InitTalkBoxOption() => m_bUseLeftAlignTalkBox = ZVMContentsVersionManager.HasCountryTag(CountryTagType.JPN);
}
