namespace Veltrane.Bench;

/// <summary>
/// For whoever tunes the Great Hunt: how often squads of the advised power beat each boss at each of its levels, in its place and weather.
/// <c>hunts</c>, or with the number of battles for each figure, <c>hunts 100</c>. <c>hunts 100 levels</c> looks for the bosses' levels at which
/// they would win as often as wanted.
/// </summary>
static class HuntBalance
{
    const int Fights = 60;
    const double LeastWins = 60;

    /// <summary>Of each level of a boss.</summary>
    static readonly double[] wanted = [90, 82, 74];

    public static bool Run(string[] args)
    {
        BenchTables.Load();
        var fights = WrongArgument.Number(args, 0, Fights);
        var figures = new Figures();
        foreach (var levels in ZVMFierceBossGroupTemplet.Values.GroupBy(static boss => boss.FierceBossGroupID))
        {
            var fewest = 100d;
            foreach (var boss in levels.OrderBy(static boss => boss.Level))
            {
                var name = ZVMDungeonManager.GetDungeonStrID(boss.DungeonID)["ZVM_DUNGEON_SEASON_".Length..];
                if (args is [_, "levels"])
                {
                    var level = AdvisedSquads.FindEnemyLevel(wanted[boss.Level - 1], enemy => Wins(boss, fights, enemy));
                    Figures.Say(name, $"level {level}");
                    continue;
                }

                var won = Wins(boss, fights);
                figures.AtLeast($"{name}, won", won, "%", LeastWins);
                figures.AtMost($"{name}, won", won, "%", Math.Min(100, fewest + AdvisedSquads.Luck));
                fewest = Math.Min(fewest, won);
            }
        }

        return figures.AllMet;
    }

    /// <param name="enemyLevel">0: the dungeon's own.</param>
    static double Wins(ZVMFierceBossGroupTemplet boss, int fights, int enemyLevel = 0)
    {
        string[] conditions = [boss.BCondStrID_1, boss.BCondStrID_2];
        return AdvisedSquads.Wins(
            boss.DungeonID,
            boss.OperationPower,
            fights,
            game =>
            {
                game.m_TeamBLevelFix = enemyLevel;
                foreach (var condition in conditions.Where(static one => one.Length > 0))
                {
                    AdvisedSquads.Impose(game, condition);
                }
            }
        );
    }
}
