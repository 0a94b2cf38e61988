/*
 * Plays a battle and a follower side by side and compares what each of them holds at the end. Each
 * turn steps the battle, hands its packs to the follower, and then updates the follower by the
 * same tick. The first test varies delay, gaps and late joining; the second looks at the battle as
 * the B side sees it.
 */
using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

/// <summary>Whoever only hears of a battle ends with the same one, however late and unevenly the packs arrive.</summary>
public sealed class FollowerTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    [Theory]
    [InlineData("ROOF_BIRDS", 1, 0.05f, 0, 0)]
    [InlineData("TOLL_BRIDGE", 30, 0.8f, 0, 0)]
    [InlineData("CHOIR_PRACTICE", 25, 0.2f, 20, 0)]
    [InlineData("STOLEN_SHIP", 40, 0.1f, 0, 30)]
    public void A_follower_ends_with_the_same_battle(string dungeon, int level, float latency, float lostFor, float joinsAt)
    {
        var battle = new ToldBattle { Latency = latency };
        battle.Begin(Squad.Beginner with { Level = level }, null, "ZVM_DUNGEON_" + dungeon, seed: 3);
        // With joinsAt 0 the follower is there from the start. Otherwise it stays null until the
        // battle has played that long, and the loop below lets it join in the middle.
        var follower = joinsAt == 0 ? battle.Follow() : null;
        while (battle.State < ZVM_GAME_STATE.NGS_END)
        {
            battle.Step();
            if (follower is null && battle.PlayTime >= joinsAt)
            {
                follower = battle.Join();
            }
            // As a dead line is: nothing arrives for a while, and then all at once.
            if (follower is not null && !(lostFor > 0 && battle.PlayTime > 20 && battle.PlayTime < 20 + lostFor))
            {
                // With lostFor 20 nothing is handed over between 20 and 40 seconds of play, yet
                // the follower goes on updating through the gap.
                battle.Deliver(follower);
            }

            follower?.Update(SquadBattle.Tick);
        }

        // A battle that ends before joinsAt leaves no follower, and the test fails here.
        Assert.NotNull(follower);
        // The battle stands still now; the follower gets 300 more ticks to receive and play out
        // what the latency held back.
        for (var i = 0; i < 300; i++)
        {
            battle.Deliver(follower);
            follower.Update(SquadBattle.Tick);
        }

        Assert.Equal(battle.Winner, follower.GetGameRuntimeData().m_WinTeam);
        // Without this, two sides with nobody left alive would count as equal.
        Assert.NotEmpty(Living(battle));
        Assert.Equal(Living(battle), Living(follower));
        Assert.Empty(tables.Errors);
    }

    [Fact]
    public void Both_players_see_their_own_side_fight_from_the_left()
    {
        var battle = new ToldBattle();
        battle.Begin(Squad.Grown, Squad.Beginner with { Level = 60 }, dungeon: null, seed: 5);
        var follower = battle.Follow(ZVM_TEAM_TYPE.NTT_B1);
        List<(bool IsBTeam, bool IsRight)> arrivals = [];
        while (battle.PlayTime < 20)
        {
            battle.Step();
            battle.Deliver(follower);
            follower.Update(SquadBattle.Tick);
            // A unit is noted again in each tick that finds it in NUST_START.
            arrivals.AddRange(
                follower
                    .m_listZVMUnit.Where(static unit => unit.m_UnitStateNow?.m_ZVM_UNIT_STATE_TYPE == ZVM_UNIT_STATE_TYPE.NUST_START)
                    .Select(static unit => (unit.IsBTeam(), unit.m_UnitSyncData.m_bRight))
            );
        }

        // For a B player the picture is mirrored: B units must look right and A units left.
        // Without throwIfEmpty a battle with no arrivals would pass.
        Assert.All(arrivals, static one => Assert.Equal(one.IsBTeam, one.IsRight), throwIfEmpty: true);

        var (ship, mine) = (battle.GetLiveBossUnit(bTeamA: false)!, follower.GetLiveBossUnit(bTeamA: false)!);
        // The same ship seen twice: at 1200 looking left in the battle, at -1200 looking right for
        // its own player.
        Assert.Equal((1200, false), (ship.m_UnitSyncData.m_PosX, ship.m_UnitSyncData.m_bRight));
        Assert.Equal((-1200, true), (mine.m_UnitSyncData.m_PosX, mine.m_UnitSyncData.m_bRight));
    }

    /// <summary>
    /// Ordered by unit UID, so that the order of the two lists doesn't matter, and with HP rounded
    /// to whole numbers.
    /// </summary>
    static string Living(ZVMGame game) =>
        string.Join(
            ", ",
            game.m_listZVMUnit.Where(unit => !unit.IsDyingOrDie())
                .OrderBy(unit => unit.m_UnitDataGame.m_GameUnitUID)
                .Select(unit =>
                    $"{unit.m_UnitDataGame.m_GameUnitUID} {unit.m_UnitTemplet!.m_UnitTempletBase!.m_UnitStrID} {unit.GetNowHP():0}"
                )
        );
}
