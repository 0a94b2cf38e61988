/*
 * Applies server sync messages to a locally held WarfareGameData and answers lookups on it.
 * UpdateData is the way in: it passes the game state, the changed units and the changed tiles to
 * three narrower updaters, which overwrite fields of the objects already there. Lookups by uid go
 * straight to the two team maps, A before B, while lookups by tile or deck slot filter Allies and
 * Enemies. A missing team reads as an empty one, and an unknown unit or tile comes back as null.
 */
namespace Veltrane.Model;

/// <summary>Finds things in a run and keeps it in step with the server's. Team A is the player's.</summary>
public static class ZVMWarfareGameDataExt
{
    extension(WarfareGameData run)
    {
        // AsEnumerable makes no copy, so this is a live view of the map. Take GetUnitDataList
        // where units may be added during the loop.
        public IEnumerable<WarfareUnitData> Allies => run.warfareTeamDataA?.warfareUnitDataByUIDMap.Values.AsEnumerable() ?? [];
        public IEnumerable<WarfareUnitData> Enemies => run.warfareTeamDataB?.warfareUnitDataByUIDMap.Values.AsEnumerable() ?? [];

        /// <summary>Units that came, moved or left are the screen's business: it shows them doing so.</summary>
        public void UpdateData(WarfareSyncData? sync)
        {
            if (sync is null)
            {
                return;
            }

            // A message without a game state leaves turn, winner and counters as they were.
            if (sync.gameState is { } state)
            {
                run.UpdateGameState(state);
            }

            // A uid that is not in the run yields null, which UpdateUnitData ignores, so a sync
            // does not create units.
            sync.updatedUnits.ForEach(unit => run.UpdateUnitData(run.GetUnitData(unit.warfareGameUnitUID), unit));
            sync.tiles.ForEach(tile => run.UpdateTileData(run.GetTileData(tile.index), tile));
        }

        // Counters are overwritten with the server's totals, not added to, so applying the same
        // state twice does no harm.
        public void UpdateGameState(WarfareGameSyncData state)
        {
            (run.warfareGameState, run.isTurnA, run.isWinTeamA) = (state.warfareGameState, state.isTurnA, state.isWinTeamA);
            (run.turnCount, run.firstAttackCount, run.assistCount) = (state.turnCount, state.firstAttackCount, state.assistCount);
            (run.battleAllyUid, run.battleMonsterUid) = (state.battleAllyUid, state.battleMonsterUid);
            (run.holdCount, run.containerCount, run.supplyUseCount) = (state.holdCount, state.containerCount, state.supplyUseCount);
            (run.enemiesKillCount, run.alliesKillCount) = (state.enemiesKillCount, state.alliesKillCount);
            run.targetKillCount = state.targetKillCount;
        }

        // The tile index is not copied here; tile lookups go on using the old place until
        // something else moves the unit.
        public void UpdateUnitData(WarfareUnitData? unit, WarfareUnitSyncData sync)
        {
            if (unit is not null)
            {
                (unit.hp, unit.isTurnEnd, unit.supply) = (sync.hp, sync.isTurnEnd, sync.supply);
            }
        }

        // Writes into the current tile instead of replacing it, so references to it held elsewhere
        // stay valid.
        public void UpdateTileData(WarfareTileData? current, WarfareTileData received)
        {
            if (current is not null)
            {
                (current.tileType, current.battleConditionId) = (received.tileType, received.battleConditionId);
            }
        }

        public WarfareUnitData? GetUnitData(int gameUnitUID) =>
            run.warfareTeamDataA?.warfareUnitDataByUIDMap.GetValueOrDefault(gameUnitUID)
            ?? run.warfareTeamDataB?.warfareUnitDataByUIDMap.GetValueOrDefault(gameUnitUID);

        // The index is the tile's place in the list; one outside it gives null.
        public WarfareTileData? GetTileData(int tileIndex) => run.warfareTileDataList.ElementAtOrDefault(tileIndex);

        // False for an enemy and equally for a uid that nobody has.
        public bool CheckTeamA_By_GameUnitUID(int gameUnitUID) =>
            run.warfareTeamDataA?.warfareUnitDataByUIDMap.ContainsKey(gameUnitUID) == true;

        // Hit points are not looked at, so a destroyed squad is still found by its slot.
        public WarfareUnitData? GetUnitDataByNormalDeckIndex(byte slot) =>
            run.Allies.FirstOrDefault(unit => unit.deckIndex.m_eDeckType == ZVM_DECK_TYPE.NDT_NORMAL && unit.deckIndex.m_iIndex == slot);

        /// <summary>Only the living stand on a tile.</summary>
        public WarfareUnitData? GetUnitDataByTileIndex(int tileIndex) =>
            run.GetUnitDataByTileIndex_TeamA(tileIndex) ?? run.GetUnitDataByTileIndex_TeamB(tileIndex);

        public WarfareUnitData? GetUnitDataByTileIndex_TeamA(int tileIndex) => StandingOn(run.Allies, tileIndex);

        public WarfareUnitData? GetUnitDataByTileIndex_TeamB(int tileIndex) => StandingOn(run.Enemies, tileIndex);

        // The list is new, allies first, but the units in it are the run's own objects.
        public List<WarfareUnitData> GetUnitDataList() => [.. run.Allies, .. run.Enemies];

        /// <summary>Sets the mark for all enemies.</summary>
        public void SetUnitTurnEnd(bool isTurnEnd)
        {
            foreach (var unit in run.Enemies)
            {
                unit.isTurnEnd = isTurnEnd;
            }
        }
    }

    /// <summary>
    /// A unit with no hp left may still carry its last tile index. Without the hp test it could
    /// hide a living unit on the same tile.
    /// </summary>
    static WarfareUnitData? StandingOn(IEnumerable<WarfareUnitData> team, int tileIndex) =>
        team.FirstOrDefault(unit => unit.tileIndex == tileIndex && unit.hp > 0);
}
