using static Veltrane.Client.ZVCWarfareGameTile.WARFARE_TILE_LAYER_0_TYPE;

namespace Veltrane.Client;

// How tiles look, by what can be done there.
public sealed partial class ZVCWarfareGame
{
    int GetSelectedSquadWFGUUID() =>
        m_LastClickedUnitTileIndex == -1 ? -1 : m_unitMgr.GetGameUnitByTileIndex(m_LastClickedUnitTileIndex)?.Data.warfareGameUnitUID ?? -1;

    void SetTileDefaultWhenPlay()
    {
        if (GetZVMWarfareGameData() is not { } game || Rules?.MapTemplet is not { } map)
        {
            return;
        }

        foreach (var tile in game.warfareTileDataList)
        {
            var view = m_tileMgr.GetTile(tile.index);
            view?.SetDummyActive(tile.tileType != ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE);
            view?.SetTileLayer1Type(tile.tileType);
            if (map.GetTile(tile.index) is { } templet)
            {
                view?.SetTileLayer2Type(templet.m_TileWinType, templet.m_TileLoseType);
            }

            view?.SetTileLayer0Type(
                game.GetUnitDataByTileIndex(tile.index) switch
                {
                    null => WTL0T_PLAY_NORMAL,
                    { unitType: WarfareUnitData.Type.Dungeon } => WTL0T_PLAY_ENEMY,
                    { isTurnEnd: false } when game.isTurnA => WTL0T_PLAY_MOVABLE_USER_UNIT,
                    _ => WTL0T_PLAY_USER_UNIT_TURN_FINISHED,
                }
            );
            m_battleCondition.SetBattleCondition(tile.index, tile.battleConditionId, PositionOf(tile.index));
        }
    }

    void UpdateLabel(bool bPlaying)
    {
        // TODO(ZVCWarfareGame): turns still to hold, and until the next reinforcements
    }

    /// <summary>Marks where a ship of that style can sail.</summary>
    void SetTilePossibleArrival(int tileIndex, ZVM_UNIT_STYLE_TYPE style, bool bRetreat)
    {
        // TODO(ZVCWarfareGame): with whom it would fight, who would help, with whom it would swap
        if (GetZVMWarfareGameData() is not { } game || Rules?.MapTemplet is not { } map)
        {
            return;
        }

        var (reach, here) = (MovableTileSet.GetTileSet(style), map.GetTilePosition(tileIndex));
        foreach (var tile in game.warfareTileDataList)
        {
            if (tile.tileType != ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE && reach.IsMovable(here, map.GetTilePosition(tile.index)))
            {
                m_tileMgr.SetTileLayer0Type(tile.index, WTL0T_PLAY_USER_UNIT_POSSIBLE_ARRIVAL);
            }
        }
    }

    void CloseAssistFX()
    {
        // TODO(ZVCWarfareGame): the lines from those who would help
    }

    void UpdateSelectedSquadUI()
    {
        if (m_unitMgr.GetZVCWarfareGameUnit(GetSelectedSquadWFGUUID()) is { IsOurs: true } unit)
        {
            var tile = GetZVMWarfareGameData()?.GetTileData(unit.TileIndex)?.tileType;
            m_ZVCWarfareGameHUD.OpenSelectedSquadUI(unit.Data.deckIndex, OffersRepair(tile), OffersSupplies(tile));
        }
        else
        {
            m_ZVCWarfareGameHUD.CloseSelectedSquadUI();
        }
    }

    void UpdateRecoveryCount()
    {
        var isOpen =
            GetZVMWarfareGameData() is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_PLAYING, isTurnA: true } && !IsAutoWarfare();
        m_ZVCWarfareGameHUD.SetRecoveryCount(isOpen ? ZVCWarfareManager.GetRecoverableUnitCount(Army) : 0);
    }

    void InvalidSelectedUnitPure()
    {
        m_LastClickedUnitTileIndex = -1;
        m_ZVCWarfareGameHUD.CloseSelectedSquadUI();
    }

    void InvalidSelectedUnit()
    {
        if (GetZVMWarfareGameData() is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_PLAYING, isTurnA: true } && !IsAutoWarfare())
        {
            InvalidSelectedUnitPure();
            SetTileDefaultWhenPlay();
            m_unitMgr.ResetIcon();
            CloseAssistFX();
            CancelRecovery();
        }
    }
}
