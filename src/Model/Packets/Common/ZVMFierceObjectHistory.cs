/*
 * Collects unit, equip and operator uids in sets, so duplicates collapse.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMFierceObjectHistory : ISerializable
{
    public HashSet<long> unitUids = [];
    public HashSet<long> equipUids = [];
    public HashSet<long> operatorUids = [];
}
