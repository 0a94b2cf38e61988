/*
 * Asks to place an existing piece, by uid, on a plane of a room at integer coordinates, optionally
 * inverted.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_UPDATE_FURNITURE_REQ)]
public sealed partial class ZVMPacket_OFFICE_UPDATE_FURNITURE_REQ : ISerializable
{
    public int roomId;
    public long furnitureUid;
    public OfficePlaneType planeType;
    public int positionX;
    public int positionY;
    public bool inverted;
}
