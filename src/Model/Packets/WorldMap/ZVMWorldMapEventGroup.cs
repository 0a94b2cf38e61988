/*
 * Describes an event by its ID, UID and end date.
 */
namespace ClientPacket.WorldMap;

public sealed partial class ZVMWorldMapEventGroup : ISerializable
{
    public int worldmapEventID;
    public DateTime eventGroupEndDate;
    public long eventUid;
}
