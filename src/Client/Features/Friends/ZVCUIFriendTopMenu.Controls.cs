/*
 * Handles the search field, the refresh button and the sorting controls above the list. Searching
 * and refreshing empty the list and send a request; the people come later through ShowList.
 * Sorting needs no request, as it only sets the order in ZVCUIFriendSlotMgr, which rearranges what
 * it holds. InitSearch and InitSorting bind all this once, from Init.
 */
using static Veltrane.Client.ZVCUIFriendSlotMgr;

namespace Veltrane.Client;

// Searching and sorting.
public sealed partial class ZVCUIFriendTopMenu
{
    const float REFRESH_INTERVAL_TIME = 3;

    /// <summary>
    /// Time from which the refresh button may be used again. A press at 100 sets it to 103; OnFrame
    /// keeps the button locked while the time is below that.
    /// </summary>
    double m_fNextPossibleRefreshTime;

    public SceneObject m_objSearch = null!;
    public InputField m_IFNicknameOrUID = null!;
    public ZVCUIComStateButton m_cbtnZVM_UI_FRIEND_TOP_SEARCH_BUTTON = null!;

    /// <summary>Locked for a while after each use.</summary>
    public ZVCUIComStateButton m_cbtnZVM_UI_FRIEND_TOP_SUBMENU_REFRESH = null!;
    public ZVCUIComStateButton m_cbtnZVM_UI_FRIEND_TOP_SORTING = null!;
    public Label m_ZVM_UI_FRIEND_TOP_SORTING_TEXT = null!;
    public SortMenu m_ZVM_UI_FRIEND_TOP_SORTING_MENU = null!;
    public ZVCUIComToggle m_cbtlZVM_UI_FRIEND_TOP_ARRAY = null!;

    protected override void OnFrame() => m_cbtnZVM_UI_FRIEND_TOP_SUBMENU_REFRESH.SetLock(Time.Now < m_fNextPossibleRefreshTime);

    /// <summary>
    /// Whatever is not the level is named after the last login, just as Sort treats it. A new order
    /// needs its own case in both places.
    /// </summary>
    static string NameOf(FRIEND_SORT_TYPE order) =>
        ZVCStringTable.GetString(order == FRIEND_SORT_TYPE.FST_LEVEL ? "SI_DP_FRIEND_LEVEL" : "SI_DP_FRIEND_LAST_CONNECT");

    void InitSearch()
    {
        ZVCUtil.SetBindFunction(m_cbtnZVM_UI_FRIEND_TOP_SEARCH_BUTTON, Search);
        ZVCUtil.SetBindFunction(m_cbtnZVM_UI_FRIEND_TOP_SUBMENU_REFRESH, RecommendOthers);
        m_IFNicknameOrUID.Submitted.Add(_ => Search());
    }

    void InitSorting()
    {
        // Reads the order from the slot manager, so Init has to create that before it calls this.
        m_ZVM_UI_FRIEND_TOP_SORTING_TEXT.Text = NameOf(m_ZVCUIFriendSlotMgr.SortType);
        ZVCUtil.SetBindFunction(m_cbtnZVM_UI_FRIEND_TOP_SORTING, OpenSortMenu);
        ZVCUtil.SetToggleValueChangedDelegate(m_cbtlZVM_UI_FRIEND_TOP_ARRAY, isOn => m_ZVCUIFriendSlotMgr.Ascend = isOn);
    }

    /// <summary>By a part of the name or by the friend code. Whoever names nobody is recommended some.</summary>
    void Search()
    {
        // Takes the previous people away at once, so they are not mistaken for the result while
        // the reply is on its way.
        Clear();
        if (string.IsNullOrWhiteSpace(m_IFNicknameOrUID.Text))
        {
            ZVCPacketSender.Send_ZVMPacket_FRIEND_RECOMMEND_REQ();
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_FRIEND_SEARCH_REQ(m_IFNicknameOrUID.Text);
        }
    }

    void RecommendOthers()
    {
        // Only this button is held back. Search and choosing the tab ask for recommendations
        // without touching the time.
        m_fNextPossibleRefreshTime = Time.Now + REFRESH_INTERVAL_TIME;
        Clear();
        ZVCPacketSender.Send_ZVMPacket_FRIEND_RECOMMEND_REQ();
    }

    /// <summary>
    /// The entries are built at each opening, so the mark falls on the order that holds now. They
    /// come from the enum, and a new value appears without a change here.
    /// </summary>
    void OpenSortMenu() =>
        m_ZVM_UI_FRIEND_TOP_SORTING_MENU.Open(
            Enum.GetValues<FRIEND_SORT_TYPE>()
                .Select(order => new SortMenu.Order(order, NameOf(order), order == m_ZVCUIFriendSlotMgr.SortType, () => SortBy(order)))
        );

    void SortBy(FRIEND_SORT_TYPE order)
    {
        m_ZVCUIFriendSlotMgr.SortType = order;
        m_ZVM_UI_FRIEND_TOP_SORTING_TEXT.Text = NameOf(order);
    }
}
