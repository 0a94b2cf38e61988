/*
 * Shows one room at full size and routes the player's input by m_eMode. InitUI binds the buttons
 * and prepares the building, the facility buttons and the upper menu, so it has to run before any
 * of them is used. What is on show is either a room that m_currentRoom describes or a facility in
 * m_ZVCUIOfficeFacility, and the camera and the alarms look at the latter to tell which.
 * OnBackButton walks back one mode at a time and closes the screen only when no inner mode is
 * left. UpdateAlarm is the common path by which changes of units, prices or visibility reach the
 * red dots.
 */
namespace Veltrane.Client;

/// <summary>One room of the headquarters at a time: one that people live in, the player's own or a host's, or a facility.</summary>
[ScreenLayout("ab_ui_office", "AB_UI_OFFICE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIOffice : SingleScreen<ZVCUIOffice>
{
    const string PartyTag = "OFFICE_PARTY";

    ZVMOfficeRoomTemplet? m_currentRoomTemplet;

    /// <summary>None in a facility.</summary>
    ZVCOfficeRoomData? m_currentRoom;

    /// <summary>
    /// Null while a room to live in is shown. OnScreenResolutionChanged aims the camera at the
    /// building in that case.
    /// </summary>
    ZVCOfficeFacility? m_ZVCUIOfficeFacility;
    Mode m_eMode;

    /// <summary>Friends who have come to the lounge.</summary>
    List<ZVMUserProfileData> m_lstVisitor = [];

    public ZVCOfficeBuilding m_OfficeBuilding = null!;
    public ZVCUIOfficeUpsideMenu m_uiOfficeUpsideMenu = null!;
    public ZVCUIComStateButton m_csbtnMinimap = null!;
    public SceneObject m_objNormalMode = null!;
    public SceneObject m_objNormalButtons = null!;
    public ZVCUIComStateButton m_csbtnShop = null!;
    public ZVCUIComStateButton m_csbtnEditMode = null!;
    public ZVCUIComStateButton m_csbtnWarehouse = null!;
    public ZVCUIComStateButton m_csbtnDeployUnit = null!;
    public ZVCUIComStateButton m_csbtnCommunity = null!;
    public SceneObject m_objCommunityReddot = null!;
    public ZVCUIComStateButton m_csbtnParty = null!;
    public SceneObject m_objVisitButtons = null!;
    public ZVCUIComStateButton m_csbtnToMyOffice = null!;
    public ZVCUIComStateButton m_csbtnRandomVisit = null!;
    public ZVCUIComStateButton m_csbtnSendBizCard = null!;
    public Label m_lbSendBizCardCount = null!;
    public ZVCUIComOfficeEnvScore m_comEnvScore = null!;

    /// <summary>Holds those who stand beside the room.</summary>
    public SceneObject m_rtNPCRoot = null!;

    public ZVCUIOfficeFacilityButtons m_UIOfficeFacilityButtons = null!;
    public List<NPCInfo> m_lstNPCInfo = [];
    public ZVCUIComStateButton m_csbtnHideMenu = null!;
    public ZVCUIComStateButton m_csbtnUnhideMenu = null!;
    public SceneObject m_objHideMenu = null!;

    /// <summary>
    /// CanPlayInteraction and OnBackButton both depend on these, so a new mode needs a decision in
    /// each; without a case of its own, the back button closes the screen from it.
    /// </summary>
    public enum Mode
    {
        Normal,
        Edit,

        /// <summary>A new piece is being placed.</summary>
        EditAdd,

        /// <summary>A piece that stood in the room is being moved.</summary>
        EditMove,
        Facility,

        /// <summary>Nothing but the room.</summary>
        Hide,
        Visit,
        Preview,
    }

    /// <summary>
    /// The screen has a bar of its own in m_uiOfficeUpsideMenu, so the common one is turned off.
    /// </summary>
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "사옥";

    /// <summary>
    /// Also 0 in a facility, so 0 does not mean that nothing is shown.
    /// </summary>
    public int RoomID => m_currentRoom?.ID ?? 0;

    /// <summary>
    /// IsVisiting takes a positive owner for a host. A facility has no room data, gives 0 here and
    /// so never counts as a visit.
    /// </summary>
    public long CurrentVisitUID => m_currentRoom?.m_OwnerUID ?? 0;

    public bool IsVisiting => CurrentVisitUID > 0;

    public ZVCUIOfficeFacilityButtons OfficeFacilityInterfaces => m_UIOfficeFacilityButtons;

    /// <summary>Nobody sits down while the room is being furnished.</summary>
    public bool CanPlayInteraction => !IsEditing(m_eMode);

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <summary>
    /// CleanUp is called from here and from OnCloseInstance, so it must bear running a second time
    /// on a room that is already cleared.
    /// </summary>
    public override void CloseInternal()
    {
        base.CloseInternal();
        ZVCSoundManager.PlayScenMusic();
        CleanUp();
    }

    public override void OnCloseInstance() => CleanUp();

    /// <summary>
    /// Another screen may have played its own music or changed what the dots depend on while this
    /// one was covered.
    /// </summary>
    public override void UnHide()
    {
        base.UnHide();
        PlayRoomMusic();
        UpdateAlarm();
    }

    public override void RefreshPrices() => UpdateAlarm();

    /// <summary>
    /// The dots are worked out again for each kind of change, but the building hears only of
    /// updates to a unit, since those can alter someone who stands in the room.
    /// </summary>
    public override void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData)
    {
        UpdateAlarm();
        if (eEventType == ZVMUserData.eChangeNotifyType.Update)
        {
            m_OfficeBuilding.OnUnitUpdated(unitData);
        }
    }

    /// <summary>
    /// The framing depends on the size of the screen, so the camera is aimed again at whichever of
    /// the two is shown.
    /// </summary>
    public override void OnScreenResolutionChanged()
    {
        base.OnScreenResolutionChanged();
        if (m_ZVCUIOfficeFacility is { } facility)
        {
            PointCamera(facility);
        }
        else
        {
            PointCamera(m_OfficeBuilding);
        }
    }

    /// <summary>
    /// Only Normal and Visit react; in a facility or while furnishing, the keys do nothing here.
    /// The result is false even after a move to the next room, so the caller is never told that the
    /// key was used up.
    /// </summary>
    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        if (m_eMode is Mode.Normal or Mode.Visit)
        {
            if (hotkey == HotkeyEventType.NextTab)
            {
                m_uiOfficeUpsideMenu.OnBtnRightMove();
            }
            else if (hotkey == HotkeyEventType.ShowHotkey)
            {
                ZVCUIComHotkeyDisplay.OpenInstance(m_uiOfficeUpsideMenu.m_RoomInfoBg, HotkeyEventType.NextTab);
            }
        }

        return false;
    }

    /// <summary>
    /// From EditMove, the first press leads to Edit, the second to Normal and the third closes the
    /// screen.
    /// </summary>
    public override void OnBackButton()
    {
        switch (m_eMode)
        {
            case Mode.Edit:
                ChangeMode(Mode.Normal);
                break;
            case Mode.EditAdd or Mode.EditMove:
                ChangeMode(Mode.Edit);
                break;
            case Mode.Hide:
                HideUI(false);
                break;
            case Mode.Preview:
                CancelPreview();
                break;
            // Normal, Facility and Visit end up here.
            default:
                Close();
                break;
        }
    }

    public void UpdateAlarm()
    {
        CheckCommunityReddot();
        m_ZVCUIOfficeFacility?.UpdateAlarm();
        m_UIOfficeFacilityButtons.UpdateAlarm();
    }

    /// <summary>Called when a craft has begun, ended or been collected.</summary>
    public void UpdateForgeSlot(int index) => (m_ZVCUIOfficeFacility as ZVCOfficeFacilityForge)?.UpdateSlot(index);

    protected override void InitUI()
    {
        ZVCUtil.SetButtonClickDelegate(m_csbtnMinimap, Close);
        ZVCUtil.SetButtonClickDelegate(
            m_csbtnShop,
            static () => ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP, "TAB_EXCHANGE_OFFICE")
        );
        ZVCUtil.SetButtonClickDelegate(m_csbtnEditMode, OnBtnEditMode);
        ZVCUtil.SetButtonClickDelegate(m_csbtnWarehouse, OnBtnWarehouse);
        ZVCUtil.SetButtonClickDelegate(m_csbtnDeployUnit, OnBtnDiployUnit);
        ZVCUtil.SetButtonClickDelegate(m_csbtnCommunity, OnBtnCommunity);
        // A press on the locked button still reaches OnBtnParty, which therefore has to deal with
        // the locked case itself.
        m_csbtnParty.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetButtonClickDelegate(m_csbtnParty, OnBtnParty);
        ZVCUtil.SetButtonClickDelegate(m_csbtnToMyOffice, OnBtnToMyOffice);
        ZVCUtil.SetButtonClickDelegate(m_csbtnRandomVisit, ZVCPacketSender.Send_ZVMPacket_OFFICE_RANDOM_VISIT_REQ);
        ZVCUtil.SetButtonClickDelegate(m_csbtnSendBizCard, OnBtnSendBizCard);
        m_csbtnSendBizCard.m_bGetCallbackWhileLocked = true;
        // Hiding goes through ChangeMode, but the way out is HideUI(false), both from the button
        // below and from the back button.
        ZVCUtil.SetButtonClickDelegate(m_csbtnHideMenu, () => ChangeMode(Mode.Hide));
        ZVCUtil.SetButtonClickDelegate(m_csbtnUnhideMenu, () => HideUI(false));
        m_OfficeBuilding.Init(OnSelectFuniture);
        // The building stays out of sight until a room is opened.
        m_OfficeBuilding.Object.Hide();
        m_UIOfficeFacilityButtons.Init();
        m_uiOfficeUpsideMenu.Init();
        InitDecoration();
    }
}
