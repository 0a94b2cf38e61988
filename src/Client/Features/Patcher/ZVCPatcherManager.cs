using System.Collections;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

/// <summary>
/// Drives the boot, from the logo to the main scene. A step that fails leaves its code; the player hears of it once the language is
/// known and the patch screen could begin.
/// </summary>
public sealed partial class ZVCPatcherManager : Component
{
    const int BootFrameRate = 30;

    static ZVCPatcherManager? m_PatcherManager;

    /// <summary>Once in each run of the program.</summary>
    static bool s_bInit;
    static bool s_bPubModuleInit;

    ZVC_PUBLISHER_RESULT_CODE m_eResultCode;

    public SceneObject? m_ZVM_UI_WAIT;
    public SceneObject? m_ZVM_UI_TAG_REQUEST_NOTICE;
    public Label? m_TagListRequestMsg;
    public ZVCPatcher? m_ZVCPatcher;
    public ZVCLogo? m_ZVCLogo;
    public ZVCPopupSelectServer? m_ZVCSelectServer;
    public ZVCUIPopupLanguageSelect? m_popupLanguageSelect;

    /// <summary>The steps of the boot, for the log and for whoever waits for its end.</summary>
    public enum PATCHER_STATE
    {
        Init,
        DisplayLogo,
        InitPM,
        UpdateDownloadConfigProcess,
        UpdateServerInfomation,
        GetTagFromLastLoginServer,
        WaitStartUpProcess,

        // These run in editions with several servers, of which the player picks one
        SetNationCodeForSelectServer,
        LoadPatcherStringForSelectServer,
        SelectServer,
        AddTagFromSelectedServer,
        TryRecoverTag,
        SetNationCode,
        LoadPatcherString,
        Localizing,
        CheckPCVersionUp,
        CheckCanStartPatch,
        InitObb,
        Patch,
        GetTagFromSelectedLoginServer,
        StartGame,
    }

    public PATCHER_STATE m_currentPatcherState { get; private set; }

    public static ZVCPatcherManager? GetPatcherManager() => m_PatcherManager is { IsDestroyed: false } manager ? manager : null;

    protected override void OnFirstFrame()
    {
        m_ZVCLogo?.Object.Hide();
        m_ZVCPatcher?.Object.Hide();
        m_ZVM_UI_WAIT?.Hide();
        m_ZVM_UI_TAG_REQUEST_NOTICE?.Hide();
        ZVCPopupOKCancel.InitUI();
        StartRoutine(TryPatcherProcess());
    }

    IEnumerator TryPatcherProcess()
    {
        var process = this.StartRoutine<string>(PatcherProcess(), out var running);
        yield return running;
        ReportEnd(process);
    }

    void ReportEnd(RoutineWithResult<string> process)
    {
        try
        {
            if (process.Value is { } message)
            {
                Log.Debug(message);
            }
        }
        catch (InvalidOperationException exception)
        {
            ShowError(exception.InnerException ?? exception);
        }
    }

    IEnumerator PatcherProcess()
    {
        Enter(PATCHER_STATE.Init);
        if (!Init())
        {
            yield break;
        }

        Enter(PATCHER_STATE.DisplayLogo);
        DisplayLogo();
        yield return AskServers();
        Enter(PATCHER_STATE.WaitStartUpProcess);
        while (!ZVCLogo.s_bLogoPlayed)
        {
            yield return null;
        }

        if (ZVCDefineManager.DEFINE_SELECT_SERVER)
        {
            yield return SelectServer();
        }
        else
        {
            Enter(PATCHER_STATE.TryRecoverTag);
            ZVCContentsVersionManager.TryRecoverTag();
        }

        yield return Localize();
        if (ZVCDefineManager.DEFINE_PC_FORCE_VERSION_UP)
        {
            Enter(PATCHER_STATE.CheckPCVersionUp);
            if (ProcessPcForceVersionUp())
            {
                yield break;
            }
        }

        Enter(PATCHER_STATE.CheckCanStartPatch);
        if (!CheckCanStartPatch())
        {
            yield break;
        }

        if (ZVCDefineManager.DEFINE_OBB)
        {
            Enter(PATCHER_STATE.InitObb);
            ZVCObbUtil.Init();
        }

        Enter(PATCHER_STATE.Patch);
        m_ZVCPatcher!.Object.Show();
        yield return m_ZVCPatcher.ProcessPatch();
        if (ZVCDefineManager.DEFINE_SELECT_SERVER)
        {
            Enter(PATCHER_STATE.GetTagFromSelectedLoginServer);
            yield return GetServerContentTagProcess();
        }

        Enter(PATCHER_STATE.StartGame);
        yield return StartGame();
        yield return "Patcher Process Succeed.";
    }

