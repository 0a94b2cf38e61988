/*
 * Runs the warfare rules directly on game data in memory, with no server or client. Game sets up
 * two squads and two enemies, Run joins them with a small map and the conditions for winning and
 * losing, and the tests then call Move, Settle, FinishTurn and NextOrder. The run changes the same
 * game object the test holds, so the results are read from there as well as from the answers.
 * Tiles are numbered row by row, five to a row.
 */
using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Model.WARFARE_GAME_CONDITION;
using static Veltrane.Model.ZVM_WARFARE_ENEMY_ACTION_TYPE;

namespace Veltrane.LocalServer.Tests;

public sealed class WarfareRunTests
{
    const int Squad = 1;
    const int Second = 2;
    const int Foe = 11;
    const int Guard = 12;

    /// <summary>
    /// Left alone, a map goes on by what the client does: it asks for the next order after each answer, and fights when it is told to.
    /// Whatever wins or loses, every answer must give it something to play back, and the map must come to an end.
    /// </summary>
    [Theory]
    [InlineData(WFC_KILL_BOSS, WFC_KILL_ALL, NWEAT_NEAREST_ATK, true)]
    [InlineData(WFC_KILL_BOSS, WFC_KILL_BOSS, NWEAT_ONLY_FLAG_SHIP_ATK, false)]
    [InlineData(WFC_KILL_ALL, WFC_KILL_COUNT, NWEAT_NONE, true)]
    [InlineData(WFC_KILL_TARGET, WFC_PHASE, NWEAT_PATROL, true)]
    [InlineData(WFC_TILE_ENTER, WFC_KILL_ALL, NWEAT_DEFENSE, true)]
    [InlineData(WFC_PHASE_TILE_HOLD, WFC_KILL_ALL, NWEAT_FIND_WIN_TILE, true)]
    [InlineData(WFC_KILL_ALL, WFC_TILE_ENTER, NWEAT_FIND_LOSE_TILE, false)]
    public void A_map_that_plays_itself_never_stands_still(
        WARFARE_GAME_CONDITION win,
        WARFARE_GAME_CONDITION lose,
        ZVM_WARFARE_ENEMY_ACTION_TYPE habit,
        bool winsBattles
    )
    {
        var game = Game(habit);
        var run = Run(game, win, lose);

        var answers = 0;
        while (game.warfareGameState != NWGS_RESULT)
        {
            // The state is noted before the call because the run changes the game in place, and
            // there would be nothing left to compare with.
            var (state, isTurnA, turn) = (game.warfareGameState, game.isTurnA, game.turnCount);
            var answer = state == NWGS_INGAME_PLAY_TRY ? run.Settle(winsBattles, 50) : run.NextOrder();

            // Two hundred answers are far more than these small maps should need, so a run that
            // circles forever fails here and doesn't hang.
            Assert.True(++answers < 200, "it does not end");
            Assert.True(answer.movedUnits.Count <= 1, "several units act at once");
            Assert.Equal(game.warfareGameState, answer.gameState.warfareGameState);
            Assert.True(
                answer.movedUnits.Count > 0 || game.isTurnA != isTurnA || game.warfareGameState != state || turn != game.turnCount,
                "an answer without anything to play back"
            );
            // When a unit's move leads to a battle, the turn must stay with its side until the
            // battle is settled.
            if (game.warfareGameState is NWGS_INGAME_PLAY_TRY_READY or NWGS_INGAME_PLAY_TRY)
            {
                Assert.Equal(isTurnA, game.isTurnA);
            }
        }

        Assert.Equal(winsBattles, game.isWinTeamA);
    }

    [Fact]
    public void A_squad_without_supplies_flees_from_a_contact_and_squads_swap_their_places()
    {
        var game = Game(NWEAT_NONE);
        var run = Run(game, WFC_KILL_BOSS, WFC_KILL_ALL);
        var (squad, second) = (game.GetUnitData(Squad)!, game.GetUnitData(Second)!);

        // Tile 5 lies directly below tile 0, and the second squad stands there. The move therefore
        // reports both squads, the one that was ordered first.
        Assert.Equal([Squad, Second], run.Move(0, 5).movedUnits.Select(static moved => moved.unitUID));
        Assert.Equal((5, 0), (squad.tileIndex, second.tileIndex));
        Assert.Throws<RefusedException>(() => run.Move(0, 4));

        (squad.supply, squad.tileIndex) = (0, 2);
        // The squad was put on tile 2 without supplies, and the enemy flagship stands next to it
        // on tile 3, so this step is a contact.
        var answer = run.Move(2, 3);
        Assert.Equal([Squad], answer.retreaters);
        // The lost squad was the flagship, but the map is lost only when all squads are gone, so
        // play goes on with the second.
        Assert.Equal((0f, NWGS_PLAYING, true), (squad.hp, game.warfareGameState, game.isTurnA));

        // The last squad takes the map with it.
        (second.supply, second.tileIndex) = (0, 2);
        run.Move(2, 3);
        Assert.Equal((NWGS_RESULT, false), (game.warfareGameState, game.isWinTeamA));
    }

