/*
 * Asks to break up several ships at once, by their UIDs.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_DIVISION_REQ)]
public sealed partial class ZVMPacket_SHIP_DIVISION_REQ : ISerializable
{
    public List<long> removeShipUIDList = [];
}
