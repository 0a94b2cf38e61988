/*
 * Answers a ship limit break with the ship's data and the one ship used up, held in consumeUnitUid
 * where the request says consumeShipUid.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_LIMIT_BREAK_SHIP_ACK)]
public sealed partial class ZVMPacket_LIMIT_BREAK_SHIP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUnitData? shipData;
    public long consumeUnitUid;
    public List<ZVMItemMiscData> costItemDataList = [];
}
