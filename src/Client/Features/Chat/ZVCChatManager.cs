using System.Globalization;

namespace Veltrane.Client;

/// <summary>The messages of the guild's channel and of private conversations. A channel's uid is the guild's or the other player's.</summary>
public static partial class ZVCChatManager
{
    public const int MAX_CHAT_COUNT = 100;

    /// <summary>The oldest first.</summary>
    static readonly Dictionary<long, List<ZVMChatMessageData>> m_dicChatList = [];

    static readonly Dictionary<long, string> m_dicTranslatedMessage = [];
    static readonly Dictionary<long, long> m_dicLastCheckedMessageUid = [];

    /// <summary>Until this service time the player may not write.</summary>
    public static DateTime m_MuteEndDate { get; private set; }

    /// <summary>A guild message has come while the player was in the guild's lobby, which has yet to count it.</summary>
    public static bool HasAnyNewMessage { get; set; }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    static long GuildChannel => ZVCGuildManager.MyData.guildUid;

    static string GuildMarkKey => $"{User?.m_UserUID}_{GuildChannel}_LAST_CHECKED_CHAT_UID";

    static long StoredGuildMark =>
        long.TryParse(StoredSettings.Store.GetString(GuildMarkKey), CultureInfo.InvariantCulture, out var mark) ? mark : 0;

    static bool AreFriendsOpen =>
        ZVCContentManager.CheckContentStatus(ContentsType.FRIENDS, out _) == ZVCContentManager.eContentStatus.Open;

    [DropsPlayer]
    public static void Initialize()
    {
        m_dicChatList.Clear();
        m_dicTranslatedMessage.Clear();
        m_dicLastCheckedMessageUid.Clear();
        (m_friends, m_guilds) = ([], []);
        (m_LastSendChatRoomUid, m_MuteEndDate, HasAnyNewMessage, bAllListRequested) = (0, default, false, false);
    }

    public static bool IsContentsUnlocked() => AreFriendsOpen && ZVMOpenTagManager.IsOpened("CHAT_PRIVATE");

    public static void SetMuteEndDate(DateTime endTime)
    {
        m_MuteEndDate = endTime;
        ZVCPopupGuildChat.OpenedInstance?.CheckMute();
    }

    /// <summary>Forgets a channel whose list could not be loaded, so that the next opening asks again.</summary>
    public static void ForgetChannel(long channelUid) => m_dicChatList.Remove(channelUid);

    /// <summary>A channel that is not known yet is asked for, once.</summary>
    public static List<ZVMChatMessageData>? GetChatList(long channelUid, out bool bWaitForData)
    {
        bWaitForData = m_dicChatList.TryAdd(channelUid, []);
        if (bWaitForData)
        {
            ZVCPacketSender.Send_ZVMPacket_GUILD_CHAT_LIST_REQ(channelUid);
        }

        return bWaitForData ? null : m_dicChatList[channelUid];
    }

    public static DateTime GetLastChatTime(long userUid) => NewestOf(userUid)?.createdAt ?? DateTime.MinValue;

    public static long GetLastCheckedMessageUid(long channelUid) => m_dicLastCheckedMessageUid.GetValueOrDefault(channelUid);

    /// <summary>Remembers up to where a channel was read. Only the guild's mark outlasts a restart.</summary>
    public static void SetLastCheckedMeesageUid(long channelUid, long messageUid)
    {
        m_dicLastCheckedMessageUid[channelUid] = messageUid;
        if (channelUid == GuildChannel)
        {
            StoredSettings.Store.SetString(GuildMarkKey, messageUid.ToString(CultureInfo.InvariantCulture));
        }
    }

    public static int GetUncheckedMessageCount(long channelUid) =>
        m_dicChatList.TryGetValue(channelUid, out var messages)
            ? messages.Count - 1 - messages.FindIndex(message => message.messageUid == GetLastCheckedMessageUid(channelUid))
            : 0;

    public static bool CheckGuildChatNotify() =>
        ZVCGuildManager.HasGuild() && NewestOf(GuildChannel) is { } newest && IsNews(GuildChannel, newest);

    public static string GetTranslatedMessage(long chatUid) => m_dicTranslatedMessage.GetValueOrDefault(chatUid, "");

    /// <summary>The animated ones that the player owns.</summary>
    public static List<int> GetEmoticons() =>
        [
            .. ZVMTempletContainer<ZVMEmoticonTemplet>
                .Values.Where(static row => row.m_EmoticonType == ZVM_EMOTICON_TYPE.NET_ANI && ZVCEmoticonManager.HasEmoticon(row.Key))
                .Select(static row => row.Key)
                .Order(),
        ];

    public static void OnRecvGuildChatList(long channelUid, List<ZVMChatMessageData>? lstchatData, bool bRefreshUI)
    {
        var messages = m_dicChatList[channelUid] = lstchatData ?? [];
        var open = ZVCPopupGuildChat.OpenedInstance;
        var mark = open is not null ? messages.LastOrDefault()?.messageUid ?? 0 : StoredGuildMark;
        if (mark > 0)
        {
            SetLastCheckedMeesageUid(GuildChannel, mark);
        }

        open?.OnChatDataReceived(channelUid, messages, bRefreshUI);
    }

    /// <summary>The reply does not always say which channel it was; only the guild's is ever asked for.</summary>
    public static void OnGuildChatListRefused()
    {
        ForgetChannel(GuildChannel);
        ZVCPopupGuildChat.OpenedInstance?.OnChatDataReceived(GuildChannel, [], bRefresh: false);
    }

    public static void OnRecv(ZVMPacket_GUILD_CHAT_NOT sPacket)
    {
        if (Append(GuildChannel, sPacket.message))
        {
            if (ZVCPopupGuildChat.OpenedInstance is { } open)
            {
                open.AddMessage(sPacket.message);
                return;
            }

            ZVCPopupPrivateChatLobby.OpenedInstance?.RefreshUI(bResetScroll: false);
            HasAnyNewMessage |= ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_GUILD_LOBBY;
        }
    }

    /// <summary>A translation has come. The first one stays; an empty one has failed and may be tried again.</summary>
    public static void OnRecv(ZVC_PUBLISHER_RESULT_CODE resultCode, string translatedString, long chatUID, string? additionalError)
    {
        if (ZVCPublisherModule.CheckError(resultCode, additionalError) && !string.IsNullOrEmpty(translatedString))
        {
            m_dicTranslatedMessage.TryAdd(chatUID, translatedString);
        }

        ZVCPopupGuildChat.OpenedInstance?.RefreshList(bResetPosition: false);
    }

    /// <summary>False for a message that is there already.</summary>
    static bool Append(long channelUid, ZVMChatMessageData message)
    {
        m_dicChatList.TryAdd(channelUid, []);
        var messages = m_dicChatList[channelUid];
        if (messages.Exists(known => known.messageUid == message.messageUid && known.message is not null))
        {
            return false;
        }

        messages.Add(message);
        messages.RemoveRange(0, Math.Max(messages.Count - MAX_CHAT_COUNT, 0));
        return true;
    }

    static ZVMChatMessageData? NewestOf(long channelUid) => m_dicChatList.GetValueOrDefault(channelUid)?.LastOrDefault();

    /// <summary>Whether the message lights the dot. Those from before the player's last visit do not, read or not.</summary>
    static bool IsNews(long channelUid, ZVMChatMessageData newest) =>
        User is { } user
        && newest.createdAt > ZVMTime.UTCtoLocal(user.m_ZVMUserDateData.m_LastLogOutTime)
        && !(m_dicLastCheckedMessageUid.TryGetValue(channelUid, out var mark) && mark == newest.messageUid);
}
