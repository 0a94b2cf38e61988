/*
 * Asks to open the socket at socketIndex on this equipment.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_OPEN_SOCKET_REQ)]
public sealed partial class ZVMPacket_EQUIP_OPEN_SOCKET_REQ : ISerializable
{
    public long equipUid;
    public int socketIndex;
}
