using System.Diagnostics;

namespace Veltrane.Bench;

/// <summary>Plays a crowded battle as fast as it can: how many ticks a second, how slow the slowest are, and how much garbage they leave.</summary>
static class BattleBench
{
    const float Tick = 1f / 30;
    const int WarmUpTicks = 10_000;
    const int Ticks = 10_000;

    public static bool Run(string[] args)
    {
        var figures = new Figures();
        ZVCPacketObjectPool.Init();
        BattleBenchTables.Load();
        Measure(figures, units: 40, wantedTicks: 10_000);
        Measure(figures, units: 200, wantedTicks: 1_500);
        return figures.AllMet;
    }

    static void Measure(Figures figures, int units, double wantedTicks)
    {
        var battle = new BenchBattle(units);
        for (var i = 0; i < WarmUpTicks; i++)
            battle.Step(Tick);

        var times = new double[Ticks];
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Ticks; i++)
        {
            var start = Stopwatch.GetTimestamp();
            battle.Step(Tick);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        var seconds = watch.Elapsed.TotalSeconds;
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Array.Sort(times);
        Figures.Say($"{units} units", $"{battle.Deaths:#,0} deaths, {battle.Hits:#,0} hits told, {battle.m_listZVMUnit.Count} on the field at the end");
        figures.AtLeast($"a battle of {units} units", Ticks / seconds, "ticks/s", wantedTicks);
        figures.AtMost("99 % of its ticks", times[(int)(Ticks * 0.99)], "ms", 3);
        figures.AtMost("allocated by a tick", garbage / (double)Ticks, "bytes", 1024);
    }
}
