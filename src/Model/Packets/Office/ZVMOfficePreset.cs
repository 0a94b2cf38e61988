/*
 * Stores a reusable room layout of furniture and surfaces, without the units or grade that a room
 * has.
 */
namespace ClientPacket.Office;

public sealed partial class ZVMOfficePreset : ISerializable
{
    public int presetId;
    public string? name;
    public List<ZVMOfficeFurniture> furnitures = [];
    public int floorInteriorId;
    public int wallInteriorId;
    public int backgroundId;
}
