namespace Veltrane.Model;

/// <summary>Ids for units that nobody owns, unique in the process.</summary>
public static class NpcUid
{
    const long NpcUidStart = 1_000_000_000;

    static long NpcUidIndex = NpcUidStart;

    public static long Get() => Interlocked.Increment(ref NpcUidIndex);
}
