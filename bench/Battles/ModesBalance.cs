using Veltrane.Roads;
using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// For whoever tunes a mode: how its battles go for the company that has got there. <c>modes FILE 20 thinker</c> fights each line of a file
/// twenty times by hand; without the last word, by itself. <c>modes.txt</c> beside this class has the first battles of all modes, and tells
/// how a line is written.
/// </summary>
static class ModesBalance
{
    const int Fights = 20;

    static readonly string[] swapsOfHired = ["GRETA>ILSE", "PIKE>SUNA", "KITE>BRASS_FOUR"];

    public static bool Run(string[] args)
    {
        var file = args.ElementAtOrDefault(0) ?? Path.Combine(Repository.Root, "bench", "Battles", "modes.txt");
        if (!File.Exists(file))
        {
            throw new WrongArgument($"there is no file {file}.");
        }

        BenchTables.Load();
        var fights = WrongArgument.Number(args, 1, Fights);
        var isByHand = args.ElementAtOrDefault(2) == "thinker";
        foreach (var line in File.ReadLines(file).Where(static line => line.Trim().Length > 0))
        {
            Console.WriteLine(
                line.StartsWith('#') ? line : $"{line, -84}{Tell(Tally.Of(fights, seed => Enter(line, isByHand, seed)), fights)}"
            );
        }

        return true;
    }

    static string Tell(Tally tally, int fights) =>
        $" won {100 * tally.Wins / fights, 3} %  {tally.Seconds, 4:0} s  ship left {100 * tally.ShipLeft, 3:0} %"
        + $"  boss left {100 * tally.BossLeft, 3:0} %  own fallen {tally.Fallen:0.0}";

    static SquadBattle Enter(string line, bool isByHand, int seed)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var (enemyLevel, level) = (int.Parse(words[1]), int.Parse(words[2]));
        var squad = DungeonBalance.At(level) with
        {
            ShipLevel = int.Parse(words[3]),
            Ship = words.ElementAtOrDefault(5) ?? (level < 20 ? "SHIP_LANTERN_1" : "SHIP_LANTERN_2"),
        };
        var battle = isByHand ? new ThoughtfulBattle() : new SquadBattle();
        battle.Begin(
            SwapsOf(words[4]).Aggregate(squad, static (squad, swap) => squad.Swap(swap[0], swap[1])),
            null,
            $"ZVM_DUNGEON_{words[0]}",
            seed,
            Prepare
        );
        return battle;

        void Prepare(ZVMGameData game)
        {
            game.m_TeamBLevelFix = enemyLevel;
            foreach (var condition in words.Skip(6).Select(static word => word.Split(':')))
            {
                game.m_BattleConditionIDs[ZVMBattleConditionManager.GetTempletByStrID(condition[0])!.Key] = condition is [_, var strength]
                    ? int.Parse(strength)
                    : 1;
            }
        }
    }

    static IEnumerable<string[]> SwapsOf(string squad) =>
        (squad == "hired" ? swapsOfHired : squad.Split(',', StringSplitOptions.RemoveEmptyEntries))
            .Select(static swap => swap.Split('>'))
            .Where(static swap => swap.Length == 2);
}
