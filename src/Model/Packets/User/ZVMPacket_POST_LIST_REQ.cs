namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_POST_LIST_REQ)]
public sealed partial class ZVMPacket_POST_LIST_REQ : ISerializable
{
    /// <summary>0 asks from the start.</summary>
    public long lastPostIndex;
}
