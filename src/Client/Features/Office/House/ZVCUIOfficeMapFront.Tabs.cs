/*
 * Switches between the rooms and the facilities and keeps the floor buttons in step. Choosing a
 * tab fires its toggle handler, which calls Show; that sets the current type and minimap and then
 * fills one button for each floor. Fill, the red dots and the click handler share the test in
 * IsUnlocked, or the parts of it, and they take other paths while Visiting is true. A press on an
 * open floor scrolls to it, while a closed one gives a reason or offers the purchase.
 */
namespace Veltrane.Client;

// The two sides of the house, and the buttons of their floors.
public sealed partial class ZVCUIOfficeMapFront
{
    /// <summary>Returns from the choice of a room's members to the rooms.</summary>
    public void SelectRoomTab() => SelectTab(m_tglRoom);

    public void SelectFacilityTab() => SelectTab(m_tglFacility);

    /// <summary>A floor could be bought now.</summary>
    public bool IsDormSectionRedDotOn() =>
        !Visiting
        && Sections(SectionType.Room)
            .Any(section => OfficeData is { } office && section.IsWithinReachOf(User) && !office.IsOpenedSection(section.SectionId));

    /// <summary>
    /// Goes by the lock that Fill last put on each button, so the buttons have to be filled before
    /// this is called.
    /// </summary>
    public void LockRoomsInSection()
    {
        foreach (var button in m_csbtnSectionArray.Where(static button => button.IsLocked))
        {
            m_currentMinimap?.LockRoomsInSection(button.m_iSectionId);
        }
    }

    /// <summary>
    /// Sorted by ID, so the first button always stands for the lowest floor ID of its side.
    /// </summary>
    static IEnumerable<ZVMOfficeSectionTemplet> Sections(SectionType type) =>
        ZVMTempletContainer<ZVMOfficeSectionTemplet>
            .Values.Where(section => section.IsFacility == (type == SectionType.Facility))
            .OrderBy(static section => section.SectionId);

    /// <summary>Its handler runs even if it was chosen before.</summary>
    static void Choose(ZVCUIComToggle tab)
    {
        tab.Select(false, bForce: true);
        tab.Select(true);
    }

    void SelectTab(ZVCUIComToggle tab)
    {
        // A visit keeps its own state, as Main would bring up the player's own controls over the
        // host's house.
        if (!Visiting)
        {
            SetMinimapState(MinimapState.Main);
        }

        Choose(tab);
    }

