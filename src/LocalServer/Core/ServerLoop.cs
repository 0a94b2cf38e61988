using System.Collections.Concurrent;

namespace Veltrane.LocalServer;

/// <summary>
/// The one thread that touches tables, players and battles. Other threads hand their work over, and it is done in that order.
/// </summary>
public sealed class ServerLoop
{
    readonly BlockingCollection<Action> work = [];
    volatile bool stopped;

    public void Post(Action action) => work.Add(action);

    /// <summary>Works until it is stopped.</summary>
    public void Run()
    {
        while (!stopped)
            Do(work.Take());
    }

    public void Stop() => Post(() => stopped = true);

    /// <summary>A fault ends what caused it, not the server.</summary>
    static void Do(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Log.Error($"{exception}");
        }
    }
}
