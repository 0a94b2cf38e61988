/*
 * Answers a ship level-up with the ship's data, null until set, and the items it cost.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_LEVELUP_ACK)]
public sealed partial class ZVMPacket_SHIP_LEVELUP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUnitData? shipUnitData;
    public List<ZVMItemMiscData> costItemDataList = [];
}
