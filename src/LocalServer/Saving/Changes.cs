namespace Veltrane.LocalServer;

/// <summary>
/// Makes changes whole or not at all. Every player and store that a change looks at belongs to it. The files are written on another
/// thread, while the loop goes on; what the change has to tell waits until they are on the disk.
/// </summary>
public sealed class Changes : IDisposable
{
    readonly StateFolder folder;
    readonly MovableClock clock;
    readonly Worker writer;

    /// <summary>The files that the present change has touched.</summary>
    readonly HashSet<SavedFile> touched = [];
    List<Outcome>? outcomes;

    Batch waiting = new();
    Batch? writing;

    internal Changes(StateFolder folder, ServerLoop loop, MovableClock clock)
    {
        (this.folder, this.clock) = (folder, clock);
        writer = new("saving", loop);
    }

    public bool IsOpen => outcomes is not null;

    /// <summary>Which file could not be read or written last, and why: only whoever sits at this machine can help it.</summary>
    internal string Trouble { get; set; } = "";

    /// <summary>How many changes have been made.</summary>
    internal long Count { get; private set; }

    /// <summary>If it throws, everything is as before and nobody hears of it. Within another change it is part of that one.</summary>
    public void Make(Action change)
    {
        if (IsOpen)
        {
            change();
            return;
        }

        var told = outcomes = [];
        try
        {
            change();
            Commit(told);
        }
        catch
        {
            outcomes = null;
            foreach (var file in touched)
            {
                file.Restore(file.Latest);
            }

            told.ForEach(static outcome => ServerLoop.Do(outcome.Failed));
            throw;
        }
        finally
        {
            outcomes = null;
            touched.Clear();
        }

        WriteNext();
    }

    public T Make<T>(Func<T> change)
    {
        T result = default!;
        Make(() =>
        {
            result = change();
        });
        return result;
    }

    /// <summary>
    /// Runs when all changes so far, the open one included, are on the disk; <paramref name="failed"/> runs instead if they are undone.
    /// For what lives in memory only and so is not undone with them.
    /// </summary>
    public void WhenSaved(Action? saved, Action? failed = null)
    {
        (outcomes ?? waiting.Outcomes).Add(new(saved, failed));
        if (!IsOpen)
        {
            WriteNext();
        }
    }

    /// <summary>What is still unsaved is written first, though nobody is told any more.</summary>
    public void Dispose()
    {
        writer.Dispose();
        Write([.. (writing?.Files ?? []).Concat(waiting.Files).GroupBy(static one => one.Key).Select(static versions => versions.Last())]);
    }

    internal void Touch(SavedFile file)
    {
        if (IsOpen)
        {
            touched.Add(file);
        }
    }

    void Commit(List<Outcome> told)
    {
        // All are taken before any is kept: one that cannot be taken undoes the whole change.
        foreach (var (file, snapshot) in touched.ToList().ConvertAll(static file => (file, file.TakeSnapshot())))
        {
            if (!snapshot.IsSameAs(file.Latest))
            {
                waiting.Files[file] = file.Latest = snapshot;
            }
        }

        waiting.Outcomes.AddRange(told);
        Count++;
    }

    void WriteNext()
    {
        while (writing is null && !waiting.IsEmpty)
        {
            var batch = writing = waiting;
            waiting = new();
            if (batch.Files.Count == 0)
            {
                Finish(batch, isSaved: true);
                continue;
            }

            writer.Run(
                () => Write(batch.Files),
                isSaved =>
                {
                    Finish(batch, isSaved);
                    WriteNext();
                }
            );
        }
    }

    bool Write(IReadOnlyCollection<KeyValuePair<SavedFile, Snapshot>> files)
    {
        try
        {
            folder.Write([clock.ToFile(), .. files.Select(static one => (one.Key.Path, one.Key.ToText(one.Value)))]);
            return true;
        }
        catch (Exception exception)
        {
            Trouble = exception.Message;
            Log.Error($"Changes cannot be saved and are undone. {exception}");
            return false;
        }
    }

    void Finish(Batch batch, bool isSaved)
    {
        if (isSaved)
        {
            foreach (var (file, snapshot) in batch.Files)
            {
                file.OnDisk = snapshot;
            }
        }
        else
        {
            Undo(batch);
        }

        // Still marked as writing: what an outcome changes or awaits queues behind the others.
        batch.Outcomes.ForEach(outcome => ServerLoop.Do(isSaved ? outcome.Saved : outcome.Failed));
        writing = null;
    }

    /// <summary>Later changes were built on the failed ones and go with them.</summary>
    void Undo(Batch batch)
    {
        foreach (var file in batch.Files.Keys.Union(waiting.Files.Keys))
        {
            file.Restore(file.Latest = file.OnDisk);
        }

        batch.Outcomes.AddRange(waiting.Outcomes);
        waiting = new();
    }

    readonly record struct Outcome(Action? Saved, Action? Failed);

    /// <summary>Changes that go to the disk together.</summary>
    sealed class Batch
    {
        public Dictionary<SavedFile, Snapshot> Files { get; } = [];

        public List<Outcome> Outcomes { get; } = [];

        public bool IsEmpty => Files.Count == 0 && Outcomes.Count == 0;
    }
}
