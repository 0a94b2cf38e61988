/*
 * Describes an office together with its owner's profile; units holds the details behind the uids
 * that rooms list.
 */
namespace ClientPacket.Office;

public sealed partial class ZVMOfficeState : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    public List<int> openedSectionIds = [];
    public List<ZVMOfficeRoom> rooms = [];
    public List<ZVMOfficeUnitData> units = [];
}
