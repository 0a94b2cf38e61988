/*
 * Runs the dive's board as a screen: sets it up, keeps it moving, pauses it and clears it away.
 * InitUI connects the sectors, tracks, ground and HUD to their handlers; OnFrame then updates the
 * columns, lets the backdrop follow the ship and counts the idle time. Back and pause lead to the
 * options menu, whose closing ends the pause. CloseInternal stops whatever may still be running,
 * because the screen can close in the middle of an animation or a wait. The run can be missing at
 * any time, so methods ask GetDiveGameData anew and test for null.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// The board of the running dive. It keeps no copy of the run: everything is read from the player's record.
/// Each file holds one side of it.
/// </summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_DIVE", "NUM_DIVE_PREFAB", ZVCUIManager.eUIBaseRect.UIMidCanvas)]
public sealed partial class ZVCDiveGame : SingleScreen<ZVCDiveGame>
{
    const string Bundle = "AB_UI_ZVM_UI_WORLD_MAP_DIVE";

    readonly ZVCDiveGameSectorSetMgr m_ZVCDiveGameSectorSetMgr = new();
    /// <summary>
    /// Null while the board has no ship, hence the tests before its use.
    /// </summary>
    ZVCDiveGameUnit? m_ZVCDiveGameUnit;
    DiveBackdrop? m_Backdrop;
    /// <summary>
    /// Set through Pause and reset by CloseInternal; it also keeps OnClickPause from opening the
    /// options twice.
    /// </summary>
    bool m_bPause;

    /// <summary>Seconds without a press or a voice.</summary>
    float t_IdleDeltaTime;
    /// <summary>
    /// Ten seconds unless InitUI finds a positive interval for the operator's idle voice.
    /// </summary>
    float m_IdleVoiceInterval = 10;

    /// <summary>
    /// This and the other fields marked null! have to be filled before InitUI, which uses them
    /// without a test.
    /// </summary>
    public ZVCDiveGameHUD m_ZVCDiveGameHUD = null!;

    /// <summary>All that lies in the world; its origin is the start.</summary>
    public SceneObject m_ZVM_UI_DIVE_PROCESS_3D_CONTENT = null!;
    public SceneObject m_ZVM_UI_DIVE_PROCESS_SECTOR_GRID = null!;
    public SceneObject m_ZVM_UI_DIVE_PROCESS_UNIT_LAYER = null!;
    public ZVCDiveGameSector m_StartSector = null!;

    /// <summary>What waits around the boss.</summary>
    public SceneObject m_Beast = null!;
    public ZVCDiveGameSectorLines m_SectorLinesFromSelected = null!;
    public ZVCDiveGameSectorLines m_SectorLinesFromMyPos = null!;
    public ZVCDiveGameSectorLines m_SectorLinesFromSelectedMyPos = null!;
    public SceneObject m_NUM_WARFARE_FX_UNIT_EXPLOSION = null!;
    public SceneObject m_NUM_WARFARE_FX_UNIT_ESCAPE = null!;
    public PointerTriggers m_Ground = null!;

    public float DIVE_UNIT_MOVE_TIME = 1.3f;
    public float MOVE_REQ_WAIT_TIME = 2.5f;
    public float MoviePlaySpeed = 1;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_DIVE;

    public ZVCDiveGameSectorSetMgr Sectors => m_ZVCDiveGameSectorSetMgr;

    /// <summary>Seconds since the last frame. A long one must not swallow what is being shown.</summary>
    internal static float ShortFrame => Math.Min(Time.Delta, 2 * ZVCScenManager.GetScenManager()!.GetFixedFrameTime());

    /// <summary>
    /// Null without a run or without a floor, so comparisons with its values are then false.
    /// </summary>
    static ZVMDiveTemplet? GetDiveTemplet() => GetDiveGameData()?.Floor?.Templet;

    /// <summary>The run plays by itself.</summary>
    static bool CheckAuto() => ZVCScenManager.CurrentUserData() is { m_UserOption.m_bAutoDive: true };

    /// <summary>
    /// Null when there is no user data or no dive under way.
    /// </summary>
    public static ZVMDiveGameData? GetDiveGameData() => ZVCScenManager.CurrentUserData()?.m_DiveGameData;

    /// <summary>
    /// InitUI gives the HUD a parent outside the board, so it has to be told separately when the
    /// board is hidden or shown again.
    /// </summary>
    public override void Hide()
    {
        base.Hide();
        m_ZVCDiveGameHUD.GiveWay();
    }

    public override void UnHide()
    {
        base.UnHide();
        m_ZVCDiveGameHUD.ComeBack();
    }

    public override void OnBackButton()
    {
        // Input is blocked while the ship is lost and replaced; opening the pause menu then would
        // interrupt that chain.
        if (ZVCUIManager.CheckScreenInputBlock())
        {
            return;
        }

        if (m_bWaitingMovie)
        {
            // While a film is awaited, the press goes to ending that wait; it takes another one to
            // pause.
            m_bWaitingMovie = false;
        }
        else
        {
            OnClickPause();
        }
    }

    public void OnClickPause()
    {
        if (!m_bPause)
        {
            Pause(true);
            ZVCUIGameOption.Instance?.Open(ZVC_GAME_OPTION_MENU_TYPE.DIVE, () => Pause(false));
        }
    }

    public void GiveUp()
    {
        // Asks the player first; the request goes out from OnClickOkGiveUpINGDive once the answer
        // is yes.
        if (GetDiveGameData() is not null)
        {
            Prompts.AskForGood("SI_DP_DIVE_GIVE_UP", OnClickOkGiveUpINGDive);
        }
    }

    /// <summary>The run stays on the server, and goes on when the board opens again.</summary>
    public void TempLeave()
    {
        ZVCUIGameOption.CheckInstanceAndClose();
        ZVCUtil.SetDiveTargetEventID();
        ZVCScenManager.GetScenManager()!.ScenChangeFade(ZVM_SCEN_ID.NSI_DIVE_READY);
    }

    public override void CloseInternal()
    {
        // The callback that would lift the block may be lost when the board closes during an
        // animation, so it is lifted here.
        ZVCUIManager.SetScreenInputBlock(false);
        StopAllRoutines();
        (m_coIntro, m_coMoveReq, m_bWaitingMovie, m_bPause) = (null, null, false, false);
        m_bRealSetSectorSets = false;
        StopFilm();
        base.CloseInternal();
        m_ZVCDiveGameHUD.Close();
        m_ZVCDiveGameUnit?.Clear();
        m_Backdrop?.StopRings();
        ZVCPopupDiveEvent.CheckInstanceAndClose();
        ZVCPopupDiveArtifactGet.CheckInstanceAndClose();
        m_ZVCDiveGameSectorSetMgr.StopAni();
        // The camera is shared with other screens, so a movement still under way must not carry on
        // after the board.
        ZVCCamera.StopTrackingCamera();
    }

    protected override void InitUI()
    {
        m_ZVCDiveGameHUD.InitUI(this);
        m_ZVCDiveGameHUD.Object.SetParent(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontCommon)!, keepWorld: false);
        // The start belongs to no column, so its distance and set size are 0 and its place is its
        // own local position. The lambda leaves bByAuto false, which marks the click as the
        // player's.
        m_StartSector.Init(null, sector => OnClickSector(sector));
        m_StartSector.SetUI(new(ZVM_DIVE_SECTOR_TYPE.NDST_SECTOR_START, ZVM_DIVE_EVENT_TYPE.NDET_NONE, 0, 0, 0));
        m_ZVCDiveGameSectorSetMgr.Init(m_ZVM_UI_DIVE_PROCESS_SECTOR_GRID);
        m_SectorLinesFromSelected.Init();
        m_SectorLinesFromMyPos.Init();
        m_SectorLinesFromSelectedMyPos.Init();
        m_Ground.Add(PointerEventKind.PointerClick, _ => OnClickBG());
        m_Ground.Add(PointerEventKind.Drag, OnDragByInstance);
        // An interval of 0 is not taken over: the idle time would exceed it in nearly every frame,
        // and the operator would hardly stop talking.
        if (
            ZVCUINPCBase.GetNPCTemplet(NPC_TYPE.OPERATOR_CHLOE, NPC_ACTION_TYPE.IDLE) is
            { m_ConditionType: NPC_CONDITION.IDLE_TIME, m_ConditionValue: > 0 and var interval }
        )
        {
            m_IdleVoiceInterval = interval;
        }
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        m_ZVCDiveGameSectorSetMgr.Update();
        if (m_ZVCDiveGameUnit is { } unit)
        {
            // Keeps its last value when there is no ship, as it is written only here where one
            // exists.
            m_lastGameUnitPos = unit.Object.LocalPosition;
            m_Backdrop?.Follow(m_lastGameUnitPos);
        }

        Scan();
        SpeakWhenIdle();
    }

    /// <summary>The HUD lies under another canvas, so it does not go by itself.</summary>
    protected override void OnDestroyed() => m_ZVCDiveGameHUD.Object?.Destroy();

    static void Say(NPC_ACTION_TYPE action) => ZVCUINPCBase.PlayVoice(NPC_TYPE.OPERATOR_CHLOE, action);

    void OnClickOkGiveUpINGDive()
    {
        // Closing the options ends the pause, and a dive that runs by itself would go on.
        ClearMoveReqRoutine();
        ZVCUIGameOption.CheckInstanceAndClose();
        ZVCPacketSender.Send_ZVMPacket_DIVE_GIVE_UP_REQ();
    }

    /// <summary>
    /// Halts the ship and the camera's movement together, so that neither arrives without the
    /// other. SpeakWhenIdle does not look at the flag and keeps counting.
    /// </summary>
    void Pause(bool isPaused)
    {
        m_bPause = isPaused;
        m_ZVCDiveGameUnit?.SetPause(isPaused);
        ZVCCamera.GetTrackingPos().SetPause(isPaused);
    }

    void SpeakWhenIdle()
    {
        // A press starts the count again, while a voice merely holds it. With an interval of 10, 6
        // quiet seconds, a voice of 4 seconds and a little more than 4 further quiet seconds bring
        // the next line.
        t_IdleDeltaTime =
            Input.IsAnyPressed ? 0
            : ZVCSoundManager.IsPlayingVoice() ? t_IdleDeltaTime
            : t_IdleDeltaTime + Time.Delta;
        if (t_IdleDeltaTime > m_IdleVoiceInterval)
        {
            t_IdleDeltaTime = 0;
            Say(NPC_ACTION_TYPE.IDLE);
        }
    }
}
