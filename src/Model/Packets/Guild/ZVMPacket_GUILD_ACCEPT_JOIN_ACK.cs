/*
 * Answers a decision on a join request; isAllow separates acceptance from refusal, errorCode tells
 * failure.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_ACCEPT_JOIN_ACK)]
public sealed partial class ZVMPacket_GUILD_ACCEPT_JOIN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public bool isAllow;
    public long guildUid;
    public long joinUserUid;
}
