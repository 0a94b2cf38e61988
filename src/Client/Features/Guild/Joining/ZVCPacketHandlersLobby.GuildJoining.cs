namespace Veltrane.Client;

// How the player comes to a guild, and leaves it. What may have gone stale is asked for again after a refusal.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_GUILD_CREATE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCGuildManager.SetMyData(sPacket.privateGuildData);
            ZVCGuildManager.SetMyGuildData(sPacket.guildData);
            UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_SEARCH_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCGuildManager.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_LIST_ACK sPacket)
    {
        Check(sPacket.errorCode);
        ZVCGuildManager.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_GUILD_DATA_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCPopupGuildInfo.Instance?.Open(sPacket.guildData);
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_JOIN_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCGuildManager.SetMyData(sPacket.privateGuildData);
            ZVCGuildManager.OnRecv(sPacket);
        }
        else
        {
            ZVCGuildManager.RemoveLastJoinRequestedGuildData();
            ZVCUIGuildJoin.OpenedInstance?.RefreshUI();
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_CANCEL_JOIN_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCGuildManager.OnRecv(sPacket);
        }
        else
        {
            ZVCGuildManager.Send_GUILD_LIST_REQ(GuildListType.SendRequest);
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_ACCEPT_INVITE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCGuildManager.RemoveInvitedData(sPacket.guildUid);
            ZVCGuildManager.SetMyData(sPacket.privateGuildData);
            ZVCUIGuildJoin.OpenedInstance?.RefreshUI();
        }
        else
        {
            ZVCGuildManager.Send_GUILD_LIST_REQ(GuildListType.ReceiveInvite);
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_EXIT_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            LeaveGuild(sPacket.joinDisableTime);
            ZVCChatManager.ResetGuildMemberChatList();
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_JOIN_DISABLETIME_UPDATED_NOT sPacket) =>
        ZVCGuildManager.SetGuildJoinDisableTime(sPacket.joinDisableTime);

    public static void OnRecv(ZVMPacket_GUILD_CANCEL_REQUEST_NOT sPacket)
    {
        if (sPacket.isRequest)
        {
            ZVCGuildManager.RemoveRequestedData(sPacket.guildUid);
        }
        else
        {
            ZVCGuildManager.RemoveInvitedData(sPacket.guildUid);
        }

        ZVCUIGuildJoin.OpenedInstance?.RefreshUI();
    }

    public static void OnRecv(ZVMPacket_GUILD_ACCEPT_JOIN_NOT sPacket)
    {
        if (sPacket.isAllow)
        {
            TellGuild(GuildNews, "SI_DP_CONSORTIUM_OVERLAY_MESSAGE_BODY_JOIN", isGood: true, sPacket.guildName ?? "");
        }

        ZVCGuildManager.SetMyData(sPacket.privateGuildData);
    }

    /// <summary>The invitation waits in its list until the player looks.</summary>
    public static void OnRecv(ZVMPacket_GUILD_INVITE_NOT sPacket) { }
}
