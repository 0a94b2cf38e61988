/*
 * Keeps the private conversations and the two lists that show them, one for friends and one for
 * guild members. The messages are in m_dicChatList under the partner's user ID, shared by both
 * lists, whose entries hold just the last message. Notices from the server add to a conversation,
 * replace one, or replace everything, and then refresh the lobby or light the menu's dot.
 * FriendChatList and GuildChatList add missing entries whenever they are read.
 */
using static Veltrane.Client.ZVCPopupPrivateChatLobby;

namespace Veltrane.Client;

// Conversations with friends and with members of the guild. Somebody who is both stands in both lists.
public static partial class ZVCChatManager
{
    static List<PrivateChatListData> m_friends = [];
    static List<PrivateChatListData> m_guilds = [];

    /// <summary>The echo of the player's own message does not say to whom it went.</summary>
    static long m_LastSendChatRoomUid;

    /// <summary>The list of all conversations has been asked for, and has come.</summary>
    public static bool bAllListRequested { get; set; }

    public static List<PrivateChatListData> FriendChatList => Complete(m_friends, Friends);

    public static List<PrivateChatListData> GuildChatList => Complete(GuildTalks, GuildMates);

    /// <summary>Without those who have left the guild. Between the sign-in and the guild's record nobody is known to be in it.</summary>
    static List<PrivateChatListData> GuildTalks
    {
        get
        {
            // Prunes when there is no guild or its record has come. With a guild ID but no record
            // yet, the member list cannot be relied on and pruning would empty the list, so it is
            // returned as it stands.
            if (ZVCGuildManager.MyData.guildUid == 0 || ZVCGuildManager.MyGuildData is not null)
            {
                var mates = GuildMates.Select(static mate => mate.userUid).ToHashSet();
                m_guilds.RemoveAll(talk => !mates.Contains(talk.commonProfile.userUid));
            }

            return m_guilds;
        }
    }

    static IEnumerable<ZVMCommonProfile> Friends => ZVCFriendManager.FriendListData.Select(static friend => friend.commonProfile);

    static IEnumerable<ZVMCommonProfile> GuildMates =>
        ZVCGuildManager.HasGuild() ? ZVCGuildManager.MyGuildMemberDataList.Select(static member => member.commonProfile) : [];

    static bool IsChatWanted => ZVCScenManager.GetScenManager()?.GetGameOptionData()?.UseChatContent == true;

    /// <summary>
    /// Has to be set to the partner's user ID before the echo arrives; at 0 OnRecv drops the echo.
    /// </summary>
    public static void SetCurrentChatRoomUid(long chatRoomUid) => m_LastSendChatRoomUid = chatRoomUid;

    /// <param name="userUid">0 for anybody.</param>
    public static bool CheckPrivateChatNotify(long userUid = 0) =>
        CheckPrivateChatNotifyByTabType(CHAT_LOBBY_TAB_TYPE.FRIEND, userUid)
        || CheckPrivateChatNotifyByTabType(CHAT_LOBBY_TAB_TYPE.GUILD_MEMBER, userUid);

    /// <summary>
    /// Reads the lists without completing them, so asking adds no entries. Entries without message
    /// text, such as those for people who have not written yet, are no news.
    /// </summary>
    public static bool CheckPrivateChatNotifyByTabType(CHAT_LOBBY_TAB_TYPE tabType, long userUid = 0) =>
        IsChatWanted
        && (tabType == CHAT_LOBBY_TAB_TYPE.FRIEND ? m_friends : GuildTalks).Exists(talk =>
            talk.lastMessage?.message is not null
            && (userUid <= 0 || talk.commonProfile.userUid == userUid)
            && IsNews(talk.commonProfile.userUid, talk.lastMessage)
        );

    public static void AddFriend(ZVMCommonProfile commonProfile)
    {
        if (Find(m_friends, commonProfile.userUid) is null)
        {
            // The nested initializer fills the message object that a new entry already has; it
            // does not create one.
            m_friends.Add(new() { commonProfile = commonProfile, lastMessage = { commonProfile = commonProfile } });
        }
    }

    public static void RemoveFriendByFriendCode(long friendCode) =>
        m_friends.RemoveAll(talk => talk.commonProfile.friendCode == friendCode);

    public static void ResetGuildMemberChatList() => m_guilds.Clear();

    /// <summary>Until a conversation is opened, its last message is all that is known of it.</summary>
    public static void AddPrivateChatListData(PrivateChatListData? talk)
    {
        // Replaces the whole conversation with this one message. An entry without a last message
        // changes nothing.
        if (talk?.lastMessage is { } last)
        {
            m_dicChatList[talk.commonProfile.userUid] = [last];
        }
    }

