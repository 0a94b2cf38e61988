/*
 * Handles clicks and drags on the board: which sector is selected, which tracks are shown and
 * where the camera goes. A click on a sector drops the old selection, then selects the new one if
 * the squads can go there next, opens its tracks and brings the camera closer. A drag or a click
 * on the ground drops the selection again, unless the run plays by itself. InvalidSelectedSector
 * has to run before Select, and Select before OpenSectorLinesFromSelectedMyPos, which reads the
 * selected field. FlyIn sets the bounds that dragging relies on.
 */
using System.Numerics;

namespace Veltrane.Client;

// The camera over the board, and the sector that the player looks at.
public sealed partial class ZVCDiveGame
{
    /// <summary>
    /// Depths are the camera's z, so the lower number is further away: -800 shows more of the board
    /// than -600.
    /// </summary>
    const float FarDepth = -800;
    const float OpeningDepth = -650;
    const float SelectedDepth = -600;
    const float CameraTime = 1.3f;

    /// <summary>For the camera: a coordinate that stays as it is.</summary>
    const float Keep = -1;

    /// <summary>How much the board follows the hand.</summary>
    const float DragFactor = -10;
    const float BoundY = 200;

    /// <summary>What can be seen of the board between the HUD's bars while a sector is selected, from the middle.</summary>
    const float HalfView = 265;

    /// <summary>
    /// Set by FlyIn from the start to the boss; OnDragByInstance keeps the camera inside it.
    /// </summary>
    Rect m_rtCamBound;
    /// <summary>
    /// Null while nothing is selected. Change it through Select and InvalidSelectedSector, which
    /// keep the sector's mark in step with it.
    /// </summary>
    ZVCDiveGameSector? m_Selected_ZVCDiveGameSector;

    /// <param name="bByAuto">The run plays by itself; then the player's own clicks do nothing.</param>
    public void OnClickSector(ZVCDiveGameSector? sector, bool bByAuto = false)
    {
        if (sector is null || GetDiveGameData() is not { Player.PlayerBase: var player } || CheckUnitMoving() || (CheckAuto() && !bByAuto))
        {
            return;
        }

        var isSameCol = IsSameCol(player);
        // The next column is one further than Distance. If the squads already stand in it, they
        // cannot change rows any more: with Distance 2, SlotSetIndex 1 and SlotIndex 0, the sector
        // at distance 3 counts in row 0 but not in row 1.
        var isNext =
            !sector.GetGrey() && sector.GetDistance() == player.Distance + 1 && (!isSameCol || sector.GetSlotIndex() == player.SlotIndex);
        InvalidSelectedSector();
        var place = sector.GetFinalPos();
        // The HUD can still refuse by returning false. The click then ends like one on a distant
        // sector: the info closes, and the camera goes sideways at its present height.
        if (isNext && sector.GetZVMDiveSlot() is { } slot && m_ZVCDiveGameHUD.OpenSectorInfo(slot, isSameCol))
        {
            Select(sector);
            OpenLinesFromSelected(sector, slot);
            OpenSectorLinesFromSelectedMyPos();
            ZVCCamera.TrackingPos(CameraTime, place.X, HeightToLookAt(sector), SelectedDepth);
        }
        else
        {
            m_ZVCDiveGameHUD.CloseSectorInfo();
            ZVCCamera.TrackingPos(CameraTime, place.X, Keep, FarDepth);
        }
    }

    /// <summary>
    /// Towards the selected sector, but no further than the rest of a small column stays in sight: the others can be chosen as well. Of a
    /// large one its end is reached.
    /// </summary>
    float HeightToLookAt(ZVCDiveGameSector sector)
    {
        var (middle, halfHeight) = sector.GetColumnExtent();
        // The slack is how far the camera may leave the column's middle. Half a height of 165
        // gives 265 - 165 = 100, so the view's lower edge stops at the column's lower end, 165
        // below the middle. Half a height of 400 gives 135, and 135 + 265 reaches exactly the end
        // at 400.
        var slack = Math.Abs(HalfView - halfHeight);
        // Sector positions are relative to the board's content, so the content's own height is
        // added for the camera.
        return Math.Clamp(sector.GetFinalPos().Y, middle - slack, middle + slack) + m_ZVM_UI_DIVE_PROCESS_3D_CONTENT.LocalPosition.Y;
    }

