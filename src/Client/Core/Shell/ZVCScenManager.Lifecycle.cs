using System.Collections;

namespace Veltrane.Client;

// What the program as a whole hears: pause, focus, low memory, the way out and the way back to the patch scene.
public sealed partial class ZVCScenManager
{
    const float CheckSecondsAfterResume = 2;
    const int FramesBeforeCameraPermission = 5;

    volatile bool m_bExceptionLogged;
    Routine? cameraPermissionCheck;

    /// <summary>A lost connection is repaired in place; elsewhere the player hears of it.</summary>
    public bool IsReconnectScen() => !IsOffline(GetNowScenID());

    /// <summary>A scene is there, and no other one is on its way.</summary>
    public static bool IsSceneRunning() =>
        GetScenManager() is { m_bScenChanging: false } manager && manager.GetNowScenState() == ZVC_SCEN_STATE.NSS_START;

    /// <summary>A scene is running, and no other has been asked for.</summary>
    public static bool IsSceneSettled() => IsSceneRunning() && GetScenManager()!.m_qScenChange.Count == 0;

    public void SetApplicaitonPause(bool bPause) => OnApplicationPause(bPause);

    void OnApplicationPause(bool pauseStatus)
    {
        Log.Debug($"OnApplicationPause {pauseStatus}");
        if (pauseStatus)
        {
            Pause();
        }
        else
        {
            Resume();
        }
    }

    void Pause()
    {
        switch (GetNowScenID())
        {
            case ZVM_SCEN_ID.NSI_HOME:
                m_ZVC_SCEN_HOME?.TryPause();
                break;
            case ZVM_SCEN_ID.NSI_GAME:
                ZVC_SCEN_GAME.TrySendGamePauseEnableREQ();
                break;
            case ZVM_SCEN_ID.NSI_WARFARE_GAME:
                ZVC_SCEN_WARFARE_GAME.TryPause();
                break;
        }
    }

    void Resume()
    {
        if (NeedsServerNow())
        {
            ZVCPacketSender.Send_ZVMPacket_ZVMPacket_CONNECT_CHECK_REQ();
            m_enableConnectCheckTime = CheckSecondsAfterResume;
        }

        if (GetNowScenID() == ZVM_SCEN_ID.NSI_GAME)
        {
            ZVC_SCEN_GAME.OnReturnApp();
        }

        ZVCUIFadeInOut.Close(true);
    }

    bool NeedsServerNow() =>
        !IsOffline(GetNowScenID())
        && (GetNowScenID() != ZVM_SCEN_ID.NSI_GAME || m_ZVCGameClient?.GetGameData() is { m_ZVM_GAME_TYPE: not ZVM_GAME_TYPE.NGT_DEV });

    void OnApplicationFocus(bool focus)
    {
        if (!ZVCUIJukeBox.IsInstanceOpen)
        {
            ZVCSoundManager.SetMute(m_GameOptionData.SoundMute);
        }
    }

    /// <summary>Any thread may log, so the frame looks at it.</summary>
    void OnLogReceived(string msg, string stackTrace, EngineLogType type)
    {
        if (type == EngineLogType.Exception)
        {
            m_bExceptionLogged = true;
        }
    }

    /// <summary>A screen that failed while it opened is gone, and the player hears of it.</summary>
    void CheckUIOpenError()
    {
        if (!m_bExceptionLogged)
        {
            return;
        }

        m_bExceptionLogged = false;
        if (ZVCUIManager.CheckUIOpenError())
        {
            Prompts.Fail("SI_DP_UI_LOADING_ERROR");
        }
    }

    void OnLowMemory()
    {
        Log.Error("OnLowMemory!!");
        if (m_ZVM_SCEN_NOW is null || GetNowScenID() == ZVM_SCEN_ID.NSI_GAME || GetNowScenState() != ZVC_SCEN_STATE.NSS_START)
        {
            return;
        }

        m_ZVCGameClient?.Init();
        m_ZVCMemoryCleaner?.Clean(null, ZVCUIManager.eUIUnloadFlag.ONLY_MEMORY_SHORTAGE, true);
    }

    void OnApplicationQuit()
    {
        Log.Debug("[OnApplicationQuit] ZVCScenManager - Quit Start");
        ZVCMain.InvalidSafeMode();
        Log.Debug("[OnApplicationQuit] InvalidSafeMode");
        m_ZVCConnectLogin.ResetConnection();
        Log.Debug("[OnApplicationQuit] ResetConnection");
        m_ZVCConnectGame.ResetConnection();
        Log.Debug("[OnApplicationQuit] ResetConnection");
        ZVCPatchDownloader.Instance?.Unload();
        Log.Debug("[OnApplicationQuit] ZVCPatchDownloader Unload");
        Log.Debug("[OnApplicationQuit] ZVCScenManager - Quit Complete");
    }

    /// <summary>Forgets all that belongs to the last account.</summary>
    public void DoAfterLogout()
    {
        m_ZVCRepeatOperaion.Stop("");
        m_ZVCSurveyMgr.Clear();
        m_ZVCRaidDataMgr.Clear();
        (m_ZVCEventPassDataManager, m_ZVCContractDataMgr, m_ZVCFierceBattleSupportDataMgr) = (new(), new(), new());
        foreach (var scen in m_dicSCEN.Values)
        {
            scen.DoAfterLogout();
        }

        // The first title screen of a run does not wait for the search for what there is to drop.
        if (hadPlayer)
        {
            PlayerStores.Drop();
        }

        m_enableConnectCheckTime = NoConnectCheck;
        m_ZVCConnectGame.SetReconnectKey("");
    }

    /// <summary>Drops all data and starts again where it is checked and loaded.</summary>
    public void MoveToPatchScene()
    {
        ZVCContentsVersionManager.s_DefaultTagLoaded = false;
        ZVCMain.InvalidSafeMode();
        ZVCSoundManager.Unload();
        ZVCUIOverlayPatchProgress.CheckInstanceAndClose();
        ZVCTempletUtility.CleanupAllTemplets();
        ZVCAssetResourceManager.UnloadAllResources();
        AssetBundleManager.UnloadAllAndCleanup();
        m_ZVCMemoryCleaner?.Clean(PatchScene.Open, ZVCUIManager.eUIUnloadFlag.NEVER_UNLOAD, false);
    }

    /// <summary>The server has newer data than this run.</summary>
    public void ShowBundleUpdate(bool bCallFromTutorial)
    {
        ZVCPopupOKCancel.OnButton goOn = ZVCPublisherModule.IsSteamPC() ? App.Quit : MoveToPatchScene;
        Prompts.Tell("SI_DP_PATCHER_REFRESH_DATA", goOn);
    }

    public void ShowAppUpdate()
    {
        m_bVersionCheckRunning = false;
        StopAllRoutines();
        Prompts.Tell("SI_DP_PATCHER_NEED_UPDATE", MoveToMarket);
    }

    protected override void OnDestroyed()
    {
        StopListening();
        // Nobody would ever read these connections again, and the server would take the next sign-in for a second player.
        m_ZVCConnectLogin.ResetConnection();
        m_ZVCConnectGame.ResetConnection();
    }

    public void CheckForCameraPermission()
    {
        cameraPermissionCheck?.Stop();
        cameraPermissionCheck = StartRoutine(Check());

        static IEnumerator Check()
        {
            for (var frame = 0; frame < FramesBeforeCameraPermission; frame++)
            {
                yield return null;
            }

            ZVCPublisherModule.Permission?.CheckCameraPermission();
        }
    }

    public void MoveToMarket() => ZVCPublisherModule.MoveToMarket();
}