    /// <summary>The first failure skips the rest.</summary>
    IEnumerator AskServers()
    {
        Enter(PATCHER_STATE.InitPM);
        yield return PublisherModuleInitProcess();
        if (m_eResultCode != NPRC_OK)
        {
            yield break;
        }

        s_bPubModuleInit = true;
        Log.Debug("startup.initinstance finished");
        ZVCPublisherModule.Statistics.LogClientAction(ZVCPublisherModule.ZVCPMStatistics.eClientAction.AppStart);
        ZVCAdjustManager.OnCustomEvent("01_appLaunch");
        var hasConfig = ZVCDefineManager.DEFINE_DOWNLOAD_CONFIG;
        Enter(hasConfig ? PATCHER_STATE.UpdateDownloadConfigProcess : PATCHER_STATE.UpdateServerInfomation);
        yield return hasConfig ? UpdateDownloadConfigProcess() : ServerInformation.FetchServers(SetResult);
        if (m_eResultCode != NPRC_OK || ZVCDefineManager.DEFINE_SELECT_SERVER)
        {
            // Where the player chooses a server, the one to ask for its tags is not known yet.
            yield break;
        }

        Enter(PATCHER_STATE.GetTagFromLastLoginServer);
        yield return GetServerContentTagProcess();
    }

    void Enter(PATCHER_STATE state)
    {
        m_currentPatcherState = state;
        Log.Debug($"[PatcherProcess] State[{state}]");
    }

    /// <summary>False: another manager is at it already.</summary>
    bool Init()
    {
        if (!s_bInit)
        {
            s_bInit = true;
            ZVCLogManager.Init();
            ZVCLogManager.Introduce("Patcher");
            ZVCAdjustManager.Init();
            ZVCMultiClientPrevent.QuitAppIfMultiClient();
        }

        ZVMContentsVersionManager.Drop();
        ZVCConnectionInfo.Clear();
        m_popupLanguageSelect?.Init();
        m_popupLanguageSelect?.Object.Hide();
        if (GetPatcherManager() is not null)
        {
            Object.Destroy();
            return false;
        }

        m_PatcherManager = this;
        Screen.KeepOn();
        App.FrameRate = BootFrameRate;
        return true;
    }

    void DisplayLogo()
    {
        m_ZVCLogo?.Object.Show();
        m_ZVCLogo?.Init();
        if (m_ZVCLogo is not null)
        {
            StartRoutine(m_ZVCLogo.DisplayLogo());
        }
    }

    IEnumerator PublisherModuleInitProcess()
    {
        if (s_bPubModuleInit)
        {
            yield break;
        }

        Log.Debug("startup.initinstance start");
        var isWaiting = true;
        ZVCPublisherModule.InitInstance(
            (resultCode, _) =>
            {
                Log.Debug("startup.initinstance bWait = false");
                (m_eResultCode, isWaiting) = (resultCode, false);
            }
        );
        while (isWaiting)
        {
            yield return null;
        }
    }

    IEnumerator GetServerContentTagProcess() => ServerInformation.FetchTags(SetResult);

    IEnumerator StartGame()
    {
        m_ZVM_UI_WAIT?.Show();
        var opening = AssetBundleManager.LoadLevelAsync("ZVM_SCEN_APP", false);
        while (!opening.IsDone())
        {
            yield return null;
        }

        if (!opening.HasFailed)
        {
            yield break;
        }

        m_ZVM_UI_WAIT?.Hide();
        ShowError(ZVCStringTable.GetString("SI_DP_PATCHER_DAMAGED"));
    }
}
