/*
 * Answers a request to close the guild with its closing time.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CLOSE_ACK)]
public sealed partial class ZVMPacket_GUILD_CLOSE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public DateTime closingTime;
}
