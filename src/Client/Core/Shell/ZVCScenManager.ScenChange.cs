using System.Collections;

namespace Veltrane.Client;

// The change from one scene to the next: asked for, faded, carried out, completed.
public sealed partial class ZVCScenManager
{
    const float FadeOutSeconds = 0.1f;

    /// <summary>A change that never comes must not leave the screen dark.</summary>
    const float DarkSecondsAtMost = 7;

    readonly Queue<ZVCScenChangeOrder> m_qScenChange = new();
    ZVC_SCEN_BASIC? m_ZVM_SCEN_NOW;
    ZVM_SCEN_ID m_eNextScen;
    bool m_bScenChanging;
    bool m_bSkipScenChangeFadeOutEffect;

    /// <summary>The scene that the server was told last.</summary>
    ZVM_SCEN_ID m_CurScenID;
    ZVM_SCEN_ID m_BeforeScenID;

    /// <summary>Another player waits for this one, before a match or in a draft: nothing may lead him elsewhere.</summary>
    public static bool IsAwaited =>
        GetScenManager()?.GetNowScenID()
            is ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_READY
                or ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_ROOM_DECK_SELECT
                or ZVM_SCEN_ID.NSI_GAUNTLET_LEAGUE_ROOM;

    /// <summary>For buttons that lead elsewhere. Within the current scene they lead back to its own screen from whatever covers it.</summary>
    /// <param name="force">Also when it is the current scene, which then starts anew.</param>
    public static void GoTo(ZVM_SCEN_ID scenID, bool force = false)
    {
        if (!force && GetScenManager()?.GetNowScenID() == scenID)
        {
            ZVCUIManager.ReturnToSceneScreen();
        }
        else
        {
            GetScenManager()?.ScenChangeFade(scenID, force);
        }
    }

    public static bool IsInBattle => GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_GAME;

    public ZVC_SCEN_BASIC? NowScen => m_ZVM_SCEN_NOW;

    public ZVM_SCEN_ID GetNowScenID() => m_ZVM_SCEN_NOW?.Get_ZVM_SCEN_ID() ?? ZVM_SCEN_ID.NSI_INVALID;

    public ZVC_SCEN_STATE GetNowScenState() => m_ZVM_SCEN_NOW?.Get_ZVC_SCEN_STATE() ?? ZVC_SCEN_STATE.NSS_INVALID;

    /// <summary>The next change starts without darkness, once.</summary>
    public void SetSkipScenChangeFadeOutEffect(bool bSet) => m_bSkipScenChangeFadeOutEffect = bSet;

    public ZVCScenChangeOrder? PeekNextScenChangeOrder() => m_qScenChange.TryPeek(out var order) ? order : null;

    /// <summary>Another scene, or this one anew, is on its way.</summary>
    public bool IsLeaving => m_qScenChange.Count > 0 || m_eNextScen != ZVM_SCEN_ID.NSI_INVALID;

    /// <summary>Asks for another scene. It begins when the present one runs and all earlier changes are done.</summary>
    /// <param name="bForce">Also when it is the current scene, which then starts anew.</param>
    public void ScenChangeFade(ZVM_SCEN_ID eScenID, bool bForce = true)
    {
        if (eScenID == GetNowScenID() && !bForce)
        {
            return;
        }

        m_qScenChange.Enqueue(new ZVCScenChangeOrder(eScenID, bForce));
        if (!m_bSkipScenChangeFadeOutEffect)
        {
            ZVCUIFadeInOut.FadeOut(FadeOutSeconds, fTimeOutForFadeOut: DarkSecondsAtMost);
        }

        m_bSkipScenChangeFadeOutEffect = false;
        ZVCUIVoiceManager.StopVoice();
        ZVCUIManager.ZVCUIOverlayCaption?.CloseAllCaption();
    }

    /// <summary>Starts the current scene anew, without fade and past the queue.</summary>
    public void ScenReload() => ScenChangeImpl(GetNowScenID());

    /// <summary>The scene cannot begin before the server has sent what it shows.</summary>
    public bool AwaitsData => GetNowScenState() == ZVC_SCEN_STATE.NSS_DATA_REQ_WAIT;

    /// <summary>For a scene that <see cref="AwaitsData"/>, which may have been lost with the connection.</summary>
    public void AskForDataAgain() => m_ZVM_SCEN_NOW?.ScenDataReq();

