/*
 * Remembers the highest level and loyalty reached for a unit id.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMUnitHistory : ISerializable
{
    public int unitId;
    public int maxLevel;
    public int maxLoyalty;
}
