namespace Veltrane.Client;

/// <summary>
/// The player's options. What belongs to the device is stored here; what belongs to the account comes from the server at every join
/// and goes back to it when the player confirms a change.
/// </summary>
public sealed partial class ZVCGameOptionData
{
    ZVCGameOptionDataSt m_DataSt = new();

    /// <summary>Something has changed since the last save.</summary>
    bool m_bChanged;

    /// <summary>The player has changed one of the five that the server keeps, and it has not heard of it.</summary>
    public bool ChangedServerOption { get; private set; }

    public bool ChangedPrivatePvpInvite { get; private set; }

    public int GetFrameLimit() => m_DataSt.m_GameFrameLimit == GraphicOptionGameFrameLimit.Sixty ? 60 : 30;

    /// <summary>A bundle of settings for weak or strong machines. It takes effect with the next save.</summary>
    public void SetGameOptionDataByGrahpicQuality(ZVC_GAME_OPTION_GRAPHIC_QUALITY quality)
    {
        GraphicQuality = quality;
        if (quality is < ZVC_GAME_OPTION_GRAPHIC_QUALITY.VERY_LOW or >= ZVC_GAME_OPTION_GRAPHIC_QUALITY.MAX)
        {
            return;
        }

        var isNormal = quality >= ZVC_GAME_OPTION_GRAPHIC_QUALITY.NORMAL;
        var isLowest = quality == ZVC_GAME_OPTION_GRAPHIC_QUALITY.VERY_LOW;
        var isHighest = quality == ZVC_GAME_OPTION_GRAPHIC_QUALITY.VERY_HIGH;
        UseGameEffect = isHighest;
        UseCommonEffect = quality >= ZVC_GAME_OPTION_GRAPHIC_QUALITY.HIGH;
        (UseHitEffect, UseBuffEffect, ViewLiveIllust) = (isNormal, isNormal, isNormal);
        AnimationQuality = isHighest ? GraphicOptionAnimationQuality.High : GraphicOptionAnimationQuality.Normal;
        GameFrameLimit = isLowest ? GraphicOptionGameFrameLimit.Thirty : GraphicOptionGameFrameLimit.Sixty;
        QualityLevel = isLowest ? GraphicOptionQualityLevel.Low : GraphicOptionQualityLevel.High;
        UseVideoTexture = !isLowest;
    }

    /// <summary>Null where the details are the player's own.</summary>
    public ZVC_GAME_OPTION_GRAPHIC_QUALITY? FindMatchingQuality()
    {
        var preset = new ZVCGameOptionData();
        for (var quality = ZVC_GAME_OPTION_GRAPHIC_QUALITY.VERY_LOW; quality < ZVC_GAME_OPTION_GRAPHIC_QUALITY.MAX; quality++)
        {
            preset.SetGameOptionDataByGrahpicQuality(quality);
            if (Details(preset).Equals(Details(this)))
            {
                return quality;
            }
        }

        return null;

        static object Details(ZVCGameOptionData of) =>
            (
                (of.UseGameEffect, of.UseCommonEffect, of.UseHitEffect, of.UseBuffEffect),
                (of.AnimationQuality, of.GameFrameLimit, of.QualityLevel, of.ViewLiveIllust, of.UseVideoTexture)
            );
    }

    public void ApplyToGame()
    {
        ZVCCamera.m_bBloomEnableGame = m_DataSt.m_bUseGameEffect;
        ZVCCamera.m_bBloomEnableUI = m_DataSt.m_bUseCommonEffect;
        App.FrameRate = GetFrameLimit();
        App.IsLowQuality = QualityLevel == GraphicOptionQualityLevel.Low;

        // Sixty frames are for motions of the screen; figures that move in every second one look the same and cost half.
        SkeletonGraphic.AllowsHalfRate =
            m_DataSt is { m_GameFrameLimit: GraphicOptionGameFrameLimit.Sixty, m_AnimationQuality: not GraphicOptionAnimationQuality.High };
        SkeletonGraphic.HoldsCalmLoops = !ViewLiveIllust;
        ZVCSoundManager.SetMute(m_DataSt.m_bSoundMute);
        ZVCPacketObjectPool.SetUsePool(m_DataSt.m_bMemoryOptimize);
    }

    /// <summary>Back to the initial values. Language, mute, pushes and effects of buffs stay as they are.</summary>
    public void Rollback()
    {
        m_DataSt = new ZVCGameOptionDataSt
        {
            m_bUseBuffEffect = m_DataSt.m_bUseBuffEffect,
            m_eZVM_NATIONAL_CODE = m_DataSt.m_eZVM_NATIONAL_CODE,
            m_bSoundMute = m_DataSt.m_bSoundMute,
            m_bAllowPushes = m_DataSt.m_bAllowPushes,
        };
        (m_bChanged, ChangedServerOption, ChangedPrivatePvpInvite) = (true, true, true);
    }
}
