/*
 * Holds the goods ids collected in one event; being a set, it keeps no duplicates.
 */
namespace ClientPacket.Event;

public sealed partial class ZVMEventCollectionInfo : ISerializable
{
    public int eventId;
    public HashSet<int> goodsCollection = [];
}
