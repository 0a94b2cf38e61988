namespace Veltrane.Bench;

/// <summary>
/// For whoever tunes the trims: how often squads of the advised power win their stages. <c>trims</c>, or with the number of battles for each
/// figure, <c>trims 100</c>. <c>trims 40 levels</c> looks for the enemies' levels at which each stage would be won as often as wanted, and
/// <c>trims 40 FOLDER</c> sends the company that <c>story new FOLDER</c> has left.
/// </summary>
static class TrimBalance
{
    const int Fights = 60;

    /// <summary>At the first level and at the last one.</summary>
    const double MostWins = 92;

    const double LeastWins = 75;
    const double WorstStage = 50;

    static readonly int[] levels = [1, 7, 14, 20, 27, 33, 40, 47, 54, 60];

    public static bool Run(string[] args)
    {
        var fights = WrongArgument.Number(args, 0, Fights);
        var company = args is [_, not "levels" and var folder] ? TrimCompany.Read(folder) : [];
        BenchTables.Load();
        if (company.Count > 0)
        {
            return Send(company, fights);
        }

        if (args is [_, "levels"])
        {
            FindLevels(fights);
            return true;
        }

        var figures = new Figures();
        foreach (var trim in ZVMTrimTemplet.Values)
        {
            var fewest = 100d;
            foreach (var level in levels)
            {
                var name = $"trim {trim.TrimId}, level {level, 2}";
                var stages = Enumerable
                    .Range(0, ZVMTrimTemplet.TrimDungeonCount)
                    .Select(stage => Wins(trim, stage, level, fights))
                    .ToList();
                var won = stages.Aggregate(100d, static (all, one) => all * one / 100);
                Figures.Say($"{name}, its stages won", string.Join(", ", stages.Select(static one => $"{one, 3:0} %")));
                figures.AtLeast($"{name}, its hardest stage won", stages.Min(), "%", WorstStage);
                figures.AtMost($"{name}, won", won, "%", Math.Min(100, fewest + AdvisedSquads.Luck));
                fewest = Math.Min(fewest, won);
            }
        }

        return figures.AllMet;
    }

    /// <summary>Each of its squads into each stage, at the highest level for which it is strong enough.</summary>
    static bool Send(IEnumerable<TrimCompany> squads, int fights)
    {
        var figures = new Figures();
        foreach (var squad in squads)
        {
            var level = ZVMTrimPointTemplet
                .Values.Where(row => row.RecommendCombatPoint <= squad.Power)
                .Max(static row => (int?)row.TrimLevel);
            foreach (var trim in ZVMTrimTemplet.Values.Where(_ => level is not null))
            {
                for (var stage = 0; stage < ZVMTrimTemplet.TrimDungeonCount; stage++)
                {
                    var won = Wins(trim, stage, level!.Value, fights, enter: squad.Enter);
                    figures.AtLeast($"power {squad.Power}, trim {trim.TrimId}.{stage + 1}, level {level}, won", won, "%", WorstStage);
                }
            }
        }

        return figures.AllMet;
    }

    static void FindLevels(int fights)
    {
        Console.WriteLine($"{"level", -10}{string.Concat(levels.Select(static level => $"{level, 4}"))}");
        foreach (var trim in ZVMTrimTemplet.Values)
        {
            for (var stage = 0; stage < ZVMTrimTemplet.TrimDungeonCount; stage++)
            {
                Console.WriteLine($"{$"trim {trim.TrimId}.{stage + 1}", -10}{string.Concat(levels.Select(level => $"{Find(level), 4}"))}");

                int Find(int level) =>
                    AdvisedSquads.FindEnemyLevel(
                        MostWins + ((LeastWins - MostWins) * level / levels[^1]),
                        enemy => Wins(trim, stage, level, fights, enemy)
                    );
            }
        }
    }

    /// <param name="enemyLevel">0: the dungeon's own.</param>
    /// <param name="enter">Puts another squad in the place of the usual ones.</param>
    static double Wins(ZVMTrimTemplet trim, int stage, int level, int fights, int enemyLevel = 0, Action<ZVMGameData>? enter = null)
    {
        var place = trim.FindStage(stage, level)!;
        return AdvisedSquads.Wins(
            place.DungeonId,
            ZVMTrimPointTemplet.Find(level)!.RecommendCombatPoint,
            fights,
            game =>
            {
                enter?.Invoke(game);
                game.m_TeamBLevelFix = enemyLevel;
                AdvisedSquads.Impose(game, place.TrimLevelBattleCondition, level);
                place.TrimDungeonBattleCondition.ForEach(condition => AdvisedSquads.Impose(game, condition));
            }
        );
    }
}
