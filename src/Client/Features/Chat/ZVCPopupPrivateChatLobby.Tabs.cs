using static Veltrane.Client.ZVCUIFriendSlot.FRIEND_SLOT_TYPE;

namespace Veltrane.Client;

// The list of conversations, a tab for friends and one for the guild.
public sealed partial class ZVCPopupPrivateChatLobby
{
    CHAT_LOBBY_TAB_TYPE m_curTabType;

    public ZVCPopupPrivateChatLobbySlot m_pfbSlot = null!;
    public ZVCUIComToggle m_tglFriend = null!;
    public ZVCUIComToggle m_tglGuildMember = null!;
    public SceneObject m_objFriendRedDot = null!;
    public SceneObject m_objGuildMemberRedDot = null!;
    public LoopingList m_loop = null!;
    public Label m_lbCountDesc = null!;
    public Label m_lbCount = null!;
    public ZVCUIComStateButton m_btnGuildChat = null!;
    public ZVCUIGuildBadge m_GuildBadge = null!;
    public Label m_lbGuildName = null!;
    public SceneObject m_objRedDotGuildChat = null!;
    public SceneObject m_objNone = null!;

    public enum CHAT_LOBBY_TAB_TYPE
    {
        FRIEND,
        GUILD_MEMBER,
    }

    bool IsFriendTab => m_curTabType == CHAT_LOBBY_TAB_TYPE.FRIEND;

    /// <summary>The store's own list, so that whoever is taken out here is gone there, too.</summary>
    List<PrivateChatListData> Rows => IsFriendTab ? ZVCChatManager.FriendChatList : ZVCChatManager.GuildChatList;

    public ZVCUIFriendSlot.FRIEND_SLOT_TYPE GetFriendSlotType() => IsFriendTab ? FST_FRIEND_LIST : FST_GUILD_LIST;

    public void RefreshUI(bool bResetScroll)
    {
        var rows = Rows;
        rows.RemoveAll(static row => ZVCFriendManager.IsBlockedUser(row.commonProfile.friendCode));
        rows.Sort(SortByMessageTime);
        ShowCount();
        m_loop.Object.SetActive(rows.Count > 0);
        m_objNone.SetActive(rows.Count == 0);
        m_loop.Show(rows.Count, bResetScroll);
        m_objFriendRedDot.SetActive(ZVCChatManager.CheckPrivateChatNotifyByTabType(CHAT_LOBBY_TAB_TYPE.FRIEND));
        m_objGuildMemberRedDot.SetActive(ZVCChatManager.CheckPrivateChatNotifyByTabType(CHAT_LOBBY_TAB_TYPE.GUILD_MEMBER));
        ShowGuild();
    }

    /// <summary>The newest message first; people without a word yet stand at the end.</summary>
    internal static int SortByMessageTime(PrivateChatListData one, PrivateChatListData other)
    {
        var byTime = (other.lastMessage?.createdAt ?? DateTime.MinValue).CompareTo(one.lastMessage?.createdAt ?? DateTime.MinValue);
        return byTime != 0
            ? byTime
            : string.Compare(other.commonProfile.nickname, one.commonProfile.nickname, StringComparison.CurrentCulture);
    }

    void InitTabs()
    {
        _ = new CellPool<ZVCPopupPrivateChatLobbySlot>(m_loop, m_pfbSlot, ProvideData, static slot => slot.Init());
        m_tglGuildMember.m_bGetCallbackWhileLocked = m_btnGuildChat.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetToggleValueChangedDelegate(m_tglFriend, isOn => OnTab(isOn, CHAT_LOBBY_TAB_TYPE.FRIEND));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglGuildMember, isOn => OnTab(isOn, CHAT_LOBBY_TAB_TYPE.GUILD_MEMBER));
        ZVCUtil.SetBindFunction(m_btnGuildChat, OnClickGuildChat);
    }

    void ChooseFriends()
    {
        m_curTabType = CHAT_LOBBY_TAB_TYPE.FRIEND;
        m_tglFriend.Select(true, bForce: true, bImmediate: true);
        m_tglGuildMember.Select(false, bForce: true, bImmediate: true);
    }

    void OnTab(bool isOn, CHAT_LOBBY_TAB_TYPE tab)
    {
        if (tab == CHAT_LOBBY_TAB_TYPE.GUILD_MEMBER && m_tglGuildMember.m_bLock)
        {
            SayJoinFirst();
        }
        else if (isOn && m_curTabType != tab)
        {
            m_curTabType = tab;
            RefreshUI(bResetScroll: true);
        }
    }

    void OnClickGuildChat()
    {
        if (m_btnGuildChat.m_bLock || ZVCGuildManager.MyGuildData is not { } guild)
        {
            SayJoinFirst();
            return;
        }

        m_objRedDotGuildChat.Hide();
        ZVCPopupGuildChat.Instance?.Open(guild.guildUid);
    }

    static void SayJoinFirst() => Prompts.Say("SI_DP_CHAT_CONSORTIUM_JOIN_REQ_DESC");

    void ShowCount()
    {
        var guild = ZVCGuildManager.MyGuildData;
        var (caption, count, most) = IsFriendTab
            ? ("SI_PF_CHAT_FRIEND_COUNT_TEXT", ZVCFriendManager.FriendListData.Count, ZVMMain.MAX_FRIEND_ADD_COUNT)
            : (
                "SI_PF_CHAT_CONSORTIUM_MEMBER_COUNT_TEXT",
                guild?.members.Count ?? 0,
                ZVCGuildManager.GetMaxGuildMemberCount(guild?.guildLevel ?? 0)
            );
        m_lbCountDesc.Text = ZVCStringTable.GetString(caption);
        m_lbCount.Text = $"{count}/{most}";
    }

    void ShowGuild()
    {
        var hasGuild = ZVCGuildManager.HasGuild();
        m_btnGuildChat.SetLock(!hasGuild);
        m_tglGuildMember.SetLock(!hasGuild);
        m_objRedDotGuildChat.SetActive(hasGuild && ZVCChatManager.CheckGuildChatNotify());
        m_GuildBadge.Object.SetActive(hasGuild);
        m_GuildBadge.SetData(ZVCGuildManager.MyGuildData?.badgeId ?? 0);
        m_lbGuildName.Text = hasGuild ? ZVCGuildManager.MyGuildData!.name : ZVCStringTable.GetString("SI_CHAT_GUILD");
    }

    /// <summary>Somebody may have gone since the rows were counted.</summary>
    void ProvideData(ZVCPopupPrivateChatLobbySlot slot, int index)
    {
        if (Rows.ElementAtOrDefault(index) is { } row)
        {
            slot.SetData(m_curTabType, row, OnClickChatSlot, ZVCChatManager.CheckPrivateChatNotify(row.commonProfile.userUid));
        }
        else
        {
            slot.Object.Hide();
        }
    }

    /// <summary>The reply opens the conversation.</summary>
    static void OnClickChatSlot(ZVMCommonProfile commonProfile) =>
        ZVCPacketSender.Send_ZVMPacket_PRIVATE_CHAT_LIST_REQ(commonProfile.userUid);
}
