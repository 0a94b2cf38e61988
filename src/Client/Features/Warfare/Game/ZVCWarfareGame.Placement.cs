/*
 * Lets the player fill landing points with squads. A click on a point goes through ChoosePoint,
 * which opens the deck viewer and remembers the point's number and kind; OnClickWarfareBatch later
 * turns that pair into a tile, checks the deck and lands it. OnCancelBatch takes a unit off again,
 * and OnDeckViewBtn uses it before reopening the viewer for the same point. Landing and cancelling
 * both run UpdatePlacement, which refreshes the HUD and hides the landing points once nothing more
 * may be placed.
 */
using System.Numerics;
using static Veltrane.Client.ZVCWarfareGameTile.WARFARE_TILE_LAYER_0_TYPE;
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_WARFARE_SPAWN_POINT_TYPE;

namespace Veltrane.Client;

// Before the start: squads on landing points.
public sealed partial class ZVCWarfareGame
{
    /// <summary>From where a squad flies in.</summary>
    static readonly Vector3 BATCH_EFFECT_POS = new(-500, 1000, -1000);

    const float BATCH_EFFECT_TIME = 1.5f;

    /// <summary>
    /// For dive and assault points this is a number within the kind, which ClickedTile turns into a
    /// tile index. Recovery stores a tile index here directly. It starts at -1, before any click.
    /// </summary>
    int m_LastClickedSpawnPoint = -1;
    ZVM_WARFARE_SPAWN_POINT_TYPE m_Last_WARFARE_SPAWN_POINT_TYPE = NWSPT_DIVE;

    static ZVMArmyData Army => ZVCScenManager.CurrentUserData()!.m_ArmyData;

    ZVMWarfareTemplet? Rules => ZVMWarfareTemplet.Find(m_WarfareStrID);

    int PlacedSquads => m_unitMgr.GetCurrentUserUnit(bExceptSupporter: true);

    bool IsSupporterPlaced => m_unitMgr.Units.Any(static unit => unit.IsSupporter);

    /// <summary>
    /// The kind decides which of the map's two numberings applies, so number and kind must be set
    /// together. Gives -1 when the rules or the map can't be found.
    /// </summary>
    int ClickedTile =>
        m_Last_WARFARE_SPAWN_POINT_TYPE switch
        {
            NWSPT_DIVE => Rules?.MapTemplet?.GetDivePointTileIndex(m_LastClickedSpawnPoint) ?? -1,
            NWSPT_ASSAULT => Rules?.MapTemplet?.GetAssultPointTileIndex(m_LastClickedSpawnPoint) ?? -1,
            _ => -1,
        };

    public void OnClickDivePoint(int pointIndex) => ChoosePoint(pointIndex, NWSPT_DIVE, ZVCUIDeckViewer.DeckViewerMode.WarfareBatch);

    public void OnClickAssultPoint(int pointIndex) =>
        ChoosePoint(pointIndex, NWSPT_ASSAULT, ZVCUIDeckViewer.DeckViewerMode.WarfareBatch_Assault);

    /// <summary>
    /// With a limit of 3, a squad is accepted while 2 stand and refused while 3 do. Without rules
    /// the limit is null, the comparison is false and the overflow error comes back.
    /// </summary>
    public ZVM_ERROR_CODE CheckWarfareBatch(ZVMDeckIndex deckIndex) =>
        PlacedSquads < Rules?.m_UserTeamCount ? NEC_OK : NEC_FAIL_WARFARE_GAME_CANNOT_START_BY_MAX_USER_UNIT_OVERFLOW;

    public void OnClickWarfareBatch(ZVMDeckIndex deckIndex)
    {
        if (!ZVCUtil.ProcessDeckErrorMsg(ZVMMain.IsValidDeck(Army, deckIndex)))
        {
            return;
        }

        if (m_unitMgr.GetWFGameUnitByDeckIndex(deckIndex) is not null)
        {
            ZVCPopupOKCancel.OpenOKBox(NEC_FAIL_WARFARE_GAME_CANNOT_START_BY_DUPLICATE_DECK_INDEX);
            return;
        }

        var tile = ClickedTile;
        if (Rules?.MapTemplet is not { } map)
        {
            return;
        }

        var user = ZVCScenManager.CurrentUserData();
        if (!ZVCWarfareManager.CheckValidSpawnPoint(map, map.GetTile(tile), user, deckIndex, out var isAssaultPoint))
        {
            if (isAssaultPoint)
            {
                Prompts.Say(NEC_FAIL_WARFARE_GAME_CANNOT_ASSAULT_POSITION);
            }
            else
            {
                ZVCPopupOKCancel.OpenOKBox(NEC_FAIL_WARFARE_GAME_CANNOT_POSITION);
            }

            return;
        }

        // Nothing is changed before this point, so a refusal above leaves the tile, the deck's
        // state and the viewer as they were.
        Occupy(tile);
        Replay(m_NUM_WARFARE_FX_SHIP_DIVE, PositionOf(tile));
        SetDeckState(deckIndex, ZVM_DECK_STATE.DECK_STATE_WARFARE);
        ZVCUIDeckViewer.CheckInstanceAndClose();
        FlyIn(Land(deckIndex, tile));
        if (Army.GetDeckLeaderUnitData(deckIndex.m_eDeckType, deckIndex.m_iIndex) is { } leader)
        {
            ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_BATTLE_READY, leader);
        }

