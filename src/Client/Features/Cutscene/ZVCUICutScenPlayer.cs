using static Veltrane.Client.ZVCPublisherModule.ZVCPMNotice;

namespace Veltrane.Client;

/// <summary>Plays cutscenes, over whatever scene is running. <see cref="LoadAndPlay"/> is the easy way in.</summary>
[ScreenLayout("ab_ui_zvm_ui_cutscen", "ZVM_UI_CUTSCEN_PLAYER", ZVCUIManager.eUIBaseRect.UIFrontCommonLow)]
public sealed partial class ZVCUICutScenPlayer : SingleScreen<ZVCUICutScenPlayer>
{
    const string ZVM_LOCAL_SAVE_CUTSCEN_AUTO = "ZVM_LOCAL_SAVE_CUTSCEN_AUTO";
    const int EndOfEpisode2 = 81;
    const int EndOfEpisode2Act2 = 60;

    ZVCCutScenTemplet? m_ZVCCutScenTemplet;
    Queue<string> m_qNextCutScen = [];
    CutScenCallBack? m_Callback;
    int m_stageID;
    bool m_bPlaying;
    bool m_bWasBloom;

    public SceneObject m_objTopMenuParent = null!;
    public ZVCUIComToggle m_AutoToggle = null!;
    public ZVCUIComToggle m_PauseToggle = null!;
    public ZVCUIComStateButton m_SkipBtn = null!;
    public ZVCUIComStateButton m_LogBtn = null!;
    public ZVCUICutScenLogViewer m_logViewer = null!;

    /// <summary>As large as the screen.</summary>
    public ZVCUIComStateButton m_ZVM_UI_CUTSCEN_PLAYER = null!;
    public SceneObject m_objSelectionRoot = null!;
    public List<ZVCUIComStateButton> m_aSelectionButtons = [];
    public SceneObject? m_trHotkeyHelpPosConfirm;
    public SceneObject? m_trHotkeyHelpPosSkip;
    public ZVCUICutScenTitleMgr m_ZVCUICutScenTitleMgr = null!;
    public ZVCUICutScenBGMgr m_ZVCUICutScenBGMgr = null!;
    public ZVCUICutScenUnitMgr m_ZVCUICutScenUnitMgr = null!;
    public ZVCUICutScenImgMgr m_ZVCUICutScenImgMgr = null!;
    public ZVCUICutScenTalkBoxMgr m_DefaultTalkBox = null!;
    public ZVCUICutScenTalkBoxMgrForJapan m_LeftTalkBox = null!;
    public ZVCUICutScenTalkBoxMgrForCenterText m_CenterTalkBox = null!;

    public delegate void CutScenCallBack();

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "컷신";

    static ZVCUIComVideoCamera? Video => ZVCCamera.GetSubUICameraVideoPlayer();

    public bool IsPlaying() => m_bPlaying;

    public void Play(string strID, int stageID, CutScenCallBack? callback = null)
    {
        if (ZVCCutScenManager.GetCutScenTemple(strID) is { } templet)
        {
            Play(templet, stageID, callback);
            return;
        }

        // Whoever waits for the end must not wait for ever.
        Log.Error($"ZVCUICutScenPlayer Cannot Play: {strID}");
        callback?.Invoke();
    }

    /// <summary>One after another; skipping skips them all.</summary>
    public void Play(Queue<string> strIDs, int stageID, CutScenCallBack? callback = null)
    {
        m_qNextCutScen = strIDs;
        if (strIDs.TryDequeue(out var first))
        {
            Play(first, stageID, callback);
        }
        else
        {
            callback?.Invoke();
        }
    }

    public void Play(ZVCCutScenTemplet? templet, int stageID, CutScenCallBack? callback = null)
    {
        if (templet is null)
        {
            Log.Error("ZVCUICutScenPlayer Cannot Play becuase templet is null");
            callback?.Invoke();
            return;
        }

        (m_Callback, m_stageID) = (callback, stageID);
        Object.Show();
        m_logViewer.Object.Hide();
        m_PauseToggle.Select(false, bForce: true);
        m_AutoToggle.Select(StoredSettings.Store.GetInt(ZVM_LOCAL_SAVE_CUTSCEN_AUTO, 0) == 1, bForce: true);
        m_lstLog.Clear();
        ZVCUIFadeInOut.Close(bRunCallBack: false);
        ZVCUIManager.SetUseFrontLowCanvas(true);
        if (!m_bPlaying)
        {
            (m_bPlaying, m_bWasBloom) = (true, ZVCCamera.GetEnableBloom());
            ZVCCamera.EnableBloom(false);
            UIOpened();
        }

        Begin(templet);
    }

