/*
 * Loads the lobby's back and front layers, opens the lobby and keeps it running while the scene
 * lasts. ScenLoadUIStart requests the layers, and ScenLoadUIComplete puts them into their
 * containers and connects their two components. ScenStart opens the lobby and whatever is
 * reserved, then starts the sequence; ScenUpdate moves the camera and runs the daily check.
 * ScenEnd unloads the layers and clears m_UILobby, so the forwarding methods do nothing until the
 * next load.
 */
namespace Veltrane.Client;

/// <summary>
/// The lobby, to which most screens return. Each time it becomes the topmost screen a sequence of checks and popups runs, a longer one
/// at the first visit after a sign-in.
/// </summary>
public sealed partial class ZVC_SCEN_HOME : ZVC_SCEN_BASIC
{
    const string Bundle = "AB_UI_ZVM_UI_LOBBY";
    const float CameraDistance = -1000;

    readonly WanderingBloom bloom = new();
    readonly SceneObject? m_NUM_HOME = World.Find("NUM_HOME");
    readonly SceneObject? m_NUF_HOME = World.Find("NUF_HOME");
    ZVCAssetInstanceData? m_BackLayer;
    ZVCAssetInstanceData? m_FrontLayer;
    ZVCUILobby? m_UILobby;
    ZVCUILobby3D? m_UILobby3D;
    bool m_bHaveNewFriendRequest;

    public ZVC_SCEN_HOME()
        : base(ZVM_SCEN_ID.NSI_HOME) { }

