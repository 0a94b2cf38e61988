/*
 * Repairs, supplies and revives squads. Recover is an order of its own and goes through Answer,
 * while ServeSquads runs inside NextOrder, just before EndTurn and so still in the player's turn.
 * Resupply only changes the game's data, so whoever calls it has to report the squad.
 */
using ClientPacket.Warfare;
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_WARFARE_MAP_TILE_TYPE;

namespace Veltrane.LocalServer;

// Squads that are repaired, supplied or brought back.
public sealed partial class WarfareRun
{
    public static void Resupply(WarfareGameData game, WarfareUnitData squad)
    {
        squad.supply = ZVMConst.Warfare.MAX_SUPPLY_COUNT;
        game.supplyUseCount++;
    }

    /// <summary>A lost squad returns beside one that still sails. Its first loss stays counted.</summary>
    public WarfareSyncData Recover(WarfareUnitData lost, int tile, float hp)
    {
        // IsOpen has to come first: it is false for a tile without data, which the next condition
        // takes for granted.
        var isFree = IsOpen(tile) && game.GetTileData(tile)!.tileType != NWMTT_INCR && game.GetUnitDataByTileIndex(tile) is null;
        // Tiles that win by being entered are barred, as Arrive below could otherwise end the map
        // with a mere recovery.
        RefusedException.Unless(
            isFree && map.GetTile(tile)!.m_TileWinType != WARFARE_GAME_CONDITION.WFC_TILE_ENTER,
            NEC_FAIL_WARFARE_GAME_CANNOT_POSITION
        );
        RefusedException.Unless(game.Allies.Any(squad => squad.hp > 0 && CanReach(squad, tile)), NEC_FAIL_WARFARE_GAME_CANNOT_POSITION);
        // All refusals happen before Answer, so a refused order changes neither the game nor the
        // last answer.
        return Answer(() =>
        {
            (lost.hp, lost.hpMax, lost.supply) = (hp, hp, ZVMConst.Warfare.DEFAULT_SUPPLY_COUNT);
            (lost.tileIndex, lost.isTurnEnd) = ((short)tile, false);
            answer.newUnits.Add(lost);
            Arrive(lost);
        });
    }

    static bool HasSupplies(WarfareTileData tile) => tile.tileType is NWMTT_RESUPPLY or NWNTT_SERVICE;

    /// <summary>At the end of a turn that was played for the player, by what the squads stand on.</summary>
    void ServeSquads()
    {
        if (!game.isTurnA || buySupplies is null)
        {
            return;
        }

        // Lent squads carry a friend code and are passed over.
        foreach (var squad in game.Allies.Where(static squad => squad is { hp: > 0, friendCode: 0 }))
        {
            var tile = game.GetTileData(squad.tileIndex)!;
            if (HasSupplies(tile) && squad.supply < ZVMConst.Warfare.MAX_SUPPLY_COUNT)
            {
                // Paying comes before the change: if it refuses by throwing, this squad keeps its
                // old supply.
                buySupplies();
                Resupply(game, squad);
                Report(squad);
            }

            // A service tile does both jobs in one pass. Report replaces the earlier entry, so the
            // squad still appears once in the answer.
            if (tile.tileType is NWMTT_REPAIR or NWNTT_SERVICE && squad.hp < squad.hpMax)
            {
                squad.hp = squad.hpMax;
                Report(squad);
            }
        }
    }
}
