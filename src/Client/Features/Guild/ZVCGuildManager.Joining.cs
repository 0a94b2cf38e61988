namespace Veltrane.Client;

// The guilds that a player without one has found, has asked, or is asked by.
public static partial class ZVCGuildManager
{
    /// <summary>The lists that the server has yet to send, in order: a reply does not say which it is.</summary>
    static readonly Queue<GuildListType> awaitedLists = [];

    static string m_lastJoinRequestedGuildName = "";
    static long m_lastJoinRequestedGuildUid;

    public static List<GuildListData> m_lstSearchData { get; private set; } = [];

    public static List<GuildListData> m_lstRequestedData { get; private set; } = [];

    public static List<GuildListData> m_lstInvitedData { get; private set; } = [];

    public static bool AlreadyRequested(long guildUid) => m_lstRequestedData.Exists(guild => guild.guildUid == guildUid);

    public static bool AlreadyInvited(long guildUid) => m_lstInvitedData.Exists(guild => guild.guildUid == guildUid);

    public static void RemoveSearchData(long guildUid) => Remove(m_lstSearchData, guildUid);

    public static void RemoveRequestedData(long guildUid) => Remove(m_lstRequestedData, guildUid);

    public static void RemoveInvitedData(long guildUid) => Remove(m_lstInvitedData, guildUid);

    public static void RemoveLastJoinRequestedGuildData()
    {
        RemoveSearchData(m_lastJoinRequestedGuildUid);
        m_lastJoinRequestedGuildUid = 0;
    }

    public static void Send_GUILD_LIST_REQ(GuildListType guildListType)
    {
        awaitedLists.Enqueue(guildListType);
        ZVCPacketSender.Send_ZVMPacket_GUILD_LIST_REQ(guildListType);
    }

    /// <summary>Called on a new connection, since the answers of the old one are lost.</summary>
    public static void ForgetAwaitedLists() => awaitedLists.Clear();

    public static void Send_GUILD_JOIN_REQ(long guildUid, string guildName, GuildJoinType joinType)
    {
        (m_lastJoinRequestedGuildUid, m_lastJoinRequestedGuildName) = (guildUid, guildName);
        ZVCPacketSender.Send_ZVMPacket_GUILD_JOIN_REQ(guildUid, joinType);
    }

    public static void OnRecv(ZVMPacket_GUILD_SEARCH_ACK sPacket)
    {
        m_lstSearchData = sPacket.list;
        ZVCUIGuildJoin.OpenedInstance?.RefreshUI();
    }

    /// <summary>A refusal counts as the answer for its list, too.</summary>
    public static void OnRecv(ZVMPacket_GUILD_LIST_ACK sPacket)
    {
        if (!awaitedLists.TryDequeue(out var type) || sPacket.errorCode != ZVM_ERROR_CODE.NEC_OK)
        {
            return;
        }

        if (type == GuildListType.SendRequest)
        {
            m_lstRequestedData = sPacket.list;
        }
        else
        {
            m_lstInvitedData = sPacket.list;
        }

        ZVCUIGuildJoin.OpenedInstance?.RefreshUI();
    }

    public static void OnRecv(ZVMPacket_GUILD_JOIN_ACK sPacket)
    {
        if (sPacket.needApproval)
        {
            RemoveSearchData(sPacket.guildUid);
            ZVCPopupOKCancel.OpenOKBox(
                ZVCStringTable.GetString("SI_PF_CONSORTIUM_JOIN_CONFIRM_JOIN_SUCCESS_POPUP_TITLE_DESC"),
                ZVCStringTable.GetString("SI_DP_CONSORTIUM_JOIN_CONFIRM_JOIN_SUCCESS_POPUP_BODY_DESC", m_lastJoinRequestedGuildName)
            );
            Send_GUILD_LIST_REQ(GuildListType.SendRequest);
        }

        (m_lastJoinRequestedGuildUid, m_lastJoinRequestedGuildName) = (0, "");
    }

    public static void OnRecv(ZVMPacket_GUILD_CANCEL_JOIN_ACK sPacket)
    {
        RemoveRequestedData(sPacket.guildUid);
        ZVCUIGuildJoin.OpenedInstance?.RefreshUI();
    }

    static void Remove(List<GuildListData> guilds, long guildUid) => guilds.RemoveAll(guild => guild.guildUid == guildUid);
}
