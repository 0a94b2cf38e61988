namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_GUILD_CHAT_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCChatManager.OnRecvGuildChatList(sPacket.guildUid, sPacket.messages, bRefreshUI: false);
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_CHAT_LIST_NOT sPacket) =>
        ZVCChatManager.OnRecvGuildChatList(sPacket.guildUid, sPacket.messages, bRefreshUI: true);

    public static void OnRecv(ZVMPacket_GUILD_CHAT_NOT sPacket) => ZVCChatManager.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_PRIVATE_CHAT_NOT sPacket) => ZVCChatManager.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_BLOCK_MUTE_NOT sPacket)
    {
        if (sPacket.userUid == UserData?.m_UserUID)
        {
            ZVCChatManager.SetMuteEndDate(sPacket.endDate);
        }
    }
}
