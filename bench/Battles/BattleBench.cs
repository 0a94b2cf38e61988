using System.Diagnostics;
using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// Plays battles as fast as it can: one between two squads to its end, and crowds that never end. The same seed gives the same winner and
/// the same hash of the last state.
/// </summary>
static class BattleBench
{
    const int WarmUpTicks = 20_000;
    const int Ticks = 20_000;

    /// <param name="args">The seed, and how many units stand on the field; without the second, 40 and 200.</param>
    public static bool Run(string[] args)
    {
        var figures = new Figures();
        var seed = WrongArgument.Number(args, 0, 1);
        BenchTables.Load();
        PlaySquads(seed);
        if (args.Length > 1)
        {
            MeasureCrowd(figures, int.Parse(args[1]), seed, wantedTicks: 0);
            return figures.AllMet;
        }

        MeasureCrowd(figures, 40, seed, wantedTicks: 10_000);
        MeasureCrowd(figures, 200, seed, wantedTicks: 1_500);
        return figures.AllMet;
    }

    static void PlaySquads(int seed)
    {
        var battle = BenchBattle.OfSquads(seed);
        var watch = Stopwatch.StartNew();
        battle.PlayToEnd();
        Figures.Say(
            "two squads",
            $"{battle.Winner} wins after {battle.PlayTime:0} s, played in {watch.ElapsedMilliseconds} ms, state {BenchBattle.Hash(battle)}"
        );
    }

    static void MeasureCrowd(Figures figures, int units, int seed, double wantedTicks)
    {
        var battle = BenchBattle.OfCrowds(units, seed);
        for (var i = 0; i < WarmUpTicks; i++)
        {
            battle.Step();
        }

        var times = new double[Ticks];
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Ticks; i++)
        {
            var start = Stopwatch.GetTimestamp();
            battle.Step();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        var seconds = watch.Elapsed.TotalSeconds;
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Array.Sort(times);
        Figures.Say(
            $"{units} units",
            $"{battle.Deaths:#,0} deaths, {battle.m_listZVMUnit.Count} on the field, state {BenchBattle.Hash(battle)}"
        );
        figures.AtLeast($"a battle of {units} units", Ticks / seconds, "ticks/s", wantedTicks);
        Figures.Say(
            "a tick",
            $"50 % under {times[Ticks / 2]:0.000} ms, 95 % under {times[Ticks * 95 / 100]:0.000} ms, the longest {times[^1]:0.000} ms"
        );
        figures.AtMost("99 % of its ticks", times[Ticks * 99 / 100], "ms", 3);
        figures.AtMost("allocated by a tick", garbage / (double)Ticks, "bytes", 1024);
    }
}
