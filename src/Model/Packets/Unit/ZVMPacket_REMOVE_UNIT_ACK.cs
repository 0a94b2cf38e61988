/*
 * Answers the removal of units with the ids removed and the items gained; both lists start empty.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_REMOVE_UNIT_ACK)]
public sealed partial class ZVMPacket_REMOVE_UNIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<long> removeUnitUIDList = [];
    public List<ZVMItemMiscData> rewardItemDataList = [];
}
