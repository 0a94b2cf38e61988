namespace Veltrane.Bench;

/// <summary>The three players beside each other, stage by stage, and what is wanted of them.</summary>
sealed class StoryTable(List<StoryOutcome> idlers, List<StoryOutcome> growers, List<StoryOutcome> thinkers)
{
    /// <summary>1-5, which is also the first boss.</summary>
    const int FirstBoss = 5;

    const int LastBossOfEpisode2 = 18;

    /// <summary>For anybody who takes some care: nobody waits longer, or needs more tries.</summary>
    const int MostWait = 20;
    const int MostTries = 10;

    public void Print()
    {
        Console.WriteLine($"{"won at the first try, medals, waits", -36}{"idler", -22}{"grower", -22}{"thinker", -22}");
        foreach (var (place, stage) in growers[0].Stages.Index())
        {
            Console.WriteLine(
                $"{place + 1, 2} {stage.Name, -18}{(stage.IsBoss ? "boss" : ""), -15}"
                    + $"{Sum(idlers, place), -22}{Sum(growers, place), -22}{Sum(thinkers, place), -22}"
            );
        }
    }

    public void Measure(Figures figures)
    {
        figures.AtLeast("the idler first loses at stage", Median(idlers, static one => one.FirstDefeat), "", FirstBoss);
        figures.AtMost("the idler first loses at stage", Median(idlers, static one => one.FirstDefeat), "", FirstBoss);
        figures.AtMost("bosses that the idler wins at the first try", AtOnce(idlers, isBoss: true), "%", 20);
        figures.AtLeast("the idler's story takes", idlers.Average(static one => one.Evenings), "evenings", StoryRun.MostEveningsOfIdler);

        figures.AtMost(
            "the first boss that the grower loses to is stage",
            Median(growers, static one => one.FirstLostBoss),
            "",
            LastBossOfEpisode2
        );
        figures.AtLeast("other stages that the grower wins at the first try", AtOnce(growers, isBoss: false), "%", 80);
        figures.AtMost("other stages that the grower wins at the first try", AtOnce(growers, isBoss: false), "%", 95);
        figures.AtLeast("bosses that the grower wins at the first try", AtOnce(growers, isBoss: true), "%", 30);
        figures.AtMost("bosses that the grower wins at the first try", AtOnce(growers, isBoss: true), "%", 60);
        var evenings = growers.Average(static one => one.Evenings);
        figures.AtLeast("the grower's story takes", evenings, "evenings", 4);
        figures.AtMost("the grower's story takes", evenings, "evenings", 7);
        figures.AtMost("the grower's longest wait for a stage", growers.Average(static one => one.LongestWait), "battles", 8);

        figures.AtLeast("other stages that the thinker wins at the first try", AtOnce(thinkers, isBoss: false), "%", 95);
        figures.AtLeast("bosses that the thinker wins at the first try", AtOnce(thinkers, isBoss: true), "%", 75);
        figures.AtMost("the thinker's story takes", thinkers.Average(static one => one.Evenings), "evenings", evenings);
        figures.AtMost("the thinker's longest wait for a stage", thinkers.Average(static one => one.LongestWait), "battles", 4);
        figures.AtLeast("his medals of a stage, more than the grower's", Medals(thinkers) - Medals(growers), "", 0.9);

        var careful = growers.Concat(thinkers).ToList();
        figures.AtMost("the longest wait of all of these", careful.Max(static one => one.LongestWait), "battles", MostWait);
        figures.AtMost("the most tries", careful.Max(static one => one.Stages.Max(static stage => stage.Tries)), "", MostTries);
    }

    static string Sum(List<StoryOutcome> companies, int place)
    {
        var stages = companies.Select(one => one.Stages.ElementAtOrDefault(place)).OfType<StageRecord>().ToList();
        return stages.Count == 0
            ? "-"
            : $"{100 * stages.Average(static one => one.IsWonAtOnce ? 1.0 : 0), 3:0} % {stages.Average(static one => one.Medals), 5:0.0}"
                + $" {stages.Average(static one => one.Wait), 5:0.0}";
    }

    static double AtOnce(List<StoryOutcome> companies, bool isBoss) =>
        100
        * companies
            .SelectMany(static one => one.Stages)
            .Where(one => one.IsBoss == isBoss)
            .Average(static one => one.IsWonAtOnce ? 1.0 : 0);

    static double Medals(List<StoryOutcome> companies) =>
        companies.SelectMany(static one => one.Stages).Where(static one => !one.IsBoss).Average(static one => one.Medals);

    static double Median(List<StoryOutcome> companies, Func<StoryOutcome, int> value) =>
        companies.Select(value).Order().ElementAt(companies.Count / 2);
}
