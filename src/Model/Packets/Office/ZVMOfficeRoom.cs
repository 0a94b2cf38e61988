/*
 * Describes one office room: its furniture, its floor, wall and background ids, and its units,
 * which are listed by uid only.
 */
namespace ClientPacket.Office;

public sealed partial class ZVMOfficeRoom : ISerializable
{
    public int id;
    public string? name;
    public OfficeGrade grade;
    public int interiorScore;
    public List<ZVMOfficeFurniture> furnitures = [];
    public List<long> unitUids = [];
    public int floorInteriorId;
    public int wallInteriorId;
    public int backgroundId;
}
