namespace Veltrane.Client;

/// <summary>
/// Plays a film of the raw assets with its captions, and says how it went. Callers name a film with any extension; its files are the
/// .webp and the .ogg of that name.
/// </summary>
public class ZVCUIComVideoPlayer : Component
{
    VideoPlayMessageCallback? dVideoPlayMessageCallback;
    bool m_bForcePlay;
    bool isWatching;

    public float m_fMoviePlaySpeed = 1;
    public bool m_bUseSound;
    public string m_sFilename = "";

    public delegate void VideoPlayMessageCallback(eVideoMessage message);

    public enum VideoState
    {
        Stop,
        PreparingPlay,
        Playing,
    }

    public enum eVideoMessage
    {
        PlayFailed,
        PlayBegin,
        PlayComplete,
    }

    /// <summary>A film that its layout names then plays by itself, round and round.</summary>
    public bool PlayOnAwake { get; set; }

    protected VideoState m_VideoState { get; private set; }

    protected VideoPlayer m_VideoPlayer => field ??= GetComponent<VideoPlayer>() ?? Object.AddComponent<VideoPlayer>();

    protected bool IsAllowed => m_bForcePlay || ZVCScenManager.GetScenManager()?.GetGameOptionData() is not { UseVideoTexture: false };

    /// <summary>Empty where there is no such file.</summary>
    public static string PathOf(string rawVideoFileName, string extension) =>
        AssetBundleManager.GetRawFilePath("Movie/" + Path.ChangeExtension(rawVideoFileName, extension));

    public bool IsPlaying() => m_VideoPlayer.IsPlaying;

    public bool IsPreparing() => m_VideoState == VideoState.PreparingPlay;

    public bool IsPlayingOrPreparing() => IsPlaying() || IsPreparing();

    public bool IsPrepared() => !IsAllowed || m_VideoPlayer.IsPrepared;

    /// <summary>Nothing changes while that film is playing.</summary>
    public void Play(
        string rawVideoFileName,
        bool bLoop,
        bool bPlaySound = false,
        VideoPlayMessageCallback? videoPlayMessageCallback = null,
        bool bForcePlay = false
    )
    {
        if (!IsPlaying() || rawVideoFileName != m_sFilename)
        {
            m_sFilename = rawVideoFileName;
            Play(bLoop, bPlaySound, videoPlayMessageCallback, bForcePlay);
        }
    }

    /// <summary>A film that may not play is complete at once. All other messages come in later frames.</summary>
    /// <param name="bForcePlay">Also when the options have films off.</param>
    public void Play(
        bool bLoop,
        bool bPlaySound = false,
        VideoPlayMessageCallback? videoPlayMessageCallback = null,
        bool bForcePlay = false
    )
    {
        m_bForcePlay = bForcePlay;
        if (!IsAllowed || !Object.IsActive || !CanPlayVideo())
        {
            Stop();
            videoPlayMessageCallback?.Invoke(eVideoMessage.PlayComplete);
            return;
        }

        (m_bUseSound, dVideoPlayMessageCallback, m_VideoPlayer.Loop) = (bPlaySound, videoPlayMessageCallback, bLoop);
        OnStateChange(VideoState.PreparingPlay);
    }

    /// <summary>Opens the film ahead of time.</summary>
    public void Prepare(string rawVideoFileName)
    {
        m_sFilename = rawVideoFileName;
        Prepare();
    }

    public virtual void Prepare()
    {
        if (IsAllowed)
        {
            (m_VideoPlayer.File, m_VideoPlayer.Track) = (PathOf(m_sFilename, ".webp"), m_bUseSound ? PathOf(m_sFilename, ".ogg") : "");
            m_VideoPlayer.Prepare();
        }
    }

    /// <summary>Stops the film without telling the listener.</summary>
    public void Stop()
    {
        if (m_VideoState == VideoState.Playing)
        {
            ZVCUIManager.ZVCUIOverlayCaption?.CloseAllCaption();
        }

        isWatching = false;
        m_VideoPlayer.Stop();
        OnStateChange(VideoState.Stop);
    }

    public void InvalidateCallBack() => dVideoPlayMessageCallback = null;

    public void SetPlaybackSpeed(float speed)
    {
        m_VideoPlayer.Speed = m_fMoviePlaySpeed = speed;
        if (m_VideoState == VideoState.Playing)
        {
            ZVCUIManager.ZVCUIOverlayCaption?.HaltFilm(speed == 0);
        }
    }

    public void SetAlpha(float fAlpha) => m_VideoPlayer.Alpha = fAlpha;

    public void SetCamera(Camera? camera) => m_VideoPlayer.Target = camera;

    public virtual bool CanPlayVideo() => true;

    public virtual void CleanUp()
    {
        SetAlpha(1);
        Stop();
    }

    protected virtual void OnStateChange(VideoState state) => m_VideoState = state;

    protected override void OnActivated()
    {
        if (PlayOnAwake && m_VideoState == VideoState.Stop)
        {
            Play(bLoop: true, m_bUseSound);
        }
    }

    protected override void OnDeactivated() => Stop();

    protected override void OnFrame()
    {
        if (IsPreparing())
        {
            Begin();
        }
        else if (isWatching && !IsPlaying())
        {
            End();
        }
        else if (isWatching && m_bUseSound)
        {
            VolumeUpdated();
        }
    }

    void VolumeUpdated() => m_VideoPlayer.Volume = ZVCSoundManager.GetFinalVol(0, 0, 1);

    void Begin()
    {
        Prepare();
        VolumeUpdated();
        m_VideoPlayer.Speed = m_fMoviePlaySpeed;
        if (!m_VideoPlayer.IsPrepared)
        {
            End();
            return;
        }

        isWatching = true;
        m_VideoPlayer.Play();
        OnStateChange(VideoState.Playing);
        ZVCUIManager.ZVCUIOverlayCaption?.OpenCaption(ZVCMovieCaptionTemplet.CaptionsOf(m_sFilename));
        dVideoPlayMessageCallback?.Invoke(eVideoMessage.PlayBegin);
    }

    void End()
    {
        var hasFailed = !m_VideoPlayer.IsPrepared;
        isWatching = false;
        if (hasFailed)
        {
            Stop();
        }

        // Forgotten first: a callback that stays here would keep the listener's screen in memory.
        var tell = dVideoPlayMessageCallback;
        dVideoPlayMessageCallback = null;
        tell?.Invoke(hasFailed ? eVideoMessage.PlayFailed : eVideoMessage.PlayComplete);
    }
}
