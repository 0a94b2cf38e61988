/*
 * Answers a recall: one unit leaves, another may take its place in exchangeUnitData, and the
 * history record and returned items come along.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_RECALL_UNIT_ACK)]
public sealed partial class ZVMPacket_RECALL_UNIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long removeUnitUid;
    public ZVMUnitData? exchangeUnitData;
    public RecallHistoryInfo? historyInfo;
    public List<ZVMItemMiscData> rewardList = [];
}
