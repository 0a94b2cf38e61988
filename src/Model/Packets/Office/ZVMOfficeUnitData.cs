/*
 * Gives the unit id and skin behind a unit uid, enough to display it.
 */
namespace ClientPacket.Office;

public sealed partial class ZVMOfficeUnitData : ISerializable
{
    public long unitUid;
    public int unitId;
    public int skinId;
}
