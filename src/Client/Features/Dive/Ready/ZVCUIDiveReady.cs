/*
 * Lists the dives, or shows the single event dive of a city, and keeps which one is selected. Open
 * sets the mode and the reset date, then AutoSelect picks a dive, shows the cells and scrolls to
 * it; a click on a cell goes through OnSelectedDiveReadySlot. GetSelectedDiveTemplet turns
 * m_SelectedIndex and m_eventDiveTemplet into a dive, and the code for squads and costs relies on
 * it. Open needs the list and the cells that InitUI builds.
 */
namespace Veltrane.Client;

/// <summary>The choice of a dive and of the squads for it: from all depths, or for the one dive that a city has found.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_DIVE", "NUF_DIVE_READY_PREFAB", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIDiveReady : SingleScreen<ZVCUIDiveReady>
{
    const int NoDive = -1;
    const float SecondsToSelected = 1;

    /// <summary>
    /// A place in m_lstDiveTemplet, not an IndexID. For an event dive it is 0, as the list then has
    /// one cell.
    /// </summary>
    int m_SelectedIndex = NoDive;

    /// <summary>0 for the list of all dives.</summary>
    int m_cityID;
    ZVMDiveTemplet? m_eventDiveTemplet;
    IReadOnlyList<ZVMDiveTemplet> m_lstDiveTemplet = [];
    CellPool<ZVCUIDiveReadySlot> cells = null!;

    public LoopingList m_LoopScrollRect = null!;
    public ZVCUIDiveReadySlot m_pfbSlot = null!;
    public ZVCUINPCOperatorChloe m_UINPCOperatorChloe = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_DIVE_READY;

    public override IReadOnlyList<int> UpsideMenuShowResourceList =>
        [ZVMMain.IMI_INFORMATION, ZVMMain.IMI_CREDIT, ZVMMain.IMI_ZERODUZE, ZVMMain.IMI_QUARTZ];

    public override string GuideTempletID => "ARTICLE_DIVE_INFO";

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <param name="cityID">Of the city that has found the event dive; both are 0 for the list.</param>
    /// <param name="resetTicketChargeDate">UTC.</param>
    public void Open(int cityID, int eventDiveID, DateTime resetTicketChargeDate)
    {
        m_DiveResetTicketChargeDate = resetTicketChargeDate;
        Object.Show();
        (m_cityID, m_eventDiveTemplet) = cityID > 0 && eventDiveID > 0 ? (cityID, ZVMDiveTemplet.Find(eventDiveID)) : (0, null);
        m_objJumpToggle.SetActive(ZVMOpenTagManager.IsOpened("DIVE_SKIP"));
        m_objJumpPopup.Hide();
        m_SelectedIndex = NoDive;
        CloseDiveInfo();
        UpdateDiveResetUI();
        UIOpened();
        AutoSelect();
        m_UINPCOperatorChloe.PlayAni(
            NPC_ACTION_TYPE.START,
            bMute: ZVCTutorialManager.TutorialRequired(TutorialPoint.DiveReady) != TutorialStep.None
        );
    }

    public void Refresh()
    {
        m_LoopScrollRect.Refresh();
        UpdateDiveInfo();
    }

    public override void UnHide()
    {
        base.UnHide();
        // Squads may have changed while the screen was hidden, so those that can no longer go are
        // dropped before the redraw.
        if (GetSelectedDiveTemplet() is not null && User is { } user)
        {
            m_lstSelectedDeckIndex.RemoveAll(deck => ZVMMain.IsValidDeck(user.m_ArmyData, deck) != ZVM_ERROR_CODE.NEC_OK);
            UpdateDiveInfo();
        }
    }

    public override void CloseInternal()
    {
        ZVCSoundManager.StopAllSound(SOUND_TRACK.VOICE);
        base.CloseInternal();
    }

    public override void OnBackButton() => ModeDoor.Leave(DiveWays.ToWorldMap);

    public void OnRecv(ZVMPacket_DIVE_RESET_ACK _)
    {
        // The handler has emptied the clear records by now, so the descent starts at the first
        // dive.
        m_SelectedIndex = 0;
        m_LoopScrollRect.JumpTo(0);
        OpenDiveInfo();
        UpdateDiveResetUI();
    }

    public void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket)
    {
        if (ZVMDiveTemplet.Find(sPacket.stageID) is not { } expired)
        {
            return;
        }

        // An expired event dive leads back to the world map. A normal one just loses its
        // selection, if it had it.
        if (expired.IsEventDive)
        {
            DiveWays.ToWorldMap();
        }
        else if (GetSelectedDiveTemplet() == expired)
        {
            m_SelectedIndex = NoDive;
            CloseDiveInfo();
        }

        m_LoopScrollRect.Refresh();
    }

    protected override void InitUI()
    {
        // Places in this list are the cell indexes. Dives whose tag is off are left out, so a
        // place here can differ from the one that ZVCDiveManager counts.
        m_lstDiveTemplet = [.. ZVCDiveManager.SortedTemplates.Where(static dive => !dive.IsEventDive && dive.EnableByTag)];
        cells = new(m_LoopScrollRect, m_pfbSlot, FillSlot, slot => slot.Init(OnSelectedDiveReadySlot));
        m_LoopScrollRect.PrepareCells();
        InitInfo();
        InitJump();
        ZVCUtil.SetBindFunction(m_csbtnReset, OnClickDiveReset);
        m_UINPCOperatorChloe.Init(bUseIdleAnimation: false);
    }

    protected override void OnFrame()
    {
        if (Time.Now > m_fPrevUpdateTime + 1)
        {
            m_fPrevUpdateTime = Time.Now;
            UpdateDiveResetUIOnlyTime();
        }
    }

    /// <summary>
    /// A negative index means no selection, also for an event dive. A place past the end of the
    /// list gives null.
    /// </summary>
    ZVMDiveTemplet? GetSelectedDiveTemplet() =>
        m_SelectedIndex < 0 ? null : m_eventDiveTemplet ?? m_lstDiveTemplet.ElementAtOrDefault(m_SelectedIndex);

    /// <summary>What is selected is under way already.</summary>
    bool CheckSameSelectedAndOnGoing() => GetSelectedDiveTemplet() is { } dive && ZVCUIDiveReadySlot.IsUnderWay(dive, m_cityID);

    /// <summary>
    /// True when there is a run and a selection and the two differ. An event dive of the same stage
    /// but from another city counts as different.
    /// </summary>
    bool CheckDiffSelectedAndOnGoingExist() =>
        User?.m_DiveGameData?.Floor?.Templet is not null && GetSelectedDiveTemplet() is not null && !CheckSameSelectedAndOnGoing();

    void FillSlot(ZVCUIDiveReadySlot slot, int index)
    {
        slot.SetUI(index, m_eventDiveTemplet ?? m_lstDiveTemplet.ElementAtOrDefault(index), m_eventDiveTemplet is null ? -1 : m_cityID);
        // SetUI takes the mark away, so this has to follow it. A cell that is filled again gets
        // its mark back here.
        slot.SetSelected(index == m_SelectedIndex);
    }

    void OnSelectedDiveReadySlot(ZVCUIDiveReadySlot selected)
    {
        foreach (var slot in cells.Shown)
        {
            slot.SetSelected(slot == selected);
        }

        m_SelectedIndex = selected.GetIndex();
        OpenDiveInfo();
    }

    /// <summary>The dive that the player is at comes into view and is chosen.</summary>
    void AutoSelect()
    {
        var place = 0;
        // The out value is not used, since it also counts normal dives whose tag is off. With
        // dives A, B and C and B off, C is at 2 there but at 1 here.
        if (m_eventDiveTemplet is null && ZVCDiveManager.GetCurrNormalDiveTemplet(out _) is var next)
        {
            // IndexOf gives -1, the same as NoDive, when that dive is not in this list; the cells
            // are then shown with none selected.
            place = next is null ? NoDive : m_lstDiveTemplet.ToList().IndexOf(next);
        }

        // Set before the cells are shown, as FillSlot reads it to mark the selected one.
        m_SelectedIndex = place;
        m_LoopScrollRect.Show(m_eventDiveTemplet is null ? m_lstDiveTemplet.Count : 1, fromFirst: true);
        if (place < 0)
        {
            return;
        }

        OpenDiveInfo();
        // The marked cell is looked for on arrival, so the effect plays on what is selected by
        // then, or not at all if no shown cell is marked.
        m_LoopScrollRect.ScrollTo(
            place,
            SecondsToSelected,
            centered: true,
            () => cells.Shown.FirstOrDefault(static slot => slot.IsSelected())?.PlayScrollArriveEffect()
        );
    }
}
