/*
 * Describes one pass mission by its id, its slot and its retry count.
 */
namespace ClientPacket.Event;

public sealed partial class ZVMEventPassMissionInfo : ISerializable
{
    public int missionId;
    public int slotIndex;
    public int retryCount;
}
