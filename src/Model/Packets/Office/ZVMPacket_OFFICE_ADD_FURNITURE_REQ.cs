/*
 * Asks to place an item in a room at a position on one plane; no furniture uid is sent, since the
 * piece is not placed yet.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_ADD_FURNITURE_REQ)]
public sealed partial class ZVMPacket_OFFICE_ADD_FURNITURE_REQ : ISerializable
{
    public int roomId;
    public int itemId;
    public OfficePlaneType planeType;
    public int positionX;
    public int positionY;
    public bool inverted;
}