    /// <summary>The squads stand before the battle for the column that is ahead of them.</summary>
    static bool IsSameCol(ZVMDivePlayerBase player) => player.SlotSetIndex == (player.Distance == 0 ? 0 : 1);

    /// <summary>
    /// The last random column has the distance RandomSetCount, and the boss follows it; in a jump
    /// every sector counts as leading there. Without a templet the comparison with null is false.
    /// </summary>
    static bool LeadsToBoss(ZVCDiveGameSector sector) =>
        ZVCDiveManager.IsDiveJump() || sector.GetDistance() == GetDiveTemplet()?.RandomSetCount;

    /// <summary>
    /// Does not clear the mark of a sector selected before, so InvalidSelectedSector comes first.
    /// </summary>
    void Select(ZVCDiveGameSector? sector)
    {
        m_Selected_ZVCDiveGameSector = sector;
        sector?.SetSelected(true);
    }

    /// <summary>
    /// Closes the two sets of tracks that depend on the selection; those from the ship's own place
    /// stay open. Does no harm when nothing is selected.
    /// </summary>
    void InvalidSelectedSector()
    {
        m_Selected_ZVCDiveGameSector?.SetSelected(false);
        m_Selected_ZVCDiveGameSector = null;
        m_SectorLinesFromSelected.Close();
        m_SectorLinesFromSelectedMyPos.Close();
    }

    void CloseAllSectorLines()
    {
        m_SectorLinesFromSelected.Close();
        m_SectorLinesFromSelectedMyPos.Close();
        m_SectorLinesFromMyPos.Close();
    }

    void OpenLinesFromSelected(ZVCDiveGameSector sector, ZVMDiveSlot slot)
    {
        // Nothing lies beyond the boss, so no tracks are opened from it.
        if (slot.EventType != ZVM_DIVE_EVENT_TYPE.NDET_DUNGEON_BOSS)
        {
            m_SectorLinesFromSelected.OpenFromSelected(
                sector.GetRealSetSize(),
                sector.GetUISlotIndex(),
                sector.GetSlotIndex(),
                LeadsToBoss(sector)
            );
            // The tracks are laid out relative to the sector they leave, so the whole object is
            // moved there.
            m_SectorLinesFromSelected.Object.LocalPosition = sector.GetFinalPos();
        }
    }

    void OpenSectorLinesFromMyPos()
    {
        // Nothing is opened without a run, without a sector at the squads' place, or at the boss.
        if (GetSectorUnderMyShip() is not { } at || at.GetZVMDiveSlot()?.EventType == ZVM_DIVE_EVENT_TYPE.NDET_DUNGEON_BOSS)
        {
            return;
        }

        m_SectorLinesFromMyPos.OpenFromMyPos(
            at.GetRealSetSize(),
            ZVCDiveManager.IsDiveJump() ? 1 : GetDiveTemplet()?.SlotCount ?? 1,
            at.GetUISlotIndex(),
            at.GetSlotIndex(),
            bFromStart: at == m_StartSector,
            LeadsToBoss(at)
        );
        m_SectorLinesFromMyPos.Object.LocalPosition = at.GetFinalPos();
    }

    void OpenSectorLinesFromSelectedMyPos()
    {
        // The squads may already stand in the selected sector, waiting for its battle; then there
        // is no way to draw between the two.
        if (GetSectorUnderMyShip() is { } at && m_Selected_ZVCDiveGameSector is { } target && at != target)
        {
            m_SectorLinesFromSelectedMyPos.OpenFromSelectedMyPos(
                at.GetRealSetSize(),
                target.GetRealSetSize(),
                at.GetUISlotIndex(),
                target.GetUISlotIndex(),
                bFromStart: at == m_StartSector,
                bToBoss: at.GetDistance() == GetDiveTemplet()?.RandomSetCount
            );
            m_SectorLinesFromSelectedMyPos.Object.LocalPosition = GetPlayerPosByData();
        }
    }

