/*
 * Asks to remove one placed piece, found by room id and furniture uid.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_REMOVE_FURNITURE_REQ)]
public sealed partial class ZVMPacket_OFFICE_REMOVE_FURNITURE_REQ : ISerializable
{
    public int roomId;
    public long furnitureUid;
}
