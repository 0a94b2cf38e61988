namespace Veltrane.Client;

/// <summary>
/// The root of the running game, on an object of the main scene: it owns the scenes, the connections and the player's record, and
/// its frame step drives everything else. It goes with the main scene when the client returns to the patch scene.
/// </summary>
public sealed partial class ZVCScenManager : Component
{
    const float FixedFrameTime = 1f / 60;

    static ZVCScenManager? m_ScenManager;
    static bool hadPlayer;

    readonly ZVCConnectLogin m_ZVCConnectLogin;
    readonly ZVCConnectGame m_ZVCConnectGame;
    readonly ZVCRepeatOperaion m_ZVCRepeatOperaion = new();
    readonly ZVCPowerSaveMode m_ZVCPowerSaveMode = new();
    readonly ZVCReplayMgr m_ZVCReplayMgr = new();
    readonly ZVCSurveyMgr m_ZVCSurveyMgr = new();
    ZVCEventPassDataManager m_ZVCEventPassDataManager = new();
    ZVCContractDataMgr m_ZVCContractDataMgr = new();
    readonly ZVCEffectManager m_ZVCEffectManager = new();
    ZVMUserData? m_MyUserData;
    readonly ZVCRaidDataMgr m_ZVCRaidDataMgr = new();
    ZVCFierceBattleSupportDataMgr m_ZVCFierceBattleSupportDataMgr = new();
    ZVCGameClient? m_ZVCGameClient;

    public ZVCScenManager()
    {
        var host = new ConnectionHost(this);
        m_ZVCConnectLogin = new ZVCConnectLogin(host, typeof(ZVCPacketHandlersLogin));
        m_ZVCConnectGame = new ZVCConnectGame(host, typeof(ZVCPacketHandlersLobby), m_ZVCConnectLogin);
    }

    /// <summary>Given by the main scene.</summary>
    public ZVCMemoryCleaner? m_ZVCMemoryCleaner { get; set; }

    /// <summary>The player's warfare map game.</summary>
    public WarfareGameData? WarfareGameData { get; set; }

    /// <summary>None before the main scene has come to life, and while the patch scene is open.</summary>
    public static ZVCScenManager? GetScenManager() => m_ScenManager is { IsDestroyed: false } manager ? manager : null;

    /// <summary>None while nobody is signed in.</summary>
    public static ZVMUserData? CurrentUserData() => GetScenManager()?.m_MyUserData;

    public ZVCConnectLogin GetConnectLogin() => m_ZVCConnectLogin;

    public ZVCConnectGame GetConnectGame() => m_ZVCConnectGame;

    public ZVCEventPassDataManager GetEventPassDataManager() => m_ZVCEventPassDataManager;

    public ZVCRepeatOperaion GetZVCRepeatOperaion() => m_ZVCRepeatOperaion;

    public ZVCPowerSaveMode GetZVCPowerSaveMode() => m_ZVCPowerSaveMode;

    public ZVCReplayMgr GetZVCReplayMgr() => m_ZVCReplayMgr;

    public ZVCSurveyMgr GetZVCSurveyMgr() => m_ZVCSurveyMgr;

    public ZVCContractDataMgr GetZVCContractDataMgr() => m_ZVCContractDataMgr;

    public ZVCRaidDataMgr GetZVCRaidDataMgr() => m_ZVCRaidDataMgr;

    /// <summary>A new one is made after each logout.</summary>
    public ZVCFierceBattleSupportDataMgr GetZVCFierceBattleSupportDataMgr() => m_ZVCFierceBattleSupportDataMgr;

    public ZVCGameClient? GetGameClient() => m_ZVCGameClient;

    /// <summary>The last step of every scene's loading waits for it.</summary>
    public ZVMObjectPool? GetObjectPool() => m_ZVCGameClient?.GetObjectPool();

    /// <summary>For effects outside of battles; the game client has its own.</summary>
    public ZVCEffectManager GetEffectManager() => m_ZVCEffectManager;

    public ZVMUserData? GetMyUserData() => m_MyUserData;

    /// <summary>Long frames count as twice this at most.</summary>
    public float GetFixedFrameTime() => FixedFrameTime;

    public void SetWarfareGameData(WarfareGameData? warfare) => WarfareGameData = warfare;

    /// <summary>Installs the record of the player who has just joined.</summary>
    public void SetMyUserData(ZVMUserData cZVMUserData)
    {
        ModelCallbacks.CurrentUser = CurrentUserData;
        ModelCallbacks.GuildOf = static _ => ZVCGuildManager.MyGuildData;
        (m_MyUserData, hadPlayer) = (cZVMUserData, true);
        cZVMUserData.m_ArmyData.SetOwner(cZVMUserData);
        ZVCUIManager.RegisterUICallback(cZVMUserData);
        ZVCContentManager.RegisterCallback(cZVMUserData);
        cZVMUserData.m_LastDiveHistoryData = [.. cZVMUserData.m_DiveHistoryData];
        if (Later.WorksAhead)
        {
            PlayerStores.Prepare();
        }
    }

    /// <summary>Starts the sign-in at the login server.</summary>
    public void OnLoginReady()
    {
        m_ZVCConnectLogin.AuthToLoginServer();
        ZVMPopUpBox.OpenWaitBox();
    }

    public void SetActiveLoadingUI(ZVCLoadingScreenManager.eGameContentsType contentType, int contentValue) =>
        ZVCUIManager.LoadingUI?.ShowMainLoadingUI(contentType, contentValue);

    public void CloseLoadingUI() => ZVCUIManager.LoadingUI?.CloseLoadingUI();

    /// <summary>Offers a message to the battle host on this device or its answers' handler, else to the current scene.</summary>
    public bool MsgProc(ZVCMessageData cZVCMessageData)
    {
        if (ZVCLocalServerManager.ScenMsgProc(cZVCMessageData) || ZVCLocalPacketHandler.ScenMsgProc(cZVCMessageData))
        {
            return true;
        }

        if (cZVCMessageData.m_ZVC_EVENT_MESSAGE == ZVC_EVENT_MESSAGE.NEM_UI_GAME_QUIT && OperatingSystem.IsAndroid())
        {
            App.Quit();
        }

        return m_ZVM_SCEN_NOW?.ScenMsgProc(cZVCMessageData) ?? false;
    }
}
