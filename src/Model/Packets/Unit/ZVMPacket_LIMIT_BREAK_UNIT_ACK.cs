/*
 * Answers a unit limit break with the unit's data, the units used up and the cost, which can span
 * several items.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_LIMIT_BREAK_UNIT_ACK)]
public sealed partial class ZVMPacket_LIMIT_BREAK_UNIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUnitData? unitData;
    public List<long> consumeUnitUIDList = [];
    public List<ZVMItemMiscData> costItemDataList = [];
}
