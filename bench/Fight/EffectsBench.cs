using System.Diagnostics;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>The game's own hits and blasts, from the pool, in a practice battle in which nothing else happens.</summary>
public static class EffectsBench
{
    const int Count = 200;
    const int Rounds = 60;

    /// <summary>Fewer than the shortest of the effects lasts.</summary>
    const int FramesOfRound = 8;

    static readonly string[] Names = ["AB_FX_HIT_BLADE", "AB_FX_HIT_BLUNT", "AB_FX_HIT_FIRE", "AB_FX_HIT_PIERCE", "AB_FX_EXPLOSION"];

    public static bool Run(string[] arguments)
    {
        Figures figures = new();
        return Road.Play(new RoadOptions { Player = "veteran" }, road => Measure(road, figures)) == 0 && figures.AllMet;
    }

    static void Measure(Road road, Figures figures)
    {
        road.FrameTime = 1f / 60;
        road.StartPractice("ZVM_UNIT_MAREN");
        var effects = road.Battle().GetZVCEffectManager();
        List<(TimeSpan Time, long Bytes)> busy = [];
        List<(TimeSpan Time, long Bytes)> idle = [];
        List<double> starts = [];
        for (var round = 0; round < Rounds; round++)
        {
            Play(road, idle);
            var watch = Stopwatch.StartNew();
            for (var i = 0; i < Count; i++)
            {
                var name = Names[i % Names.Length];
                _ =
                    effects.UseEffect(0, name, name, ZVM_EFFECT_PARENT_TYPE.NEPT_NUM_GAME_BATTLE_EFFECT, i * 10, 0, 0)
                    ?? throw new RoadFailure($"no {name}");
            }

            starts.Add(watch.Elapsed.TotalMicroseconds / Count);
            Play(road, busy);
            road.Frames(2);
        }

        figures.AtMost("200 effects add to a frame", Added(static frame => frame.Time.TotalMilliseconds), "ms", 1);
        figures.AtMost("they allocate in a frame", Added(static frame => frame.Bytes), "bytes", 0);
        figures.AtMost("starting a pooled one", Median(starts), "µs", 20);
        road.EndPractice();
        road.Settle();

        double Added(Func<(TimeSpan Time, long Bytes), double> figure) => Median(busy.Select(figure)) - Median(idle.Select(figure));
    }

    static void Play(Road road, List<(TimeSpan Time, long Bytes)> into)
    {
        for (var i = 0; i < FramesOfRound; i++)
        {
            road.Frame();
            into.Add(road.LastFrame);
        }
    }

    static double Median(IEnumerable<double> values)
    {
        var sorted = values.Order().ToList();
        return sorted[sorted.Count / 2];
    }
}
