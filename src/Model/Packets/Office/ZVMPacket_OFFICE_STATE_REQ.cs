/*
 * Asks for the office state of the user identified by uid.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_STATE_REQ)]
public sealed partial class ZVMPacket_OFFICE_STATE_REQ : ISerializable
{
    public long userUid;
}
