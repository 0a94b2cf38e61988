/*
 * Answers a collection merge with the uids of the trophies consumed and a reward that stays null
 * unless set.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_COLLECTION_MERGE_ACK)]
public sealed partial class ZVMPacket_EVENT_COLLECTION_MERGE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int collectionMergeId;
    public ZVMRewardData? rewardData;
    public List<long> consumeTrophyUids = [];
}