    public static void OnRecv(ZVMPacket_PRIVATE_CHAT_NOT sPacket)
    {
        var sender = sPacket.message.commonProfile.userUid;
        // If user 7 writes to user 42, the echo carries sender 7 but is filed under 42, and so is
        // the answer from 42.
        var partner = sender == User?.m_UserUID ? m_LastSendChatRoomUid : sender;
        if (partner == 0 || !Append(partner, sPacket.message))
        {
            return;
        }

        // The single | runs both calls. With || a friend who is also in the guild would be updated
        // in the friends' list alone.
        var isListed =
            (AreFriendsOpen && SetLast(m_friends, Friends, partner, sPacket.message))
            | SetLast(m_guilds, GuildMates, partner, sPacket.message);
        // An open lobby takes the message itself, so the dot is lit just when the lobby is closed
        // and the partner stands in a list.
        if (ZVCPopupPrivateChatLobby.OpenedInstance is { } lobby)
        {
            lobby.AddMessage(sPacket.message, bIsMyMessage: sender == User?.m_UserUID);
        }
        else if (isListed && IsChatWanted)
        {
            LightMenuDot();
        }
    }

    public static void OnRecv(ZVMPacket_PRIVATE_CHAT_LIST_ACK sPacket)
    {
        m_dicChatList[sPacket.userUid] = sPacket.messages ?? [];
        // An empty conversation has no newest message, so the lists keep what they had.
        if (NewestOf(sPacket.userUid) is { } last)
        {
            SetLast(m_friends, Friends, sPacket.userUid, last);
            SetLast(m_guilds, GuildMates, sPacket.userUid, last);
        }

        if (ZVCPopupPrivateChatLobby.OpenedInstance is { } lobby)
        {
            lobby.ShowPrivateChat(sPacket.userUid);
        }
        else
        {
            // The answer itself opens the lobby when it is closed, at the conversation that was
            // asked for.
            ZVCPopupPrivateChatLobby.Instance?.Open(sPacket.userUid);
        }
    }

    public static void OnRecvAllChat(ZVMPacket_PRIVATE_CHAT_ALL_LIST_ACK sPacket)
    {
        (m_friends, m_guilds) = (sPacket.friends ?? [], sPacket.guildMembers ?? []);
        // Cuts each conversation that has a last message down to that one. For a partner in both
        // lists the guild's entry wins, because it is written second.
        m_friends.ForEach(AddPrivateChatListData);
        m_guilds.ForEach(AddPrivateChatListData);
        ZVCPopupPrivateChatLobby.OpenedInstance?.RefreshUI(bResetScroll: false);
    }

    static void LightMenuDot()
    {
        // An open menu draws its own dot when refreshed; otherwise the button that leads to it and
        // the one on the home screen are marked.
        if (ZVCPopupHamburgerMenu.OpenedInstance is { } menu)
        {
            menu.Refresh();
        }
        else
        {
            ZVCUIManager.ZVCUIUpsideMenu?.SetHamburgerNotify(true);
            ZVCScenManager.GetScenManager()?.Get_SCEN_HOME()?.UpdateRightSide3DButton(ZVCUILobby.eUIMenu.Friends);
        }
    }

    /// <summary>False when the partner is not among those people.</summary>
    static bool SetLast(List<PrivateChatListData> talks, IEnumerable<ZVMCommonProfile> people, long partner, ZVMChatMessageData message)
    {
        // The profile comes from the people and not from the message, whose profile is the
        // sender's and so, in an echo, the player's own.
        if (people.FirstOrDefault(person => person.userUid == partner) is not { } profile)
        {
            return false;
        }

        if (Find(talks, partner) is not { } talk)
        {
            talks.Add(talk = new() { commonProfile = profile });
        }

        talk.lastMessage = message;
        return true;
    }

    /// <summary>Gives everybody an entry, also before the first message.</summary>
    static List<PrivateChatListData> Complete(List<PrivateChatListData> talks, IEnumerable<ZVMCommonProfile> people)
    {
        // Adding to talks inside the loop is allowed because the loop runs over people. Where
        // tests each person as the loop reaches them, so somebody who occurs twice gets one entry.
        foreach (var person in people.Where(person => Find(talks, person.userUid) is null))
        {
            var talk = new PrivateChatListData { commonProfile = person };
            talks.Add(talk);
            // The other list may already have a conversation with the same person.
            m_dicChatList.TryAdd(person.userUid, [talk.lastMessage]);
        }

        return talks;
    }

    static PrivateChatListData? Find(List<PrivateChatListData> talks, long userUid) =>
        talks.Find(talk => talk.commonProfile.userUid == userUid);
}