    static ZVCScenManager ScenManager => ZVCScenManager.GetScenManager()!;

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        m_NUM_HOME?.Show();
        m_NUF_HOME?.Show();
        // A layer still held is kept, not opened twice. The load is asynchronous, so the made
        // object is first used in ScenLoadUIComplete.
        m_BackLayer ??= ZVCAssetResourceManager.OpenInstance<Layout>(Bundle, "NUM_HOME_PREFAB", bAsync: true);
        m_FrontLayer ??= ZVCAssetResourceManager.OpenInstance<Layout>(Bundle, "NUF_HOME_PREFAB", bAsync: true);
    }

    public override void ScenLoadUIUpdate()
    {
        // The base step is held back until ReadMore returns true, so loading cannot move on
        // through it before then.
        if (ReadAheadScreens.ReadMore())
        {
            base.ScenLoadUIUpdate();
        }
    }

    public override void ScenLoadUIComplete()
    {
        base.ScenLoadUIComplete();
        // The 3D layer comes first because the lobby's Init takes it, possibly as null.
        m_UILobby3D = Place<ZVCUILobby3D>(m_BackLayer, m_NUM_HOME);
        m_UILobby = Place<ZVCUILobby>(m_FrontLayer, m_NUF_HOME);
        m_UILobby?.Init(m_UILobby3D);
    }

    public override void ScenLoadComplete()
    {
        base.ScenLoadComplete();
        ZVCUtil.ClearGauntletCacheData();
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ModeDoor.PassBy(ZVM_SCEN_ID.NSI_HOME);
        ZVCCamera.EnableBloom(true);
        // Makes the next daily check due without waiting out the last visit's minute. A check at
        // 100 seconds sets 160; a return at 120 would otherwise wait 40 more.
        m_fElapsedTimeToRefreshDailyContents = 0;
        ScenManager.Get_ZVC_SCEN_GUILD_LOBBY()?.ForgetReserved();
        ScenManager.Get_ZVC_SCEN_SHOP()?.ForgetReserved();
        Operations.OperationScene.LeadsBackToPass = false;
        m_UILobby?.Open(ScenManager.GetMyUserData());
        // Has to follow the lobby's Open, so that the reserved screen lies on top, and precede
        // OnHomeEnter: the sequence waits until the lobby is topmost, so it holds back until that
        // screen is closed.
        OpenReservedUI();
        ZVCCamera.SetPos(0, 0, CameraDistance, true, true);
        ZVCRepeatOperaion.Current?.Stop("");
        OnHomeEnter();
    }

    public override void ScenUpdate()
    {
        base.ScenUpdate();
        m_UILobby?.UnHideIfWanted();
        DriftCamera();
        bloom.Update();
        CheckDailyContents();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        m_UILobby?.Close();
        ZVCUIMissionAchievement.CheckInstanceAndClose();
        ZVCUIMissionGuide.CheckInstanceAndClose();
        // The routine runs on the scene manager, not on the lobby's objects, so closing the lobby
        // alone would not end it.
        StopSequence();
        m_NUM_HOME?.Hide();
        m_NUF_HOME?.Hide();
        UnloadUI();
    }

    public override void UnloadUI()
    {
        base.UnloadUI();
        // The references are cleared after closing because ScenLoadUIStart loads a layer only
        // where its field is null.
        ZVCAssetResourceManager.CloseInstance(m_BackLayer);
        ZVCAssetResourceManager.CloseInstance(m_FrontLayer);
        (m_BackLayer, m_FrontLayer, m_UILobby, m_UILobby3D) = (null, null, null, null);
    }

    public void RefreshNickname() => m_UILobby?.RefreshNickname();

    public void RefreshBuff() => m_UILobby?.RefreshUserBuff();

    /// <summary>Brings the hidden menus back, for an invitation that must be seen.</summary>
    public void OnTouchScreen() => m_UILobby?.OnTouchScreen();

    public void SetLobbyMenuTab(ZVCUILobbyMenu.MenuTab menu) => m_UILobby?.SetLobbyMenuTab(menu);

    /// <summary>
    /// Stores the flag without redrawing the button. GetHasNewFriendRequest reports it only once
    /// the friends content is unlocked.
    /// </summary>
    public void SetFriendNewIcon(bool bSet) => m_bHaveNewFriendRequest = bSet;

    public bool GetHasNewFriendRequest() => m_bHaveNewFriendRequest && ZVCContentManager.IsContentsUnlocked(ContentsType.FRIENDS);

    public void SetMentoringRewardAlarm()
    {
        if (!m_bHaveNewFriendRequest && ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME)
        {
            UpdateRightSide3DButton(ZVCUILobby.eUIMenu.Friends);
        }
    }

    public void OnRecv(ZVMPacket_WARFARE_EXPIRED_NOT _) => UpdateRightSide3DButton(ZVCUILobby.eUIMenu.Operation);

    public void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT _) => UpdateRightSide3DButton(ZVCUILobby.eUIMenu.Worldmap);

    public void RefreshRechargeZeroduze() => m_UILobby?.RefreshRechargeZeroduze();

    /// <summary>While the lobby is not loaded it needs no refresh: it fills itself when it opens.</summary>
    public void UpdateRightSide3DButton(ZVCUILobby.eUIMenu menu) => m_UILobby?.UpdateButton(menu, ScenManager.GetMyUserData());

    static T? Place<T>(ZVCAssetInstanceData? layer, SceneObject? container)
        where T : class
    {
        // If the layer was not made or the container was not found, the caller's field becomes
        // null, and the later calls on it are skipped.
        if (layer?.m_Instant is not { } made || container is null)
        {
            return null;
        }

        made.SetParent(container, keepWorld: false);
        // Else the container's camera would not see it.
        ZVCUtil.SetLayer(made, container.Layer);
        return made.GetComponent<T>();
    }

    void DriftCamera()
    {
        // The camera stands still while the lobby is being changed. Otherwise it drifts in those
        // frames in which the 3D layer exists and its CameraTracking returns true.
        if (ZVCUIChangeLobby.IsInstanceOpen)
        {
            return;
        }

        if (m_UILobby3D is { IsDestroyed: false } layer && layer.CameraTracking())
        {
            WanderingCamera.Drift();
        }
    }
}
