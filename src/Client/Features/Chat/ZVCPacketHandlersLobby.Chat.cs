namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_GUILD_CHAT_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCChatManager.OnRecvGuildChatList(sPacket.guildUid, sPacket.messages, bRefreshUI: false);
            ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GUILD_LOBBY()?.SetChatDataRecved(true);
        }
        else
        {
            ZVCChatManager.OnGuildChatListRefused();
        }
    }

    /// <summary>The message itself comes as a notice.</summary>
    public static void OnRecv(ZVMPacket_GUILD_CHAT_ACK sPacket) => Check(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_GUILD_CHAT_COMPLAIN_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCPopupOKCancel.OpenOKBox(
                ZVCStringTable.GetString("SI_PF_CONSORTIUM_CHAT_REPORT_CONFIRM_POPUP_TITLE_DESC"),
                ZVCStringTable.GetString("SI_PF_CONSORTIUM_CHAT_REPORT_CONFIRM_POPUP_BODY_DESC")
            );
        }
    }

    /// <summary>Whoever waits for a translation hears of a failure too, by an empty text.</summary>
    public static void OnRecv(ZVMPacket_GUILD_CHAT_TRANSLATE_ACK sPacket) =>
        ZVCPublisherModule.Localization.OnTranslateCompleteFromVT_Server(
            sPacket.messageUid,
            Check(sPacket.errorCode) ? sPacket.textTranslated ?? "" : ""
        );

    public static void OnRecv(ZVMPacket_GUILD_CHAT_LIST_NOT sPacket) =>
        ZVCChatManager.OnRecvGuildChatList(sPacket.guildUid, sPacket.messages, bRefreshUI: true);

    public static void OnRecv(ZVMPacket_GUILD_CHAT_NOT sPacket) => ZVCChatManager.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_PRIVATE_CHAT_NOT sPacket) => ZVCChatManager.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_PRIVATE_CHAT_ACK sPacket) => Check(sPacket.errorCode);

    public static void OnRecv(ZVMPacket_PRIVATE_CHAT_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCChatManager.OnRecv(sPacket);
        }
    }

    /// <summary>Nobody waits for it: a refusal changes nothing, and is not shown.</summary>
    public static void OnRecv(ZVMPacket_PRIVATE_CHAT_ALL_LIST_ACK sPacket)
    {
        // Otherwise the next visit asks again.
        if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCChatManager.bAllListRequested = true;
            ZVCChatManager.OnRecvAllChat(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_BLOCK_MUTE_NOT sPacket)
    {
        if (sPacket.userUid == UserData?.m_UserUID)
        {
            ZVCChatManager.SetMuteEndDate(sPacket.endDate);
        }
    }
}
