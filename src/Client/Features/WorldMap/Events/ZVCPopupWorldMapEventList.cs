/*
 * Drives the event popup, whose four tabs share one scroll list, except for the season tab, which
 * has its own panel. Open stores the callback, collects the cities with new events and enters the
 * event tab. Every change of tab goes through SetState, which arranges the panel, clears the
 * caches that the server fills and requests them again. ShowRows then sizes the panel and list
 * from the row count, and ProvideSlotData turns an index into the data of the current tab. Replies
 * end in ShowRows or SetState as well.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVM_WORLDMAP_EVENT_TYPE;

namespace Veltrane.Client;

/// <summary>What has turned up beside the own cities, who calls for help, what came of it, and the season of raids.</summary>
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_WORLD_MAP_RENEWAL_EVENT_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupWorldMapEventList : Popup<ZVCPopupWorldMapEventList>
{
    /// <summary>How many rows high the season's rewards are, and the word that there is nothing.</summary>
    const int RowsWithoutList = 2;

    eState m_eState;
    ZVCUIWorldMapCityEventPin.OnClickEvent? dOnSelectEvent;

    /// <summary>Each is the player's record of the city.</summary>
    readonly List<ZVMWorldMapCityData> m_lstCityHasEvent = [];
    /// <summary>
    /// Emptied on entering the help tab and filled by the reply, so it may be empty while the
    /// request is under way.
    /// </summary>
    List<ZVMCoopRaidData> m_CoopRaidDataList = [];
    /// <summary>
    /// Also read outside the join tab: the receive-all lock and the reply to a cancelled event both
    /// search it.
    /// </summary>
    List<ZVMRaidResultData> m_RaidResultDataList = [];

    public ZVCPopupWorldMapEventListSlot m_pfbSlot = null!;
    public LoopingList m_LoopScrollRect = null!;
    public FittingPanel m_Panel = null!;
    public PointerTriggers m_evtBG = null!;
    public SceneObject m_objRaidSeasonInfo = null!;
    public Label m_lbRaidBossName = null!;
    public Label m_lbRaidSeasonTimeLeft = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComToggle m_tglEventList = null!;
    public ZVCUIComToggle m_tglHelpList = null!;
    public ZVCUIComToggle m_tglJoinList = null!;
    public ZVCUIComToggle m_tglSeasonPoint = null!;
    public SceneObject m_objHelpListReddot = null!;
    public SceneObject m_objJoinListReddot = null!;
    public SceneObject m_objSeasonPointReddot = null!;
    public ZVCUIComStateButton m_csbtnRaidAllReceive = null!;
    public SceneObject m_objEmpty = null!;
    public Label m_lbEmptyMessage = null!;
    public SceneObject m_objSlotList = null!;

    public enum eState
    {
        EventList,

        /// <summary>Other companies' raids.</summary>
        HelpList,

        /// <summary>Dives and raids that the player has begun or joined.</summary>
        JoinList,
        SeasonPoint,
    }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public override string MenuName => ZVCUtilString.GET_STRING_MENU_NAME_WORLDMAP_EVENT;

    public void Open(ZVMWorldMapData worldmapData, ZVCUIWorldMapCityEventPin.OnClickEvent onSelectEvent, bool bHelpListReddot)
    {
        dOnSelectEvent = onSelectEvent;
        m_objHelpListReddot.SetActive(bHelpListReddot);
        m_objSeasonPointReddot.SetActive(ZVCAlarmManager.CheckRaidSeasonRewardNotify());
        // Must come before SetState, which counts these cities to show the first tab.
        RefreshEventDataList(worldmapData);
        m_RaidResultDataList = [];
        Object.Show();
        SetState(eState.EventList);
        ShowSeason();
        UIOpened();
    }

    /// <summary>
    /// Re-enters the current tab, so on the help and join tabs it also sends a new request.
    /// </summary>
    public void RefreshUI() => SetState(m_eState);

    public override void UnHide()
    {
        base.UnHide();
        // Points may have changed while the popup was hidden. The season panel takes them from the
        // season record; the other tabs only redraw their cells.
        if (m_eState == eState.SeasonPoint)
        {
            var own = ZVCRaidSeasonManager.RaidSeason;
            m_ZVCUIRaidSeasonPoint.Refresh(own.monthlyPoint, own.recvRewardRaidPoint);
        }
        else
        {
            m_LoopScrollRect.Refresh();
        }
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCPopupWorldMapEventListSlot>(m_LoopScrollRect, m_pfbSlot, ProvideSlotData, static slot => slot.Init());
        m_LoopScrollRect.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect, this);
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnRaidAllReceive, ZVCPacketSender.Send_ZVMPacket_RAID_RESULT_ACCEPT_ALL_REQ);
        m_evtBG.Add(PointerEventKind.PointerClick, _ => Close());
        m_ZVCUIRaidSeasonPoint.Init();
        foreach (var (toggle, state) in Tabs)
        {
            ZVCUtil.SetToggleValueChangedDelegate(
                toggle,
                isOn =>
                {
                    // Switching to another tab also turns the former toggle off, and that must not
                    // select the former state.
                    if (isOn)
                    {
                        SetState(state);
                    }
                }
            );
        }
    }

    /// <summary>
    /// Pairs each tab with its toggle, for InitUI to wire and for SetState to look up. SetState
    /// uses First, which throws for a state that has no pair here, so a new state needs an entry.
    /// </summary>
    IEnumerable<(ZVCUIComToggle, eState)> Tabs =>
        [
            (m_tglEventList, eState.EventList),
            (m_tglHelpList, eState.HelpList),
            (m_tglJoinList, eState.JoinList),
            (m_tglSeasonPoint, eState.SeasonPoint),
        ];

    /// <summary>What has been begun stands in another list.</summary>
    void RefreshEventDataList(ZVMWorldMapData worldMapData)
    {
        m_lstCityHasEvent.Clear();
        m_lstCityHasEvent.AddRange(worldMapData.worldMapCityDataMap.Values.Where(static city => IsNew(city.worldMapEventGroup)));
    }

    /// <summary>
    /// A raid is new while the client holds no record of it, or one still marked isNew. A dive is
    /// new until it has a positive eventUid. An unknown event ID gives no type and counts as not
    /// new.
    /// </summary>
    static bool IsNew(ZVMWorldMapEventGroup group) =>
        ZVMWorldMapEventTemplet.Find(group.worldmapEventID)?.eventType switch
        {
            WET_RAID => ZVCScenManager.GetScenManager()?.GetZVCRaidDataMgr().Find(group.eventUid) is null or { isNew: true },
            WET_DIVE => group.eventUid <= 0,
            _ => false,
        };

    void SetState(eState state)
    {
        var hasSeason = ZVCRaidSeasonManager.GetNowSeasonTemplet() is not null;
        m_tglSeasonPoint.SetLock(!hasSeason);
        // The season tab cannot be entered without a season. Everything below must therefore use
        // m_eState, not the requested state.
        m_eState = state == eState.SeasonPoint && !hasSeason ? eState.EventList : state;
        Tabs.First(tab => tab.Item2 == m_eState).Item1.Select(bSelect: true, bForce: true);
        m_objSlotList.SetActive(m_eState != eState.SeasonPoint);
        m_ZVCUIRaidSeasonPoint.Object.SetActive(m_eState == eState.SeasonPoint);
        m_csbtnRaidAllReceive.Object.SetActive(m_eState == eState.JoinList);
        // So that the button covers no row.
        var below = m_eState == eState.JoinList ? m_csbtnRaidAllReceive.Object.Size.Y + 16 : 0;
        // List and empty notice are raised together. With a button 60 high the bottom edge is at
        // 76; on the other tabs it is at 0. ShowRows reads this offset, so it has to be set before
        // the switch.
        m_LoopScrollRect.Object.OffsetMin = m_objEmpty.OffsetMin = new(0, below);
        switch (m_eState)
        {
            case eState.EventList:
                ShowRows();
                break;
            case eState.HelpList:
                // Old rows go at once, and the empty notice stands until the reply arrives and
                // calls ShowRows again.
                m_CoopRaidDataList = [];
                ShowRows();
                ZVCPacketSender.Send_ZVMPacket_RAID_COOP_LIST_REQ();
                break;
            case eState.JoinList:
                m_RaidResultDataList = [];
                ShowRows();
                ZVCPacketSender.Send_ZVMPacket_RAID_RESULT_LIST_REQ();
                break;
            case eState.SeasonPoint:
                // ShowRows does nothing on this tab, so the notice is hidden and the panel sized
                // here.
                m_objEmpty.Hide();
                m_Panel.Fit(RowsWithoutList);
                ShowSeasonPoints();
                break;
        }
    }

    void ShowRows(bool fromFirst = true)
    {
        // Replies and expiry notices can arrive while the season tab is open, and must not resize
        // its panel or bring up the empty notice.
        if (m_eState == eState.SeasonPoint)
        {
            return;
        }

        // The word completes the key of the empty message, such as SI_DP_WORLDMAP_NO_EXIST_COOP.
        // On the join tab, dives and raids count together.
        var (count, nothing) = m_eState switch
        {
            eState.HelpList => (m_CoopRaidDataList.Count, "COOP"),
            eState.JoinList => (StartedDives + m_RaidResultDataList.Count, "JOIN"),
            _ => (m_lstCityHasEvent.Count, "EVENT"),
        };
        m_Panel.Fit(count == 0 ? RowsWithoutList : count, m_LoopScrollRect.Object.OffsetMin.Y);
        m_LoopScrollRect.Show(count, fromFirst);
        m_objEmpty.SetActive(count == 0);
        m_lbEmptyMessage.Text = GetString($"SI_DP_WORLDMAP_NO_EXIST_{nothing}");
        UpdateReceiveAllRewardBtnUI();
    }

    /// <summary>Open as soon as one of the raids is over, which may be a matter of time.</summary>
    void UpdateReceiveAllRewardBtnUI() =>
        m_csbtnRaidAllReceive.SetLock(m_RaidResultDataList.TrueForAll(static result => result.IsOnGoing()));

    /// <summary>
    /// Read from the player's record at each use, so a dive that ends changes the count without any
    /// cache to update. Without a user it is 0.
    /// </summary>
    static int StartedDives => User?.m_WorldmapData.GetStartedEventCount(WET_DIVE) ?? 0;

    /// <summary>
    /// The join tab lists dives first and raids after them. With 2 dives and 3 raids, indexes 0 and
    /// 1 are dives, and index 2 is raid 0. ElementAtOrDefault gives null for an index beyond the
    /// data, and the slot is then hidden instead of failing.
    /// </summary>
    void ProvideSlotData(ZVCPopupWorldMapEventListSlot slot, int index)
    {
        switch (m_eState)
        {
            case eState.EventList when m_lstCityHasEvent.ElementAtOrDefault(index) is { } city:
                slot.SetDataForMyEventList(city, OnSlotMove);
                break;
            case eState.HelpList when m_CoopRaidDataList.ElementAtOrDefault(index) is { } call:
                slot.SetDataForHelpList(call);
                break;
            case eState.JoinList when index >= StartedDives && m_RaidResultDataList.ElementAtOrDefault(index - StartedDives) is { } result:
                slot.SetDataForJoinList(result);
                break;
            case eState.JoinList when CityOfDive(index) is { } city:
                slot.SetDataForMyEventList(city, OnSlotMove);
                break;
            default:
                slot.Object.Hide();
                break;
        }
    }

    static ZVMWorldMapCityData? CityOfDive(int index) =>
        User?.m_WorldmapData is { } cities ? cities.GetCityData(cities.GetStartedEventCityID(WET_DIVE, index)) : null;

    /// <summary>
    /// Slots get this method rather than the callback itself, so a click reaches the one given to
    /// the latest Open.
    /// </summary>
    void OnSlotMove(int cityID, int eventID, long eventUID) => dOnSelectEvent?.Invoke(cityID, eventID, eventUID);
}
