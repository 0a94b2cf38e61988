using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>Charges each frame to the screen that was opened last.</summary>
sealed class ScreenWatch
{
    /// <summary>Lists fill and layouts settle in the frames after the opening one.</summary>
    const int OpeningFrames = 3;

    readonly Dictionary<string, ScreenTimes> times = [];
    readonly List<ZVCUIBase> open = [];
    List<double> opening = [];
    int age = OpeningFrames;

    public IEnumerable<ScreenTimes> Times => times.Values;

    public static double Median(List<double> values) => values.Count == 0 ? 0 : values.Order().ElementAt((values.Count - 1) / 2);

    public void Note(double milliseconds)
    {
        open.RemoveAll(static screen => screen.IsDestroyed || !screen.IsOpen);
        if (Report.Screens().Except(open).ToList() is [.., var newest] added)
        {
            open.AddRange(added);
            var own = Of(newest);
            (opening, age) = (own.First.Count == 0 ? own.First : own.Later, 0);
            opening.Add(0);
        }

        // What opens beneath another screen is not opened by being uncovered.
        open.InsertRange(0, ZVCUIManager.GetOpenedUIsByType<ZVCUIBase>().Except(open));
        if (age++ < OpeningFrames)
        {
            opening[^1] = Math.Max(opening[^1], milliseconds);
        }
        else if (open is [.., var top] && !Road.IsBusy && ZVCScenManager.GetScenManager()?.GetNowScenID() != ZVM_SCEN_ID.NSI_GAME)
        {
            Of(top).Rest.Add(milliseconds);
        }
    }

    ScreenTimes Of(ZVCUIBase screen)
    {
        var name = screen.GetType().Name;
        return times.TryGetValue(name, out var known) ? known : times[name] = new(name, [], [], []);
    }
}
