/*
 * Gives a unit's strengthening level, a byte limited to 0 to 255.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMUnitUpData : ISerializable
{
    public int unitId;
    public byte upLevel;
}
