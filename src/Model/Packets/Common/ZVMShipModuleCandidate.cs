/*
 * Holds a candidate module for one ship slot; null means no candidate.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMShipModuleCandidate : ISerializable
{
    public long shipUid;
    public int moduleId;
    public ZVMShipCmdModule? slotCandidate;
}
