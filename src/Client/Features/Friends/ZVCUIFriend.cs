/*
 * Runs the friends screen, which has one page at a time behind four toggles: the lists of people,
 * the same page with search and requests, the player's profile, and mentoring. InitUI prepares the
 * pages and binds each toggle to a handler that closes them all and opens its own. Open sets the
 * marks and then chooses a toggle, which leads through that handler to the page. While the screen
 * runs, OnFrame narrows the list to leave room for a conversation and an open profile, and tells
 * the list whose profile it is.
 */
using static Veltrane.Client.ZVCUIFriendTopMenu.FRIEND_TOP_MENU_TYPE;

namespace Veltrane.Client;

/// <summary>Friends, requests, the player's own card and mentoring: a tab each.</summary>
[ScreenLayout("ab_ui_zvm_ui_friend", "ZVM_UI_FRIEND", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIFriend : SingleScreen<ZVCUIFriend>
{
    const float Margin = 32;

    /// <summary>Between the list and what stands beside it.</summary>
    const float Gap = 24;

    /// <summary>
    /// Friend code last passed to the list as selected; 0 while no profile is open. OnFrame
    /// compares against it.
    /// </summary>
    long m_shownProfile;

    public ZVCUIFriendTopMenu m_ZVCUIFriendTopMenu = null!;
    public ZVCUIFriendMyProfile m_ZVCUIFriendMyProfile = null!;
    public ZVCUIFriendMentoring m_ZVCUIFriendMentoring = null!;
    public ZVCUIComToggle m_ZVM_UI_FRIEND_MENU_MANAGEMENT = null!;
    public ZVCUIComToggle m_ZVM_UI_FRIEND_MENU_ADD = null!;
    public ZVCUIComToggle m_ZVM_UI_FRIEND_MENU_PROFILE = null!;
    public ZVCUIComToggle m_ZVM_UI_FRIEND_MENU_MENTORING = null!;
    public SceneObject m_ZVM_UI_FRIEND_MENU_ADD_NEW = null!;
    public SceneObject m_ZVM_UI_FRIEND_MENU_MENTORING_NEW = null!;
    public ZVCUIComStateButton m_ZVM_UI_FRIEND_MENU_SHOP = null!;
    public Label m_lbFriendshipPoints = null!;

    /// <summary>Of a conversation at the screen's right edge; 0 for none. List and profile make room for it.</summary>
    [NotInLayout]
    public static float ConversationWidth { get; set; }

    /// <summary>
    /// A conversation 500 wide takes 500 - 32 + 24 = 492. Without one the result is 0, so that no
    /// gap is left over at the edge.
    /// </summary>
    internal static float RoomOfConversation => ConversationWidth > 0 ? ConversationWidth - Margin + Gap : 0;

    public override string MenuName => ZVCUtilString.GET_STRING_FRIEND;

    public override string GuideTempletID => "ARTICLE_SYSTEM_FRIEND";

    /// <summary>
    /// Heeds the tab only when the screen is closed; a call while it is open changes nothing.
    /// </summary>
    public void Open(ZVCUIFriendTopMenu.FRIEND_TOP_MENU_TYPE tab)
    {
        if (IsOpen)
        {
            return;
        }

        Object.Show();
        // Must come before the tab is chosen: the top menu reads this mark when it opens, and goes
        // straight to the received requests if it is set.
        SetAddReceivedNew(ZVCFriendManager.ReceivedREQList.Count > 0);
        m_lbFriendshipPoints.Text = ZVCStringTable.GetString(
            "SI_FRIEND_BUSINESS_CARDS",
            Holdings.Count(ZVMConst.Warfare.FriendshipPointItemId)
        );
        // Registering and mentoring have toggles of their own here; any other value leads to
        // management. The toggle may still be on from the last visit, so it is chosen anew to have
        // its page opened and its list requested.
        ChooseAnew(
            tab switch
            {
                FTMT_REGISTER => m_ZVM_UI_FRIEND_MENU_ADD,
                FTMT_MENTORING => m_ZVM_UI_FRIEND_MENU_MENTORING,
                _ => m_ZVM_UI_FRIEND_MENU_MANAGEMENT,
            }
        );
        ShowMentoringMark();
        UIOpened();
    }

    /// <summary>Whether somebody waits for an answer.</summary>
    public void SetAddReceivedNew(bool bSet)
    {
        // Two marks tell the same thing, one on the tab and one on the submenu within it. The
        // second also decides which list the top menu opens with, so both have to change together.
        m_ZVM_UI_FRIEND_MENU_ADD_NEW.SetActive(bSet);
        m_ZVCUIFriendTopMenu.SetAddReceiveNew(bSet);
    }

    /// <summary>
    /// Mentoring has no entry in the top menu, so its toggle is asked first. Otherwise the answer
    /// is the list last chosen there, even if the profile page covers it.
    /// </summary>
    public ZVCUIFriendSlot.FRIEND_SLOT_TYPE GetCurrentSlotType() =>
        m_ZVM_UI_FRIEND_MENU_MENTORING.m_bChecked
            ? ZVCUIFriendSlot.FRIEND_SLOT_TYPE.FST_MENTORING_LIST
            : m_ZVCUIFriendTopMenu.GetCurrentSlotType();

    public void RefreshMentoring()
    {
        ShowMentoringMark();
        m_ZVCUIFriendMentoring.Refresh();
    }

    public override void UnHide()
    {
        base.UnHide();
        // A reward covers the page while it puts out the mark.
        RefreshMentoring();
    }

    public override void OnBackButton() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, bForce: true);

    public override void OnGuildDataChanged() => m_ZVCUIFriendMyProfile.UpdateGuildData();

    protected override void InitUI()
    {
        // The pages come before the bindings. The top menu's Init creates the manager of its rows,
        // without which neither its Open nor its Select can work.
        m_ZVCUIFriendTopMenu.Init();
        m_ZVCUIFriendMyProfile.Init();
        m_ZVCUIFriendMentoring.Init();
        m_ZVCUIFriendMentoring.Leave = () => ChooseAnew(m_ZVM_UI_FRIEND_MENU_MANAGEMENT);
        Bind(m_ZVM_UI_FRIEND_MENU_MANAGEMENT, () => m_ZVCUIFriendTopMenu.Open(FTMT_MANAGE));
        Bind(m_ZVM_UI_FRIEND_MENU_ADD, () => m_ZVCUIFriendTopMenu.Open(FTMT_REGISTER));
        Bind(m_ZVM_UI_FRIEND_MENU_PROFILE, m_ZVCUIFriendMyProfile.Open);
        Bind(m_ZVM_UI_FRIEND_MENU_MENTORING, m_ZVCUIFriendMentoring.Open);
        ZVCUtil.SetBindFunction(m_ZVM_UI_FRIEND_MENU_SHOP, SpendFriendshipPoints);
    }

    protected override void OnFrame()
    {
        var profile = ZVCPopupFriendInfo.OpenedInstance;
        // Worked out anew on each call, so that the list follows whatever opens, closes or changes
        // its width. With a conversation of 500 and a profile of 400 the right edge moves in by
        // 492 + 424 = 916; with neither it returns to 0.
        m_ZVCUIFriendTopMenu.Object.OffsetMax = new(-(RoomOfConversation + (profile is null ? 0 : profile.Width + Gap)), 0);
        // No profile counts as code 0, which clears the selection. Select refreshes the whole
        // list, so it is called only when the code has changed.
        if ((profile?.FriendCode ?? 0) is var code && code != m_shownProfile)
        {
            m_shownProfile = code;
            m_ZVCUIFriendTopMenu.Select(code);
        }
    }

    /// <summary>Selects the tab, and runs its handler even if it was selected before.</summary>
    static void ChooseAnew(ZVCUIComToggle tab)
    {
        // Switching off first makes the second call a real change of value. The handlers set by
        // Bind do nothing on switching off, so the page is opened just once.
        tab.Select(false, bForce: true);
        tab.Select(true);
    }

    /// <summary>Goes to the first recruitment that friendship points pay for, and without one to the shop that takes them.</summary>
    static void SpendFriendshipPoints()
    {
        // The offer has to be within its event time, open to this player, and have friendship
        // points among its prices. The first match in the container's order wins; null means that
        // none fits.
        var offer = ZVMTempletContainer<ContractTempletBase>.Values.FirstOrDefault(static contract =>
            ZVCSynchronizedTime.IsEventTime(contract.EventIntervalTemplet)
            && ZVCContractDataMgr.Current.CheckOpenCond(contract)
            && contract.GetPriceItemIDSet().Contains(ZVMConst.Warfare.FriendshipPointItemId)
        );
        if (offer is not null)
        {
            ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_CONTRACT, offer.ContractStrID);
        }
        else
        {
            ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP, "TAB_EXCHANGE_OFFICE");
        }
    }

    /// <summary>
    /// Without user data the comparison with true fails, and the mark stays off.
    /// </summary>
    void ShowMentoringMark() =>
        m_ZVM_UI_FRIEND_MENU_MENTORING_NEW.SetActive(ZVCScenManager.CurrentUserData()?.MentoringData.bMentoringNotify == true);

    void Bind(ZVCUIComToggle tab, Action open) =>
        ZVCUtil.SetToggleValueChangedDelegate(
            tab,
            isOn =>
            {
                if (isOn)
                {
                    // Everything is closed before the new page opens, the chosen one included, so
                    // no page has to know which was there before. The management and add toggles
                    // share the top menu, which is hidden and shown again between them.
                    ZVCPopupFriendInfo.CheckInstanceAndClose();
                    m_ZVCUIFriendTopMenu.Close();
                    m_ZVCUIFriendMyProfile.Close();
                    m_ZVCUIFriendMentoring.Close();
                    open();
                }
            }
        );
}