    public void Skip()
    {
        StopPure();
        CallBack();
    }

    /// <summary>While the log is open, only that closes.</summary>
    public void StopWithCallBack()
    {
        if (m_logViewer.Object.IsActive)
        {
            m_logViewer.OnClickClose();
        }
        else
        {
            Skip();
        }
    }

    public void StopWithInvalidatingCallBack()
    {
        StopPure();
        m_Callback = null;
        if (m_ZVCCutScenTemplet?.m_CutScenID is (EndOfEpisode2 or EndOfEpisode2Act2) and var id)
        {
            var place = id == EndOfEpisode2 ? eOptionalBannerPlaces.EP2Clear : eOptionalBannerPlaces.EP2Act2Clear;
            ZVCPublisherModule.Notice.OpenPromotionalBanner(place, null);
        }
    }

    /// <summary>Clicks through the cutscene within this call, up to its first film or choice.</summary>
    public void ValidateBySimulate()
    {
        // Twice for each cut, and no more: a jump back would go round for ever.
        var clicks = 2 * (m_ZVCCutScenTemplet?.m_listCutTemplet.Count ?? 0);
        for (; m_bPlaying && clicks > 0 && m_cZVCUICutState is { m_bPlayVideo: false, m_bWaitSelection: false }; clicks--)
        {
            FinishCut();
            ApplyNextCut();
        }

        Skip();
        ZVCSoundManager.StopAllSound();
    }

    public override void OnBackButton() => StopWithCallBack();

    public override void Hide()
    {
        MoveStage(Object);
        base.Hide();
    }

    public override void UnHide()
    {
        base.UnHide();
        MoveStage(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontLow));
    }

    public override void CloseInternal()
    {
        m_bPlaying = false;
        StopSound();
        ResetCutState();
        Video?.Stop();
        ClearStage();
        MoveStage(Object);
        UnLoad();
        ZVCUIManager.StopLooseShake();
        ZVCUIManager.SetUseFrontLowCanvas(false);
        ZVCCamera.EnableBloom(m_bWasBloom);
        Object.Hide();
    }

    public override void OnScreenResolutionChanged()
    {
        base.OnScreenResolutionChanged();
        m_ZVCUICutScenBGMgr.Refit();
    }

    public override void OnCloseInstance() => UnLoad();

    protected override void InitUI()
    {
        BindControls();
        ClearStage();
    }

    void Begin(ZVCCutScenTemplet templet)
    {
        (m_ZVCCutScenTemplet, m_NextCutIndex) = (templet, 0);
        // The scene before it may have left rain behind.
        StopSound();
        ClearStage();
        SetPause(false);
        ShowMenu(forFilm: false);
        m_objSelectionRoot.Hide();
        m_ZVCUICutScenBGMgr.Object.Show();
        m_ZVCUICutScenUnitMgr.Open();
        MoveStage(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontLow));
        ApplyNextCut();
        ZVCAdjustManager.OnPlayCutScene(templet.m_CutScenID);
    }

    void ClearStage()
    {
        m_ZVCUICutScenUnitMgr.Close();
        m_ZVCUICutScenTitleMgr.Close();
        m_ZVCUICutScenTitleMgr.Reset();
        m_ZVCUICutScenBGMgr.Reset();
        m_ZVCUICutScenBGMgr.Close();
        m_ZVCUICutScenImgMgr.Close();
        m_ZVCUICutScenTalkBoxMgr.ResetTalkBox();
        ZVCCamera.SetEnableSepiaToneSubUILowCam(false);
    }

    /// <summary>While it plays, the stage stands on the low canvas, where the sepia filter reaches it but not the words.</summary>
    void MoveStage(SceneObject? parent)
    {
        m_ZVCUICutScenBGMgr.Object.SetParent(parent, keepWorld: false);
        m_ZVCUICutScenUnitMgr.Object.SetParent(parent, keepWorld: false);
    }

    void EndOfCutscene()
    {
        while (m_qNextCutScen.TryDequeue(out var strID))
        {
            if (ZVCCutScenManager.GetCutScenTemple(strID) is { } next)
            {
                ZVCUIFadeInOut.Close(bRunCallBack: false);
                Begin(next);
                return;
            }
        }

        Skip();
    }

    void StopPure()
    {
        if (m_bPlaying)
        {
            PlayLastMusicNotPlayed();
        }

        m_qNextCutScen.Clear();
        if (IsOpen)
        {
            Close();
            ZVCUIFadeInOut.Close(bRunCallBack: false);
        }
    }

    void CallBack()
    {
        (var callback, m_Callback) = (m_Callback, null);
        callback?.Invoke();
    }
}
