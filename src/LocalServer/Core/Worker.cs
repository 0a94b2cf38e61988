namespace Veltrane.LocalServer;

/// <summary>A thread for slow work that needs no tables and no players, so that battles do not wait for it.</summary>
sealed class Worker : IDisposable
{
    readonly WorkQueue jobs = new();
    readonly ServerLoop loop;
    readonly Thread thread;

    public Worker(string name, ServerLoop loop)
    {
        this.loop = loop;
        thread = new(Work) { Name = name, IsBackground = true };
        thread.Start();
    }

    /// <param name="then">Gets the result, on the server's loop.</param>
    public void Run<T>(Func<T> work, Action<T> then) =>
        jobs.Add(() =>
        {
            var result = work();
            loop.Post(() => then(result));
        });

    /// <summary>Waits for the job in hand and drops the others.</summary>
    public void Dispose()
    {
        jobs.Close();
        thread.Join();
    }

    void Work()
    {
        while (jobs.Take() is { } job)
        {
            ServerLoop.Do(job);
        }
    }
}
