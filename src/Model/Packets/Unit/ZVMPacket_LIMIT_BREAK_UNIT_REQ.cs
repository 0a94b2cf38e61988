/*
 * Limit breaks one unit using a list of others, where the ship form takes a single one.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_LIMIT_BREAK_UNIT_REQ)]
public sealed partial class ZVMPacket_LIMIT_BREAK_UNIT_REQ : ISerializable
{
    public long unitUID;
    public List<long> consumeUnitUIDList = [];
}
