using System.Diagnostics;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>Lines of <c>bench -- lists</c> that need the real screens, as the hoarder sees them. Each class of this kind is found by itself.</summary>
public abstract class ScreenFigure
{
    public const string Word = "screens";

    public abstract void Measure(Road road, Figures figures);

    /// <summary>Arguments choose by class name; none means all.</summary>
    public static bool MeasureAll(string[] wanted)
    {
        var figures = new Figures();
        void Play(Road road) => FigureClasses.Make<ScreenFigure>(wanted).ToList().ForEach(figure => figure.Measure(road, figures));
        return Road.Play(new RoadOptions { Player = "hoarder" }, Play) == 0 && figures.AllMet;
    }

    /// <summary>A road needs a process whose tables nobody has loaded.</summary>
    public static bool MeasureApart()
    {
        using var process = Process.Start("dotnet", [typeof(ScreenFigure).Assembly.Location, "lists", Word]);
        process.WaitForExit();
        return process.ExitCode == 0;
    }

    /// <summary>The median time of the work with the frame that shows it, without drawing.</summary>
    protected static double Milliseconds(Road road, Action<int> work, Action? undo = null)
    {
        List<double> times = [];
        for (var round = 0; round < 21; round++)
        {
            undo?.Invoke();
            road.Frame();
            times.Add(WithFrame(road, () => work(round)));
        }

        return times.Order().ElementAt(times.Count / 2);
    }

    /// <summary>The client's own time, without what the server takes to answer in between.</summary>
    protected static double WithFrame(Road road, Action work)
    {
        var watch = Stopwatch.StartNew();
        work();
        watch.Stop();
        road.Frame();
        return (watch.Elapsed + road.LastFrame.Time).TotalMilliseconds;
    }
}
