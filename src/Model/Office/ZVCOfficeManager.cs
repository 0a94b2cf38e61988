/*
 * Loads the building's tables on demand and holds the geometry of placing furniture. LoadBuilding
 * works once, until Drop clears its flag and the next call reads the tables again. For placement,
 * GetSize gives the extent of a plane in cells, FunitureBoundaryCheck tests one piece against such
 * an extent, and IsFunitureOverlaps tests two pieces against each other.
 */
namespace Veltrane.Model;

/// <summary>The rules of the office.</summary>
public static partial class ZVCOfficeManager
{
    static bool isBuildingLoaded;

    /// <summary>Rooms, sections and themes. They are no part of the start: whoever needs them asks for them.</summary>
    public static void LoadBuilding()
    {
        if (isBuildingLoaded)
        {
            return;
        }

        TableFiles.Rows(ZVMOfficeRoomTemplet.LoadFromLUA, "LUA_OFFICE_ROOM_TEMPLET", "m_OfficeRoom");
        TableFiles.Rows(ZVMOfficeSectionTemplet.LoadFromLua, "LUA_OFFICE_SECTION_TEMPLET", "m_OfficeSection");
        TableFiles.Rows(
            ZVMOfficeThemePresetTemplet.LoadFromLUA,
            "LUA_OFFICE_THEMA_PRESET_TEMPLET",
            "OFFICE_THEMA_PRESET_TEMPLET",
            textKey: static theme => theme.ThemaPresetStringID
        );
        // Joining waits until the tables are read, because a room's Join looks up its section and
        // enters itself there.
        ZVMTempletContainer<ZVMOfficeThemePresetTemplet>.Join();
        ZVMTempletContainer<ZVMOfficeSectionTemplet>.Join();
        ZVMTempletContainer<ZVMOfficeRoomTemplet>.Join();
        // Set last, so that a load that throws is tried again by the next call.
        isBuildingLoaded = true;
    }

    public static (int X, int Y) GetSize(ZVMOfficeRoomTemplet templet, BuildingFloor target) =>
        target switch
        {
            BuildingFloor.Floor or BuildingFloor.Tile => (templet.FloorX, templet.FloorY),
            BuildingFloor.LeftWall => (templet.LeftWallX, templet.LeftWallY),
            BuildingFloor.RightWall => (templet.RightWallX, templet.RightWallY),
            _ => (0, 0),
        };

    /// <summary>
    /// The position is the piece's lowest cell: on a plane 10 wide, a piece 3 wide may start at 0
    /// to 7.
    /// </summary>
    public static bool FunitureBoundaryCheck(int roomSizeX, int roomSizeY, ZVCOfficeFunitureData funitureData) =>
        funitureData is { Templet: not null, PosX: >= 0, PosY: >= 0 }
        && funitureData.PosX <= roomSizeX - funitureData.SizeX
        && funitureData.PosY <= roomSizeY - funitureData.SizeY;

    /// <summary>Whatever planes they are on.</summary>
    public static bool IsFunitureOverlaps(ZVCOfficeFunitureData lhs, ZVCOfficeFunitureData rhs) =>
        lhs.PosX < rhs.PosX + rhs.SizeX
        && rhs.PosX < lhs.PosX + lhs.SizeX
        && lhs.PosY < rhs.PosY + rhs.SizeY
        && rhs.PosY < lhs.PosY + lhs.SizeY;

    [DropsTables]
    static void Drop() => isBuildingLoaded = false;
}
