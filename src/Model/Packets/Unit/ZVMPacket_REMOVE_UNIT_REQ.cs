/*
 * Asks to remove several units at once, by their UIDs.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_REMOVE_UNIT_REQ)]
public sealed partial class ZVMPacket_REMOVE_UNIT_REQ : ISerializable
{
    public List<long> removeUnitUIDList = [];
}
