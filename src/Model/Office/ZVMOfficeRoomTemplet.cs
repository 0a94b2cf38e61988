/*
 * Describes one room of the building: its section, kind, unit limit and size. The columns are read
 * while the object is constructed, and LoadFromLUA passes over rows outside the content version.
 * Join then finds the section and enters the room there, so the sections must have been loaded by
 * then.
 */
namespace Veltrane.Model;

/// <summary>A dormitory or a facility. Sizes are in cells.</summary>
public sealed class ZVMOfficeRoomTemplet(ZVMLua lua) : ZVMOfficeSpace(lua), IZVMTemplet
{
    public enum RoomType
    {
        Dorm,
        Lab,
        Forge,
        Hangar,
        CEO,
        Zevozedadi,
    }

    public int Key => ID;
    public int ID { get; } = lua.GetInt32("ID");
    public string Name { get; } = lua.GetString("Name") ?? "";
    public int CellX { get; } = lua.GetInt32("CellX");
    public int CellY { get; } = lua.GetInt32("CellY");
    public int CellZ { get; } = lua.GetInt32("CellZ");
    public int UnitLimitCount { get; } = lua.GetInt32("UnitLimit");
    /// <summary>
    /// Dorm is the fallback, and it is the one type that is not a facility.
    /// </summary>
    public RoomType Type { get; } = lua.GetEnum("Type", RoomType.Dorm);
    public string? FacilityPrefab { get; } = lua.GetString("FacilityPrefab", null);
    public string? DefaultBGM { get; } = lua.GetString("DefaultBGM", null);
    public ZVMOfficeSectionTemplet? SectionTemplet { get; private set; }

    public bool IsFacility => Type != RoomType.Dorm;
    /// <summary>
    /// The room is a box whose three planes share its edges. With CellX 10, CellY 8 and CellZ 5,
    /// the floor is 10 by 8, the left wall 10 by 5 and the right wall 8 by 5.
    /// </summary>
    public int FloorX => CellX;
    public int FloorY => CellY;
    public int LeftWallX => CellX;
    public int LeftWallY => CellZ;
    public int RightWallX => CellY;
    public int RightWallY => CellZ;

    public override string DebugName => $"[OfficeRoom:{ID}/{Name}]";

    public static ZVMOfficeRoomTemplet? Find(int id) => ZVMTempletContainer<ZVMOfficeRoomTemplet>.Find(id);

    public static ZVMOfficeRoomTemplet? Find(RoomType type) => ZVMTempletContainer<ZVMOfficeRoomTemplet>.Find(room => room.Type == type);

    public static ZVMOfficeRoomTemplet? LoadFromLUA(ZVMLua lua) => ZVMContentsVersionManager.CheckContentsVersion(lua) ? new(lua) : null;

    public override void Join()
    {
        base.Join();
        // Stays null for an unknown section id, and the room is then entered in no section.
        SectionTemplet = ZVMOfficeSectionTemplet.Find(SectionId);
        ZVMTempletError.Require(SectionTemplet is not null, $"{DebugName} invalid sectionId:{SectionId}");
        SectionTemplet?.AddRoom(this);
    }

    public override void Validate()
    {
        // Only facilities need a prefab; a dormitory may go without.
        ZVMTempletError.Require(
            !IsFacility || !string.IsNullOrEmpty(FacilityPrefab),
            $"{DebugName} facility has no prefab data. roomType:{Type}"
        );
        base.Validate();
    }
}
