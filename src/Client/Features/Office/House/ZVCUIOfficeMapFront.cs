/*
 * Runs the map of the whole house, for the player or for a host he visits. InitUI builds the
 * minimap as a separate object, and Open, SetMyOfficeData or SetFriendOfficeData then decide whose
 * house it shows. Each sets Visiting first, then the state of the panels, then refreshes the rooms
 * and forces a tab, whose handler picks the current minimap. Since the minimap is not part of this
 * screen's own layout, Hide, UnHide and CloseInternal have to carry it along by hand. Visiting and
 * ReserveScenID are static and outlive the screen.
 */
namespace Veltrane.Client;

/// <summary>
/// The house, open like a doll's house: where people live, or where the company works. One goes into rooms from here, buys them and says
/// who lives where. A host's house is shown in the same way.
/// </summary>
[ScreenLayout("ab_ui_office", "AB_UI_OFFICE_MAP_UI_FRONT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIOfficeMapFront : SingleScreen<ZVCUIOfficeMapFront>
{
    const string MinimapAsset = "AB_UI_OFFICE_MINIMAP";

    /// <summary>
    /// Null before InitUI, after closing, or if its asset could not be loaded, which is why each
    /// use allows for null.
    /// </summary>
    ZVCUIOfficeMinimap? m_ZVCMinimap;
    /// <summary>
    /// The room side or the facility side of m_ZVCMinimap, whichever tab was chosen last; null
    /// until one has been.
    /// </summary>
    IOfficeMinimap? m_currentMinimap;
    MinimapState m_eCurrentMinimapState;
    SectionType m_eCurrentSectionType;

    /// <summary>For those who look at rooms that nobody has opened yet.</summary>
    public bool IgnoreRoomLockState;

    public SceneObject m_objMainUI = null!;
    public SceneObject m_objMemberEditUI = null!;
    public SceneObject m_objVisitorUI = null!;
    public SceneObject m_objRoomRedDot = null!;
    public SceneObject m_objFacilityRedDot = null!;
    public SceneObject m_objDormitoryLock = null!;
    public ZVCUIComToggle m_tglRoom = null!;
    public ZVCUIComToggle m_tglFacility = null!;
    public ZVCUIComStateButton m_csbtnMemberEdit = null!;
    public ZVCUIComStateButton m_csbtnMemberEditDone = null!;
    public List<ZVCUIComMapSectionButton> m_csbtnSectionArray = [];
    public List<ZVCUIComMapSectionButton> m_csbtnVisitorSectionArray = [];
    public ZVCUIOfficeUpsideMenu m_officeUpsideMenu = null!;

    public enum MinimapState
    {
        Main,

        /// <summary>A click on a room tells who lives there.</summary>
        Edit,
        Visit,
    }

    public enum SectionType
    {
        Room,
        Facility,
    }

    /// <summary>A host's house is shown.</summary>
    public static bool Visiting { get; private set; }

    /// <summary>Where the way back leads, until the player leaves the house; home without one.</summary>
    public static ZVM_SCEN_ID ReserveScenID { get; set; } = ZVM_SCEN_ID.NSI_INVALID;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "사옥 미니맵";

    /// <summary>The player's own. During a visit it answers for the host's rooms.</summary>
    public ZVCOfficeData? OfficeData => User?.OfficeData;

    public MinimapState CurrentMinimapState => m_eCurrentMinimapState;

    public SectionType CurrentSectionType => m_eCurrentSectionType;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    static bool IsOfficeOpen => ZVCContentManager.IsContentsUnlocked(ContentsType.OFFICE);

    /// <summary>
    /// Static values survive the screen, so without this a visit or a way back from before would
    /// still hold at the next opening.
    /// </summary>
    [DropsPlayer]
    public static void Forget() => (Visiting, ReserveScenID) = (false, ZVM_SCEN_ID.NSI_INVALID);

    public static ContentsType GetFacilityContentType(ZVMOfficeRoomTemplet.RoomType roomType) =>
        roomType switch
        {
            ZVMOfficeRoomTemplet.RoomType.Lab => ContentsType.BASE_LAB,
            ZVMOfficeRoomTemplet.RoomType.Forge => ContentsType.BASE_FACTORY,
            ZVMOfficeRoomTemplet.RoomType.Hangar => ContentsType.BASE_HANGAR,
            ZVMOfficeRoomTemplet.RoomType.CEO => ContentsType.BASE_PERSONNAL,
            ZVMOfficeRoomTemplet.RoomType.Zevozedadi => ContentsType.ZEVOZ_EDADI,
            _ => ContentsType.None,
        };

    /// <summary>
    /// An ID without a templet gives the plain word "Room" instead of failing.
    /// </summary>
    public static string GetDefaultRoomName(int roomId) =>
        ZVMOfficeRoomTemplet.Find(roomId) is { } room ? ZVCStringTable.GetString(room.Name) : "Room";

    public static string GetSectionName(ZVMOfficeSectionTemplet section) => ZVCStringTable.GetString(section.SectionName);

    public IOfficeMinimap? GetCurrentMinimap() => m_currentMinimap;

    /// <summary>
    /// Without a user or office data nothing is opened at all. Otherwise the content is filled
    /// before UIOpened shows it.
    /// </summary>
    public void Open()
    {
        if (User is not { OfficeData: { } office })
        {
            return;
        }

        if (office.IsVisiting)
        {
            SetFriendOfficeData();
        }
        else
        {
            // An ordinary opening starts on the facilities, even if the dormitory is unlocked.
            ShowOwn(toRooms: false);
        }

        UIOpened();
        // The house was made while the camera still stood where the last scene had left it.
        OnScreenResolutionChanged();
    }

    /// <param name="reservationRoomTemplet">Where the player came for.</param>
    public void SetMyOfficeData(ZVMOfficeRoomTemplet? reservationRoomTemplet)
    {
        // Has to come first: until the host is dropped, OfficeData answers for his rooms, and
        // ShowOwn would draw those.
        OfficeData?.ResetFriendUId();
        // No templet or a dormitory room leads to the rooms; a facility, or an office that is
        // still locked, leads to the facilities.
        ShowOwn(toRooms: reservationRoomTemplet is not { IsFacility: true } && IsOfficeOpen);
    }

    public void SetFriendOfficeData()
    {
        // Set before the tab is chosen. Otherwise OnToggleRoom would turn away a player whose own
        // office is locked, and the floor buttons would be filled as if they were his.
        Visiting = true;
        SetMinimapState(MinimapState.Visit);
        m_ZVCMinimap?.m_ZVCUIMinimapRoom.UpdateRoomStateAll();
        Choose(m_tglRoom);
        m_officeUpsideMenu.SetRedDotNotify();
    }

    /// <summary>Off while the panel with a room's members stands over it.</summary>
    public void ShowMemberEditUI(bool value) => m_objMemberEditUI.SetActive(value && m_eCurrentMinimapState == MinimapState.Edit);

    /// <summary>
    /// Fills the buttons again first, so the floor no longer looks locked when the map scrolls to
    /// it.
    /// </summary>
    public void UpdateSectionLockState(int sectionId)
    {
        SetSectionButtonInfo(m_eCurrentSectionType);
        MoveScrollToSection(sectionId);
    }

    /// <summary>Called when a craft has begun or ended.</summary>
    public void UpdateFactoryState()
    {
        // The forge tile exists only on the facility side, so it is redrawn only while that side
        // is current. The dot on the tab is renewed either way.
        if (m_eCurrentSectionType == SectionType.Facility)
        {
            m_currentMinimap?.UpdateRoomState(ZVMOfficeRoomTemplet.RoomType.Forge);
        }

        m_objFacilityRedDot.SetActive(m_ZVCMinimap?.m_ZVCUIMinimapFacility.IsRedDotOn() == true);
    }

    public override void Hide()
    {
        base.Hide();
        // The minimap hangs under another base rect and would stay visible if only this screen
        // were hidden.
        m_ZVCMinimap?.SetAcive(false);
    }

    public override void UnHide()
    {
        base.UnHide();
        m_ZVCMinimap?.Object.ShowAgain();
        m_ZVCMinimap?.SetAcive(true);
        // A room may have been furnished or emptied.
        m_ZVCMinimap?.m_ZVCUIMinimapRoom.UpdateRoomStateAll();
        m_currentMinimap?.UpdateCameraPosition();
        ShowTabDots();
        m_officeUpsideMenu.SetRedDotNotify();
        // Changes of resolution are skipped while the minimap is inactive, so they are caught up
        // with here, after it has been switched on.
        OnScreenResolutionChanged();
    }

    /// <summary>Also when a craft is finished.</summary>
    public override void OnPeriodChange()
    {
        // The tiles come first, because ShowTabDots asks the map whether any dot is on.
        m_ZVCMinimap?.m_ZVCUIMinimapFacility.UpdateRedDotAll();
        ShowTabDots();
    }

    public override void OnScreenResolutionChanged()
    {
        base.OnScreenResolutionChanged();
        // The camera may belong to the room that stands over the map.
        if (m_ZVCMinimap is { Object.ActiveSelf: true } minimap)
        {
            // The bounds are worked out before the camera is placed, as they limit where it may
            // stand.
            minimap.CalcCamMoveBoundRect();
            m_currentMinimap?.UpdateCameraPosition();
        }
    }

    /// <summary>
    /// While members are being edited, the first press only returns to the rooms; the next one
    /// leaves the house.
    /// </summary>
    public override void OnBackButton()
    {
        if (m_eCurrentMinimapState == MinimapState.Edit)
        {
            SetMinimapState(MinimapState.Main);
            return;
        }

        base.OnBackButton();
        var target = ReserveScenID == ZVM_SCEN_ID.NSI_INVALID ? ZVM_SCEN_ID.NSI_HOME : ReserveScenID;
        ZVCScenManager.GetScenManager()?.ScenChangeFade(target);
    }

    /// <summary>
    /// Uses up the key and goes to the other side, which also ends the editing of members, since
    /// SelectTab returns to Main. A visit has only the rooms, so the key is left to others.
    /// </summary>
    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        if (hotkey != HotkeyEventType.NextTab || Visiting)
        {
            return false;
        }

        SelectTab(m_eCurrentSectionType == SectionType.Facility ? m_tglRoom : m_tglFacility);
        return true;
    }

    /// <summary>
    /// Release runs while the minimap still exists, and the host is dropped so that OfficeData
    /// answers for the player again. The fields are cleared at the end, which turns later calls
    /// through them into nothing.
    /// </summary>
    public override void CloseInternal()
    {
        base.CloseInternal();
        m_ZVCMinimap?.Release();
        OfficeData?.ResetFriendUId();
        Visiting = false;
        m_ZVCMinimap?.Object.Destroy();
        (m_ZVCMinimap, m_currentMinimap) = (null, null);
    }

    protected override void InitUI()
    {
        // The map goes under a lower rect than this screen's own, so the buttons stay above it.
        var low = ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontCommonLow);
        m_ZVCMinimap = ZVCResourceUtility
            .GetOrLoadAssetResource<Layout>("ab_ui_office", MinimapAsset)
            ?.Create(low)
            .GetComponent<ZVCUIOfficeMinimap>();
        m_ZVCMinimap?.Init();
        m_officeUpsideMenu.Init();
        m_tglRoom.SetbReverseSeqCallbackCall(true);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglRoom, OnToggleRoom);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglFacility, OnToggleFacility);
        ZVCUtil.SetHotkey(m_tglRoom, HotkeyEventType.NextTab);
        ZVCUtil.SetHotkey(m_tglFacility, HotkeyEventType.NextTab);
        ZVCUtil.SetButtonClickDelegate(m_csbtnMemberEdit, () => SetMinimapState(MinimapState.Edit));
        ZVCUtil.SetButtonClickDelegate(m_csbtnMemberEditDone, () => SetMinimapState(MinimapState.Main));
        ZVCUtil.SetScrollHotKey(m_ZVCMinimap?.m_ZVCUIMinimapRoom.m_scrollRectMapRoom, this);
        ZVCUtil.SetScrollHotKey(m_ZVCMinimap?.m_ZVCUIMinimapFacility.m_scrollRectMapRoom, this);
        m_objRoomRedDot.Hide();
        m_objFacilityRedDot.Hide();
        // Kept off until a tab is chosen; Show switches it on.
        m_ZVCMinimap?.SetAcive(false);
    }

    /// <summary>
    /// Visiting is cleared before the rest, because the toggle handlers, the floor buttons and the
    /// dots all read it.
    /// </summary>
    void ShowOwn(bool toRooms)
    {
        Visiting = false;
        SetMinimapState(MinimapState.Main);
        m_ZVCMinimap?.m_ZVCUIMinimapFacility.UpdateRoomStateAll();
        m_ZVCMinimap?.m_ZVCUIMinimapRoom.UpdateRoomStateAll();
        m_objDormitoryLock.SetActive(!IsOfficeOpen);
        Choose(toRooms ? m_tglRoom : m_tglFacility);
        ShowTabDots();
        m_officeUpsideMenu.SetRedDotNotify();
    }

    /// <summary>
    /// During a visit both stay off, since a dot calls for something only the owner can do.
    /// </summary>
    void ShowTabDots()
    {
        m_objRoomRedDot.SetActive(!Visiting && m_ZVCMinimap?.m_ZVCUIMinimapRoom.IsRedDotOn() == true);
        m_objFacilityRedDot.SetActive(!Visiting && m_ZVCMinimap?.m_ZVCUIMinimapFacility.IsRedDotOn() == true);
    }

    /// <summary>
    /// Exactly one of the three panels is on afterwards. The room effects are renewed last, once
    /// the new state can be read.
    /// </summary>
    void SetMinimapState(MinimapState state)
    {
        m_eCurrentMinimapState = state;
        m_objVisitorUI.SetActive(state == MinimapState.Visit);
        m_objMainUI.SetActive(state == MinimapState.Main);
        m_objMemberEditUI.SetActive(state == MinimapState.Edit);
        m_ZVCMinimap?.m_ZVCUIMinimapRoom.UpdateRoomFxAll();
    }
}
