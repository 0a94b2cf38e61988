/*
 * Gathers the user's own office: opened sections, rooms, interior items, post state and presets; a
 * visitor's view uses ZVMOfficeState instead.
 */
namespace ClientPacket.Office;

public sealed partial class ZVMMyOfficeState : ISerializable
{
    public List<int> openedSectionIds = [];
    public List<ZVMOfficeRoom> rooms = [];
    public List<ZVMInteriorData> interiors = [];
    public ZVMOfficePostState postState = new();
    public List<ZVMOfficePreset> presets = [];
}
