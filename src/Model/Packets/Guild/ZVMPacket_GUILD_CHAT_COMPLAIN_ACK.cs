/*
 * Answers a complaint about a chat message, which messageUid identifies within the guild.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CHAT_COMPLAIN_ACK)]
public sealed partial class ZVMPacket_GUILD_CHAT_COMPLAIN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public long messageUid;
}
