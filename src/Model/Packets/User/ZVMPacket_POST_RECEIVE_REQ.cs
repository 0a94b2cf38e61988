namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_POST_RECEIVE_REQ)]
public sealed partial class ZVMPacket_POST_RECEIVE_REQ : ISerializable
{
    /// <summary>0 takes all mail.</summary>
    public long postIndex;
}
