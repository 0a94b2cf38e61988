/*
 * Runs the battle scene from start to end around the shared game client. ScenStart shows a dungeon
 * at once or waits for the opponent, then tells the server that loading is complete; the start
 * notice sets the battle going. ScenUpdate steps the client, and ScenEnd clears the battle and
 * undoes the global settings. The static members work on the scene manager's game client, so they
 * can be called without an instance.
 */
namespace Veltrane.Client;

/// <summary>The scene of every battle. It loads, starts and steps the game client, and sends the player on at the end.</summary>
public sealed partial class ZVC_SCEN_GAME : ZVC_SCEN_BASIC
{
    const string TransparencyProperty = "_FxGlobalTransparency";

    readonly SceneObject? m_NUM_GAME = ZVCUIManager.OpenUI("NUM_GAME");
    readonly SceneObject? m_NUF_GAME_Panel = ZVCUIManager.OpenUI("NUF_GAME_Panel");
    readonly SceneObject? m_ZVM_LENS_FLARE_LIST = World.Find("ZVM_LENS_FLARE_LIST");
    readonly ZVC_SCEN_GAME_UI_DATA m_ZVC_SCEN_GAME_UI_DATA = new(World.Find("NUM_GAME_PREFAB"));
    readonly ZVCUIGameToastMSG m_ZVCUIGameToastMSG = new();
    readonly ZVCUIGame? m_ZVCUIGame;
    /// <summary>
    /// True from ScenStart of a match against a player until StartGame. Meanwhile ScenUpdate does
    /// not step the game client and the scene stays hidden.
    /// </summary>
    bool m_bWaitingEnemyGameLoading;

    public ZVC_SCEN_GAME()
        : base(ZVM_SCEN_ID.NSI_GAME)
    {
        m_ZVCUIGame = m_NUF_GAME_Panel?.GetComponent<ZVCUIGame>();
        m_ZVCUIGame?.BackPressed = OnBackButton;
        // Hidden until DungeonScenStart or StartGame shows it.
        SetShow(false);
    }

    /// <summary>Null while another scene is open.</summary>
    public static ZVC_SCEN_GAME? Current =>
        ZVCScenManager.GetScenManager() is { } manager && manager.GetNowScenID() == ZVM_SCEN_ID.NSI_GAME ? manager.Get_SCEN_GAME() : null;

    static ZVCScenManager ScenManager => ZVCScenManager.GetScenManager()!;

    static ZVCGameClient Game => ScenManager.GetGameClient()!;

    /// <summary>
    /// NGT_INVALID stands in for missing game data, so comparisons with a real type fail instead of
    /// throwing.
    /// </summary>
    static ZVM_GAME_TYPE GameType => Game.GetGameData()?.m_ZVM_GAME_TYPE ?? ZVM_GAME_TYPE.NGT_INVALID;

    public ZVC_SCEN_GAME_UI_DATA Get_ZVC_SCEN_GAME_UI_DATA() => m_ZVC_SCEN_GAME_UI_DATA;

    public SceneObject? Get_ZVM_LENS_FLARE_LIST() => m_ZVM_LENS_FLARE_LIST;

    /// <summary>Whether the battle runs unattended.</summary>
    public static bool CheckAutoGame() =>
        ZVCRepeatOperaion.IsRunning
        || (GameType, ZVCScenManager.CurrentUserData()?.m_UserOption)
            is
                (ZVM_GAME_TYPE.NGT_DIVE, { m_bAutoDive: true })
                or
                (ZVM_GAME_TYPE.NGT_WARFARE, { m_bAutoWarfare: true });

    /// <summary>
    /// Winning means that the winner is no enemy of the player's team. Without team data the answer
    /// is false.
    /// </summary>
    public static bool GetIsWinGame() =>
        Game.GetMyTeamData() is { } team && !Game.IsEnemy(team.m_eZVM_TEAM_TYPE, Game.GetGameRuntimeData().m_WinTeam);

    public static void DisconnectAll() => ScenManager.GetConnectGame().Reconnect();

    public void SetShow(bool bShow)
    {
        m_NUM_GAME?.SetActive(bShow);
        m_NUF_GAME_Panel?.SetActive(bShow);
        m_ZVM_LENS_FLARE_LIST?.SetActive(bShow);
    }

