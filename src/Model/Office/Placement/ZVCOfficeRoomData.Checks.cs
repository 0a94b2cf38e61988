/*
 * Tells whether furniture can be added, moved or removed, answering with the first error found.
 * FindMisfit looks at the piece's templet, plane and room templet; FindObstacle then looks at
 * bounds, floor share, uid and overlap. That order matters, because the size lookups take the room
 * templet to be present once FindMisfit has returned null.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

// None of these changes the room.
public sealed partial class ZVCOfficeRoomData
{
    /// <summary>The rest of the floor stays free to walk on.</summary>
    const int MostTenthsOfFloor = 9;

    /// <summary>
    /// Background matches no plane, so a background cannot be placed as furniture; SetDecoration
    /// sets it instead.
    /// </summary>
    public static bool TypeMatch(InteriorTarget type, BuildingFloor target) =>
        (type, target)
            is
                (InteriorTarget.Floor, BuildingFloor.Floor)
                or
                (InteriorTarget.Tile, BuildingFloor.Tile)
                or
                (InteriorTarget.Wall, BuildingFloor.LeftWall or BuildingFloor.RightWall);

    /// <param name="stock">Whose furniture it is; the signed-in player's unless given.</param>
    public ZVM_ERROR_CODE CanAddFuniture(ZVCOfficeFunitureData? funitureData, ZVCOfficeData? stock = null)
    {
        if (funitureData is not { } piece)
        {
            return NEC_FAIL_OFFICE_FAIL;
        }

        stock ??= ModelCallbacks.CurrentUser?.Invoke()?.OfficeData;
        // The pattern also holds for null, so a missing stock is answered like one with no free
        // piece. Stock is tested before the place.
        return FindMisfit(piece)
            ?? (stock?.GetFreeInteriorCount(piece.itemID) is not >= 1 ? NEC_FAIL_OFFICE_FURNITURE_NOT_REMAINS : FindObstacle(piece));
    }

    /// <summary>Whether the piece could stand there if the owner had it.</summary>
    public bool HasPlaceFor(ZVCOfficeFunitureData piece) => FindMisfit(piece) is null && FindObstacle(piece) == NEC_OK;

    public ZVM_ERROR_CODE CanMoveFuniture(long uid, BuildingFloor target, int posX, int posY, bool bInvert)
    {
        if (GetFuniture(uid) is not { } stored)
        {
            return NEC_FAIL_OFFICE_ROOM_NOT_FOUND;
        }

        // A copy at the new place is tested, so the stored piece stays where it is.
        var moved = new ZVCOfficeFunitureData(uid, stored.itemID, target, posX, posY, bInvert);
        // The floor share needs no test here: a floor piece can only move within the floor, and a
        // turn swaps its sides without changing its area.
        return FindMisfit(moved) ?? (IsInside(moved) ? CheckOverlap(moved) : NEC_FAIL_OFFICE_ROOM_FURNITURE_OUT_OF_BOUND);
    }

    public ZVM_ERROR_CODE CanRemoveFurniture(long uid) => m_dicFuniture.ContainsKey(uid) ? NEC_OK : NEC_FAIL_OFFICE_ROOM_NOT_FOUND;

    /// <summary>
    /// Null means that nothing is wrong, which lets callers go on to the next check with ??.
    /// </summary>
    ZVM_ERROR_CODE? FindMisfit(ZVCOfficeFunitureData piece) =>
        piece.Templet is not { } interior ? NEC_FAIL_OFFICE_ROOM_INTERIOR_ID_NOT_FOUND
        : !TypeMatch(interior.Target, piece.eTarget) ? NEC_FAIL_OFFICE_ROOM_FURNITURE_TYPE_MISMATCH
        : GetTemplet() is null ? NEC_FAIL_OFFICE_ROOM_NOT_FOUND
        : null;

    ZVM_ERROR_CODE FindObstacle(ZVCOfficeFunitureData piece) =>
        !IsInside(piece) ? NEC_FAIL_OFFICE_ROOM_FURNITURE_OUT_OF_BOUND
        : piece.eTarget == BuildingFloor.Floor && Overfills(piece) ? NEC_FAIL_OFFICE_ROOM_FURNITURE_ROOM_FULL
        : m_dicFuniture.ContainsKey(piece.uid) ? NEC_FAIL_OFFICE_DUPLICATE_FURNITURE_UID
        : CheckOverlap(piece);

    bool IsInside(ZVCOfficeFunitureData piece)
    {
        var (x, y) = ZVCOfficeManager.GetSize(GetTemplet()!, piece.eTarget);
        return ZVCOfficeManager.FunitureBoundaryCheck(x, y, piece);
    }

    bool Overfills(ZVCOfficeFunitureData piece)
    {
        var (x, y) = ZVCOfficeManager.GetSize(GetTemplet()!, BuildingFloor.Floor);
        // A floor of 10 by 10 allows 100 * 9 / 10, or 90 cells. With 80 taken, a piece of 2 by 5
        // still fits and one of 2 by 6 does not.
        return x * y * MostTenthsOfFloor / 10 < GetStuffedFloorCellCount() + (piece.SizeX * piece.SizeY);
    }

    /// <summary>
    /// Skipping the same uid keeps a moved piece from colliding with its own old place. Pieces on
    /// different planes do not collide.
    /// </summary>
    ZVM_ERROR_CODE CheckOverlap(ZVCOfficeFunitureData piece) =>
        m_dicFuniture.Values.Any(other =>
            other.uid != piece.uid && other.eTarget == piece.eTarget && ZVCOfficeManager.IsFunitureOverlaps(other, piece)
        )
            ? NEC_FAIL_OFFICE_ROOM_FURNITURE_OVERLAP
            : NEC_OK;
}
