using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// For whoever gives a stage its question: how often the game's automatic player wins it, how often somebody who thinks, and what is left of
/// that without each of his habits. <c>lab +3 ship=1 KITE=BRASS_FOUR TOLL TOWN</c> fights the stages with these words in their names, three
/// levels above the advised one, with a ship of level 1 and somebody else in Kite's place; <c>squad=A,B,C</c> takes others altogether, and
/// <c>brief</c> leaves the single habits out.
/// </summary>
static class BattleLab
{
    const int Fights = 20;

    const string Brief = "brief";

    static readonly (string Name, Habits Habits)[] everybody =
    [
        ("thinker", Habits.All),
        ("fires at once", Habits.All & ~Habits.HoldsShip),
        ("saves nothing", Habits.All & ~Habits.SavesSupply),
        ("any card", Habits.All & ~Habits.PicksCards),
        ("takes nobody back", Habits.All & ~Habits.TakesBack),
    ];

    public static void Run(string[] args, IEnumerable<ZVMDungeonTempletBase> story)
    {
        var players = args.Contains(Brief) ? everybody[..1] : everybody;
        var shift = args.Select(static one => int.TryParse(one, out var levels) ? levels : 0).Sum();
        var changes = args.Select(static one => one.Split('=', '>')).Where(static one => one.Length == 2).ToList();
        var names = args.Where(static one => one != Brief && !int.TryParse(one, out _) && one.Split('=', '>').Length == 1).ToList();
        Console.WriteLine($"{"", -24}{"level", 5}  {"auto", -36}{string.Concat(players.Select(static player => $"{player.Name, -36}"))}");
        foreach (var dungeon in story.Where(one => names is [] || names.Exists(one.m_DungeonStrID.Contains)))
        {
            var level = Math.Max(1, dungeon.m_DungeonLevel + shift);
            var squad = changes.Aggregate(DungeonBalance.At(level), Change);
            Console.Write($"{dungeon.m_DungeonStrID["ZVM_DUNGEON_".Length..], -24}{level, 5}");
            Console.Write($"  {Tally.Of(Fights, seed => SquadBattle.Enter(dungeon.m_DungeonStrID, squad, seed)), -36}");
            foreach (var (_, habits) in players)
            {
                Console.Write($"{Tally.Of(Fights, seed => ThoughtfulBattle.Enter(dungeon.m_DungeonStrID, squad, seed, habits)), -36}");
            }

            Console.WriteLine();
        }
    }

    static Squad Change(Squad squad, string[] change) =>
        change switch
        {
            ["ship", var level] => squad with { ShipLevel = int.Parse(level) },
            ["squad", var units] => squad with { Units = units.Split(',') },
            _ => squad.Swap(change[0], change[1]),
        };
}