        // After a first landing no squad of the player's carries the flag yet, so the manager has
        // to assign it. Later landings leave the present flagship alone.
        if (!HasFlagship())
        {
            m_unitMgr.ResetUserFlagShip(bPlayAni: false);
        }

        UpdatePlacement();
    }

    /// <summary>Its members have changed in the squad screen: it has to land again.</summary>
    public void OnChangeDeckUnit(ZVMDeckIndex deckIndex, long unitUid)
    {
        if (m_unitMgr.GetWFGameUnitByDeckIndex(deckIndex) is { } unit)
        {
            OnCancelBatch(unit.Data.warfareGameUnitUID);
        }
    }

    /// <summary>Lets the player change this squad, or choose another for its place.</summary>
    public void OnDeckViewBtn(int gameUnitUID)
    {
        if (m_unitMgr.GetZVCWarfareGameUnit(gameUnitUID) is not { } unit || Rules?.MapTemplet is not { } map)
        {
            return;
        }

        // A tile with points of both kinds counts as a dive point. If it has neither, the last
        // clicked point stays in force.
        if (map.GetDivePointIndex(unit.TileIndex) is >= 0 and var dive)
        {
            (m_LastClickedSpawnPoint, m_Last_WARFARE_SPAWN_POINT_TYPE) = (dive, NWSPT_DIVE);
        }
        else if (map.GetAssultPointIndex(unit.TileIndex) is >= 0 and var assault)
        {
            (m_LastClickedSpawnPoint, m_Last_WARFARE_SPAWN_POINT_TYPE) = (assault, NWSPT_ASSAULT);
        }

        // Read before the cancel, which clears the unit, so that the viewer can open on the same
        // deck.
        var deck = unit.Data.deckIndex;
        OnCancelBatch(gameUnitUID);
        OpenDeckView(
            m_Last_WARFARE_SPAWN_POINT_TYPE == NWSPT_ASSAULT
                ? ZVCUIDeckViewer.DeckViewerMode.WarfareBatch_Assault
                : ZVCUIDeckViewer.DeckViewerMode.WarfareBatch,
            deck
        );
    }

    public void OnCancelBatch(int gameUnitUID)
    {
        // Has to be read before the unit goes. At the limit the points may have been hidden all
        // over the map, so they must all come back; below it, freeing this one tile is enough.
        var wasFull = PlacedSquads == Rules?.m_UserTeamCount;
        if (m_unitMgr.GetZVCWarfareGameUnit(gameUnitUID) is { } unit)
        {
            // PlacedSquads leaves supporters out, so the count above can't tell that a supporter's
            // place has opened up.
            wasFull |= unit.IsSupporter;
            Replay(m_NUM_WARFARE_FX_SHIP_DIVE_CANCEL, PositionOf(unit.TileIndex));
            Free(unit.TileIndex);
            // Asked before ClearUnit, while the unit's info can still be looked up.
            var wasFlagship = m_unitMgr.GetZVCWarfareGameUnitInfo(gameUnitUID) is { m_bFlag: true };
            m_unitMgr.ClearUnit(gameUnitUID);
            if (wasFlagship)
            {
                m_unitMgr.ResetUserFlagShip(bPlayAni: true);
            }
        }

        UpdatePlacement();
        if (wasFull)
        {
            TurnOnAllAvaiableUserUnitSpawnPoint();
        }
    }

    public void SetUserUnitDeckWarfareState() => m_unitMgr.SetUserUnitDeckWarfareState();

    void ChoosePoint(int pointIndex, ZVM_WARFARE_SPAWN_POINT_TYPE kind, ZVCUIDeckViewer.DeckViewerMode mode)
    {
        if (!IsBatchMax())
        {
            OpenDeckView(mode);
            (m_LastClickedSpawnPoint, m_Last_WARFARE_SPAWN_POINT_TYPE) = (pointIndex, kind);
        }
    }

    /// <summary>
    /// With a limit of 3 and friend summons allowed, 3 own squads aren't the maximum until a
    /// supporter stands as well. Without rules the comparison with null is false, so nothing counts
    /// as full.
    /// </summary>
    bool IsBatchMax() => PlacedSquads >= Rules?.m_UserTeamCount && (IsSupporterPlaced || Rules is not { m_bFriendSummon: true });

    bool HasFlagship() =>
        m_unitMgr.Units.Any(unit => unit.IsOurs && m_unitMgr.GetZVCWarfareGameUnitInfo(unit.Data.warfareGameUnitUID) is { m_bFlag: true });

    ZVCWarfareGameUnit? Land(ZVMDeckIndex deckIndex, int tile, long friendCode = 0)
    {
        var unit = m_unitMgr.CreateNewUserUnit(deckIndex, tile, OnClickUnit, friendCode: friendCode);
        unit?.Object.LocalPosition = PositionOf(tile);
        return unit;
    }

    /// <summary>Lets the unit fly in to where it stands now.</summary>
    static void FlyIn(ZVCWarfareGameUnit? unit)
    {
        if (unit is not null)
        {
            // The present position becomes the target, so Land must have placed the unit first.
            // The start is an offset from it: a target of (100, 0, 50) gives a start at (-400,
            // 1000, -950).
            var place = unit.Object.LocalPosition;
            unit.Object.LocalPosition = place + BATCH_EFFECT_POS;
            unit.Object.TweenLocal(place, BATCH_EFFECT_TIME).Eased(Ease.OutCubic);
        }
    }

    void UpdatePlacement()
    {
        m_ZVCWarfareGameHUD.SetBatchedShipCount(PlacedSquads);
        m_ZVCWarfareGameHUD.SetBatchedSupportShipCount(IsSupporterPlaced);
        m_ZVCWarfareGameHUD.UpdateAttackCost();
        // This only hides points. Showing them again is left to OnCancelBatch.
        if (IsBatchMax())
        {
            TurnOffAllUserUnitSpawnPoint();
        }
    }

    void Occupy(int tile)
    {
        // The single | runs both calls, so both kinds of point are hidden; with || the assault
        // point would stay visible on a tile that has both. A tile without a point keeps its
        // layer.
        if (SetActiveDivePoint(tile, false) | SetActiveAssultPoint(tile, false))
        {
            m_tileMgr.SetTileLayer0Type(tile, WTL0T_READY_NORMAL);
        }
    }

    /// <returns>Whether the tile has a landing point.</returns>
    bool Free(int tile)
    {
        var (isDivePoint, isAssaultPoint) = (SetActiveDivePoint(tile, true), SetActiveAssultPoint(tile, true));
        if (isDivePoint || isAssaultPoint)
        {
            m_tileMgr.SetTileLayer0Type(tile, isDivePoint ? WTL0T_READY_DIVE_POINT : WTL0T_READY_ASSULT_POINT);
        }

        return isDivePoint || isAssaultPoint;
    }

    void TurnOnAllAvaiableUserUnitSpawnPoint()
    {
        var shown = 0;
        foreach (var tile in Rules?.MapTemplet?.Tiles ?? [])
        {
            var index = tile.position.Index;
            // Free shows the point as a side effect, so it must come last, after dungeon tiles and
            // occupied tiles are ruled out. Only tiles that pass raise the counter, which gives
            // delays of 0, 0.1, 0.2 and so on without gaps.
            if (!tile.HasDungeon && m_unitMgr.GetGameUnitByTileIndex(index) is null && Free(index))
            {
                AnimateSpawnPoint(index, delay: 0.1f * shown++);
            }
        }
    }

    void TurnOffAllUserUnitSpawnPoint()
    {
        foreach (var tile in Rules?.MapTemplet?.Tiles ?? [])
        {
            Occupy(tile.position.Index);
        }
    }

    static void SetDeckState(ZVMDeckIndex deckIndex, ZVM_DECK_STATE state)
    {
        if (Army.GetDeckData(deckIndex) is { } deck)
        {
            deck.SetState(state);
            Army.DeckUpdated(deckIndex, deck);
        }
    }
}
