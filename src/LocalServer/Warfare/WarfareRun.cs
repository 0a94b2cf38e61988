using ClientPacket.Warfare;
using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;

namespace Veltrane.LocalServer;

/// <summary>
/// The turns of a warfare. The client plays back what an answer brings and asks for the next order when the last movement ends. So an
/// answer without a movement, a battle or a change of turn leaves its map standing still.
/// <list type="bullet">
/// <item>One unit acts in each answer.</item>
/// <item>A contact keeps the turn where it is until the battle is settled.</item>
/// <item>In the enemy's turn each answer brings a move, a contact, a flight or the turn's return; who only holds a tile is passed over.</item>
/// <item>The map ends after a battle or a flight, by a unit on a tile, or together with the turn's return. Turns are counted there.</item>
/// <item>Each answer carries the whole state of the game: a fresh record says that the map is over.</item>
/// </list>
/// </summary>
/// <param name="shipOf">How far a squad sails.</param>
/// <param name="buySupplies">Where squads that play by themselves also see to themselves: pays once, or refuses the order.</param>
public sealed partial class WarfareRun(
    WarfareGameData game,
    ZVMWarfareTemplet rules,
    ZVMWarfareMapTemplet map,
    Func<WarfareUnitData, ZVM_UNIT_STYLE_TYPE> shipOf,
    Action? buySupplies = null
)
{
    WarfareSyncData answer = new();

    IEnumerable<WarfareUnitData> Team => game.isTurnA ? game.Allies : game.Enemies;

    /// <summary>Moves a unit by the player's own order, which the model's rules have checked.</summary>
    public WarfareSyncData Move(int from, int to)
    {
        var unit = game.GetUnitDataByTileIndex_TeamA(from)!;
        RefusedException.Unless(CanReach(unit, to), ZVM_ERROR_CODE.NEC_FAIL_WARFARE_GAME_MOVE_INVALID_TILE_INDEX);
        return Answer(() => Act(unit, to));
    }

    /// <summary>The player's own order. The client clears the marks of fallen enemies, too.</summary>
    public WarfareSyncData FinishTurn() =>
        Answer(() =>
        {
            game.SetUnitTurnEnd(false);
            EndTurn();
        });

    /// <summary>What happens next without the player: enemies, squads that play by themselves, and the way into a battle.</summary>
    public WarfareSyncData NextOrder() =>
        Answer(() =>
        {
            switch (game.warfareGameState)
            {
                case NWGS_INGAME_PLAY_TRY_READY or NWGS_INGAME_PLAYING:
                    game.warfareGameState = NWGS_INGAME_PLAY_TRY;
                    break;
                case NWGS_PLAYING when !ActNext():
                    ServeSquads();
                    EndTurn();
                    break;
            }
        });

    /// <summary>A battle is over. One side has fallen, whatever is left of its ship.</summary>
    /// <param name="hp">What the winner's ship has left.</param>
    public WarfareSyncData Settle(bool isWon, float hp) =>
        Answer(() =>
        {
            var (ally, enemy) = (game.GetUnitData(game.battleAllyUid)!, game.GetUnitData(game.battleMonsterUid)!);
            game.warfareGameState = NWGS_PLAYING;
            var winner = isWon ? ally : enemy;
            winner.hp = Math.Clamp(hp, 1, winner.hpMax);
            Report(winner);
            Fall(isWon ? enemy : ally);
            Arrive(winner);
            EndByLosses();
        });

    /// <summary>The first who can do something acts.</summary>
    bool ActNext()
    {
        foreach (var unit in Team.Where(static unit => unit is { hp: > 0, isTurnEnd: false }).ToList())
        {
            if (ChooseTile(unit) is { } tile)
            {
                Act(unit, tile);
                return true;
            }
        }

        return false;
    }

    void Act(WarfareUnitData unit, int to)
    {
        var (from, friend) = (unit.tileIndex, StandingOn(to, isAlly: game.isTurnA));
        var foe = StandingOn(to, isAlly: !game.isTurnA);
        unit.isTurnEnd = true;
        MoveTo(unit, to);
        if (friend is not null)
        {
            MoveTo(friend, from);
        }

        if (foe is null)
        {
            Arrive(unit);
        }
        else
        {
            Meet(game.isTurnA ? unit : foe, game.isTurnA ? foe : unit);
        }
    }

    void Meet(WarfareUnitData ally, WarfareUnitData enemy)
    {
        (game.battleAllyUid, game.battleMonsterUid) = (ally.warfareGameUnitUID, enemy.warfareGameUnitUID);
        if (ally.supply < 1)
        {
            Fall(ally);
            answer.retreaters.Add(ally.warfareGameUnitUID);
            EndByLosses();
            return;
        }

        ally.supply--;
        Report(ally);
        game.firstAttackCount += game.isTurnA ? 1 : 0;
        game.warfareGameState = NWGS_INGAME_PLAY_TRY_READY;
        var helps = ZVCWarfareManager.GetNeighborFriends(game, map, ally.tileIndex).Exists(friend => friend != ally);
        game.assistCount += (byte)(helps ? 1 : 0);
    }

    void EndTurn()
    {
        game.isTurnA = !game.isTurnA;
        foreach (var unit in Team.Where(static unit => unit.hp > 0))
        {
            unit.isTurnEnd = false;
            Report(unit);
        }

        if (game.isTurnA)
        {
            BeginRound();
        }
    }

    void BeginRound()
    {
        game.turnCount++;
        ChangeTiles();
        BringEnemies();
        EndByTurns();
    }

    void MoveTo(WarfareUnitData unit, int tile)
    {
        unit.tileIndex = (short)tile;
        answer.movedUnits.Add(new() { unitUID = unit.warfareGameUnitUID, tileIndex = unit.tileIndex });
        Report(unit);
    }

    void Fall(WarfareUnitData unit)
    {
        unit.hp = 0;
        Report(unit);
        if (unit.unitType == WarfareUnitData.Type.User)
        {
            game.alliesKillCount++;
        }
        else
        {
            game.enemiesKillCount++;
            game.targetKillCount += (byte)(unit.isTarget ? 1 : 0);
        }
    }

    /// <summary>Puts a unit into the answer: only once, and as it is at the end.</summary>
    void Report(WarfareUnitData unit)
    {
        answer.updatedUnits.RemoveAll(update => update.warfareGameUnitUID == unit.warfareGameUnitUID);
        answer.updatedUnits.Add(
            new()
            {
                warfareGameUnitUID = unit.warfareGameUnitUID,
                hp = unit.hp,
                isTurnEnd = unit.isTurnEnd,
                supply = (byte)unit.supply,
            }
        );
    }

    WarfareSyncData Answer(Action act)
    {
        answer = new();
        act();
        answer.gameState = StateOf(game).gameState;
        return answer;
    }

    /// <summary>The whole state of the game, without any movement.</summary>
    public static WarfareSyncData StateOf(WarfareGameData game) =>
        new()
        {
            gameState = new()
            {
                warfareGameState = game.warfareGameState,
                isTurnA = game.isTurnA,
                isWinTeamA = game.isWinTeamA,
                turnCount = game.turnCount,
                firstAttackCount = game.firstAttackCount,
                battleAllyUid = game.battleAllyUid,
                battleMonsterUid = game.battleMonsterUid,
                holdCount = game.holdCount,
                containerCount = game.containerCount,
                alliesKillCount = game.alliesKillCount,
                enemiesKillCount = game.enemiesKillCount,
                targetKillCount = game.targetKillCount,
                assistCount = game.assistCount,
                supplyUseCount = game.supplyUseCount,
            },
        };
}