    void OnToggleRoom(bool value)
    {
        // A switch of tabs also reports the one that went off; only the one that came on matters.
        if (!value)
        {
            return;
        }

        // A host may live in his house long before the player has one.
        if (!Visiting && !IsOfficeOpen)
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.OFFICE);
            // Forced, so that the facilities are shown again even if their toggle already counts
            // as chosen. The return keeps the rooms from being shown after that.
            m_tglFacility.Select(true, bForce: true);
            return;
        }

        Show(SectionType.Room, m_ZVCMinimap?.m_ZVCUIMinimapRoom, ZVCUIOfficeUpsideMenu.MenuState.MinimapRoom, TutorialPoint.OfficeMiniMap);
    }

    void OnToggleFacility(bool value)
    {
        if (value)
        {
            Show(
                SectionType.Facility,
                m_ZVCMinimap?.m_ZVCUIMinimapFacility,
                ZVCUIOfficeUpsideMenu.MenuState.MinimapFacility,
                TutorialPoint.OfficeBaseMiniMap
            );
        }
    }

    /// <summary>
    /// The minimap is set before anything can scroll, because MoveScrollToSection works on the
    /// current one. The lesson comes last, when the map, the buttons and the bar are in place.
    /// </summary>
    void Show(SectionType type, IOfficeMinimap? minimap, ZVCUIOfficeUpsideMenu.MenuState bar, TutorialPoint lesson)
    {
        m_eCurrentSectionType = type;
        m_currentMinimap = minimap;
        m_ZVCMinimap?.SetActiveRoom(type == SectionType.Room);
        m_ZVCMinimap?.SetAcive(true);
        m_csbtnMemberEdit.Object.SetActive(type == SectionType.Room);
        SetSectionButtonInfo(type);
        m_officeUpsideMenu.SetState(bar, null);
        ZVCTutorialManager.TutorialRequired(lesson);
    }

    /// <summary>
    /// With 5 buttons and 3 floors, the last two buttons are hidden. A floor beyond the last button
    /// would get none, so the layout needs enough of them.
    /// </summary>
    void SetSectionButtonInfo(SectionType type)
    {
        List<ZVMOfficeSectionTemplet> sections = [.. Sections(type)];
        var buttons = Visiting ? m_csbtnVisitorSectionArray : m_csbtnSectionArray;
        for (var i = 0; i < buttons.Count; i++)
        {
            buttons[i].Object.SetActive(i < sections.Count);
            if (i < sections.Count)
            {
                Fill(buttons[i], sections[i]);
            }
        }
    }

    void Fill(ZVCUIComMapSectionButton button, ZVMOfficeSectionTemplet section)
    {
        button.m_lbNormalText.Text = button.m_lbLockText.Text = GetSectionName(section);
        // A host's floor shows no price or condition; a floor within reach shows its price, and
        // any other shows what it still waits for.
        button.m_lbCondition.Text =
            Visiting ? ZVCStringTable.GetString("SI_OFFICE_DARK_ROOM")
            : section.IsWithinReachOf(User) ? section.PriceText
            : section.ConditionText;
        // The lock has to be set before the red dot, which reads IsLocked from the button.
        button.SetLock(section.SectionId, !IsUnlocked(section));
        // Lit only for a dormitory floor of the player's own that is closed but could be bought
        // now.
        button.SetRedDot(!Visiting && !section.IsFacility && button.IsLocked && IsOfficeOpen && section.IsWithinReachOf(User));
        ZVCUtil.SetButtonClickDelegate(button.m_csbtnButton, () => OnBtnArea(section));
    }

    /// <summary>
    /// A host's floor is open if he has opened it. A facility floor is open as soon as one of its
    /// rooms has its content unlocked. The player's own dormitory floor needs the office content,
    /// the purchase and its condition all at once.
    /// </summary>
    bool IsUnlocked(ZVMOfficeSectionTemplet section) =>
        Visiting ? OfficeData?.IsOpenedSection(section.SectionId) == true
        : section.IsFacility
            ? section.Rooms.Values.Any(static room => ZVCContentManager.IsContentsUnlocked(GetFacilityContentType(room.Type)))
        : IsOfficeOpen && OfficeData?.IsOpenedSection(section.SectionId) == true && section.IsWithinReachOf(User);

    /// <summary>
    /// The state is tested again at the press, so a button filled some time ago still acts on what
    /// is true now.
    /// </summary>
    void OnBtnArea(ZVMOfficeSectionTemplet section)
    {
        if (IsUnlocked(section))
        {
            MoveScrollToSection(section.SectionId);
        }
        else if (Visiting)
        {
            return;
        }
        else if (section.IsFacility || !IsOfficeOpen)
        {
            // A facility floor must hold at least one room, as the first one gives the content
            // named in the message.
            ZVCContentManager.ShowLockedMessagePopup(
                section.IsFacility ? GetFacilityContentType(section.Rooms.Values.First().Type) : ContentsType.OFFICE
            );
        }
        else if (!section.IsWithinReachOf(User))
        {
            ZVCPopupMessageManager.AddPopupMessage(section.ConditionText);
        }
        else
        {
            // What is left is a floor of the player's own that is within reach but not bought. The
            // request is sent only after the player agrees, and nothing is opened here.
            section.AskToBuy(
                ZVCStringTable.GetString("SI_DP_OFFICE_PURCHASE_SECTION", GetSectionName(section)),
                () => ZVCPacketSender.Send_ZVMPacket_OFFICE_OPEN_SECTION_REQ(section.SectionId)
            );
        }
    }
}
