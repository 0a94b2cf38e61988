using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_GUILD_CHAT_LIST_REQ(long guildUid) => Send(new ZVMPacket_GUILD_CHAT_LIST_REQ { guildUid = guildUid });

    public static void Send_ZVMPacket_GUILD_CHAT_REQ(long guildUid, ChatMessageType messageType, string message, int emotionId) =>
        Send(
            new ZVMPacket_GUILD_CHAT_REQ
            {
                guildUid = guildUid,
                messageType = messageType,
                message = message,
                emotionId = emotionId,
            }
        );

    public static void Send_ZVMPacket_GUILD_CHAT_COMPLAIN_REQ(long guildUid, long messageUid) =>
        Send(new ZVMPacket_GUILD_CHAT_COMPLAIN_REQ { guildUid = guildUid, messageUid = messageUid });

    public static void Send_ZVMPacket_PRIVATE_CHAT_LIST_REQ(long userUid) =>
        Send(new ZVMPacket_PRIVATE_CHAT_LIST_REQ { userUid = userUid });

    public static void Send_ZVMPacket_PRIVATE_CHAT_REQ(long userUid, string message, int emotionId) =>
        Send(
            new ZVMPacket_PRIVATE_CHAT_REQ
            {
                userUid = userUid,
                message = message,
                emotionId = emotionId,
            },
            NOWBT_SMALL
        );

    public static void Send_ZVMPacket_GUILD_CHAT_TRANSLATE_REQ(long guildUID, long chatUID, string targetLangCode) =>
        Send(
            new ZVMPacket_GUILD_CHAT_TRANSLATE_REQ
            {
                guildUid = guildUID,
                messageUid = chatUID,
                targetLanguage = targetLangCode,
            },
            NOWBT_INVALID
        );

    public static void Send_ZVMPacket_PRIVATE_CHAT_ALL_LIST_REQ() => Send(new ZVMPacket_PRIVATE_CHAT_ALL_LIST_REQ(), NOWBT_INVALID);
}
