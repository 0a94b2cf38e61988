namespace Veltrane.LocalServer;

/// <summary>
/// What a player has in the events of one kind; each kind derives a class, for <see cref="Player.State{T}"/>. Events come back under the
/// same ids, next week or next month, and everybody begins them anew: a record belongs to the run that began at its start.
/// </summary>
public abstract class EventRecords<T>
    where T : class, new()
{
    public Dictionary<int, EventRun<T>> Runs { get; set; } = [];

    /// <summary>The record of the event's present run. Callers must not keep it: the next run has another one.</summary>
    public T Of(int eventId, DateTime start)
    {
        if (Runs.GetValueOrDefault(eventId) is not { } run || run.Start != start)
        {
            Runs[eventId] = run = new(start, new());
        }

        return run.Record;
    }

    public T Of(ZVMEventTabTemplet tab) => Of(tab.m_EventID, tab.EventDateStart);
}
