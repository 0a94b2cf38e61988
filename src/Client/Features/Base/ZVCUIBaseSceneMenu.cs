using System.Numerics;
using static Veltrane.Client.ZVC_SCEN_BASE;

namespace Veltrane.Client;

/// <summary>The headquarters: a hall and four facilities, each with its people and its doors. The scene opens what lies behind a door.</summary>
[ScreenLayout("ab_ui_nuf_base", "ZVM_UI_BASE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIBaseSceneMenu : SingleScreen<ZVCUIBaseSceneMenu>
{
    /// <summary>Seconds.</summary>
    const float MENU_CHANGE_ANIMATE_TIME = 0.3f;

    /// <summary>How far the room moves for each unit that the camera drifts or is dragged.</summary>
    const float Parallax = -0.3f;

    BaseSceneMenuType m_CurMenu;

    /// <summary>The hall is going dark, on the way home.</summary>
    bool bTransition;
    Action<eUIOpenReserve>? m_ReceiveUILoad;

    /// <summary>The player only passes through, and nobody greets him.</summary>
    bool m_IsShortCutOpen;

    public List<BaseSceneMenuBtn> m_BaseScenMenuBtn = [];
    public Image m_srScenBG = null!;
    public ZVCUIComToggleGroup m_MenuBtnToggleGroup = null!;
    public Animator m_Ani_LeftMenu = null!;
    public Label BaseTitle = null!;
    public Label BaseTitleEng = null!;
    public Label m_txtZVM_UI_BASE_LEFT_detail = null!;
    public ZVCUINPCProfessorDurovi m_Professor = null!;

    // These doors are the office's too.
    public BaseSceneMenuSubBtn m_btnUpgrade = null!;
    public BaseSceneMenuSubBtn m_btnRearm = null!;
    public BaseSceneMenuSubBtn m_btnExtract = null!;
    public BaseSceneMenuSubBtn m_btnJukebox = null!;

    public enum BaseSceneMenuType
    {
        None = -1,
        Base,
        Lab,
        Factory,
        Hangar,
        Personnel,
    }

    public override string MenuName => ZVCUtilString.GetBaseMenuName(m_CurMenu);

    List<BaseSceneMenuSubBtn> Doors => field ??= Object.GetComponentsBelow<BaseSceneMenuSubBtn>(withInactive: true);

    /// <param name="BeginUILoading">Reserves the screen behind a door.</param>
    public void Init(Action<eUIOpenReserve> BeginUILoading) => m_ReceiveUILoad = BeginUILoading;

    public void Open(bool bShortCutOpen)
    {
        m_IsShortCutOpen = bShortCutOpen;
        bTransition = false;
        Object.Show();
        ShowMenu();
        UIOpened();
        m_IsShortCutOpen = false;
        NotifyCheck();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.Base);
    }

    public override void Hide()
    {
        base.Hide();
        CancelCalls();
    }

    public override void UnHide()
    {
        base.UnHide();
        (m_IsShortCutOpen, bTransition) = (true, false);
        ShowMenu();
        m_IsShortCutOpen = false;
        NotifyCheck();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.Base);
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        CancelCalls();
        m_CurMenu = BaseSceneMenuType.Base;
        ZVCSoundManager.StopAllSound(SOUND_TRACK.VOICE);
    }

    public override void OnBackButton()
    {
        if (m_CurMenu != BaseSceneMenuType.Base)
        {
            ChangeMenu(BaseSceneMenuType.Base, bReturnIfSameMenu: false);
        }
        else if (!bTransition)
        {
            bTransition = true;
            m_Ani_LeftMenu.SetTrigger("Outro");
            RoomOf(m_CurMenu)?.people.GetComponent<Animator>()?.SetTrigger("Outro");
            CallLater(static () => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, false), MENU_CHANGE_ANIMATE_TIME);
        }
    }

    protected override void InitUI()
    {
        foreach (var room in m_BaseScenMenuBtn)
        {
            room.toggle?.m_tgl.m_bGetCallbackWhileLocked = true;
            ZVCUtil.SetToggleValueChangedDelegate(room.toggle?.m_tgl, _ => ChangeMenu(room.Type, bReturnIfSameMenu: false));
        }

        Doors.ForEach(door => door.Bind(() => m_ReceiveUILoad?.Invoke(door.Type)));
        m_btnUpgrade.Bind(static () => ZVCUIForgeUpgrade.Instance?.Open());
        m_btnRearm.Bind(static () => ZVCUIRearmament.Instance?.Open(ZVCUIRearmament.REARM_TYPE.RT_LIST));
        m_btnExtract.Bind(static () => ZVCUIRearmament.Instance?.Open(ZVCUIRearmament.REARM_TYPE.RT_EXTRACT));
        m_btnJukebox.Bind(static () => ZVCUIJukeBox.Instance?.Open(bLobbyMusicSelectMode: false));
        m_srScenBG.Object.AddComponent<PointerTriggers>().Add(PointerEventKind.Drag, ZVCSystemEvent.UI_SCEN_BG_DRAG);
    }

    protected override void OnFrame() =>
        m_srScenBG.Object.AnchoredPosition = new Vector2(ZVCCamera.GetPosNowX(), ZVCCamera.GetPosNowY()) * Parallax;
}
