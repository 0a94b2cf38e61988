/*
 * Asks to remove all the furniture from one room.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_REQ)]
public sealed partial class ZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_REQ : ISerializable
{
    public int roomId;
}
