/*
 * Announces one event's collection as a set of goods ids, not as a single item.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_COLLECTION_NOT)]
public sealed partial class ZVMPacket_EVENT_COLLECTION_NOT : ISerializable
{
    public ZVMEventCollectionInfo eventCollectionInfo = new();
}
