/*
 * Answers the removal of operators with the ids removed and the items gained; both lists start
 * empty.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_OPERATOR_REMOVE_ACK)]
public sealed partial class ZVMPacket_OPERATOR_REMOVE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<long> removeUnitUIDList = [];
    public List<ZVMItemMiscData> rewardItemDataList = [];
}
