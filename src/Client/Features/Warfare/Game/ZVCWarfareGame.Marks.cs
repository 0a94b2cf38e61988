using System.Numerics;
using static Veltrane.Client.ZVCWarfareGameTile.WARFARE_TILE_LAYER_0_TYPE;

namespace Veltrane.Client;

// How tiles look, by what can be done there.
public sealed partial class ZVCWarfareGame
{
    /// <summary>The ways of those who would help, while a movement is being chosen.</summary>
    readonly List<ZVCWarfareGameAssist> m_listAssist = [];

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
            var isGap = tile.tileType == ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE;
            view?.SetDummyActive(!isGap);
            m_battleCondition.SetBattleCondition(tile.index, isGap ? 0 : tile.battleConditionId, PositionOf(tile.index));
            if (isGap || map.GetTile(tile.index) is not { } templet)
            {
                continue;
            }

            view?.SetTileLayer1Type(tile.tileType);
            view?.SetTileLayer2Type(templet.m_TileWinType, templet.m_TileLoseType);
            view?.SetTileLayer0Type(LookOf(game, tile.index));
        }
    }

    ZVCWarfareGameTile.WARFARE_TILE_LAYER_0_TYPE LookOf(WarfareGameData game, int tileIndex) =>
        game.GetUnitDataByTileIndex(tileIndex) switch
        {
            null => WTL0T_PLAY_NORMAL,
            { unitType: WarfareUnitData.Type.Dungeon } => WTL0T_PLAY_ENEMY,
            _ when !game.isTurnA => WTL0T_PLAY_USER_UNIT_TURN_FINISHED,
            { isTurnEnd: false } => WTL0T_PLAY_MOVABLE_USER_UNIT,
            _ when tileIndex == m_LastClickedUnitTileIndex => WTL0T_PLAY_USER_UNIT_TURN_FINISHED_SELECTED,
            _ => WTL0T_PLAY_USER_UNIT_TURN_FINISHED,
        };

    /// <summary>The turns that a tile has still to be held, and those until the next reinforcements.</summary>
    void UpdateLabel(bool bPlaying)
    {
        m_labelMgr.HideAll();
        if (GetZVMWarfareGameData() is not { } game || Rules is not { MapTemplet: { } map } rules)
        {
            return;
        }

        foreach (var tile in map.Tiles)
        {
            var index = tile.position.Index;
            var type = bPlaying ? game.GetTileData(index)?.tileType ?? ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE : tile.m_TileType;
            if (type == ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE)
            {
                continue;
            }

            if (bPlaying && tile.m_TileWinType == WARFARE_GAME_CONDITION.WFC_PHASE_TILE_HOLD)
            {
                Count(index, WARFARE_LABEL_TYPE.HOLD, rules.m_WFWinValue - game.holdCount);
            }

            if (type == ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_INCR && tile.m_SummonCondition == WARFARE_SUMMON_CONDITION.PHASE)
            {
                var every = Math.Max(1, (int)tile.m_SummonConditionValue);
                var turns = bPlaying ? (every - (game.turnCount % every)) % every : every - 1;
                if (!bPlaying || game.turnCount + turns <= ZVMWarfareTileTemplet.IncrementalTileLimitPhase)
                {
                    Count(index, WARFARE_LABEL_TYPE.SUMMON, turns);
                }
            }
        }

        void Count(int tile, WARFARE_LABEL_TYPE type, int turns)
        {
            m_labelMgr.SetLabel(tile, type, PositionOf(tile));
            m_labelMgr.SetText(tile, turns);
        }
    }

    /// <summary>Marks where a ship of that style can sail, and what it would meet there.</summary>
    /// <param name="bRetreat">Without supplies it would flee from a fight.</param>
    void SetTilePossibleArrival(int tileIndex, ZVM_UNIT_STYLE_TYPE style, bool bRetreat)
    {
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
                MarkMeeting(map, tileIndex, tile.index, bRetreat);
            }
        }
    }

    void MarkMeeting(ZVMWarfareMapTemplet map, int from, int to, bool bRetreat)
    {
        if (m_unitMgr.GetGameUnitByTileIndex(to) is not { } other)
        {
            return;
        }

        if (other.IsOurs)
        {
            other.SetChangeIcon(true);
            return;
        }

        other.SetAttackIcon(true, bRetreat);
        foreach (var neighbour in ZVCWarfareManager.GetNeighborTiles(map, to, includeSelf: false).OfType<WarfareTileData>())
        {
            if (neighbour.index != from && m_unitMgr.GetGameUnitByTileIndex(neighbour.index) is { IsOurs: true } friend)
            {
                m_unitMgr.GetZVCWarfareGameUnitInfo(friend.Data.warfareGameUnitUID)?.SetBattleAssistIcon(true);
                AddAssistFX(PositionOf(neighbour.index), PositionOf(to));
            }
        }
    }

    void AddAssistFX(Vector3 start, Vector3 target)
    {
        if (ZVCWarfareGameAssist.GetNewInstance(m_Counts, start, target) is { } arc)
        {
            m_listAssist.Add(arc);
        }
    }

    void CloseAssistFX()
    {
        m_listAssist.ForEach(static arc => arc.Close());
        m_listAssist.Clear();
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