    /// <summary>The scene that is loading cannot have what it needs, and the player knows already: another takes its place.</summary>
    public void AbandonScenChange(ZVM_SCEN_ID eScenID)
    {
        m_bScenChanging = false;
        m_ZVM_SCEN_NOW?.Set_ZVC_SCEN_STATE(ZVC_SCEN_STATE.NSS_START);
        ScenChangeFade(eScenID);
    }

    void ScenChangeFadeUpdate()
    {
        if (m_bScenChanging || m_qScenChange.Count == 0)
        {
            return;
        }

        if (m_ZVM_SCEN_NOW is not null && GetNowScenState() != ZVC_SCEN_STATE.NSS_START)
        {
            return;
        }

        Log.Debug("ScenChangeFadeUpdate Begin");
        var (target, force) = m_qScenChange.Dequeue();
        if (target == GetNowScenID() && !force)
        {
            RunAfterLoading();
            return;
        }

        if (target == ZVM_SCEN_ID.NSI_GAME)
        {
            m_ZVC_SCEN_GAME?.ScenClear();
        }

        m_bScenChanging = true;

        if (ZVM_SCEN_ID.NSI_GAME == target || GetNowScenID() == ZVM_SCEN_ID.NSI_GAME)
        {
            ChangeBehindLoadingScreen(target, ShowBattleLoadingScreen);
        }
        else if (GetNowScenID() == ZVM_SCEN_ID.NSI_LOGIN && target == ZVM_SCEN_ID.NSI_HOME)
        {
            ChangeBehindLoadingScreen(target, ShowDefaultLoadingScreen);
        }
        else
        {
            ChangeBehindFade(target);
        }
    }

    void ChangeBehindLoadingScreen(ZVM_SCEN_ID target, Action showLoadingScreen)
    {
        showLoadingScreen();
        ScenChangeImpl(target);
        ZVCUIFadeInOut.Finish();
    }

    void ShowDefaultLoadingScreen() => ZVCUIManager.LoadingUI?.ShowMainLoadingUI(ZVCLoadingScreenManager.eGameContentsType.DEFAULT);

    void ShowBattleLoadingScreen()
    {
        if ((m_ZVCGameClient?.m_ZVMGameDataDummy ?? m_ZVCGameClient?.GetGameData()) is { } gameData)
        {
            ZVCUIManager.LoadingUI?.ShowMainLoadingUI(gameData.m_ZVM_GAME_TYPE, ContentValueOf(gameData));
        }
        else
        {
            ShowDefaultLoadingScreen();
        }
    }

    /// <summary>The value by which the loading screen chooses its picture.</summary>
    static int ContentValueOf(ZVMGameData gameData) =>
        gameData.m_ZVM_GAME_TYPE switch
        {
            ZVM_GAME_TYPE.NGT_WARFARE => gameData.m_WarfareID,
            ZVM_GAME_TYPE.NGT_DIVE => CurrentUserData()?.m_DiveGameData?.Floor?.Templet?.StageID ?? gameData.m_DungeonID,
            _ => gameData.m_DungeonID,
        };

    void ChangeBehindFade(ZVM_SCEN_ID target)
    {
        m_eNextScen = target;
        CloseLoadingUI();
        StartRoutine(WaitForFade());
    }

    IEnumerator WaitForFade()
    {
        while (!ZVCUIFadeInOut.IsFinshed())
        {
            yield return null;
        }

        var target = m_eNextScen;
        m_eNextScen = ZVM_SCEN_ID.NSI_INVALID;
        ScenChangeImpl(target);
    }

    void ScenChangeImpl(ZVM_SCEN_ID eScenID)
    {
        if (!m_dicSCEN.TryGetValue(eScenID, out var next))
        {
            Log.Error($"m_dicSCEN has NO eScenID: {eScenID}");
            // Nothing changes, so nothing may wait for the end of the change.
            m_bScenChanging = false;
            RunAfterLoading();
            return;
        }

        Log.Debug("ScenChangeImpl Begin");
        if (m_ZVM_SCEN_NOW is { } left)
        {
            End(left);
            m_ZVCReplayMgr.OnScenChange(eScenID);
            m_BeforeScenID = left.Get_ZVM_SCEN_ID();
        }

        Log.Debug("ScenChangeImpl ScenEnd Complete");
        m_ZVM_SCEN_NOW = next;
        UnloadScreens(eScenID == ZVM_SCEN_ID.NSI_GAME);
        if (eScenID is ZVM_SCEN_ID.NSI_GAME or ZVM_SCEN_ID.NSI_LOGIN)
        {
            // A battle unloads what waits to open, and whoever has left the game has no more use for it.
            afterLoading = null;
        }

        if (eScenID == ZVM_SCEN_ID.NSI_LOGIN)
        {
            // Some screens lead on when they close, also when that is because the player has left the game.
            m_qScenChange.Clear();
            onArrival = null;
        }

        if (eScenID is not (ZVM_SCEN_ID.NSI_GAME or ZVM_SCEN_ID.NSI_GAME_RESULT))
        {
            m_ZVCGameClient?.ReleaseUnits();
        }

        Log.Debug("ScenChangeImpl : Unload All UI Complete");
        Begin(next);
    }

