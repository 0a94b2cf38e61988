namespace Veltrane.LocalServer;

/// <summary>
/// What a player has in the events of one kind; each kind derives a class, for <see cref="Player.State{T}"/>. Events come back under the
/// same ids, next week or next month, and everybody begins them anew: a record belongs to the run that began at its start.
/// </summary>
public abstract class EventRecords<T> : ISeasonal
    where T : class, new()
{
    public Dictionary<int, EventRun<T>> Runs { get; set; } = [];

    /// <summary>The runs before the present ones. Whoever ends a battle in the next is still to get their rewards by mail.</summary>
    public Dictionary<int, EventRun<T>> Earlier { get; set; } = [];

    /// <summary>The record of the event's present run. Callers must not keep it: the next run has another one.</summary>
    public T Of(int eventId, DateTime start)
    {
        var run = Runs.GetValueOrDefault(eventId);
        if (run?.Start != start)
        {
            if (run is not null)
            {
                Earlier[eventId] = run;
            }

            Runs[eventId] = run = new(start, new());
        }

        return run.Record;
    }

    public T Of(ZVMEventTabTemplet tab) => Of(tab.m_EventID, tab.EventDateStart);

    public IEnumerable<Leftover> TakeLeftovers(Player player, GameServer server) =>
        Earlier
            .Concat(Runs)
            .Where(one => Period(one.Key) is { } period && period.HasEnded(one.Value.Start))
            .SelectMany(one => TakeRest(player, one.Key, one.Value.Record));

    /// <summary>The period of the run that the event's table speaks of now: the present one, or the next.</summary>
    protected virtual EventPeriod? Period(int eventId) => EventPeriod.Of(ZVMEventTabTemplet.Find(eventId));

    /// <summary>What the player has earned in a run that is over, and not fetched. It counts as taken from then on.</summary>
    protected abstract IEnumerable<Leftover> TakeRest(Player player, int eventId, T record);
}
