/*
 * Holds an editable copy of a room's furniture, units and decoration, built from the server's
 * record and turned back into a preset by MakePresetFromRoom. The methods that add, move and
 * remove furniture apply the change without testing it, so the matching Can method is to be asked
 * first. SetDecoration differs in that it checks and applies in one call.
 */
namespace Veltrane.Model;

/// <summary>A room as it is being furnished.</summary>
public sealed partial class ZVCOfficeRoomData
{
    public int ID = -1;
    public string Name = "";
    /// <summary>
    /// Keyed by each piece's uid and kept in insertion order, which is also the order of a preset's
    /// furniture.
    /// </summary>
    public OrderedDictionary<long, ZVCOfficeFunitureData> m_dicFuniture = [];
    public List<long> m_lstUnitUID = [];
    public int m_FloorInteriorID;
    public int m_WallInteriorID;
    public int m_BackgroundID;

    /// <summary>0 for the player's own.</summary>
    public long m_OwnerUID;

    /// <summary>
    /// A null room leaves the defaults, with the ID at -1 and nothing placed. The unit list and the
    /// pieces are built anew, so editing them leaves the lists of the record alone.
    /// </summary>
    public ZVCOfficeRoomData(ZVMOfficeRoom? room, long uid = 0)
    {
        if (room is null)
        {
            return;
        }

        (ID, Name, m_OwnerUID, m_lstUnitUID) = (room.id, room.name ?? "", uid, [.. room.unitUids]);
        (m_FloorInteriorID, m_WallInteriorID, m_BackgroundID) = (room.floorInteriorId, room.wallInteriorId, room.backgroundId);
        room.furnitures.ForEach(piece => AddFuniture(new(piece)));
    }

    public bool IsMyOffice => m_OwnerUID == 0;

    public ZVMOfficeRoomTemplet? GetTemplet() => ZVMOfficeRoomTemplet.Find(ID);

    public ZVCOfficeFunitureData? GetFuniture(long uid) => m_dicFuniture.GetValueOrDefault(uid);

    /// <summary>
    /// A piece with a uid already present replaces the earlier one.
    /// </summary>
    public void AddFuniture(ZVCOfficeFunitureData funitureData) => m_dicFuniture[funitureData.uid] = funitureData;

    /// <summary>
    /// An unknown uid is ignored without an error.
    /// </summary>
    public void MoveFuniture(long uid, BuildingFloor target, int posX, int posY, bool bInvert) =>
        GetFuniture(uid)?.SetPosition(target, posX, posY, bInvert);

    public void RemoveFuniture(long uid) => m_dicFuniture.Remove(uid);

    public void ClearAllFunitures() => m_dicFuniture.Clear();

    /// <summary>
    /// Only pieces on the Floor plane count; tiles and wall pieces take no walking space. A piece
    /// without a templet has size 0 and adds nothing.
    /// </summary>
    public int GetStuffedFloorCellCount() =>
        m_dicFuniture.Values.Where(static piece => piece.eTarget == BuildingFloor.Floor).Sum(static piece => piece.SizeX * piece.SizeY);

    public ZVM_ERROR_CODE SetDecoration(int id, InteriorTarget target)
    {
        switch (ZVMItemMiscTemplet.FindInterior(id))
        {
            case null:
                return ZVM_ERROR_CODE.NEC_FAIL_OFFICE_ROOM_INTERIOR_ID_NOT_FOUND;
            case { InteriorCategory: not InteriorCategory.DECO }:
                return ZVM_ERROR_CODE.NEC_FAIL_OFFICE_INTERIOR_NOT_DECO;
            // Tile is refused even when the interior matches it, because a room has decoration ids
            // only for floor, wall and background.
            case var interior when interior.Target != target || target == InteriorTarget.Tile:
                return ZVM_ERROR_CODE.NEC_FAIL_OFFICE_ROOM_FURNITURE_TYPE_MISMATCH;
            case { Target: InteriorTarget.Floor }:
                m_FloorInteriorID = id;
                break;
            case { Target: InteriorTarget.Wall }:
                m_WallInteriorID = id;
                break;
            // The cases above have used up the other targets, so what arrives here is a
            // Background.
            default:
                m_BackgroundID = id;
                break;
        }

        return ZVM_ERROR_CODE.NEC_OK;
    }

    /// <summary>
    /// The presetId is not set here, although SetPreset chooses the slot by it.
    /// </summary>
    public ZVMOfficePreset MakePresetFromRoom() =>
        new()
        {
            floorInteriorId = m_FloorInteriorID,
            wallInteriorId = m_WallInteriorID,
            backgroundId = m_BackgroundID,
            furnitures = [.. m_dicFuniture.Values.Select(static piece => piece.ToZVMOfficeFurniture())],
        };
}
