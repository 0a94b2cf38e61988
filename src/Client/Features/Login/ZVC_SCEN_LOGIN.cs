using System.Collections;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

/// <summary>
/// Where the player signs in, and where every ended session leads back to. Whatever scene is open, each successful join runs
/// <see cref="OnLoginSuccess"/>.
/// </summary>
public sealed partial class ZVC_SCEN_LOGIN() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_LOGIN)
{
    /// <summary>Distance from which a camera shows exactly the window's width.</summary>
    const float CONST_CAMERA_DISTANCE = -1777.7778f;

    const string DefaultMusic = "cutscene_login";

    readonly WanderingBloom bloom = new();
    ZVCUIManager.LoadedUIData? m_LoginUIData;
    bool m_bShutdownPopup;
    bool m_bDuplicateConnect;
    ZVM_ERROR_CODE exitReason = ZVM_ERROR_CODE.NEC_OK;

    public ZVCUILoginViewer? LoginViewerUI { get; private set; }

    static ZVCScenManager ScenManager => ZVCScenManager.GetScenManager()!;

    public static float GetCameraDistance() => Screen.Size.Y / Screen.Size.X * CONST_CAMERA_DISTANCE;

    /// <summary>The next start of the scene says that playing time is over.</summary>
    public void SetShutdownPopup() => m_bShutdownPopup = true;

    /// <summary>The next start of the scene says that somebody else signed in with the account.</summary>
    public void SetDuplicateConnectPopup() => m_bDuplicateConnect = true;

    /// <summary>The next start of the scene says why the server has sent everybody away.</summary>
    public void SetExitReason(ZVM_ERROR_CODE reason) => exitReason = reason;

    public ZVM_USER_AUTH_LEVEL GetAuthLevel() => LoginViewerUI?.AuthLevel ?? ZVM_USER_AUTH_LEVEL.NORMAL_USER;

    public void UpdateLoginMsgUI() => LoginViewerUI?.UpdateLoginMsgUI();

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        if (!ZVCUIManager.IsValid(m_LoginUIData))
        {
            m_LoginUIData = ZVCUILoginViewer.OpenNewInstanceAsync();
        }
    }

    public override void ScenLoadUIComplete()
    {
        base.ScenLoadUIComplete();
        if (LoginViewerUI is { IsDestroyed: false })
        {
            return;
        }

        if (m_LoginUIData is { } data && data.CheckLoadAndGetInstance<ZVCUILoginViewer>(out var viewer))
        {
            LoginViewerUI = viewer;
            viewer.InitUI();
        }
        else
        {
            Log.Error("Error - ZVC_SCEN_LOGIN.ScenLoadUIComplete() : UI Load Failed!");
        }
    }

    public override void ScenStart()
    {
        ZVCUIManager.SetScreenInputBlock(false);
        base.ScenStart();
        ZVCCamera.EnableBloom(true);
        ZVCCamera.SetPos(0, 0, GetCameraDistance(), true, true);
        StartPublisher();
        ZVCAdBase.InitInstance();
        LoginViewerUI?.Open();
        ScenManager.DoAfterLogout();
        ShowReasonOfReturn();
#if !DEBUG
        // A developer's build holds no machine code: all of it would be compiled, for every road.
        if (SpareTime.IsUsed)
        {
            WarmUp.Begin(typeof(ZVC_SCEN_LOGIN).Assembly, typeof(ZVMUserData).Assembly);
        }
#endif
    }

    public override void ScenUpdate()
    {
        base.ScenUpdate();
        bloom.Update();
    }

    /// <summary>The picture on the title screen brings its own, as soon as that has been downloaded.</summary>
    public override void PlayScenMusic()
    {
        if (ZVCLoginBackgroundTemplet.GetNowTemplet() is not { } background)
        {
            base.PlayScenMusic();
        }
        else if (AssetBundleManager.IsBundleExists("ab_music/" + background.m_MusicName.ToLowerInvariant()))
        {
            ZVCSoundManager.PlayMusic(background.m_MusicName, true, 1, true, background.m_MusicStartTime);
        }
        else
        {
            Log.Warn("playing default login music!");
            ZVCSoundManager.PlayMusic(DefaultMusic, true, 1, false, 0);
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCSoundManager.StopAllSound();
        LoginViewerUI?.Close();
        UnloadUI();
    }

    public override void UnloadUI()
    {
        base.UnloadUI();
        m_LoginUIData?.CloseInstance();
        (m_LoginUIData, LoginViewerUI) = (null, null);
    }

    /// <summary>Signs in at the game: publisher first, then a look at the versions, then the login server.</summary>
    public void TryLogin()
    {
        if (!Auth.LoginToPublisherCompleted)
        {
            TryLoginToPublisher();
            return;
        }

        Log.Debug($"TryLogin : {ZVCConnectionInfo.ServiceIP}:{ZVCConnectionInfo.ServicePort}");
        ScenManager.GetConnectLogin().SetRemoteAddress(ZVCConnectionInfo.ServiceIP, ZVCConnectionInfo.ServicePort);
        ScenManager.GetConnectLogin().ResetConnection();
        ZVMPopUpBox.OpenWaitBox();
        ScenManager.VersionCheck(() => Auth.PrepareVTLogin(OnLoginReady));
    }

    static void OnLoginReady(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (!CheckError(resultCode, additionalError))
        {
            return;
        }

        Statistics.LogClientAction(ZVCPMStatistics.eClientAction.TryLoginToGameServer);
        ScenManager.OnLoginReady();
    }

    /// <summary>Shows at most one reason per start; the other one waits for the next.</summary>
    void ShowReasonOfReturn()
    {
        if (m_bShutdownPopup)
        {
            m_bShutdownPopup = false;
            Prompts.Tell("SI_DP_SHUTDOWN_ALARM", ZVCMain.QuitGame);
        }
        else if (m_bDuplicateConnect)
        {
            m_bDuplicateConnect = false;
            Prompts.Tell("SI_DP_ERROR_MULTIPLE_CONNECT", ZVCMain.QuitGame);
        }
        else if (exitReason != ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCPopupOKCancel.OpenOKBox(exitReason, ZVCMain.QuitGame);
            exitReason = ZVM_ERROR_CODE.NEC_OK;
        }
    }

    public override bool GoOnAfterRejoin()
    {
        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
        return true;
    }
}
