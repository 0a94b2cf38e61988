/*
 * Shows either the members or the players waiting to join in a single looping list, with sorting,
 * invitations and the player's own words to the others. SetData stores the guild, and changes of
 * tab or order also end in RefreshUI, which sorts the members, sets the row count and redraws.
 * Fill then draws each row from the source that m_MemberSlotType selects. InitUI has to run first,
 * as it connects Fill and the toggles to the list.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>The members, and those who would like to be.</summary>
public sealed class ZVCUIGuildLobbyMember : Component
{
    const eSortCategory DEFATUL_SORT_CATEGORY = eSortCategory.GuildGrade;

    /// <summary>
    /// The categories that the sort menu is given to offer.
    /// </summary>
    readonly HashSet<eSortCategory> m_hsSort =
    [
        DEFATUL_SORT_CATEGORY,
        eSortCategory.GuildWeeklyPoint,
        eSortCategory.GuildTotalPoint,
        eSortCategory.LoginTime,
    ];

    GUILD_MEMBER_SLOT_TYPE m_MemberSlotType;
    eSortOption m_currentSortOption = eSortOption.Guild_Grade_High;
    /// <summary>
    /// Empty until SetData, so that a refresh set off by a toggle before then finds lists to count.
    /// </summary>
    ZVMGuildData m_GuildData = new();
    /// <summary>
    /// The members in the order shown, renewed by each RefreshUI; Fill takes its rows from here and
    /// not from the guild's own list.
    /// </summary>
    List<ZVMGuildMemberData> m_lstMember = [];

    public ZVCUIComToggle m_tglMember = null!;
    public ZVCUIComToggle m_tglJoinWaiting = null!;
    public ZVCUIComToggle m_ctgDescending = null!;
    public ZVCUIComToggle m_tgSortTypeMenu = null!;
    public ZVCPopupSort m_ZVCPopupSort = null!;

    /// <summary>The list stands in another order than the usual one.</summary>
    public SceneObject m_objSortSelect = null!;

    public LoopingList m_loopScroll = null!;
    public ZVCUIGuildMemberSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_btnInvite = null!;
    public ZVCUIComStateButton m_btnEditMyComment = null!;

    /// <summary>What the player says to the others.</summary>
    public Label m_lbMyComment = null!;

    public SceneObject m_objEmpty = null!;

    public enum GUILD_MEMBER_SLOT_TYPE
    {
        Normal,
        JoinWaiting,
    }

    public void InitUI()
    {
        _ = new CellPool<ZVCUIGuildMemberSlot>(m_loopScroll, m_pfbSlot, Fill, static row => row.Init(GuildDoors.OpenProfile));
        m_loopScroll.PrepareCells();
        ZVCUIComLoopScrollHotkey.AddHotkey(m_loopScroll, null);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglMember, isOn => OnMode(isOn, GUILD_MEMBER_SLOT_TYPE.Normal));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglJoinWaiting, isOn => OnMode(isOn, GUILD_MEMBER_SLOT_TYPE.JoinWaiting));
        // The toggle's own value is ignored: the order is turned round from m_currentSortOption,
        // and RefreshUI then sets the toggle to match.
        ZVCUtil.SetToggleValueChangedDelegate(m_ctgDescending, _ => SortBy(ZVCUnitSortSystem.GetInvertedAscendOption(m_currentSortOption)));
        ZVCUtil.SetToggleValueChangedDelegate(m_tgSortTypeMenu, OpenSortMenu);
        // The menu can close without its button being pressed, so the button is put back from
        // here.
        m_ZVCPopupSort.m_Menu.Closed = _ => m_tgSortTypeMenu.Select(false, bForce: true);
        ZVCUtil.SetBindFunction(m_btnInvite, static () => ZVCPopupGuildInvite.Instance?.Open());
        ZVCUtil.SetBindFunction(m_btnEditMyComment, OnClickEditMyComment);
        m_tglMember.Select(true, bForce: true, bImmediate: true);
    }

    public void SetData(ZVMGuildData guildData)
    {
        m_GuildData = guildData;
        // Keeps the scroll position, because the player is still looking at the same list.
        RefreshUI(bResetScroll: false);
    }

    public void RefreshUI(bool bResetScroll)
    {
        // Without data about the player, the staff controls and the comment stay as they are, and
        // only the list is renewed.
        if (ZVCGuildManager.Me is { } me)
        {
            var isStaff = me.grade != GuildMemberGrade.Member;
            m_tglJoinWaiting.Object.SetActive(isStaff);
            m_btnInvite.Object.SetActive(isStaff);
            m_lbMyComment.Text = me.greeting is { Length: > 0 } words ? words : GetString("SI_GUILD_NO_WORDS");
            if (!isStaff)
            {
                // The player may have lost his place among the staff.
                m_MemberSlotType = GUILD_MEMBER_SLOT_TYPE.Normal;
                // The type is set before the toggle, so that OnMode, if called by the selection,
                // finds no change and does not start a second refresh inside this one.
                m_tglMember.Select(true, bForce: true);
            }
        }

        // Read only after the check above, which may have moved the player from the waiting list
        // back to the members.
        var (isWaiting, waiting) = (m_MemberSlotType == GUILD_MEMBER_SLOT_TYPE.JoinWaiting, m_GuildData.joinWaitingList.Count);
        m_tglJoinWaiting.SetTitleText(waiting > 0 ? GetString("SI_GUILD_WAITING_COUNT", waiting) : GetString("SI_GUILD_WAITING"));
        m_lstMember = GuildMemberOrder.Sort(m_GuildData.members, m_currentSortOption);
        // With 20 members and 3 waiting, this is 3 on the waiting tab and 20 on the other. It must
        // count the same source that Fill indexes, or an index could run past its end.
        m_loopScroll.TotalCount = isWaiting ? waiting : m_lstMember.Count;
        // Forced, because a new order changes the rows while their number stays the same.
        m_loopScroll.Refresh(force: true);
        m_objEmpty.SetActive(isWaiting && waiting == 0);
        m_tgSortTypeMenu.Object.SetActive(!isWaiting);
        m_ctgDescending.Object.SetActive(!isWaiting);

        // Of each pair of these orders, the one called ascending has the most on top.
        m_ctgDescending.Select(ZVCUnitSortSystem.IsDescending(m_currentSortOption), bForce: true, bImmediate: true);
        m_tgSortTypeMenu.SetTitleText(GetSortName(m_currentSortOption));
        // Compares categories and not options, so the mark tells of another kind of order, not of
        // another direction.
        m_objSortSelect.SetActive(ZVCUnitSortSystem.GetSortCategoryFromOption(m_currentSortOption) != DEFATUL_SORT_CATEGORY);
        if (bResetScroll)
        {
            m_loopScroll.JumpTo(0);
        }
    }

    void Fill(ZVCUIGuildMemberSlot row, int index)
    {
        if (m_MemberSlotType == GUILD_MEMBER_SLOT_TYPE.Normal)
        {
            row.SetData(m_lstMember[index], bIsMyGuild: true);
        }
        else
        {
            row.SetData(m_GuildData.joinWaitingList[index], ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE.Member);
        }
    }

    void OnMode(bool isOn, GUILD_MEMBER_SLOT_TYPE type)
    {
        // The toggle that goes off reports as well, and a repeated choice would needlessly scroll
        // the list to the top.
        if (isOn && type != m_MemberSlotType)
        {
            m_MemberSlotType = type;
            RefreshUI(bResetScroll: true);
        }
    }

    void SortBy(eSortOption option)
    {
        m_currentSortOption = option;
        RefreshUI(bResetScroll: false);
    }

    /// <summary>
    /// The menu hands back a list of orders, of which only the first is used. It gets isOn too, so
    /// this one handler serves both opening and closing.
    /// </summary>
    void OpenSortMenu(bool isOn) => m_ZVCPopupSort.OpenGuildMemberSortMenu(m_hsSort, m_currentSortOption, order => SortBy(order[0]), isOn);

    /// <summary>
    /// Hands the box the present words, or a guiding text when there are none. The guild's uid is
    /// read when the text is confirmed, and nothing happens if the box has no instance.
    /// </summary>
    void OnClickEditMyComment() =>
        ZVCPopupInputText.Instance?.OpenOKCancelBox(
            GetString("SI_PF_CONSORTIUM_MEMBER_INTRODUCE_WRITE_POPUP_TITLE_DESC"),
            GetString("SI_PF_CONSORTIUM_MEMBER_INTRODUCE_WRITE_POPUP_BODY_DESC"),
            ZVCGuildManager.Me?.greeting is { Length: > 0 } words
                ? words
                : GetString("SI_PF_CONSORTIUM_MEMBER_INTRODUCE_WRITE_POPUP_GUIDE_DESC"),
            static text => ZVCPacketSender.Send_ZVMPacket_GUILD_UPDATE_MEMBER_GREETING_REQ(ZVCGuildManager.MyData.guildUid, text),
            null,
            bDev: false,
            ZVCGuildManager.MaxUserGreetingLength
        );
}
