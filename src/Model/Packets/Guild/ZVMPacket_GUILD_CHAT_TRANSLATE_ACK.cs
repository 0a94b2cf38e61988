/*
 * Returns a translated chat message; with no guildUid here, messageUid ties it to its request.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CHAT_TRANSLATE_ACK)]
public sealed partial class ZVMPacket_GUILD_CHAT_TRANSLATE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long messageUid;
    public string? textTranslated;
}
