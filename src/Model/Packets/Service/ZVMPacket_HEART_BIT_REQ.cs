namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_HEART_BIT_REQ)]
public sealed partial class ZVMPacket_HEART_BIT_REQ : ISerializable
{
    public long time;
}
