namespace Veltrane.Client.Tests;

public sealed class DefeatCausesTests
{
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

    static List<ZVCUIBattleStatistics.UnitBattleData> Rows(string levels, float healed) =>
        [
            .. levels
                .Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(level => new ZVCUIBattleStatistics.UnitBattleData(
                    new(),
                    new() { unitLevel = int.Parse(level), recordHeal = healed }
                )),
        ];
}
