namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_MARQUEE_MESSAGE_NOT)]
public sealed partial class ZVMPacket_MARQUEE_MESSAGE_NOT : ISerializable
{
    /// <summary>Each line slides through on its own.</summary>
    public List<string> message = [];
}