    public static void ApplyEffectOpacity()
    {
        var opacity = (ZVCScenManager.GetScenManager()?.GetGameOptionData().EffectOpacity ?? 100) / 100f;
        // The shader wants transparency, the option holds opacity in percent, and squaring makes
        // the effects fade faster than the slider moves: 100 gives 0, 50 gives 1 - 0.25 = 0.75,
        // and 0 gives 1. A missing scene manager counts as 100.
        Shader.SetGlobal(TransparencyProperty, 1 - opacity * opacity);
    }

    public override void ScenStart()
    {
        base.ScenStart();
        // When the next order reloads this same scene, nothing is started and no load-complete
        // request goes out for a battle that is about to be replaced.
        if (ScenManager.PeekNextScenChangeOrder() is (ZVM_SCEN_ID.NSI_GAME, true))
        {
            Log.Info("Game Scene Reloading. dropping current game scene!");
            return;
        }

        ApplyEffectOpacity();
        m_ZVCUIGame?.Open();
        m_ZVCUIGameToastMSG.Reset(Game.GetGameData(), Game.GetGameRuntimeData());
        if (Game.IsPVP())
        {
            WaitForOpponent();
        }
        else
        {
            DungeonScenStart();
        }

        // Sent after the branch above, so that the waiting flag is already set when the start
        // notice comes and StartGame checks it.
        ZVCPacketSender.Send_Packet_GAME_LOAD_COMPLETE_REQ(Game.GetIntrude());
        SetEpisodeIDOrWarfareID(bReservedDetail: false);
        // The battle has ended while it loaded.
        if (GameResultUIData is not null)
        {
            EndGameWithReservedGameData();
        }
    }

    public override void ScenUpdate()
    {
        if (m_bWaitingEnemyGameLoading)
        {
            return;
        }

        Game.Update(Time.Delta);
        UpdateAtGamePlaying();
    }

    public override void ScenEnd()
    {
        // Repeated from ScenLoadComplete for a scene that ends before its loading does.
        AssetSource.IsHurried = false;
        // The property is global, so the battle's transparency would otherwise stay in force in
        // other scenes.
        Shader.SetGlobal(TransparencyProperty, 0);
        ScenClear();
        m_ZVCUIGame?.Close();
        ZVCUIOverlayCharMessage.CheckInstanceAndClose();
        ZVCUIOverlayTutorialGuide.CheckInstanceAndClose();
        ZVC2DMotionAfterImage.CleanUp();
        ScenManager.GetZVCReplayMgr().OnGameScenEnd();
        ZVCCamera.GetCamera()?.Orthographic = false;
        base.ScenEnd();
    }

    /// <summary>Forgets the last battle.</summary>
    public void ScenClear()
    {
        // Hides the scene before the battle ends and its HUD is unloaded, so the player does not
        // watch it being taken apart.
        SetShow(false);
        Game.EndGame();
        ZVCSoundManager.Unload();
        UnloadUI();
    }

    public void OnBackButton()
    {
        // While the scene still loads, the back button does nothing.
        if (Get_ZVC_SCEN_STATE() == ZVC_SCEN_STATE.NSS_START)
        {
            Game.UI_GAME_PAUSE();
        }
    }

    /// <summary>The program has gone to the background. Nothing is lost in a practice, so that runs on.</summary>
    public static void TrySendGamePauseEnableREQ()
    {
        if (GameType != ZVM_GAME_TYPE.NGT_PRACTICE)
        {
            Game.TrySendGamePauseEnableREQ();
        }
    }

    /// <summary>Called when the player returns to the application: answers may have been missed meanwhile.</summary>
    public static void OnReturnApp()
    {
        Game.GetGameHud().UseCompleteDeck();
        Game.Send_Packet_GAME_CHECK_DIE_UNIT_REQ();
    }

    void WaitForOpponent()
    {
        ScenManager.SetActiveLoadingUI(ZVCLoadingScreenManager.eGameContentsType.GAUNTLET, 0);
        ZVCUIManager.LoadingUI?.SetWaitOpponent();
        m_bWaitingEnemyGameLoading = true;
    }

    /// <summary>
    /// The scene is visible at once, but the wait box stays over it until StartGame closes it.
    /// </summary>
    void DungeonScenStart()
    {
        m_bWaitingEnemyGameLoading = false;
        SetShow(true);
        ZVMPopUpBox.OpenWaitBox();
    }

    void UpdateAtGamePlaying()
    {
        // Toasts and power saving follow just a battle in play, not one that is pausing, starting
        // or finishing.
        if (Game.GetGameRuntimeData().m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_PLAY)
        {
            m_ZVCUIGameToastMSG.Update();
            ScenManager.GetZVCPowerSaveMode().KeepGoing(Game);
        }
    }
}