    /// <param name="bMoveACK">The run has moved on, but the board still shows the columns as they were.</param>
    ZVCDiveGameSector? GetSectorUnderMyShip(bool bMoveACK = false) =>
        GetDiveGameData()?.Player?.PlayerBase switch
        {
            null => null,
            { Distance: 0, SlotSetIndex: -1 } => m_StartSector,
            { Distance: > 1, SlotSetIndex: 0, SlotIndex: var row } when bMoveACK => m_ZVCDiveGameSectorSetMgr.GetActiveDiveGameSector(
                1,
                row
            ),
            var player => m_ZVCDiveGameSectorSetMgr.GetActiveDiveGameSector(player.SlotSetIndex, player.SlotIndex),
        };

    /// <summary>
    /// Falls back to the board's origin when the squads' sector cannot be found.
    /// </summary>
    Vector3 GetPlayerPosByData(bool bMoveACK = false) => GetSectorUnderMyShip(bMoveACK)?.GetFinalPos() ?? Vector3.Zero;

    Vector3 GetBossPos() => m_ZVCDiveGameSectorSetMgr.GetBossSector()?.GetFinalPos() ?? Vector3.Zero;

    /// <summary>
    /// Takes the ship's position as the starting point, so the ship has to be in place before this
    /// runs.
    /// </summary>
    void FlyIn()
    {
        var ship = m_ZVCDiveGameUnit?.Object.LocalPosition ?? Vector3.Zero;
        // Depth works as a zoom only with perspective; an orthographic camera would show the move
        // from -650 to -800 at one size.
        ZVCCamera.GetCamera()?.Orthographic = false;
        ZVCCamera.SetPos(ship.X, ship.Y, OpeningDepth, bTrackingStop: true, bForce: true);
        ZVCCamera.TrackingPos(1, ship.X, ship.Y, FarDepth);
        ZVCCamera.GetTrackingRotation().SetNowValue(0, 0, 0);
        var start = m_StartSector.GetFinalPos().X;
        // A missing boss gives position zero, and Math.Max then keeps the width from becoming
        // negative, so Min stays below Max for the clamp. With the start at 0 and the boss at
        // 1800, x runs from 0 to 1800 and y from -200 to 200.
        m_rtCamBound = new(start, -BoundY, Math.Max(0, GetBossPos().X - start), 2 * BoundY);
    }

    void OnDragByInstance(PointerEventData drag)
    {
        if (CheckUnitMoving() || m_ZVCDiveGameHUD.IsOpenSquadView())
        {
            return;
        }

        // The factor is negative, so the board seems to follow the hand: a drag of 5 to the right
        // sends the camera 50 to the left. It counts from where the camera is now, not from the
        // target of an earlier drag.
        var target = Vector2.Clamp(
            new Vector2(ZVCCamera.GetPosNowX(), ZVCCamera.GetPosNowY()) + (drag.Delta * DragFactor),
            m_rtCamBound.Min,
            m_rtCamBound.Max
        );
        ZVCCamera.TrackingPos(1, target.X, target.Y, FarDepth);
        // While the run plays by itself, the player may look around, but the selection is left to
        // the run.
        if (!CheckAuto())
        {
            m_ZVCDiveGameHUD.CloseSectorInfo();
            InvalidSelectedSector();
        }
    }

    /// <summary>
    /// Pulls the camera back to the far depth without moving it sideways or up and down.
    /// </summary>
    void OnClickBG()
    {
        if (!CheckUnitMoving() && !CheckAuto())
        {
            m_ZVCDiveGameHUD.CloseSectorInfo();
            ZVCCamera.TrackingPos(CameraTime, Keep, Keep, FarDepth);
            InvalidSelectedSector();
        }
    }
}
