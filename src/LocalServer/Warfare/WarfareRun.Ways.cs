/*
 * Finds the way for units that move by themselves. ActNext asks ChooseTile for each unit that can
 * still act. ChooseTile gets the aims from AimsOfSquad or AimsOfEnemy, lets DistancesTo measure
 * every tile's distance to the nearest aim, and takes the best tile within the ship's reach.
 * NearestFree uses the same distances to place new enemies, and Recover relies on CanReach.
 */
using ClientPacket.Warfare;
using static Veltrane.Model.WARFARE_GAME_CONDITION;
using static Veltrane.Model.ZVM_WARFARE_ENEMY_ACTION_TYPE;

namespace Veltrane.LocalServer;

// Where units go that nobody steers.
public sealed partial class WarfareRun
{
    /// <summary>
    /// Being the largest int, it sorts behind every real distance, and it also marks tiles that the
    /// search has not visited.
    /// </summary>
    const int Unreachable = int.MaxValue;

    /// <summary>
    /// The side must be given because two opponents share a tile from their contact until the
    /// battle is settled.
    /// </summary>
    WarfareUnitData? StandingOn(int tile, bool isAlly) =>
        isAlly ? game.GetUnitDataByTileIndex_TeamA(tile) : game.GetUnitDataByTileIndex_TeamB(tile);

    bool IsOpen(int tile) => game.GetTileData(tile) is { tileType: not ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE };

    bool CanReach(WarfareUnitData unit, int to) =>
        IsOpen(to)
        && to != unit.tileIndex
        && MovableTileSet.GetTileSet(shipOf(unit)).IsMovable(map.GetTilePosition(unit.tileIndex), map.GetTilePosition(to));

    /// <summary>
    /// A step nearer to what the unit is after, past whoever stands in the way if that is no detour; none for one that holds its tile, has
    /// arrived or is shut in.
    /// </summary>
    int? ChooseTile(WarfareUnitData unit)
    {
        var isAlly = unit.unitType == WarfareUnitData.Type.User;
        var distance = DistancesTo(isAlly ? AimsOfSquad(unit) : AimsOfEnemy(unit));
        // Tiles held by the own side are left out. False sorts before true, so of two tiles at
        // distance 2 the one without an opponent is taken; an opponent at 2 is still preferred to
        // an empty tile at 3, and that leads to a contact.
        var step = Enumerable
            .Range(0, map.TileCount)
            .Where(tile => CanReach(unit, tile) && StandingOn(tile, isAlly) is null)
            .DefaultIfEmpty(unit.tileIndex)
            .MinBy(tile => (distance[tile], StandingOn(tile, !isAlly) is not null));
        // The step has to be strictly nearer. A unit on its aim has distance 0 and stays, and
        // without aims all distances are equal, so the result is null.
        return distance[step] < distance[unit.tileIndex] ? step : null;
    }

    IEnumerable<int> AimsOfEnemy(WarfareUnitData unit)
    {
        var squads = game.Allies.Where(static squad => squad.hp > 0).ToList();
        // This holds one squad, or none once the flagship has fallen; enemies that hunt only the
        // flagship then stay where they are.
        var flagship = squads.FindAll(squad => squad.warfareGameUnitUID == game.warfareTeamDataA.flagShipWarfareUnitUID);
        return unit.warfareEnemyActionType switch
        {
            NWEAT_NEAREST_ATK => squads.Select(static squad => (int)squad.tileIndex),
            NWEAT_ONLY_FLAG_SHIP_ATK => flagship.Select(static squad => (int)squad.tileIndex),
            NWEAT_FIND_WIN_TILE => Marked(static tile => tile.m_TileWinType),
            NWEAT_FIND_LOSE_TILE => Marked(static tile => tile.m_TileLoseType),
            _ => [],
        };
    }

    /// <summary>Without supplies a squad would flee from the enemy, so it looks for some, if there are any to be had.</summary>
    IEnumerable<int> AimsOfSquad(WarfareUnitData squad)
    {
        // Only an own squad with no supply left looks for a depot, and only where supplies can be
        // bought. If the map has none, it follows the usual aims.
        var depots = squad.supply > 0 || buySupplies is null || squad.friendCode != 0 ? [] : game.warfareTileDataList.FindAll(HasSupplies);
        return depots.Count > 0 ? depots.Select(static tile => (int)tile.index) : AimsOfAllies();
    }

    IEnumerable<int> AimsOfAllies()
    {
        var enemies = game.Enemies.Where(static enemy => enemy.hp > 0);
        // Maps won by entering or holding lead to the marked tiles, the others to living enemies;
        // with no special target every enemy is an aim.
        return rules.m_WFWinCondition switch
        {
            WFC_TILE_ENTER or WFC_PHASE_TILE_HOLD => Marked(static tile => tile.m_TileWinType),
            WFC_KILL_BOSS => enemies
                .Where(enemy => enemy.warfareGameUnitUID == game.warfareTeamDataB.flagShipWarfareUnitUID)
                .Select(static enemy => (int)enemy.tileIndex),
            WFC_KILL_TARGET => enemies.Where(static enemy => enemy.isTarget).Select(static enemy => (int)enemy.tileIndex),
            _ => enemies.Select(static enemy => (int)enemy.tileIndex),
        };
    }

    IEnumerable<int> Marked(Func<ZVMWarfareTileTemplet, WARFARE_GAME_CONDITION> mark) =>
        map.Tiles.Where(tile => mark(tile) != WFC_NONE).Select(static tile => (int)tile.position.Index);

    /// <summary>In single steps, over open tiles; whoever stands there may have left by then.</summary>
    int[] DistancesTo(IEnumerable<int> aims)
    {
        // The search spreads from all aims at once, so each tile gets the distance to its nearest
        // aim: in a row of five with aims at both ends the result is 0, 1, 2, 1, 0.
        var distances = new int[map.TileCount];
        Array.Fill(distances, Unreachable);
        var next = new Queue<int>();
        foreach (var aim in aims)
        {
            distances[aim] = 0;
            next.Enqueue(aim);
        }

        while (next.TryDequeue(out var tile))
        {
            // A neighbor gets its distance before it is queued, so no tile is queued from here
            // twice. The queue runs in order of distance, which makes the first value the
            // shortest. Closed tiles are never entered, though an aim itself is not checked.
            foreach (var neighbor in map.GetTile(tile)!.NeighborTiles.Where(each => distances[each] == Unreachable && IsOpen(each)))
            {
                distances[neighbor] = distances[tile] + 1;
                next.Enqueue(neighbor);
            }
        }

        return distances;
    }
}
