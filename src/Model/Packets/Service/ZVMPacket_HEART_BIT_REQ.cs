namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_HEART_BIT_REQ)]
public sealed partial class ZVMPacket_HEART_BIT_REQ : ISerializable
{
    /// <summary>The client's clock in ticks. The answer brings it back.</summary>
    public long time;
}
