/*
 * Answers an invitation, naming the invited user but not the guild.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_INVITE_ACK)]
public sealed partial class ZVMPacket_GUILD_INVITE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long userUid;
}
