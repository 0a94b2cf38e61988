using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

// The piece that the player is placing: a new one, or one that stood in the room. A copy of its record is moved about; the room's own
// record changes only when the server has agreed.
public sealed partial class ZVCOfficeBuilding
{
    ZVCOfficeFuniture? m_funSelection;

    /// <summary>While moving: the room's own record of the piece.</summary>
    ZVCOfficeFunitureData? m_FunitureDataBeforeMove;

    /// <summary>Whether the piece is tinted as standing where it cannot be put.</summary>
    bool m_SelectionImpossible;

    /// <summary>Opacity of all other pieces while one is in hand.</summary>
    public float m_fSelectFunitureAlpha = 0.5f;

    /// <summary>What the piece glows in while its place is good, and the seconds of one leg of it.</summary>
    public Color m_colSelectFuniture;
    public float m_fSelectFunitureLoopTime;

    public ZVCOfficeFunitureData? m_SelectedFunitureData { get; private set; }

    public bool HasSelection => m_SelectedFunitureData?.Templet is not null && m_funSelection is not null;

    /// <summary>Takes a placed piece in hand.</summary>
    public ZVM_ERROR_CODE MoveFunitureMode(long uid)
    {
        if (m_currentRoomData?.GetFuniture(uid) is not { Templet: { } row } record || m_dicFuniture.GetValueOrDefault(uid) is not { } piece)
        {
            ClearSelection();
            return NEC_FAIL_OFFICE_ROOM_FURNITURE_NOT_FOUND;
        }

        (m_FunitureDataBeforeMove, m_SelectedFunitureData, m_funSelection) = (record, new(record), piece);
        piece.InteractingCharacter?.UnregisterInteraction();
        Hold(piece, row, uid);
        return NEC_OK;
    }

    /// <summary>Takes a new piece in hand. It has no record in the room yet.</summary>
    public ZVM_ERROR_CODE AddFunitureMode(int funitureID)
    {
        ClearSelection();
        if (ZVMItemMiscTemplet.FindInterior(funitureID) is not { } row)
        {
            Log.Error($"Funiture {funitureID} not found!");
            return NEC_FAIL_OFFICE_ROOM_INTERIOR_ID_NOT_FOUND;
        }

        var room = m_currentRoomData?.GetTemplet();
        var (plane, x, y) = row.Target switch
        {
            InteriorTarget.Tile => (BuildingFloor.Tile, room?.FloorX / 3, room?.FloorY / 3),
            InteriorTarget.Wall => (BuildingFloor.LeftWall, room?.LeftWallX - row.CellX, 0),
            _ => (BuildingFloor.Floor, room?.FloorX / 3, room?.FloorY / 3),
        };
        m_SelectedFunitureData = new(-1, funitureID, plane, x ?? 0, y ?? 0, bInvert: false);
        m_funSelection = ZVCOfficeFuniture.GetInstance(-1, row, m_fTileSize, false, GetTargetSelectionRoot(plane), bShowTile: false);
        if (m_funSelection is null)
        {
            return NEC_FAIL_OFFICE_FAIL;
        }

        Hold(m_funSelection, row, -1);
        return NEC_OK;
    }

    /// <summary>Puts the piece where the room's record says: its old place, or the new one if the server has agreed to it.</summary>
    public void CancelMoveFuniture()
    {
        // A piece that was stored meanwhile is gone.
        if (m_FunitureDataBeforeMove is { } record && m_dicFuniture.GetValueOrDefault(record.uid) is { } piece)
        {
            piece.SetShowTile(false);
            piece.SetColor(Color.White);
            (piece.dOnBeginDragFuniture, piece.dOnEndDragFuniture) = (OnBeginDrag, OnEndDrag);
            piece.dOnDragFuniture = OnDragUnSelectedFuniture;
            SetFuniturePosition(piece, record);
        }

        m_funSelection = null;
        ClearSelection();
    }

    public void ClearSelection()
    {
        (m_SelectedFunitureData, m_FunitureDataBeforeMove) = (null, null);
        foreach (var floor in OfficeFloors)
        {
            floor.ShowSelectionTile(false);
        }

        m_funSelection?.CleanUp();
        m_funSelection = null;
        SetAllFunitureAlpha(false, -1);
    }

