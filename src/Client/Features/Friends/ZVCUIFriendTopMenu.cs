/*
 * Shows one list of people at a time and keeps it in step with the server. Open picks the
 * management or the add submenu and one list in it; Choose notes that list in m_shown, empties the
 * display and sends the request for it. The reply returns through ShowList, and later changes
 * through Add and Remove, which act only if m_shown still names their list and the menu is active.
 * ZVCUIFriendSlotMgr holds the people themselves, while this class keeps the count and the message
 * for an empty list. Init must have run before anything is opened or selected.
 */
using static Veltrane.Client.ZVCUIFriendSlot.FRIEND_SLOT_TYPE;

namespace Veltrane.Client;

/// <summary>The lists of people: friends and blocked ones, or the search with the requests. Each is asked for anew when it is chosen.</summary>
public sealed partial class ZVCUIFriendTopMenu : Component
{
    public SceneObject m_ZVM_UI_FRIEND_TOP_SUBMENU_MANAGEMENT = null!;
    public SceneObject m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD = null!;
    public ZVCUIComToggle m_ZVM_UI_FRIEND_TOP_SUBMENU_MANAGEMENT_LIST = null!;
    public ZVCUIComToggle m_ZVM_UI_FRIEND_TOP_SUBMENU_MANAGEMENT_BLOCK = null!;
    public ZVCUIComToggle m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD_SEARCH = null!;
    public ZVCUIComToggle m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD_RECEIVE = null!;
    public ZVCUIComToggle m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD_SEND = null!;
    /// <summary>
    /// More than a mark: Open reads whether it is active to decide if the received requests come
    /// first.
    /// </summary>
    public SceneObject m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD_RECEIVE_NEW = null!;
    public Label m_ZVM_UI_FRIEND_TOP_COUNT_TEXT = null!;
    public LoopingList m_ZVM_UI_FRIEND_LIST = null!;
    public ZVCUIFriendSlot m_pfbSlot = null!;
    public SceneObject m_objEmpty = null!;
    public Label m_lbEmptyMessage = null!;

    ZVCUIFriendSlotMgr m_ZVCUIFriendSlotMgr = null!;
    /// <summary>
    /// The list that was chosen last, not necessarily one that has arrived. It keeps its value when
    /// the menu closes, so IsShowing checks for an active object as well.
    /// </summary>
    ZVCUIFriendSlot.FRIEND_SLOT_TYPE m_shown = FST_FRIEND_LIST;

    public enum FRIEND_TOP_MENU_TYPE
    {
        FTMT_MANAGE,
        FTMT_REGISTER,
        FTMT_MY_PROFILE,
        FTMT_MENTORING,
    }

    (ZVCUIComToggle Toggle, ZVCUIFriendSlot.FRIEND_SLOT_TYPE List)[] Managed =>
        [(m_ZVM_UI_FRIEND_TOP_SUBMENU_MANAGEMENT_LIST, FST_FRIEND_LIST), (m_ZVM_UI_FRIEND_TOP_SUBMENU_MANAGEMENT_BLOCK, FST_BLOCK_LIST)];

    (ZVCUIComToggle Toggle, ZVCUIFriendSlot.FRIEND_SLOT_TYPE List)[] Added =>
        [
            (m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD_SEARCH, FST_FRIEND_SEARCH),
            (m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD_RECEIVE, FST_RECEIVE_REQ),
            (m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD_SEND, FST_SENT_REQ),
        ];

    public void Init()
    {
        // Comes first, since InitSorting reads the order from it and the toggles' handlers fill
        // it.
        m_ZVCUIFriendSlotMgr = new(m_ZVM_UI_FRIEND_LIST, m_pfbSlot);
        foreach (var (toggle, list) in Managed.Concat(Added))
        {
            // Each toggle is tied to its list through the pairs in Managed and Added. Open looks
            // in the same pairs, so a new submenu entry is added there and nowhere else in these
            // two methods.
            ZVCUtil.SetToggleValueChangedDelegate(toggle, isOn => Choose(isOn, list));
        }

        InitSearch();
        InitSorting();
    }

    /// <summary>Opens the list that was last chosen there; requests that wait come first.</summary>
    public void Open(FRIEND_TOP_MENU_TYPE type)
    {
        var adds = type == FRIEND_TOP_MENU_TYPE.FTMT_REGISTER;
        Object.Show();
        m_ZVM_UI_FRIEND_TOP_SUBMENU_MANAGEMENT.SetActive(!adds);
        m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD.SetActive(adds);
        if (adds && m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD_RECEIVE_NEW.ActiveSelf)
        {
            // Switched off and on again so that the handler runs even if this toggle was on
            // already. The handler calls Choose, hence the return: going on would send the request
            // a second time.
            m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD_RECEIVE.Select(false, bForce: true);
            m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD_RECEIVE.Select(true);
            return;
        }

        // The toggle is on already and would not report a change, so Choose is called directly.
        // First throws if no toggle of the submenu is on, so one of them must be on at any time.
        Choose(true, (adds ? Added : Managed).First(static entry => entry.Toggle.m_bChecked).List);
    }

