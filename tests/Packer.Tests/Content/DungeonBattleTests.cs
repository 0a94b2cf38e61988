using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

/// <summary>Automatic squads play the dungeons of the story, so that a change of numbers that breaks their order is noticed.</summary>
public sealed class DungeonBattleTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    const int Fights = 5;

    static readonly string[] story =
    [
        "LAST_TRAM",
        "WET_STREETS",
        "ROOF_BIRDS",
        "FISH_MARKET",
        "TOLL_BRIDGE",
        "NIGHT_SHIFT",
        "CHOIR_PRACTICE",
        "STOLEN_SHIP",
        "CURFEW",
        "TOWN_HALL",
    ];

    [Theory]
    [InlineData("LAST_TRAM", 5, 5)]
    [InlineData("TOWN_HALL", 0, 0)]
    public void A_beginner_wins_the_first_and_not_the_last(string dungeon, int fewest, int most) =>
        Assert.InRange(Play(dungeon, Squad.Beginner).Wins, fewest, most);

    [Fact]
    public void A_grown_squad_wins_them_all_and_has_to_fight_for_the_last()
    {
        foreach (var dungeon in story)
        {
            Assert.True(Play(dungeon, Squad.Grown).Wins >= 4, dungeon);
        }

        Assert.InRange(Play(story[^1], Squad.Grown).Seconds, 60, 180);
    }

    [Theory]
    [InlineData("TOLL_BRIDGE", 5, 25)]
    [InlineData("NIGHT_SHIFT", 5, 25)]
    [InlineData("CHOIR_PRACTICE", 10, 30)]
    [InlineData("STOLEN_SHIP", 15, 40)]
    [InlineData("CURFEW", 20, 50)]
    public void The_first_units_have_to_grow_on_the_way(string dungeon, int tooLow, int enough)
    {
        Assert.InRange(Play(dungeon, Squad.Beginner with { Level = tooLow }).Wins, 0, 1);
        Assert.InRange(Play(dungeon, Squad.Beginner with { Level = enough, LimitBreak = (short)(enough / 20) }).Wins, 4, Fights);
    }

    (int Wins, float Seconds) Play(string dungeon, Squad squad, int fights = Fights)
    {
        var (wins, seconds) = (0, 0f);
        for (var seed = 1; seed <= fights; seed++)
        {
            var battle = SquadBattle.Enter("ZVM_DUNGEON_" + dungeon, squad, seed);
            battle.PlayToEnd();
            wins += battle.Winner == ZVM_TEAM_TYPE.NTT_A1 ? 1 : 0;
            seconds += battle.PlayTime / fights;
        }

        Assert.Empty(tables.Errors);
        return (wins, seconds);
    }
}
