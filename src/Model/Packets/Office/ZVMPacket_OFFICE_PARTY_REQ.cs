/*
 * Asks to hold a party in the room with the given id.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_PARTY_REQ)]
public sealed partial class ZVMPacket_OFFICE_PARTY_REQ : ISerializable
{
    public int roomId;
}
