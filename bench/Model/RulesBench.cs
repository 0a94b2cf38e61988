namespace Veltrane.Bench;

/// <summary>How long the rules take that a battle needs before it can begin.</summary>
static class RulesBench
{
    public static bool Run(string[] args)
    {
        var figures = new Figures();
        BattleFileBench.Run(figures);
        UnitStatBench.Run(figures);
        return figures.AllMet;
    }
}
