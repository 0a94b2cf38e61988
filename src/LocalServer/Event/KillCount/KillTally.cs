namespace Veltrane.LocalServer;

/// <summary>A player's kills in each event, and how far he has claimed.</summary>
public sealed class KillTally : ISeasonal
{
    public List<ZVMKillCountData> Events { get; set; } = [];

    /// <summary>The starts of the runs that they belong to, in service time.</summary>
    public Dictionary<int, DateTime> Starts { get; set; } = [];

    /// <summary>The runs before the present ones: see <see cref="EventRecords{T}.Earlier"/>.</summary>
    public Dictionary<int, EventRun<ZVMKillCountData>> Earlier { get; set; } = [];

    /// <summary>The player's kills in an event. They begin anew with its next run.</summary>
    public ZVMKillCountData Of(int eventId)
    {
        var (start, held) = (KillCounts.StartOf(eventId), Events.Find(count => count.killCountId == eventId));
        if (held is null || Starts.GetValueOrDefault(eventId, start) != start)
        {
            if (held is not null)
            {
                Events.Remove(held);
                Earlier[eventId] = new(Starts[eventId], held);
            }

            Events.Add(held = new() { killCountId = eventId });
        }

        Starts[eventId] = start;
        return held;
    }

    public IEnumerable<Leftover> TakeLeftovers(Player player, GameServer server) =>
        from run in Earlier.Values.Concat(Events.Select(count => new EventRun<ZVMKillCountData>(StartOf(count), count)))
        let tab = ZVMEventTabTemplet.Find(run.Record.killCountId)
        where EventPeriod.Of(tab) is { } period && period.HasEnded(run.Start)
        select new Leftover(tab.m_EventTabDesc, KillCounts.TakeRest(player, run));

    DateTime StartOf(ZVMKillCountData count) => Starts.GetValueOrDefault(count.killCountId, KillCounts.StartOf(count.killCountId));
}
