/*
 * Answers a rearmament with the unit's data, null until set, and the items it cost.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_REARMAMENT_UNIT_ACK)]
public sealed partial class ZVMPacket_REARMAMENT_UNIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUnitData? rearmamentUnitData;
    public List<ZVMItemMiscData> costItems = [];
}