    /// <summary>
    /// Hiding is enough to have late replies dropped, because IsShowing asks for an active object.
    /// The people stay in the manager until the next Choose clears them.
    /// </summary>
    public void Close() => Object.Hide();

    public void SetAddReceiveNew(bool bSet) => m_ZVM_UI_FRIEND_TOP_SUBMENU_ADD_RECEIVE_NEW.SetActive(bSet);

    public ZVCUIFriendSlot.FRIEND_SLOT_TYPE GetCurrentSlotType() => m_shown;

    /// <summary>Marks the one whose profile is open; 0 for nobody.</summary>
    public void Select(long friendCode) => m_ZVCUIFriendSlotMgr.Select(friendCode);

    void Choose(bool isOn, ZVCUIFriendSlot.FRIEND_SLOT_TYPE list)
    {
        // A change of toggle can also report the one that goes off. Only the one that comes on
        // names the list to show.
        if (!isOn)
        {
            return;
        }

        // Set before the rest: Clear passes it on as the type of the rows, and the reply is
        // compared with it.
        m_shown = list;
        Clear();
        m_objSearch.SetActive(list == FST_FRIEND_SEARCH);
        switch (list)
        {
            // The search opens with recommendations, as there is nothing to search for yet. Their
            // reply comes under another type, which ShowList counts as this list.
            case FST_FRIEND_SEARCH:
                ZVCPacketSender.Send_ZVMPacket_FRIEND_RECOMMEND_REQ();
                break;
            case FST_BLOCK_LIST:
                ZVCPacketSender.Send_ZVMPacket_FRIEND_LIST_REQ(ZVM_FRIEND_LIST_TYPE.BLOCKER);
                break;
            case FST_RECEIVE_REQ:
                ZVCPacketSender.Send_ZVMPacket_FRIEND_LIST_REQ(ZVM_FRIEND_LIST_TYPE.RECEIVE_REQUEST);
                break;
            case FST_SENT_REQ:
                ZVCPacketSender.Send_ZVMPacket_FRIEND_LIST_REQ(ZVM_FRIEND_LIST_TYPE.SEND_REQUEST);
                break;
            default:
                ZVCPacketSender.Send_ZVMPacket_FRIEND_LIST_REQ(ZVM_FRIEND_LIST_TYPE.FRIEND);
                break;
        }
    }

    void Clear()
    {
        // Stands for a list still awaited, not for an empty one. So the count is left blank
        // instead of 0, and the message for an empty list is hidden until SetCountUI runs on the
        // reply.
        m_ZVCUIFriendSlotMgr.Set(m_shown, []);
        m_ZVM_UI_FRIEND_TOP_COUNT_TEXT.Text = "";
        m_objEmpty.Hide();
    }

    /// <summary>
    /// Called after the people have changed, as it reads their number from the manager. The limits
    /// are only displayed; nothing here cuts a list that is longer.
    /// </summary>
    void SetCountUI()
    {
        (string? text, var room, string? empty) = m_shown switch
        {
            FST_FRIEND_LIST => ("SI_DP_FRIEND_COUNT_TWO_PARAM", ZVMMain.MAX_FRIEND_ADD_COUNT, "SI_DP_FRIEND_LIST_IS_EMPTY"),
            FST_BLOCK_LIST => ("SI_DP_FRIEND_BLOCK_COUNT_TWO_PARAM", ZVMMain.MAX_FRIEND_BAN_COUNT, "SI_DP_FRIEND_LIST_BLOCK_IS_EMPTY"),
            FST_RECEIVE_REQ => ("SI_DP_FRIEND_RECV_COUNT_TWO_PARAM", ZVMMain.MAX_FRIEND_RES_COUNT, "SI_DP_FRIEND_LIST_RECV_IS_EMPTY"),
            FST_SENT_REQ => ("SI_DP_FRIEND_REQ_COUNT_TWO_PARAM", ZVMMain.MAX_FRIEND_REQ_COUNT, "SI_DP_FRIEND_LIST_REQ_IS_EMPTY"),
            _ => default,
        };
        // The search has neither count nor message: its default tuple leaves text null, so the
        // message is hidden even if nobody was found. For the other lists it shows at a count of
        // 0.
        m_objEmpty.SetActive(text is not null && m_ZVCUIFriendSlotMgr.Count == 0);
        if (text is not null)
        {
            // Both texts are set together in the switch, so a text that is not null means that
            // there is a message too. With 12 friends the count text receives 12 and
            // MAX_FRIEND_ADD_COUNT, in this order.
            m_lbEmptyMessage.Text = ZVCStringTable.GetString(empty);
            m_ZVM_UI_FRIEND_TOP_COUNT_TEXT.Text = ZVCStringTable.GetString(text, m_ZVCUIFriendSlotMgr.Count, room);
        }
    }
}
