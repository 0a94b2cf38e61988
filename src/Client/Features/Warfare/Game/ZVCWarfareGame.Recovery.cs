/*
 * Brings a lost squad back for a price. OnTouchRecoveryBtn offers the tiles within reach of living
 * allies, a touch on one opens the deck viewer, and the chosen deck passes a confirmation before
 * RecoveryDeck sends the request. Between these steps only m_LastClickedSpawnPoint carries the
 * chosen tile.
 */
using static Veltrane.Client.ZVCWarfareGameTile.WARFARE_TILE_LAYER_0_TYPE;

namespace Veltrane.Client;

// The return of lost squads.
public sealed partial class ZVCWarfareGame
{
    readonly List<ZVCWarfareGamePoint> m_listRecoveryPoint = [];

    /// <summary>The tiles are being offered.</summary>
    bool m_bSelectRecovery;

    public void OnTouchRecoveryBtn()
    {
        // A second press while the tiles are on offer takes the offer back.
        if (m_bSelectRecovery)
        {
            InvalidSelectedUnit();
            return;
        }

        if (GetZVMWarfareGameData() is not { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_PLAYING } game)
        {
            return;
        }

        if (ZVCWarfareManager.GetRecoverableUnitCount(Army) < 1)
        {
            Prompts.Say("SI_DP_WARFARE_RECOVERY_NO_UNIT");
            return;
        }

        InvalidSelectedUnit();
        // Several squads may reach the same tile, and Distinct keeps it from getting two points.
        // Squads without hp open no tiles.
        var tiles = game.Allies.Where(static squad => squad.hp > 0).SelectMany(squad => RecoveryTiles(game, squad)).Distinct().ToList();
        if (tiles.Count == 0)
        {
            Prompts.Say("SI_DP_WARFARE_RECOVERY_NO_TILE");
            return;
        }

        m_bSelectRecovery = true;
        m_ZVCWarfareGameHUD.SetRecoveryFx(true);
        tiles.ForEach(tile => m_tileMgr.SetTileLayer0Type(tile, WTL0T_PLAY_USER_RECOVERY_POINT));
        SetRecoveryPoint(tiles);
    }

    /// <summary>
    /// A deck qualifies while its state is still WARFARE, which is the state that landing gave it.
    /// </summary>
    public ZVM_ERROR_CODE CheckRecoveryDeck(ZVMDeckIndex deckIndex) =>
        Army.GetDeckData(deckIndex) is not { } deck ? ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID
        : deck.GetState() == ZVM_DECK_STATE.DECK_STATE_WARFARE ? ZVM_ERROR_CODE.NEC_OK
        : ZVM_ERROR_CODE.NEC_FAIL_WARFARE_GAME_CANNOT_FIND_UNIT;

    public void OnRecoveryDeck(ZVMDeckIndex deckIndex) =>
        ZVCPopupResourceConfirmBox.Instance?.Open(
            ZVCStringTable.GetString("SI_DP_WARFARE_RECOVERY"),
            ZVCStringTable.GetString("SI_DP_WARFARE_RECOVERY_CONFIRM"),
            ZVMMain.IMI_QUARTZ,
            ZVMCommonConst.WarfareRecoverItemCost,
            () => RecoveryDeck(deckIndex)
        );

    void RecoveryDeck(ZVMDeckIndex deckIndex)
    {
        // Checked again on confirmation, because the deck's state may have changed while the popup
        // was open.
        if (CheckRecoveryDeck(deckIndex) != ZVM_ERROR_CODE.NEC_OK)
        {
            Log.Error($"긴급복구 불가능한 덱 ({deckIndex.m_eDeckType}, {deckIndex.m_iIndex})");
            return;
        }

        // Pauses the game before the request goes out. The number sent is a tile index here, as
        // OnTouchRecoveryTile has stored it, and not a landing point's number.
        SetPause(true);
        ZVCPacketSender.Send_ZVMPacket_WARFARE_RECOVER_REQ(deckIndex.m_iIndex, (short)m_LastClickedSpawnPoint);
    }

    /// <summary>The tiles on which a lost squad can return: those that it could sail to itself.</summary>
    IEnumerable<int> RecoveryTiles(WarfareGameData game, WarfareUnitData squad)
    {
        if (Rules?.MapTemplet is not { } map)
        {
            return [];
        }

        var reach = MovableTileSet.GetTileSet(
            ZVCWarfareManager.GetShipStyleTypeByGUUID(ZVCScenManager.CurrentUserData(), game, squad.warfareGameUnitUID)
        );
        var here = map.GetTilePosition(squad.tileIndex);
        // A tile must be in reach by the ship style's movement set, must not be one that is won by
        // entering, must be neither disabled nor of the INCR type, and must be empty. A tile
        // without data fails the pattern and is left out too.
        return map
            .Tiles.Where(tile =>
                reach.IsMovable(here, tile.position)
                && tile.m_TileWinType != WARFARE_GAME_CONDITION.WFC_TILE_ENTER
                && game.GetTileData(tile.position.Index)
                    is { tileType: not (ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE or ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_INCR) }
                && game.GetUnitDataByTileIndex(tile.position.Index) is null
            )
            .Select(static tile => (int)tile.position.Index);
    }

    void SetRecoveryPoint(List<int> tiles)
    {
        // Objects are only added, never removed, so a later and shorter list reuses them. An empty
        // list leaves no point on offer, which is how CancelRecovery clears them.
        while (
            m_listRecoveryPoint.Count < tiles.Count
            && ZVCWarfareGamePoint.GetNewInstance("NUM_WARFARE_RECOVERY_POINT", m_NUM_WARFARE_DIVE_POINT) is { } made
        )
        {
            m_listRecoveryPoint.Add(made);
        }

        foreach (var (point, tile) in m_listRecoveryPoint.ShowFor(tiles))
        {
            point.Set(PositionOf(tile), () => OnTouchRecoveryTile(tile));
        }
    }

    void OnTouchRecoveryTile(int tileIndex)
    {
        var squads = ZVCWarfareManager.GetRecoverableDeckIndexList(Army);
        if (squads.Count == 0)
        {
            Log.Error("Warfare - ClickRecoveryTile - 복구할 유닛이 없다고 ..??");
            return;
        }

        // Stored before the viewer opens, as RecoveryDeck reads it after the player has confirmed.
        m_LastClickedSpawnPoint = tileIndex;
        // Sorting makes squads[0] the lowest deck number, on which the viewer opens: 3, 1, 2
        // starts at 1.
        squads.Sort();
        ZVCUIDeckViewer.Instance?.Open(
            DeckViewOption(ZVCUIDeckViewer.DeckViewerMode.WarfareRecovery) with
            {
                dOnSideMenuButtonConfirm = OnRecoveryDeck,
                dCheckSideMenuButton = CheckRecoveryDeck,
                DeckListButtonStateText = ZVCStringTable.GetString("SI_DP_WARFARE_RECOVERABLE"),
                DeckIndex = new(ZVM_DECK_TYPE.NDT_NORMAL, squads[0]),
                ShowDeckIndexList = squads,
                CostItemID = ZVMMain.IMI_QUARTZ,
                CostItemCount = ZVMCommonConst.WarfareRecoverItemCost,
            }
        );
    }

    /// <summary>
    /// Resets the flag, the HUD effect and the points, but not the tiles' layer. DoAfterSync calls
    /// SetTileDefaultWhenPlay ahead of this.
    /// </summary>
    void CancelRecovery()
    {
        m_bSelectRecovery = false;
        m_ZVCWarfareGameHUD.SetRecoveryFx(false);
        SetRecoveryPoint([]);
    }
}
