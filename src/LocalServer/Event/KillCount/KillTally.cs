namespace Veltrane.LocalServer;

/// <summary>A player's kills in each event, and how far he has claimed.</summary>
public sealed class KillTally
{
    public List<ZVMKillCountData> Events { get; set; } = [];

    /// <summary>The starts of the runs that they belong to, in service time.</summary>
    public Dictionary<int, DateTime> Starts { get; set; } = [];

    /// <summary>The player's kills in an event. They begin anew with its next run.</summary>
    public ZVMKillCountData Of(int eventId)
    {
        var start = KillCounts.StartOf(eventId);
        if (Starts.GetValueOrDefault(eventId, start) != start)
        {
            Events.RemoveAll(count => count.killCountId == eventId);
        }

        Starts[eventId] = start;
        if (!Events.Exists(count => count.killCountId == eventId))
        {
            Events.Add(new() { killCountId = eventId });
        }

        return Events.Find(count => count.killCountId == eventId)!;
    }
}
