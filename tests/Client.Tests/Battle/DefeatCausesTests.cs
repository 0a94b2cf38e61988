/*
 * Checks which hints the analysis of a lost battle gives: stronger enemies, no healing, a
 * neglected ship, or too few cards played. Each test describes its teams as a string of levels,
 * which Rows turns into unit records with one summon each, and then reads a flag from
 * DefeatCauses.
 */
namespace Veltrane.Client.Tests;

public sealed class DefeatCausesTests
{
    /// <summary>
    /// Enemies at level 9 against 6 count as stronger, those at 8 do not. Missing healing is told
    /// for four units but not for three, and an empty team gets neither hint.
    /// </summary>
    [Theory]
    [InlineData("6 6 6 6", "9 9", 100, true, false)]
    [InlineData("6 6 6 6", "8 8", 0, false, true)]
    [InlineData("6 6 6", "8 8", 0, false, false)]
    [InlineData("", "3", 0, false, false)]
    public void Levels_and_a_missing_healer_count_only_where_they_tell(
        string ours,
        string theirs,
        int healed,
        bool isOutgrown,
        bool isUnhealed
    )
    {
        ZVCUIBattleStatistics.BattleData battle = new() { teamA = Rows(ours, healed), teamB = Rows(theirs, 0) };

        var causes = DefeatCauses.Of(battle);

        Assert.Equal((isOutgrown, isUnhealed), (causes.IsOutgrown, causes.IsUnhealed));
        Assert.Null(causes.Killer);
    }

    /// <summary>
    /// Half of the squad's level 32 is 16: a ship at 1 is below it, one at 20 is not, and without a
    /// ship nothing is reported.
    /// </summary>
    [Theory]
    [InlineData("32 32", "1", true)]
    [InlineData("32 32", "20", false)]
    [InlineData("32 32", "", false)]
    public void A_ship_counts_as_neglected_below_half_of_the_squads_level(string ours, string ship, bool isNeglected)
    {
        ZVCUIBattleStatistics.BattleData battle = new()
        {
            teamA = Rows(ours, 0),
            teamB = [],
            mainShipA = Rows(ship, 0).FirstOrDefault(),
        };

        Assert.Equal(isNeglected, DefeatCauses.Of(battle).IsShipNeglected);
    }

    /// <summary>
    /// Each level stands for one card played, so within 60 seconds two are still too few and three
    /// are enough.
    /// </summary>
    [Theory]
    [InlineData("", 60, true)]
    [InlineData("3 3", 60, true)]
    [InlineData("3 3 3", 60, false)]
    public void Who_hardly_played_a_card_is_told_so(string ours, int seconds, bool isIdle)
    {
        ZVCUIBattleStatistics.BattleData battle = new() { teamA = Rows(ours, 0), playTime = seconds };

        Assert.Equal(isIdle, DefeatCauses.Of(battle).IsIdle);
    }

    static List<ZVCUIBattleStatistics.UnitBattleData> Rows(string levels, float healed) =>
        [
            .. levels
                .Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(level => new ZVCUIBattleStatistics.UnitBattleData(
                    new(),
                    new()
                    {
                        unitLevel = int.Parse(level),
                        recordHeal = healed,
                        recordSummonCount = 1,
                    }
                )),
        ];
}
