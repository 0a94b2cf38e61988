/*
 * Posts to guild chat; messageType tells how to read the message, emotionId and text beside it.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CHAT_REQ)]
public sealed partial class ZVMPacket_GUILD_CHAT_REQ : ISerializable
{
    public long guildUid;
    public ChatMessageType messageType;
    public int emotionId;
    public string? message;
}
