/*
 * Answers the breaking up of ships with the ids removed and the items gained; both lists start
 * empty.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_DIVISION_ACK)]
public sealed partial class ZVMPacket_SHIP_DIVISION_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<long> removeShipUIDList = [];
    public List<ZVMItemMiscData> rewardItemDataList = [];
}
