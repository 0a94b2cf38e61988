namespace Veltrane.LocalServer;

/// <summary>
/// What other threads hand over. Who waits for it sleeps at once: a server mostly waits, and turning in circles first, as the library's
/// collections do, would cost more than its work.
/// </summary>
sealed class WorkQueue
{
    readonly Queue<Action> work = [];
    bool isClosed;

    public void Add(Action action)
    {
        lock (work)
        {
            work.Enqueue(action);
            Monitor.Pulse(work);
        }
    }

    /// <summary>The next one, or null if none has come in time or none is wanted any more.</summary>
    /// <param name="longest">In milliseconds.</param>
    public Action? Take(int longest = Timeout.Infinite)
    {
        lock (work)
        {
            while (work.Count == 0 && !isClosed && Monitor.Wait(work, longest)) { }

            return isClosed || !work.TryDequeue(out var action) ? null : action;
        }
    }

    /// <summary>What is left in it is dropped.</summary>
    public void Close()
    {
        lock (work)
        {
            isClosed = true;
            Monitor.Pulse(work);
        }
    }
}
