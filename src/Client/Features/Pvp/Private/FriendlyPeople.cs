/*
 * Fills one list with the people of the chosen tab and limits how often the server is asked for
 * them. Init binds cells, tabs and buttons and has to run before SetUI. Tab changes, search
 * replies and a replaced friend list end in Show, which renews data, cell count and empty message
 * together. Requests go through Look to the manager that HasRooms selects, and Found reads the
 * result from the same one.
 */
using static Veltrane.Client.FriendlyPeople.PRIVATE_PVP_TAB_TYPE;

namespace Veltrane.Client;

/// <summary>Friends, the guild, and people found by name: whom the player can invite to a match or into his room.</summary>
public sealed class FriendlyPeople : Component
{
    public enum PRIVATE_PVP_TAB_TYPE
    {
        FRIEND,
        GUILD,
        SEARCH,
    }

    /// <summary>Seconds between two searches, or two looks at who is here.</summary>
    const double MIN_SEARCH_DELAY = 9;

    /// <summary>Seconds for which one believes that a friend is still here.</summary>
    const double FriendsKeptFor = 30;

    PRIVATE_PVP_TAB_TYPE m_currentTabType;
    List<FriendListData> m_friendSlotDataList = [];
    /// <summary>
    /// The list object last seen by Show. OnFrame compares references, so it notices a new list put
    /// in its place, but not a change inside the old one.
    /// </summary>
    List<FriendListData>? friendsShown;
    double nextSearch;
    double nextRefresh;
    double nextFriends;
    bool isNewVisit = true;
    bool awaitsFound;

    /// <summary>By their kind.</summary>
    public List<ZVCUIComToggle> m_lstToggle = [];
    public LoopingList m_List = null!;

    /// <summary>Fades the list in.</summary>
    public Animator? m_amtorRankCenter;
    public ZVCUIGauntletFriendSlot m_pfbSlot = null!;
    public Label m_lbEmptyMessage = null!;
    public SceneObject m_objSearchID = null!;
    public InputField m_IFNicknameOrUID = null!;

    /// <summary>Both are locked for a while after each use.</summary>
    public ZVCUIComStateButton m_cbtnZVM_UI_FRIEND_TOP_SEARCH_BUTTON = null!;

    /// <inheritdoc cref="m_cbtnZVM_UI_FRIEND_TOP_SEARCH_BUTTON"/>
    public ZVCUIComStateButton m_cbtnZVM_UI_FRIEND_TOP_SUBMENU_REFRESH = null!;

    static List<FriendListData> Found =>
        ZVCPacketHandlersLobby.HasRooms ? ZVCPrivatePVPRoomMgr.SearchResult : ZVCPrivatePVPMgr.SearchResult;

    public void Init()
    {
        // The callback reads m_friendSlotDataList at each call, so Show may replace the list as
        // long as TotalCount follows it. A count left too large would index past the end.
        _ = new CellPool<ZVCUIGauntletFriendSlot>(
            m_List,
            m_pfbSlot,
            (slot, index) => slot.SetUI(m_friendSlotDataList[index], bShowTimeAndButtons: true),
            static slot => slot.Init()
        );
        ZVCUtil.SetScrollHotKey(m_List);
        foreach (var (index, toggle) in m_lstToggle.Index())
        {
            // The position of a toggle decides its tab, so the toggles must stand in the order of
            // the enum: 0 is FRIEND, 1 GUILD, 2 SEARCH.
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
    }

    /// <summary>Called when somebody has been found, too.</summary>
    public void SetUI()
    {
        // A reply ends the waiting. This comes first because Show reads the flag to choose between
        // a blank and "not found"; a search started below sets it again.
        awaitsFound = false;
        m_List.PrepareCells();
        m_lstToggle[(int)m_currentTabType].Select(true, bForce: true);
        if (isNewVisit)
        {
            SearchUnlessFound();
        }

        Show(m_currentTabType);
        // Other refreshes of friends or guild keep the scroll position, so that a reply does not
        // pull the list from under the player's finger.
        if (isNewVisit || m_currentTabType == SEARCH)
        {
            isNewVisit = false;
            m_List.JumpTo(0);
        }
    }

    /// <summary>The next visit begins at the top of the list.</summary>
    public void Leave() => isNewVisit = true;

    protected override void OnFrame()
    {
        m_cbtnZVM_UI_FRIEND_TOP_SEARCH_BUTTON.SetLock(Time.Now < nextSearch);
        m_cbtnZVM_UI_FRIEND_TOP_SUBMENU_REFRESH.SetLock(Time.Now < nextRefresh);
        // Show stores the new reference, so a replaced list is shown once and not again on every
        // frame.
        if (m_currentTabType == FRIEND && friendsShown != ZVCFriendManager.FriendListData)
        {
            Show(FRIEND);
        }
    }

    static bool IsOffered(PRIVATE_PVP_TAB_TYPE type) =>
        type switch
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
            SEARCH => [.. Found.OrderByDescending(static one => one.lastLoginDate)],
            _ => ZVCGuildManager.MyGuildMemberDataList.ConvertAll(static member => new FriendListData
            {
                commonProfile = member.commonProfile,
                lastLoginDate = member.lastOnlineTime,
            }),
        };

