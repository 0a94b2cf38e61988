/*
 * Asks to take the heart of one unit, identified by uid.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_TAKE_HEART_REQ)]
public sealed partial class ZVMPacket_OFFICE_TAKE_HEART_REQ : ISerializable
{
    public long unitUid;
}
