namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_POST_LIST_REQ)]
public sealed partial class ZVMPacket_OFFICE_POST_LIST_REQ : ISerializable
{
    public long lastPostUid;
}
