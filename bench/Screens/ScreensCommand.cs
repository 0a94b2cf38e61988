using System.Text.Json;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>What the frames of every screen cost, without drawing, along the roads: <c>screens [WORD...]</c> for those named so.</summary>
static class ScreensCommand
{
    const string OneRoad = "--road";
    const int Slowest = 8;

    /// <summary>More would slow each other down.</summary>
    const int AtOnce = 2;

    /// <summary>A screen that a road leaves at once has not come to rest.</summary>
    const int FewestRests = 5;

    public static bool Run(string[] arguments)
    {
        if (arguments is [OneRoad, var road])
        {
            return Play(road);
        }

        var files = RoadProcess.Files([]).Where(file => arguments.Length == 0 || arguments.Any(Path.GetFileName(file).Contains));
        var failed = 0;
        var screens = files
            .Order()
            .AsParallel()
            .WithDegreeOfParallelism(AtOnce)
            .SelectMany(file => PlayApart(file, () => Interlocked.Increment(ref failed)))
            .GroupBy(static times => times.Screen)
            .ToList();
        var figures = new Figures();
        figures.AtMost("roads that fail", failed, "roads", 0);
        figures.AtLeast("screens", screens.Count, "", 1);
        Print("the longest frame of its first opening", 50, static times => times.First);
        Print("the longest frame of a later opening", 16, static times => times.Later);
        Print("a frame at rest", 1, static times => times.Rest.Count < FewestRests ? [] : times.Rest);
        return figures.AllMet;

        // The middle one of the roads' figures, so that one hiccup of the machine does not count.
        void Print(string what, double limit, Func<ScreenTimes, List<double>> of)
        {
            var measured = screens.Select(one => (one.Key, Time: ScreenWatch.Median([.. one.SelectMany(of)]))).ToList();
            Figures.Say($"{what} is over {limit} ms", $"{measured.Count(one => one.Time > limit)} screens");
            foreach (var (screen, time) in measured.OrderByDescending(static one => one.Time).Take(Slowest))
            {
                figures.AtMost($"  {screen}", time, "ms", limit);
            }
        }
    }

    static bool Play(string file)
    {
        var script = RoadScript.Load(file);
        var watch = new ScreenWatch();
        var code = Road.Play(
            script.TestOptions with
            {
                Account = null,
            },
            road =>
            {
                road.FrameEnded += () => watch.Note(road.LastFrame.Time.TotalMilliseconds);
                script.Play(road);
            }
        );
        Console.WriteLine(JsonSerializer.Serialize(watch.Times));
        return code == 0;
    }

    static ScreenTimes[] PlayApart(string file, Action onFailure)
    {
        var (isWhole, said) = RoadProcess.Run("screens", OneRoad, file);
        var last = said.TrimEnd().Split('\n')[^1];
        if (!isWhole)
        {
            onFailure();
            Figures.Say($"{Path.GetFileName(file)} fails", "the screens after the failure are not measured");
        }

        return last.StartsWith('[') ? JsonSerializer.Deserialize<ScreenTimes[]>(last)! : [];
    }
}