    [Fact]
    public void Whoever_is_after_a_place_goes_round_a_squad_in_the_way()
    {
        var game = Game(NWEAT_FIND_LOSE_TILE);
        // The enemy on tile 3 wants to reach tile 0, and the squad on tile 2 blocks the straight
        // way along the upper row.
        game.GetUnitData(Squad)!.tileIndex = 2;
        var run = Run(game, WFC_KILL_ALL, WFC_TILE_ENTER);

        run.FinishTurn();
        run.NextOrder();

        // Tile 7 is in the lower row, diagonally next to tile 3. The enemy has come a column
        // closer without a battle, as the state shows.
        Assert.Equal((7, NWGS_PLAYING), (game.GetUnitData(Foe)!.tileIndex, game.warfareGameState));
    }

    static WarfareRun Run(WarfareGameData game, WARFARE_GAME_CONDITION win, WARFARE_GAME_CONDITION lose)
    {
        // Most conditions are met by a single event. Holding a tile takes a value of 3, and losing
        // by phases gets 12, which leaves time to win first.
        var rules = new ZVMWarfareTemplet
        {
            m_WFWinCondition = win,
            m_WFWinValue = win == WFC_PHASE_TILE_HOLD ? 3 : 1,
            m_WFLoseCondition = lose,
            m_WFLoseValue = lose == WFC_PHASE ? 12 : 1,
        };
        // The lookup returns the same ship style whatever it is asked for, so no unit differs from
        // another in this respect.
        return new(game, rules, Map(), static _ => ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT);
    }

    /// <summary>Five columns and two rows. The lower right corner is the goal, the upper left one is to be defended.</summary>
    static ZVMWarfareMapTemplet Map()
    {
        using var lua = new ZVMLua();
        // The loop makes all ten tiles empty first, and then tiles 9 and 0 are replaced. In the
        // other order the loop would wipe out their conditions.
        lua.DoString(
            """
            m_MapSizeX, m_MapSizeY = 5, 2
            for i = 0, 9 do _G["ZVMWarfareTile" .. i] = {} end
            ZVMWarfareTile9 = { m_TileWinType = "WFC_TILE_ENTER" }
            ZVMWarfareTile0 = { m_TileLoseType = "WFC_TILE_ENTER", m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_DIVE" }
            """
        );
        var map = new ZVMWarfareMapTemplet();
        Assert.True(map.LoadFromLUA(lua, "TEST"));
        return map;
    }

    static WarfareGameData Game(ZVM_WARFARE_ENEMY_ACTION_TYPE habit)
    {
        var game = new WarfareGameData
        {
            warfareGameState = NWGS_PLAYING,
            isTurnA = true,
            turnCount = 1,
        };
        // The ten tiles must match the five by two of the map, with each index equal to its
        // position in the list.
        game.warfareTileDataList =
        [
            .. Enumerable
                .Range(0, 10)
                .Select(static i => new WarfareTileData { index = (short)i, tileType = ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_NORMAL }),
        ];
        game.warfareTeamDataA = new()
        {
            flagShipWarfareUnitUID = Squad,
            warfareUnitDataByUIDMap = new() { [Squad] = Ally(Squad, 0), [Second] = Ally(Second, 5) },
        };
        // Only the flagship gets the habit under test. The guard on tile 8 has none, so what the
        // enemy does can be traced to one unit.
        game.warfareTeamDataB = new()
        {
            flagShipWarfareUnitUID = Foe,
            warfareUnitDataByUIDMap = new() { [Foe] = Enemy(Foe, 3, habit), [Guard] = Enemy(Guard, 8, NWEAT_NONE) },
        };
        return game;
    }

    static WarfareUnitData Ally(int uid, short tile) =>
        new()
        {
            warfareGameUnitUID = uid,
            tileIndex = tile,
            hp = 100,
            hpMax = 100,
            supply = 2,
        };

    /// <summary>
    /// Both enemies are marked as targets, so the condition of killing one target can be met by
    /// beating either of them.
    /// </summary>
    static WarfareUnitData Enemy(int uid, short tile, ZVM_WARFARE_ENEMY_ACTION_TYPE habit) =>
        new()
        {
            warfareGameUnitUID = uid,
            unitType = WarfareUnitData.Type.Dungeon,
            tileIndex = tile,
            hp = 100,
            hpMax = 100,
            isTarget = true,
            warfareEnemyActionType = habit,
        };
}
