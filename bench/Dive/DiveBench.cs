using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>The board of the longest dive, with ten columns before the boss's.</summary>
static class DiveBench
{
    const int Dives = 20;
    const float OpeningTime = 4;

    public static bool Run(string[] args)
    {
        var figures = new Figures();
        void Play(Road road)
        {
            road.ChecksRecord = false;
            figures.AtMost("longest frame of the first opening", Open(road), "ms", 50);
            FrameFigures.Measure(road, figures, frames: 900);
            MeasureMemory(road, figures);
        }

        return Road.Play(new RoadOptions { Player = "hoarder" }, Play) == 0 && figures.AllMet;
    }

    /// <returns>Milliseconds.</returns>
    static double Open(Road road)
    {
        road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
        road.Settle();
        road.Game.ScenChangeFade(ZVM_SCEN_ID.NSI_DIVE);
        var longest = 0.0;
        for (var start = Time.Now; Time.Now < start + OpeningTime; )
        {
            road.Frame();
            if (road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_DIVE)
            {
                longest = Math.Max(longest, road.LastFrame.Time.TotalMilliseconds);
            }
        }

        return longest;
    }

    static void MeasureMemory(Road road, Figures figures)
    {
        var (early, openings) = (0L, new List<double>());
        for (var dive = 1; dive <= Dives; dive++)
        {
            openings.Add(Open(road));
            early = dive == 3 ? GC.GetTotalMemory(forceFullCollection: true) : early;
        }

        figures.AtMost("longest frame of a later opening", openings.Order().ElementAt(Dives / 2), "ms", 50);
        figures.AtMost(
            $"memory after {Dives} dives against 3",
            (100.0 * GC.GetTotalMemory(forceFullCollection: true) / early) - 100,
            "% more",
            10
        );
    }
}
