namespace Veltrane.Client;

/// <summary>
/// The controller of one scene, made once and used at every visit. Each state is left by calling the next operation; a scene that
/// overrides one calls the base, or goes on itself.
/// </summary>
public abstract class ZVC_SCEN_BASIC(ZVM_SCEN_ID scenID)
{
    const float HomeFadeInSeconds = 0.01f;
    const float FadeInSeconds = 0.1f;

    ZVC_SCEN_STATE m_ZVC_SCEN_STATE = ZVC_SCEN_STATE.NSS_END;
    int m_LoadUICompleteWaitCount;
    int m_LoadCompleteWaitCount;

    /// <summary>The scene's screens are loaded.</summary>
    protected bool m_bLoadedUI { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float m_fLoadingProgress { get; private set; }

    /// <summary>What the scene begins with. To read them makes them, which the scene does while its loading screen still stands.</summary>
    protected virtual ZVCUIBase?[] FirstScreens => [];

    public ZVM_SCEN_ID Get_ZVM_SCEN_ID() => scenID;

    public ZVC_SCEN_STATE Get_ZVC_SCEN_STATE() => m_ZVC_SCEN_STATE;

    public void Set_ZVC_SCEN_STATE(ZVC_SCEN_STATE state) => m_ZVC_SCEN_STATE = state;

    public virtual void ScenChangeStart()
    {
        LogStep(nameof(ScenChangeStart));
        SetLoadingProgress(0);
        m_ZVC_SCEN_STATE = ZVC_SCEN_STATE.NSS_CHANGE_START;
        ScenDataReq();
    }

    /// <summary>Sends the requests for the data that the scene needs.</summary>
    public virtual void ScenDataReq()
    {
        LogStep(nameof(ScenDataReq));
        m_ZVC_SCEN_STATE = ZVC_SCEN_STATE.NSS_DATA_REQ_WAIT;
    }

    /// <summary>Every frame until the replies are there; then the scene calls the base.</summary>
    public virtual void ScenDataReqWaitUpdate()
    {
        LogStep(nameof(ScenDataReqWaitUpdate));
        ScenLoadUIStart();
    }

    /// <summary>Begins to load the scene's screens.</summary>
    public virtual void ScenLoadUIStart()
    {
        LogStep(nameof(ScenLoadUIStart));
        SetLoadingProgress(0.1f);
        m_ZVC_SCEN_STATE = ZVC_SCEN_STATE.NSS_LOADING_UI;
    }

    public virtual void ScenLoadUIUpdate()
    {
        if (ZVCAssetResourceManager.IsLoadEnd())
        {
            m_LoadUICompleteWaitCount = 0;
            ScenLoadUICompleteWait();
        }

        SetLoadingProgress(0.1f + (0.1f * ZVCAssetResourceManager.GetLoadProgress()));
    }

    /// <summary>A frame of grace: what has just been loaded comes to life first.</summary>
    public virtual void ScenLoadUICompleteWait()
    {
        if (m_LoadUICompleteWaitCount > 0)
        {
            ScenLoadUIComplete();
            return;
        }

        m_LoadUICompleteWaitCount++;
        m_ZVC_SCEN_STATE = ZVC_SCEN_STATE.NSS_LOADING_UI_COMPLETE_WAIT;
        SetLoadingProgress(0.4f);
    }

    /// <summary>The screens are there: they are filled, and the rest begins to load.</summary>
    public virtual void ScenLoadUIComplete()
    {
        LogStep(nameof(ScenLoadUIComplete));
        m_ZVC_SCEN_STATE = ZVC_SCEN_STATE.NSS_LOADING;
        _ = FirstScreens;
    }

    public virtual void ScenLoadUpdate()
    {
        if (ZVCAssetResourceManager.IsLoadEnd())
        {
            ScenLoadLastStart();
        }

        SetLoadingProgress(0.4f + (0.1f * ZVCAssetResourceManager.GetLoadProgress()));
    }

    public virtual void ScenLoadLastStart()
    {
        LogStep(nameof(ScenLoadLastStart));
        m_ZVC_SCEN_STATE = ZVC_SCEN_STATE.NSS_LOADING_LAST;
    }

    public virtual void ScenLoadLastUpdate()
    {
        var pool = ZVCScenManager.GetScenManager()?.GetObjectPool();
        if (pool?.IsLoadComplete() ?? true)
        {
            m_LoadCompleteWaitCount = 0;
            ScenLoadCompleteWait();
        }

        SetLoadingProgress(0.7f + (0.2f * (pool?.GetLoadProgress() ?? 1)));
    }

    public virtual void ScenLoadCompleteWait()
    {
        if (m_LoadCompleteWaitCount > 0)
        {
            ScenLoadComplete();
            return;
        }

        m_LoadCompleteWaitCount++;
        m_ZVC_SCEN_STATE = ZVC_SCEN_STATE.NSS_LOADING_COMPLETE_WAIT;
        SetLoadingProgress(1);

        // Collects garbage now, so that the scene's first frames do not have to.
        SpareTime.ClearYoungMemory();
    }

    public virtual void ScenLoadComplete()
    {
        LogStep(nameof(ScenLoadComplete));
        m_ZVC_SCEN_STATE = ZVC_SCEN_STATE.NSS_LOADING_COMPLETE;
        ZVCUIVoiceManager.CleanUp();
        ZVCResourceUtility.SwapResource();
        m_bLoadedUI = true;
    }

    public virtual void ScenStart()
    {
        LogStep(nameof(ScenStart));
        m_ZVC_SCEN_STATE = ZVC_SCEN_STATE.NSS_START;
        PlayScenMusic();
        ZVCUIManager.OnSceneOpenComplete();
        ZVCUIFadeInOut.FadeIn(scenID == ZVM_SCEN_ID.NSI_HOME ? HomeFadeInSeconds : FadeInSeconds);
    }

    public virtual void PlayScenMusic() => ZVCSoundManager.PlayScenMusic(scenID, false);

    /// <summary>Another scene takes over: screens close, and what they held is released.</summary>
    public virtual void ScenEnd() => m_ZVC_SCEN_STATE = ZVC_SCEN_STATE.NSS_END;

    /// <summary>Every frame while the scene runs.</summary>
    public virtual void ScenUpdate() { }

    /// <returns>Whether the scene took the message.</returns>
    public virtual bool ScenMsgProc(ZVCMessageData cZVCMessageData) => false;

    /// <returns>Whether there was anything to go back to.</returns>
    public virtual bool GoBack() => false;

    /// <summary>A lost connection is back, with a new record of the player.</summary>
    /// <returns>Whether what comes next begins by itself, once the player has seen this: then no run of battles goes on before.</returns>
    public virtual bool LeadsOnAfterRejoin() => false;

    /// <summary>The same, and neither a battle nor a run of them waits.</summary>
    /// <returns>Whether the scene has gone on in its own way. Else it has to <see cref="CatchUp"/> as soon as the player is free for it.</returns>
    public virtual bool GoOnAfterRejoin() => false;

    /// <summary>Replies may have been lost with the connection, so a scene begins again unless it knows better.</summary>
    public virtual void CatchUp() => ZVCScenManager.GetScenManager()?.ScenChangeFade(scenID);

    /// <summary>Forgets what the scene keeps of the last account.</summary>
    public virtual void DoAfterLogout() { }

    public virtual void UnloadUI() => m_bLoadedUI = false;

    void SetLoadingProgress(float progress)
    {
        m_fLoadingProgress = progress;
        ZVCLoadingScreenManager.SetLoadingProgress(progress);
    }

    void LogStep(string step) => Log.Debug($"{scenID}.{step}");
}