    /// <summary>By a quarter. A piece that then reaches out of the room is pushed back in.</summary>
    public void InvertSelection()
    {
        if (m_SelectedFunitureData is not { } piece)
        {
            return;
        }

        piece.SetPosition(piece.eTarget, piece.PosX, piece.PosY, !piece.bInvert);
        if (m_currentRoomData?.GetTemplet() is { } room)
        {
            var (x, y) = ZVCOfficeManager.GetSize(room, piece.eTarget);
            piece.SetPosition(Math.Min(piece.PosX, x - piece.SizeX), Math.Min(piece.PosY, y - piece.SizeY));
        }

        UpdateSelectedFuniturePos(bForceUpdateColor: false);
    }

    /// <summary>The piece goes from cell to cell, and to the other wall when the pointer does.</summary>
    public void OnDragSelectedFuniture(PointerEventData eventData)
    {
        if (!HasSelection || m_SelectedFunitureData is not { } piece)
        {
            return;
        }

        var before = GetFloorBase(piece.eTarget);
        var other =
            piece.eTarget == BuildingFloor.LeftWall ? m_RightWall
            : piece.eTarget == BuildingFloor.RightWall ? m_LeftWall
            : before;
        var plane = other.IsContainsScreenPoint(eventData.Position) ? other : before;
        var cell = plane.GetCellPosFromScreenPos(eventData.Position, piece.SizeX, piece.SizeY);
        piece.SetPosition(plane.m_eTarget, cell.x, cell.y);
        UpdateSelectedFuniturePos(bForceUpdateColor: false);
        if (plane != before && m_currentRoomData is { } room)
        {
            before.UpdateSelectionTile(piece, room);
        }
    }

    /// <summary>The cells of every plane on which such a piece may be.</summary>
    public void ShowSelectionTile(InteriorTarget type)
    {
        foreach (var floor in OfficeFloors)
        {
            var isShown = ZVCOfficeRoomData.TypeMatch(type, floor.m_eTarget);
            floor.ShowSelectionTile(isShown);
            if (isShown && m_currentRoomData is { } room)
            {
                floor.UpdateSelectionTile(null, room);
            }
        }
    }

    /// <summary>Shows the piece where its record is: glowing, or red on a place that it cannot have.</summary>
    public void UpdateSelectedFuniturePos(bool bForceUpdateColor)
    {
        if (!HasSelection || m_SelectedFunitureData is not { } record || m_funSelection is not { } piece)
        {
            return;
        }

        var plane = GetFloorBase(record.eTarget);
        piece.Object.SetParent(plane.m_rtSelectedFunitureRoot, keepWorld: false);
        piece.SetInvert(plane.GetFunitureInvert(record));
        piece.Object.Position = plane.GetWorldPos(record.PosX, record.PosY, record.SizeX, record.SizeY);

        // Asked in any case: the answer also paints the cells.
        var isFree = m_currentRoomData is not { } room || plane.UpdateSelectionTile(record, room);
        var isPossible = isFree && IsInside(record);
        if (bForceUpdateColor || m_SelectionImpossible == isPossible)
        {
            if (isPossible)
            {
                piece.SetGlow(m_colSelectFuniture, m_fSelectFunitureLoopTime);
            }
            else
            {
                piece.SetColor(new Color(1, 0, 0));
            }

            m_SelectionImpossible = !isPossible;
        }

        piece.InvalidateWorldRect();
    }

    public SceneObject GetTargetSelectionRoot(InteriorTarget type) =>
        GetTargetSelectionRoot(type == InteriorTarget.Wall ? BuildingFloor.LeftWall : BuildingFloor.Floor);

    public SceneObject GetTargetSelectionRoot(BuildingFloor target) => GetFloorBase(target).m_rtSelectedFunitureRoot;

    bool IsInside(ZVCOfficeFunitureData record)
    {
        var (x, y) = m_currentRoomData?.GetTemplet() is { } room ? ZVCOfficeManager.GetSize(room, record.eTarget) : (0, 0);
        return ZVCOfficeManager.FunitureBoundaryCheck(x, y, record);
    }

    void Hold(ZVCOfficeFuniture piece, ZVMOfficeInteriorTemplet row, long uid)
    {
        piece.SetShowTile(false);
        (piece.dOnBeginDragFuniture, piece.dOnEndDragFuniture) = (null, null);
        piece.dOnDragFuniture = OnDragSelectedFuniture;
        SetAllFunitureAlpha(true, uid);
        ShowSelectionTile(row.Target);
        UpdateSelectedFuniturePos(bForceUpdateColor: true);
    }

    void SetAllFunitureAlpha(bool value, long excludeUID)
    {
        foreach (var (uid, piece) in m_dicFuniture)
        {
            piece.SetAlpha(value && uid != excludeUID ? m_fSelectFunitureAlpha : 1);
        }
    }
}
