/*
 * Asks to extract several units at once, by their UIDs.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_EXTRACT_UNIT_REQ)]
public sealed partial class ZVMPacket_EXTRACT_UNIT_REQ : ISerializable
{
    public List<long> extractUnitUidList = [];
}
