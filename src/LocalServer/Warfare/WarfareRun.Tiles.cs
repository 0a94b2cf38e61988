/*
 * Applies what tiles do to units and decides when a map is over. Arrive runs when a unit has come
 * to rest after a move, a won battle or a recovery. ChangeTiles and EndByTurns belong to the start
 * of a round, with new enemies brought in between them, and EndByLosses follows a battle or a
 * retreat. They all finish through End, which only sets the result state and does not stop its
 * caller.
 */
using ClientPacket.Warfare;
using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Model.WARFARE_GAME_CONDITION;
using static Veltrane.Model.ZVM_WARFARE_MAP_TILE_TYPE;

namespace Veltrane.LocalServer;

// What lies on tiles, what becomes of them, and how a map ends.
public sealed partial class WarfareRun
{
    /// <summary>Called once nobody else stands on the tile, or no longer.</summary>
    void Arrive(WarfareUnitData unit)
    {
        var (isAlly, templet) = (unit.unitType == WarfareUnitData.Type.User, map.GetTile(unit.tileIndex));
        if (isAlly && game.GetTileData(unit.tileIndex) is { tileType: NWNTT_CHEST } chest)
        {
            // The chest becomes a normal tile, so it is counted once; enemies pass over it without
            // opening it.
            chest.tileType = NWMTT_NORMAL;
            game.containerCount++;
            answer.tiles.Add(chest);
        }

        // The map's rule and the tile's mark must both name entering: a marked tile does nothing
        // on a map that is won in another way.
        if (isAlly && rules.m_WFWinCondition == WFC_TILE_ENTER && templet?.m_TileWinType == WFC_TILE_ENTER)
        {
            End(isWon: true);
        }
        else if (!isAlly && rules.m_WFLoseCondition == WFC_TILE_ENTER && templet?.m_TileLoseType == WFC_TILE_ENTER)
        {
            End(isWon: false);
        }
    }

    /// <summary>Changes the tiles for the turn. What is left to chance is drawn here, once for each tile.</summary>
    void ChangeTiles()
    {
        foreach (var templet in map.Tiles)
        {
            var tile = game.GetTileData(templet.position.Index)!;
            // The values are kept so that only tiles that really differ afterwards are sent, even
            // if a change was drawn that gives the same result.
            var before = (tile.tileType, tile.battleConditionId);
            // A tile does not vanish under somebody who stands on it.
            if (
                templet.CheckTileTypeChange(game.turnCount, out var type)
                && (type != NWMTT_DISABLE || game.GetUnitDataByTileIndex(tile.index) is null)
            )
            {
                tile.tileType = type;
            }

            if (templet.CheckBattleConditionChange(game.turnCount, out var condition))
            {
                // A change without a condition clears the tile, with 0 for none.
                tile.battleConditionId = condition?.m_BCondID ?? 0;
            }

            if (before != (tile.tileType, tile.battleConditionId))
            {
                answer.tiles.Add(tile);
            }
        }
    }

    void EndByTurns()
    {
        if (rules.m_WFWinCondition == WFC_PHASE_TILE_HOLD)
        {
            // Only rounds in a row count: held, held, empty, held gives 1, 2, 0, 1. One living or
            // standing squad on any marked tile is enough.
            var holds = Marked(static tile => tile.m_TileWinType).Any(tile => StandingOn(tile, isAlly: true) is not null);
            game.holdCount = holds ? game.holdCount + 1 : 0;
        }

        if (rules.m_WFWinCondition == WFC_PHASE_TILE_HOLD && game.holdCount >= rules.m_WFWinValue)
        {
            // Holding is tested before the turn limit, so reaching both in the same round wins.
            // With a limit of 10, turn 10 is still played and the map is lost when the count
            // becomes 11.
            End(isWon: true);
        }
        else if (rules.m_WFLoseCondition == WFC_PHASE && game.turnCount > rules.m_WFLoseValue)
        {
            End(isWon: false);
        }
    }

    void EndByLosses()
    {
        // A flagship or enemy whose replacement is due does not count as beaten yet; the
        // replacement then has to be beaten too.
        var isWon = rules.m_WFWinCondition switch
        {
            WFC_KILL_BOSS => HasFallen(game.warfareTeamDataB) && !IsFollowed(game.warfareTeamDataB.flagShipWarfareUnitUID),
            WFC_KILL_ALL => game.Enemies.All(enemy => enemy.hp <= 0 && !IsFollowed(enemy.warfareGameUnitUID)),
            WFC_KILL_TARGET => game.targetKillCount >= rules.m_WFWinValue,
            _ => false,
        };
        // Without a squad nobody could end the turn's fighting any more, whatever the map says.
        var isLost =
            game.Allies.All(static squad => squad.hp <= 0)
            || (rules.m_WFLoseCondition == WFC_KILL_BOSS && HasFallen(game.warfareTeamDataA))
            || (rules.m_WFLoseCondition == WFC_KILL_COUNT && game.alliesKillCount >= rules.m_WFLoseValue);
        // If the last blow meets both conditions, isWon is passed on and the victory stands.
        if (isWon || isLost)
        {
            End(isWon);
        }
    }

    /// <summary>
    /// A team without an entry for its flagship gives null here, which does not count as fallen.
    /// </summary>
    static bool HasFallen(WarfareTeamData team) =>
        team.warfareUnitDataByUIDMap.GetValueOrDefault(team.flagShipWarfareUnitUID) is { hp: <= 0 };

    void End(bool isWon) => (game.warfareGameState, game.isWinTeamA) = (NWGS_RESULT, isWon);
}
