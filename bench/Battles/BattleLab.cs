using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// For whoever gives a stage its question: how often the game's automatic player wins it, how often somebody who thinks, and what is left of
/// that without each of his habits.
/// </summary>
/// <remarks>
/// <code>
/// TOLL TOWN         the stages with these words in their names
/// modes             looks for the words in all modes
/// +3                levels above the advised one
/// ship=1 limit=2    the ship's level, everybody's limit breaks
/// KITE=BRASS_FOUR   somebody else in Kite's place
/// squad=A,B,C       others altogether
/// from=FILE         the companies that got there, as "story grower --told 10 FILE" has left them
/// fights=40         battles for each figure
/// brief             leaves the single habits out
/// </code>
/// </remarks>
static class BattleLab
{
    const int UsualFights = 20;

    const string Brief = "brief";

    /// <summary>What a stage asks has to be in reach of a slow hand, too, that plays whatever card is first.</summary>
    static readonly (string Name, Habits Habits, float Slowness)[] everybody =
    [
        ("thinker", Habits.All, 1),
        ("slow hand", Habits.All & ~Habits.PicksCards, 1.5f),
        ("fires at once", Habits.All & ~Habits.HoldsShip, 1),
        ("saves nothing", Habits.All & ~Habits.SavesSupply, 1),
        ("any card", Habits.All & ~Habits.PicksCards, 1),
        ("takes nobody back", Habits.All & ~Habits.TakesBack, 1),
    ];

    public static void Run(string[] args, IEnumerable<ZVMDungeonTempletBase> story)
    {
        var players = args.Contains(Brief) ? everybody[..2] : everybody;
        var shift = args.Select(static one => int.TryParse(one, out var levels) ? levels : 0).Sum();
        var changes = args.Select(static one => one.Split('=', '>')).Where(static one => one.Length == 2).ToList();
        var names = args.Where(static one => one is not (Brief or "modes") && !int.TryParse(one, out _) && one.Split('=', '>').Length == 1)
            .ToList();
        Console.WriteLine($"{"", -24}{"level", 5}  {"auto", -45}{string.Concat(players.Select(static player => $"{player.Name, -45}"))}");
        var fights = changes.Find(static one => one[0] == "fights") is { } wanted ? int.Parse(wanted[1]) : UsualFights;
        var companies = changes.Find(static one => one[0] == "from") is { } from ? StorySquads.Read(from[1]) : null;
        foreach (var dungeon in story.Where(one => names is [] || names.Exists(one.m_DungeonStrID.Contains)))
        {
            var level = Math.Max(1, dungeon.m_DungeonLevel + shift);
            var squad = changes.Aggregate(DungeonBalance.At(level), Change);
            var teams = companies?[dungeon.m_DungeonStrID].ToList() ?? [];
            Console.Write($"{dungeon.m_DungeonStrID["ZVM_DUNGEON_".Length..], -24}{level, 5}");
            Console.Write($"  {Tally.Of(fights, seed => Enter(new SquadBattle(), seed)), -45}");
            foreach (var (_, habits, slowness) in players)
            {
                Console.Write($"{Tally.Of(fights, seed => Enter(new ThoughtfulBattle(habits, slowness), seed)), -45}");
            }

            Console.WriteLine();

            SquadBattle Enter(SquadBattle battle, int seed)
            {
                battle.Begin(squad, null, dungeon.m_DungeonStrID, seed, StorySquads.Entering(teams, seed));
                return battle;
            }
        }
    }

    static Squad Change(Squad squad, string[] change) =>
        change switch
        {
            ["from" or "fights", _] => squad,
            ["limit", var breaks] => squad with { LimitBreak = short.Parse(breaks) },
            ["ship", var level] => squad with { ShipLevel = int.Parse(level) },
            ["squad", var units] => squad with { Units = units.Split(',') },
            _ => squad.Swap(change[0], change[1]),
        };
}
