/*
 * Asks to merge the listed trophies under one merge id and recipe group; trophies are named by
 * uid.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_COLLECTION_MERGE_REQ)]
public sealed partial class ZVMPacket_EVENT_COLLECTION_MERGE_REQ : ISerializable
{
    public int collectionMergeId;
    public int mergeRecipeGroupId;
    public List<long> consumeTrophyUids = [];
}
