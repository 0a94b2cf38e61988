namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_POST_LIST_REQ)]
public sealed partial class ZVMPacket_POST_LIST_REQ : ISerializable
{
    public long lastPostIndex;
}
