using static Veltrane.Client.ZVCUIGauntletLobbyCustom.PRIVATE_PVP_TAB_TYPE;

namespace Veltrane.Client;

/// <summary>
/// The tab of friendly matches: whom to invite, and to a match with which rules. Where there are rooms, people are invited from there, and
/// the tab only makes one.
/// </summary>
public sealed class ZVCUIGauntletLobbyCustom : GauntletTab
{
    public enum PRIVATE_PVP_TAB_TYPE
    {
        FRIEND,
        GUILD,
        SEARCH,
        ROOM,
    }

    /// <summary>Seconds between two searches, or two looks at who is here.</summary>
    const double MIN_SEARCH_DELAY = 9;

    PRIVATE_PVP_TAB_TYPE m_currentTabType;
    List<FriendListData> m_friendSlotDataList = [];
    double nextSearch;
    double nextRefresh;

    /// <summary>By their kind.</summary>
    public List<ZVCUIComToggle> m_lstToggle = [];
    public LoopingList m_List = null!;
    public ZVCUIGauntletFriendSlot m_pfbSlot = null!;
    public Label m_lbEmptyMessage = null!;
    public SceneObject m_objSearchID = null!;
    public InputField m_IFNicknameOrUID = null!;

    /// <summary>Both are locked for a while after each use.</summary>
    public ZVCUIComStateButton m_cbtnZVM_UI_FRIEND_TOP_SEARCH_BUTTON = null!;

    /// <inheritdoc cref="m_cbtnZVM_UI_FRIEND_TOP_SEARCH_BUTTON"/>
    public ZVCUIComStateButton m_cbtnZVM_UI_FRIEND_TOP_SUBMENU_REFRESH = null!;
    public SceneObject m_objRoom = null!;
    public ZVCUIComStateButton m_cbtnZVM_UI_ROOM_CREATE_BUTTON = null!;
    public ZVCUIComStateButton? m_csbtnBattleHistory;
    public ZVCUIComStateButton m_csbtnEmoticonSetting = null!;
    public ZVCUIGauntletCustomOption m_CustomOption = null!;

    // TODO(ZVCPopupGauntletBanList): m_csbtnBanList opens the lists of the week
    public override void Init()
    {
        ZVCPrivatePVPMgr.ResetData();
        m_CustomOption.Init();
        _ = new CellPool<ZVCUIGauntletFriendSlot>(
            m_List,
            m_pfbSlot,
            (slot, index) => slot.SetUI(m_friendSlotDataList[index], bShowTimeAndButtons: true),
            static slot => slot.Init()
        );
        m_currentTabType = IsOffered(ROOM) ? ROOM : FRIEND;
        foreach (var (index, toggle) in m_lstToggle.Index())
        {
            var type = (PRIVATE_PVP_TAB_TYPE)index;
            toggle.Object.SetActive(IsOffered(type));
            ZVCUtil.SetToggleValueChangedDelegate(
                toggle,
                isOn =>
                {
                    if (isOn)
                    {
                        OnTabChanged(type);
                    }
                }
            );
        }

        ZVCUtil.SetBindFunction(m_cbtnZVM_UI_FRIEND_TOP_SEARCH_BUTTON, Search);
        ZVCUtil.SetBindFunction(m_cbtnZVM_UI_FRIEND_TOP_SUBMENU_REFRESH, LookAround);
        m_IFNicknameOrUID.Submitted.Add(_ =>
        {
            Search();
            Selection.Clear();
        });
        ZVCUtil.SetBindFunction(m_cbtnZVM_UI_ROOM_CREATE_BUTTON, ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PRIVATE_PVP_CREATE_ROOM_REQ);
        ZVCUtil.SetBindFunction(m_csbtnEmoticonSetting, ZVCPopupEmoticonSetting.AskAndOpen);
        ZVCUtil.SetBindFunction(
            m_csbtnBattleHistory,
            static () => ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.OpenBattleRecord(ZVM_GAME_TYPE.NGT_PVP_PRIVATE)
        );
    }

    public override void SetUI()
    {
        m_List.PrepareCells();
        m_CustomOption.ShowNext();
        m_lstToggle[(int)m_currentTabType].Select(true, bForce: true);
        Show(m_currentTabType);
    }

    protected override void OnFrame()
    {
        m_cbtnZVM_UI_FRIEND_TOP_SEARCH_BUTTON.SetLock(Time.Now < nextSearch);
        m_cbtnZVM_UI_FRIEND_TOP_SUBMENU_REFRESH.SetLock(Time.Now < nextRefresh);
    }

    static bool IsOffered(PRIVATE_PVP_TAB_TYPE type) =>
        ZVCPacketHandlersLobby.HasRooms == (type == ROOM)
        && type switch
        {
            GUILD => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_PRIVATE_GUILD),
            SEARCH => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_PRIVATE_SEARCH),
            _ => true,
        };

    /// <summary>Whoever was here last comes first; a guild keeps its own order.</summary>
    static List<FriendListData> PeopleOf(PRIVATE_PVP_TAB_TYPE type) =>
        type switch
        {
            FRIEND => [.. ZVCFriendManager.FriendListData.OrderByDescending(static one => one.lastLoginDate)],
            SEARCH => [.. ZVCPrivatePVPMgr.SearchResult.OrderByDescending(static one => one.lastLoginDate)],
            GUILD => ZVCGuildManager.MyGuildMemberDataList.ConvertAll(static member => new FriendListData
            {
                commonProfile = member.commonProfile,
                lastLoginDate = member.lastOnlineTime,
            }),
            _ => [],
        };

    void OnTabChanged(PRIVATE_PVP_TAB_TYPE type)
    {
        m_currentTabType = type;
        Show(type);
        m_List.JumpTo(0);
        if (type == SEARCH && m_friendSlotDataList.Count == 0)
        {
            Search();
        }
    }

    void Show(PRIVATE_PVP_TAB_TYPE type)
    {
        m_friendSlotDataList = PeopleOf(type);
        m_List.Object.SetActive(type != ROOM);
        m_objRoom.SetActive(type == ROOM);
        m_objSearchID.SetActive(type == SEARCH);
        m_List.TotalCount = m_friendSlotDataList.Count;
        m_List.Refresh(force: true);
        m_lbEmptyMessage.Text = type switch
        {
            FRIEND => ZVCStringTable.GetString("SI_DP_FRIEND_LIST_IS_EMPTY"),
            GUILD => ZVCUtilString.GET_STRING_PRIVATE_PVP_GUILD_MEMBER_EMPTY,
            _ => "",
        };
        m_lbEmptyMessage.Object.SetActive(m_friendSlotDataList.Count == 0);
    }

    void Search()
    {
        if (Time.Now >= nextSearch)
        {
            nextSearch = Time.Now + MIN_SEARCH_DELAY;
            ZVCPrivatePVPMgr.Send_ZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ(m_IFNicknameOrUID.Text);
        }
    }

    void LookAround()
    {
        nextRefresh = Time.Now + MIN_SEARCH_DELAY;
        ZVCPrivatePVPMgr.Send_ZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ("");
    }
}
