/*
 * Keeps the furniture shown in the room and the floor map that says which cells are taken. Adding,
 * moving and removing act on the piece with the given uid and then rebuild the map. The map is
 * drawn from the room's record and not from the pieces shown, which is why the record has to
 * change first. Whoever adds many pieces, or clears the room for another, leaves the map until the
 * end.
 */
namespace Veltrane.Client;

// The pieces in the room. The record of the room has changed already when these are called.
public sealed partial class ZVCOfficeBuilding
{
    /// <summary>On the floor map, where somebody of the house has his place.</summary>
    const long Reserved = -1;

    /// <summary>
    /// By uid; the pieces stay in the order in which they were added.
    /// </summary>
    readonly OrderedDictionary<long, ZVCOfficeFuniture> m_dicFuniture = [];

    public void AddFuniture(ZVCOfficeFunitureData? funitureData, bool bUpdateFloorMap)
    {
        if (funitureData?.Templet is not { } row)
        {
            return;
        }

        var plane = GetFloorBase(funitureData.eTarget);
        var (turned, parent) = (plane.GetFunitureInvert(funitureData), plane.m_rtFunitureRoot);
        if (ZVCOfficeFuniture.GetInstance(funitureData.uid, row, m_fTileSize, turned, parent, bShowTile: false) is not { } piece)
        {
            return;
        }

        // A uid that is here already throws, so a piece must be removed before it is added again.
        m_dicFuniture.Add(funitureData.uid, piece);
        piece.Object.LocalPosition = plane.GetLocalPos(funitureData);
        (piece.dOnClickFuniture, piece.dOnDragFuniture) = (dOnSelectFuniture, OnDragUnSelectedFuniture);
        (piece.dOnBeginDragFuniture, piece.dOnEndDragFuniture) = (OnBeginDrag, OnEndDrag);
        // Comes after the position has been set, here as in SetFuniturePosition.
        piece.UpdateInteractionPos(trFloorFunitureRoot);
        if (bUpdateFloorMap)
        {
            UpdateFloorMap();
        }
    }

    public void AddFuniture(IEnumerable<ZVCOfficeFunitureData> lstFunitureData)
    {
        foreach (var funitureData in lstFunitureData)
        {
            AddFuniture(funitureData, bUpdateFloorMap: false);
        }

        // Once for the whole list: twenty pieces cost one rebuilding instead of twenty.
        UpdateFloorMap();
    }

    public void MoveFuniture(ZVCOfficeFunitureData? funitureData)
    {
        if (funitureData is null)
        {
            Log.Error("MoveFuniture : data null.");
        }
        else if (m_dicFuniture.TryGetValue(funitureData.uid, out var piece))
        {
            SetFuniturePosition(piece, funitureData);
            UpdateFloorMap();
        }
        else
        {
            Log.Error($"MoveFuniture : funiture uid {funitureData.uid} not found!!!");
        }
    }

    /// <summary>
    /// Takes away the piece that is shown. Its cells come free only if the record has lost it too.
    /// </summary>
    public void RemoveFuniture(long uid)
    {
        if (m_dicFuniture.Remove(uid, out var piece))
        {
            piece.CleanUp();
            UpdateFloorMap();
        }
        else
        {
            Log.Error($"RemoveFuniture : funiture uid {uid} not found!!!");
        }
    }

    public void ClearAllFunitures()
    {
        ClearAllFuniture();
        UpdateFloorMap();
    }

    /// <summary>
    /// Drops the selection as well, but leaves the map stale: the caller has to fill the room again
    /// or be done with it.
    /// </summary>
    public void CleanupFunitures()
    {
        ClearSelection();
        ClearAllFuniture();
    }

    /// <summary>A piece that reaches past a room that has shrunk blocks what there is of its cells, and can be stored.</summary>
    public override void UpdateFloorMap()
    {
        // Starts from zeros, which mean free cells. Tiles and wall pieces are not entered, so they
        // block nobody.
        FloorMap = new long[m_SizeX, m_SizeY];
        foreach (var piece in m_currentRoomData?.m_dicFuniture.Values.Where(static piece => piece.eTarget == BuildingFloor.Floor) ?? [])
        {
            foreach (var (x, y) in piece.CellsWithin(m_SizeX, m_SizeY))
            {
                FloorMap[x, y] = piece.uid;
            }
        }

        foreach (var (x, y) in m_lstNPCCharacters.SelectMany(static npc => npc.CellsOfPlace()))
        {
            // Furniture goes first: a cell that holds a piece keeps its uid, and only a free one
            // is reserved.
            FloorMap[x, y] = FloorMap[x, y] == 0 ? Reserved : FloorMap[x, y];
        }
    }

    /// <summary>
    /// Goes by the floor map, so pieces on tiles or walls are not found. A place outside the floor
    /// gives null, and so does a cell whose number belongs to no piece.
    /// </summary>
    public ZVCOfficeFuniture? GetFurnitureFromPosition(System.Numerics.Vector3 localPos) =>
        CalculateFloorPosition(localPos, bClamp: false) is var cell && m_Floor.IsInBound(cell)
            ? m_dicFuniture.GetValueOrDefault(FloorMap[cell.x, cell.y])
            : null;

    /// <summary>Leaves the floor map as it is, since the whole room is about to change.</summary>
    void ClearAllFuniture()
    {
        foreach (var piece in m_dicFuniture.Values)
        {
            piece.CleanUp();
        }

        m_dicFuniture.Clear();
    }

    void SetFuniturePosition(ZVCOfficeFuniture funiture, ZVCOfficeFunitureData funitureData)
    {
        var plane = GetFloorBase(funitureData.eTarget);
        // The piece may have gone from one wall to the other, so parent, turn and place are all
        // taken from the new plane.
        funiture.Object.SetParent(plane.m_rtFunitureRoot, keepWorld: false);
        funiture.SetInvert(plane.GetFunitureInvert(funitureData));
        funiture.Object.LocalPosition = plane.GetLocalPos(funitureData);
        // The rectangle measured at the old place no longer holds.
        funiture.InvalidateWorldRect();
        funiture.UpdateInteractionPos(trFloorFunitureRoot);
    }

    /// <summary>
    /// A drag that starts on a piece is handled like one on the room itself.
    /// </summary>
    void OnDragUnSelectedFuniture(PointerEventData eventData) => OnDrag(eventData);

    ZVCOfficeFloorBase GetFloorBase(BuildingFloor target) =>
        target switch
        {
            BuildingFloor.Tile => m_FloorTile,
            BuildingFloor.LeftWall => m_LeftWall,
            BuildingFloor.RightWall => m_RightWall,
            _ => m_Floor,
        };
}
