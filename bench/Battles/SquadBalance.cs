using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// Squads of the recruits who came last, against squads of the first ones with the same grades and roles. Both play by themselves, and
/// change sides for every other battle. With "units" also what each unit did.
/// </summary>
static class SquadBalance
{
    const int Fights = 600;
    const double LeastWins = 30;
    const double MostWins = 70;
    const string Ship = "SHIP_LANTERN_3";

    static readonly int[] levels = [20, 60];

    static readonly (string Name, string[] Newer, string[] Older)[] pairs =
    [
        (
            "wire and river",
            ["CORDELIA", "DAGNY", "LAZLO", "NELL", "AMBROSE", "EMMER", "WICK", "CHIME"],
            ["INES", "BRASS_FOUR", "ILSE", "MAREN", "TOBIN", "ODA", "DARIO", "PIKE"]
        ),
        (
            "rails and roofs",
            ["ROZA", "DAGNY", "SILAS", "NELL", "CINDERS", "EMMER", "WICK", "JEM"],
            ["SUNA", "BRASS_FOUR", "ILSE", "MAREN", "TOBIN", "GRETA", "DARIO", "WREN"]
        ),
        (
            "small change",
            ["AMBROSE", "EMMER", "CINDERS", "WICK", "CHIME", "JEM", "NELL", "SILAS"],
            ["TOBIN", "GRETA", "KITE", "DARIO", "PIKE", "WREN", "MAREN", "ILSE"]
        ),
        (
            "the whole bill",
            ["CORDELIA", "ROZA", "DAGNY", "LAZLO", "NELL", "SILAS", "AMBROSE", "CINDERS"],
            ["INES", "NOOR", "BRASS_FOUR", "ILSE", "MAREN", "SIGNE", "TOBIN", "KITE"]
        ),
    ];

    public static bool Run(string[] args)
    {
        var figures = new Figures();
        // Battles with neighbouring seeds begin alike, which would favour one side.
        var luck = new Random(1);
        var seeds = Enumerable.Range(0, Fights).Select(_ => luck.Next()).ToList();
        foreach (var (name, newer, older) in pairs)
        {
            foreach (var level in levels)
            {
                var battles = seeds
                    .AsParallel()
                    .Select((seed, place) => Fight(Grown(newer, level), Grown(older, level), seed, isLeft: place % 2 == 0))
                    .ToList();
                var wins = battles.Average(static battle => battle.Share) * 100;
                figures.AtLeast($"{name}, level {level}, won", wins, "%", LeastWins);
                figures.AtMost($"{name}, level {level}, won", wins, "%", MostWins);
                if (args is ["units"])
                {
                    PrintUnits(battles.Select(static battle => battle.Battle));
                }
            }
        }

        return figures.AllMet;
    }

    static Squad Grown(string[] units, int level) => new(Ship, level, (short)(level / 20), units);

    /// <returns>1 for a victory of the newer squad, 0 for a defeat, half of it for neither.</returns>
    static (SquadBattle Battle, double Share) Fight(Squad newer, Squad older, int seed, bool isLeft)
    {
        var battle = new SquadBattle();
        battle.Begin(isLeft ? newer : older, isLeft ? older : newer, dungeon: null, seed);
        battle.PlayToEnd();
        var share = battle.Winner switch
        {
            ZVM_TEAM_TYPE.NTT_A1 => isLeft ? 1 : 0,
            ZVM_TEAM_TYPE.NTT_B1 => isLeft ? 0 : 1,
            _ => 0.5,
        };
        return (battle, share);
    }

    static void PrintUnits(IEnumerable<SquadBattle> battles)
    {
        foreach (
            var unit in battles
                .SelectMany(static battle => battle.m_GameRecord.unitRecords.Values)
                .GroupBy(static unit => unit.unitId)
                .OrderByDescending(static unit => unit.Sum(static one => one.recordGiveDamage))
        )
        {
            Console.WriteLine(
                $"  {ZVMUnitManager.GetUnitTempletBase(unit.Key)?.m_UnitStrID, -28}"
                    + $"{unit.Sum(static one => one.recordGiveDamage) / Fights, 10:#,0}{unit.Sum(static one => one.recordTakeDamage) / Fights, 10:#,0}"
                    + $"{unit.Sum(static one => one.recordHeal) / Fights, 10:#,0}{unit.Sum(static one => (float)one.recordKillCount) / Fights, 8:0.0}"
                    + $"{unit.Sum(static one => (float)one.recordSummonCount) / Fights, 8:0.0}"
            );
        }
    }
}
