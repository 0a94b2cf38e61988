/*
 * Delivers a single chat message; the guild has no field here.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CHAT_NOT)]
public sealed partial class ZVMPacket_GUILD_CHAT_NOT : ISerializable
{
    public ZVMChatMessageData message = new();
}