    /// <summary>A fault on the way out must not keep the player in the scene.</summary>
    static void End(ZVC_SCEN_BASIC scen)
    {
        try
        {
            scen.ScenEnd();
        }
        catch (Exception exception)
        {
            LogFrameFault(exception);
            scen.Set_ZVC_SCEN_STATE(ZVC_SCEN_STATE.NSS_END);
        }
    }

    /// <summary>The change may come from a routine, whose faults nobody else hears of: all later changes would wait for this one.</summary>
    void Begin(ZVC_SCEN_BASIC scen)
    {
        try
        {
            scen.ScenChangeStart();
        }
        catch (Exception exception)
        {
            LogFrameFault(exception);
            ScenLoadFailed();
        }
    }

    void UnloadScreens(bool forBattle)
    {
        ZVCUIManager.OnScenEnd(forBattle ? ZVCUIManager.eUIUnloadFlag.ON_PLAY_GAME : ZVCUIManager.eUIUnloadFlag.DEFAULT);
        if (!forBattle)
        {
            DropTextureQuad();
        }
    }

    void ScenChangeComplete()
    {
        m_ZVCMemoryCleaner?.DoUnloadUnusedAssetsAndGC();
        CloseLoadingUI();
        m_ZVM_SCEN_NOW?.ScenStart();
        RunAfterLoading();
        var arrival = onArrival;
        onArrival = null;
        arrival?.Invoke();
        ReportScenChange();
        if (
            ZVCPatchDownloader.Instance is { DownloadStatus: ZVCPatchDownloader.PatchDownloadStatus.Downloading }
            && !ZVCUIOverlayPatchProgress.IsInstanceOpen
        )
        {
            ZVCUIOverlayPatchProgress.Instance?.Open();
        }
    }

    void RunAfterLoading()
    {
        if (IsLeaving)
        {
            return;
        }

        var waiting = afterLoading;
        afterLoading = null;
        waiting?.Invoke();
    }

    void ReportScenChange()
    {
        var now = GetNowScenID();
        if (now == m_CurScenID || m_BeforeScenID == ZVM_SCEN_ID.NSI_INVALID || IsOffline(now))
        {
            return;
        }

        m_CurScenID = now;
        if (m_ZVCConnectGame.IsConnected)
        {
            ZVCPacketSender.Send_ZVMPacket_UI_SCEN_CHANGED_REQ(now);
        }

        Log.Info($"<color=#FFFF00FF>ScenChangeInfo: BeforeScenID : {m_BeforeScenID} > AfterScenID : {m_CurScenID}</color>");
    }

    /// <summary>Scenes that need no game server.</summary>
    static bool IsOffline(ZVM_SCEN_ID scenID) =>
        scenID is ZVM_SCEN_ID.NSI_INVALID or ZVM_SCEN_ID.NSI_LOGIN or ZVM_SCEN_ID.NSI_CUTSCENE_SIM or ZVM_SCEN_ID.NSI_VOICE_LIST;

    void ScenLoadFailed()
    {
        if (m_ZVM_SCEN_NOW is null || GetNowScenState() == ZVC_SCEN_STATE.NSS_START)
        {
            return;
        }

        m_bScenChanging = false;
        m_BeforeScenID = GetNowScenID();
        m_ZVM_SCEN_NOW.Set_ZVC_SCEN_STATE(ZVC_SCEN_STATE.NSS_START);
        // Both lie above the box, and only a scene that starts takes them away.
        CloseLoadingUI();
        ZVCUIFadeInOut.Close(false);
        var textKey =
            GetNowScenID() == ZVM_SCEN_ID.NSI_SHOP ? "SI_DP_SHOP_WAS_NOT_ABLE_TO_GET_PRODUCT_LIST_FROM_SERVER" : "SI_ERROR_DEFAULT_MESSAGE";
        Prompts.Fail(textKey, () => ScenChangeFade(ZVM_SCEN_ID.NSI_HOME));
    }
}
