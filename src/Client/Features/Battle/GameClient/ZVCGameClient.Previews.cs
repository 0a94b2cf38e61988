using System.Numerics;

namespace Veltrane.Client;

// Pale figures show where a dragged unit would land, and stay there until the host has answered.
public sealed partial class ZVCGameClient
{
    /// <summary>Distance in front of the lane at which the area of the cards begins.</summary>
    const float m_DECK_DRAG_INVALID_GAP_SIZE_Z = 70;
    const float BodyDepthGap = 100;

    /// <summary>The bodies of one card walk one behind another.</summary>
    const float BodyGap = 36;
    const float PreviewAlpha = 0.5f;

    // Of the screen's width: how far from the left the cards count as lying when a drag begins, and after that.
    const float CardRowAtBegin = 0.5f;
    const float CardRowInDrag = 0.7f;

    /// <summary>By game unit id: a unit may have several bodies.</summary>
    readonly Dictionary<short, ZVCUnitViewer> m_dicUnitViewer = [];

    public void RespawnPreviewBegin(int deckIndex, Vector2 pos)
    {
        if (UnitOfCard(deckIndex) is not { } unit)
        {
            return;
        }

        foreach (var uid in unit.m_listGameUnitUID)
        {
            if ((GetUnit(uid, bChain: true, bPool: true) as ZVCUnitClient)?.GetUnitViewer() is { } viewer)
            {
                ShowViewer(viewer, true);
                viewer.Play("ASTAND", true, 0);
                viewer.SetLayer("UNIT_C");
                viewer.SetRight(true);
                m_dicUnitViewer.TryAdd(uid, viewer);
            }
        }

        PlacePreview(unit, pos, CardRowAtBegin);
    }

    public void RespawnPreviewDrag(int deckIndex, Vector2 pos)
    {
        if (UnitOfCard(deckIndex) is { } unit)
        {
            PlacePreview(unit, pos, CardRowInDrag);
        }
    }

    /// <summary>Removes the previews, except those that wait for the host's answer.</summary>
    public void ClearUnitViewer()
    {
        foreach (var (uid, viewer) in m_dicUnitViewer)
        {
            if (!viewer.GetRespawnReady())
            {
                RemoveUnitViewer(uid);
            }
        }
    }

    public void RespawnCompleteUnitViewer(long unitUID)
    {
        if (unitUID == NextAssistUID)
        {
            GetMyTeamData()?.m_listAssistUnitData.ForEach(RespawnCompleteUnitViewer);
        }
        else
        {
            RespawnCompleteUnitViewer(m_ZVMGameData?.GetUnitDataByUnitUID(unitUID));
        }
    }

    public void RespawnCompleteUnitViewer(ZVMUnitData? cZVMUnitData) => cZVMUnitData?.m_listGameUnitUID.ForEach(RemoveUnitViewer);

    static void ShowViewer(ZVCUnitViewer viewer, bool isShown)
    {
        viewer.SetActiveSprite(isShown);
        viewer.SetActiveShadow(isShown);
    }

    static bool IsOutsideWindow(Vector2 pos) => pos.X < 0 || pos.Y < 0 || pos.X > Screen.Width || pos.Y > Screen.Height;

    /// <summary>Depth is drawn as height, so a point's y is its depth.</summary>
    static bool IsInFrontOfLane(ZVMMapTemplet map, Vector3 world) =>
        world.Y - Screen.SafeArea.Bottom < map.m_fMinZ - m_DECK_DRAG_INVALID_GAP_SIZE_Z;

    void PlacePreview(ZVMUnitData unit, Vector2 pos, float cardRow)
    {
        if (m_ZVMMapTemplet is not { } map)
        {
            return;
        }

        var world = ZVCCamera.GetScreenPosToWorldPos(pos.X, pos.Y);
        var isOnField = !IsOutsideWindow(pos) && !(IsInFrontOfLane(map, world) && pos.X < cardRow * Screen.Width);
        var least = IsPVP() ? ZVMCommonConst.PVP_SUMMON_MIN_POS : ZVMCommonConst.PVE_SUMMON_MIN_POS;
        m_bDeckSelectUnitUID = isOnField ? unit.m_UnitUID : 0;
        m_bDeckSelectPosX = map.GetNearLandX(world.X, bTeamA: true, LandFactorOf(m_DeckSelectUnitTemplet), least);
        var notRed = CanAfford(unit) && IsGameUnitAllInBattle(unit.m_UnitUID) == ZVM_ERROR_CODE.NEC_OK ? 1 : 0;
        var (x, depth) = (m_bDeckSelectPosX, map.GetNearLandZ(world.Y));
        foreach (var uid in unit.m_listGameUnitUID)
        {
            if (m_dicUnitViewer.TryGetValue(uid, out var viewer))
            {
                ShowViewer(viewer, isOnField);
                viewer.SetPos(x, 0, depth, true);
                viewer.SetColor(1, notRed, notRed, PreviewAlpha);
                (x, depth) = (x - BodyGap, depth + BodyDepthGap);
            }
        }
    }

    void KeepUnitViewers(ZVMUnitData unit)
    {
        foreach (var uid in unit.m_listGameUnitUID)
        {
            m_dicUnitViewer.GetValueOrDefault(uid)?.SetRespawnReady(true);
        }
    }

    void RemoveUnitViewer(short gameUnitUID)
    {
        if (m_dicUnitViewer.Remove(gameUnitUID, out var viewer))
        {
            viewer.SetRespawnReady(false);
            ShowViewer(viewer, false);
        }
    }

    void UpdateUnitViewers()
    {
        foreach (var viewer in m_dicUnitViewer.Values)
        {
            viewer.Update(m_fDeltaTime);
        }
    }
}
