namespace Veltrane.Bench;

/// <summary>How much more memory is in use at the end of something than near its beginning.</summary>
sealed class Growth
{
    long managed;
    long process;

    public bool HasBegun => managed > 0;

    public void Begin() => (managed, process) = (GC.GetTotalMemory(forceFullCollection: true), Environment.WorkingSet);

    public void End(Figures figures, string what)
    {
        var (late, lateProcess) = (GC.GetTotalMemory(forceFullCollection: true), Environment.WorkingSet);
        figures.AtMost($"managed memory after {what}", 100.0 * (late - managed) / managed, "% more", 10);
        figures.AtMost("the process's memory", 100.0 * (lateProcess - process) / process, "% more", 10);
    }
}
