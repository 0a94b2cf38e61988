namespace Veltrane.Bench;

/// <summary>
/// For whoever tunes the Great Hunt: how often squads of the advised power beat each boss at each of its levels, in its place and weather.
/// <c>hunts</c>, or with the number of battles for each figure, <c>hunts 100</c>.
/// </summary>
static class HuntBalance
{
    const int Fights = 60;
    const double LeastWins = 50;

    public static bool Run(string[] args)
    {
        BenchTables.Load();
        var fights = int.Parse(args.ElementAtOrDefault(0) ?? $"{Fights}");
        var figures = new Figures();
        foreach (var boss in ZVMFierceBossGroupTemplet.Values)
        {
            string[] conditions = [boss.BCondStrID_1, boss.BCondStrID_2];
            var won = AdvisedSquads.Wins(
                boss.DungeonID,
                boss.OperationPower,
                fights,
                game =>
                {
                    foreach (var condition in conditions.Where(static one => one.Length > 0))
                    {
                        AdvisedSquads.Impose(game, condition);
                    }
                }
            );
            figures.AtLeast(
                $"{ZVMDungeonManager.GetDungeonStrID(boss.DungeonID)["ZVM_DUNGEON_SEASON_".Length..]}, won",
                won,
                "%",
                LeastWins
            );
        }

        return figures.AllMet;
    }
}
