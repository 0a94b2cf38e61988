namespace Veltrane.LocalServer;

/// <summary>Something that the server keeps in a file of its own and that changes only within <see cref="Changes.Make"/>.</summary>
public abstract class SavedFile(Changes changes, string path)
{
    internal string Path => path;

    /// <summary>The state that the last complete change left; null before the first.</summary>
    internal Snapshot? Latest { get; set; }

    /// <summary>The state that was last written to the disk.</summary>
    internal Snapshot? OnDisk { get; set; }

    private protected Changes Changes => changes;

    /// <summary>Has to be quick, since battles wait for it.</summary>
    internal abstract Snapshot TakeSnapshot();

    /// <summary>Goes back to a snapshot. Null stands for a file that did not exist yet.</summary>
    internal abstract void Restore(Snapshot? snapshot);

    /// <summary>Runs on the saving thread, so it uses nothing but the snapshot.</summary>
    internal abstract byte[] ToText(Snapshot snapshot);
}
