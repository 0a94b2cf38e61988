using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// For whoever changes the numbers of units and dungeons: how often the first squad wins each dungeon of the main story at which level;
/// with "advised", every stage around the level that it advises; with "medals", what playing by hand is worth at the levels that the story
/// brings; with "limits", which limits of medals part the two best; with "lab", what each habit of somebody who thinks is worth there; with
/// "squads", whether the newer recruits are worth the older ones; with "arena", whether equals win as often; with "drafts" and the folder of a
/// company that has played the story, how it does in the league; and with the name of a dungeon, what each unit did there.
/// </summary>
static class DungeonBalance
{
    const int Fights = 10;
    const int AdvisedFights = 4;

    static readonly int[] levels = [1, 5, 10, 15, 20, 25, 30, 35, 40, 50, 60];

    static IEnumerable<ZVMDungeonTempletBase> Story =>
        ZVMTempletContainer<ZVMDungeonTempletBase>.Values.Where(static one =>
            one
                is {
                    m_RewardMultiplyMax: > 1,
                    StageTemplet: { EpisodeCategory: EPISODE_CATEGORY.EC_MAINSTREAM, m_Difficulty: EPISODE_DIFFICULTY.NORMAL }
                }
        );

    public static bool Run(string[] args)
    {
        if (args is ["arena"])
        {
            return ArenaBalance.Run();
        }

        if (args is ["drafts", var folder])
        {
            return DraftBalance.Run(folder);
        }

        BenchTables.Load();
        if (args is ["advised", .. var names])
        {
            PrintAdvised(names);
            return true;
        }

        if (args is ["lab", .. var lab])
        {
            BattleLab.Run(lab, lab.Contains("modes") ? ZVMTempletContainer<ZVMDungeonTempletBase>.Values : Story);
            return true;
        }

        if (args is ["limits", .. var limits])
        {
            MedalLimits.Run(limits, Story);
            return true;
        }

        if (args is ["squads", .. var details])
        {
            return SquadBalance.Run(details);
        }

        if (args is ["medals", .. var wanted])
        {
            PrintMedals(wanted);
            return true;
        }

        if (args is [var dungeon, ..])
        {
            if (ZVMTempletContainer<ZVMDungeonTempletBase>.Values.All(one => one.m_DungeonStrID != "ZVM_DUNGEON_" + dungeon))
            {
                Console.Error.WriteLine($"{dungeon} is neither a dungeon nor advised, arena, drafts, lab, limits, medals or squads.");
                return false;
            }

            PrintUnits("ZVM_DUNGEON_" + dungeon, args.Length > 1 ? At(int.Parse(args[1])) : Squad.Grown);
            return true;
        }

        Console.WriteLine($"{"", -32}{string.Concat(levels.Select(static level => $"{level, 10}"))}     grown");
        foreach (var one in Story)
        {
            Console.WriteLine(
                $"{one.m_DungeonStrID, -32}{string.Concat(levels.Select(At).Append(Squad.Grown).Select(squad => Play(one.m_DungeonStrID, squad)))}"
            );
        }

        return true;
    }

    public static Squad At(int level) => Squad.Beginner with { Level = level, LimitBreak = (short)(level / 20) };

    /// <param name="names">Parts of dungeons' names. None: all.</param>
    static void PrintAdvised(string[] names)
    {
        Console.WriteLine($"{"", -36}{"level", 6}{"half", 10}{"advised", 10}{"+10", 10}");
        var fought = ZVMStageTemplet
            .Values.Select(static stage => stage.DungeonTempletBase)
            .OfType<ZVMDungeonTempletBase>()
            .Where(one => one.m_DungeonType != ZVM_DUNGEON_TYPE.NDT_CUTSCENE && (names is [] || names.Any(one.m_DungeonStrID.Contains)));
        foreach (var one in fought)
        {
            var level = one.m_DungeonLevel;
            int[] tried = [(level + 1) / 2, level, level + 10];
            var results = tried.Select(own => Play(one.m_DungeonStrID, At(own), AdvisedFights));
            Console.WriteLine($"{one.m_DungeonStrID, -36}{level, 6}{string.Concat(results)}");
        }
    }

    /// <summary>The squad by itself, and led by hand: how many battles are won, how long they take, how many missions are met.</summary>
    static void PrintMedals(string[] names)
    {
        Console.WriteLine($"{"", -28}{"level", 6}  {"by itself", -38}by hand");
        foreach (var one in Story.Where(one => names is [] || names.Any(one.m_DungeonStrID.Contains)))
        {
            var level = one.m_DungeonLevel;
            var itself = Tally.Of(Fights, seed => SquadBattle.Enter(one.m_DungeonStrID, At(level), seed));
            var byHand = Tally.Of(Fights, seed => ThoughtfulBattle.Enter(one.m_DungeonStrID, At(level), seed));
            Console.WriteLine($"{one.m_DungeonStrID.Replace("ZVM_DUNGEON_", ""), -28}{level, 6}  {itself, -38}{byHand}");
        }
    }

    static string Play(string dungeon, Squad squad, int fights = Fights)
    {
        var (wins, seconds) = (0, 0f);
        foreach (var battle in Battles(dungeon, squad).Take(fights))
        {
            wins += battle.Winner == ZVM_TEAM_TYPE.NTT_A1 ? 1 : 0;
            seconds += battle.PlayTime / fights;
        }

        return $"{$"{wins * 100 / fights}% {seconds:0}s", 10}";
    }

    static IEnumerable<SquadBattle> Battles(string dungeon, Squad squad)
    {
        for (var seed = 1; seed <= Fights; seed++)
        {
            var battle = SquadBattle.Enter(dungeon, squad, seed);
            battle.PlayToEnd();
            yield return battle;
        }
    }

    static void PrintUnits(string dungeon, Squad squad)
    {
        var units = Battles(dungeon, squad)
            .SelectMany(static battle => battle.m_GameRecord.unitRecords.Values)
            .GroupBy(static unit => (unit.teamType, unit.unitId));
        Console.WriteLine($"{"a battle", -32}{"damage", 10}{"taken", 10}{"healed", 10}{"kills", 10}{"deployed", 10}");
        foreach (
            var unit in units
                .OrderBy(static unit => unit.Key.teamType)
                .ThenByDescending(static unit => unit.Sum(static one => one.recordGiveDamage))
        )
        {
            Console.WriteLine(
                $"{ZVMUnitManager.GetUnitTempletBase(unit.Key.unitId)?.m_UnitStrID, -32}"
                    + $"{unit.Sum(static one => one.recordGiveDamage) / Fights, 10:#,0}{unit.Sum(static one => one.recordTakeDamage) / Fights, 10:#,0}"
                    + $"{unit.Sum(static one => one.recordHeal) / Fights, 10:#,0}{unit.Sum(static one => (float)one.recordKillCount) / Fights, 10:0.0}"
                    + $"{unit.Sum(static one => (float)one.recordSummonCount) / Fights, 10:0.0}"
            );
        }
    }
}
