/*
 * Answers a slot lock change with the whole ship's data and the items it cost.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_SLOT_LOCK_ACK)]
public sealed partial class ZVMPacket_SHIP_SLOT_LOCK_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUnitData? shipData;
    public List<ZVMItemMiscData> costItemDataList = [];
}
