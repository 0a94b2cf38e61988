/*
 * Brings further enemies onto a running map: replacements for a tile's first enemy, and
 * reinforcements on tiles of type NWMTT_INCR. BeginRound calls BringEnemies after it has raised
 * the turn count and changed the tiles, so the conditions see the new turn. Both ways end in Add,
 * which writes to the enemy team and to the answer. EndByLosses uses IsFollowed, so that a fallen
 * enemy with a replacement due does not yet win the map.
 */
using ClientPacket.Warfare;
using static Veltrane.Model.WARFARE_GAME_CONDITION;

namespace Veltrane.LocalServer;

// Enemies that come later.
public sealed partial class WarfareRun
{
    void BringEnemies()
    {
        foreach (var tile in map.Tiles)
        {
            // Replacements go first: one that lands on this tile occupies it, and the check for
            // reinforcements then finds it taken.
            if (tile.dungeonChange is { } change && IsDue(change, tile))
            {
                Follow(tile, change);
            }

            if (AwaitsReinforcements(tile))
            {
                Reinforce(tile);
            }
        }
    }

    /// <summary>Somebody else comes in place of an enemy that has fallen. Until then neither its fall nor that of all others wins.</summary>
    bool IsFollowed(int enemyUid) =>
        map.GetTile(WarfareSetup.TileOf(enemyUid)) is { dungeonChange: { condition: WFC_ON_DEATH } change } tile && IsDue(change, tile);

    /// <summary>
    /// Comparing dungeon ids makes a change happen once, since after Follow the unit under this
    /// number already has the new dungeon. A change by phase needs exactly its turn and a living
    /// enemy; if the enemy has fallen before, it does not come.
    /// </summary>
    bool IsDue(ZVMWarfareTileTemplet.DungeonChange change, ZVMWarfareTileTemplet tile) =>
        game.GetUnitData(WarfareSetup.EnemyUid(tile.position.Index)) is { } enemy
        && enemy.dungeonID != ZVMDungeonManager.GetDungeonID(change.strID ?? "")
        && change.condition switch
        {
            WFC_PHASE => game.turnCount == change.value && enemy.hp > 0,
            WFC_ON_DEATH => enemy.hp <= 0,
            _ => false,
        };

    /// <summary>Brings the next enemy in, under the same number: clients learn who leads the enemy only at the start.</summary>
    void Follow(ZVMWarfareTileTemplet tile, ZVMWarfareTileTemplet.DungeonChange change)
    {
        var uid = WarfareSetup.EnemyUid(tile.position.Index);
        // A living enemy is exchanged where it stands now, which may be far from its first tile.
        // For a fallen one the search starts at that first tile.
        var place = game.GetUnitData(uid) is { hp: > 0 } enemy ? enemy.tileIndex : NearestFree(tile.position.Index);
        Add(WarfareSetup.Enemy(uid, change.strID!, place, change.actionType, change.target));
    }

    bool AwaitsReinforcements(ZVMWarfareTileTemplet tile)
    {
        var index = tile.position.Index;
        // By phase, a condition value of 3 brings units on turns 3, 6 and 9; Math.Max turns 0 into
        // 1, which avoids a division by zero. Otherwise a new one comes only when none that this
        // tile summoned is alive, wherever it has moved.
        return tile.m_SummonDungeonStrID is not null
            && game.turnCount <= ZVMWarfareTileTemplet.IncrementalTileLimitPhase
            && game.GetTileData(index) is { tileType: ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_INCR }
            && game.GetUnitDataByTileIndex(index) is null
            && (
                tile.m_SummonCondition == WARFARE_SUMMON_CONDITION.PHASE
                    ? game.turnCount % Math.Max(tile.m_SummonConditionValue, (byte)1) == 0
                    : !game.Enemies.Any(enemy =>
                        enemy is { isSummonee: true, hp: > 0 } && WarfareSetup.TileOf(enemy.warfareGameUnitUID) == index
                    )
            );
    }

    void Reinforce(ZVMWarfareTileTemplet tile)
    {
        var index = tile.position.Index;
        // Counting starts at 2 because the number without a suffix belongs to the tile's own
        // enemy. With 2 and 3 in use the next is 4.
        var number = 2;
        while (game.GetUnitData(WarfareSetup.EnemyUid(index, number)) is not null)
        {
            number++;
        }

        var habit = tile.tileChange?.summonDungeonActionType ?? tile.m_ZVM_WARFARE_ENEMY_ACTION_TYPE;
        Add(
            WarfareSetup.Enemy(
                WarfareSetup.EnemyUid(index, number),
                tile.m_SummonDungeonStrID!,
                index,
                habit,
                isTarget: false,
                isSummonee: true
            )
        );
    }

    void Add(WarfareUnitData enemy)
    {
        game.warfareTeamDataB.warfareUnitDataByUIDMap[enemy.warfareGameUnitUID] = enemy;
        answer.newUnits.Add(enemy);
    }

    short NearestFree(short tile)
    {
        // The tile itself wins with distance 0 if it is open and empty, and ties go to the lowest
        // index. If no tile is free, the unit is put on the given one all the same.
        var distances = DistancesTo([tile]);
        return (short)
            Enumerable
                .Range(0, map.TileCount)
                .Where(each => IsOpen(each) && game.GetUnitDataByTileIndex(each) is null)
                .DefaultIfEmpty(tile)
                .MinBy(each => distances[each]);
    }
}