    /// <summary>
    /// Until the next SetUI, an empty search list stays without a message, because awaitsFound is
    /// set here.
    /// </summary>
    void Look(string keyword)
    {
        awaitsFound = true;
        if (ZVCPacketHandlersLobby.HasRooms)
        {
            ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ(keyword);
        }
        else
        {
            ZVCPrivatePVPMgr.Send_ZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ(keyword);
        }
    }

    /// <summary>
    /// The type is stored first because SearchUnlessFound reads it. The search precedes Show, so
    /// that a request just sent already blanks the empty message.
    /// </summary>
    void OnTabChanged(PRIVATE_PVP_TAB_TYPE type)
    {
        m_currentTabType = type;
        SearchUnlessFound();
        Show(type);
        m_List.JumpTo(0);
        m_amtorRankCenter?.Play(GauntletTab.ListFadeIn);
    }

    void Show(PRIVATE_PVP_TAB_TYPE type)
    {
        Log.Debug($"[PrivatePVP] RefreshTabUI [{type}]");
        if (type == GUILD && ZVCGuildManager.MyGuildData is null)
        {
            Log.Debug("[PrivatePVP] ZVCGuildManager.MyGuildData is null");
        }

        // nextFriends starts at 0, so the first look asks at once. Asked at 100, the next request
        // goes out at 130 or later; until the reply comes, the known list is shown. The deadline
        // moves before sending, so the Show that follows the reply does not ask again.
        if (type == FRIEND && Time.Now >= nextFriends)
        {
            // The reply shows them anew.
            nextFriends = Time.Now + FriendsKeptFor;
            ZVCPacketSender.Send_ZVMPacket_FRIEND_LIST_REQ(ZVM_FRIEND_LIST_TYPE.FRIEND);
        }

        friendsShown = ZVCFriendManager.FriendListData;
        m_friendSlotDataList = PeopleOf(type);
        m_objSearchID.SetActive(type == SEARCH);
        m_List.TotalCount = m_friendSlotDataList.Count;
        m_List.Refresh(force: true);
        m_lbEmptyMessage.Text = type switch
        {
            FRIEND => ZVCStringTable.GetString("SI_DP_FRIEND_LIST_IS_EMPTY"),
            GUILD => ZVCUtilString.GET_STRING_PRIVATE_PVP_GUILD_MEMBER_EMPTY,
            _ => awaitsFound ? "" : ZVCStringTable.GetString("NEC_FAIL_PRIVATE_PVP_TARGET_NOT_FOUND"),
        };
        m_lbEmptyMessage.Object.SetActive(m_friendSlotDataList.Count == 0);
    }

    /// <summary>
    /// Results already there are kept when the player returns to the tab; only an empty result
    /// starts a search by itself.
    /// </summary>
    void SearchUnlessFound()
    {
        if (m_currentTabType == SEARCH && Found.Count == 0)
        {
            Search();
        }
    }

    /// <summary>
    /// Button, input field and tab change share this limit. After a search at 100, a call at 105 is
    /// dropped without a word, and one at 109 goes out.
    /// </summary>
    void Search()
    {
        if (Time.Now >= nextSearch)
        {
            nextSearch = Time.Now + MIN_SEARCH_DELAY;
            Look(m_IFNicknameOrUID.Text);
        }
    }

    /// <summary>
    /// Does not test nextRefresh itself; OnFrame locks the button by it. The deadline is separate
    /// from nextSearch, so a refresh does not hold up a search by name.
    /// </summary>
    void LookAround()
    {
        nextRefresh = Time.Now + MIN_SEARCH_DELAY;
        Look("");
    }
}
