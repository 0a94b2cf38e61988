/*
 * Brings back the clock ticks that the client sent in ZVMPacket_HEART_BIT_REQ.
 */
namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_HEART_BIT_ACK)]
public sealed partial class ZVMPacket_HEART_BIT_ACK : ISerializable
{
    public long time;
}
