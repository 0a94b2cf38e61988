namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_MARQUEE_MESSAGE_NOT)]
public sealed partial class ZVMPacket_MARQUEE_MESSAGE_NOT : ISerializable
{
    public List<string> message = [];
}
