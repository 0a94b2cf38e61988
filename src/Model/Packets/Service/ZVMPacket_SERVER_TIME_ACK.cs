/*
 * Gives the server's clock as UTC ticks, in answer to a request without fields.
 */
namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_SERVER_TIME_ACK)]
public sealed partial class ZVMPacket_SERVER_TIME_ACK : ISerializable
{
    public long utcServerTimeTicks;
}
