namespace Veltrane.LocalServer;

/// <summary>Something that the server keeps in a file of its own and that changes only within <see cref="Changes.Make"/>.</summary>
public abstract class SavedFile(Changes changes, string path)
{
    internal string Path => path;

    /// <summary>As the last whole change left it; null before the first.</summary>
    internal Snapshot? Latest { get; set; }

    /// <summary>As it lies on the disk.</summary>
    internal Snapshot? OnDisk { get; set; }

    private protected Changes Changes => changes;

    /// <summary>Quick, since battles wait for it.</summary>
    internal abstract Snapshot TakeSnapshot();

    /// <summary>Null undoes its making.</summary>
    internal abstract void Restore(Snapshot? snapshot);

    /// <summary>Runs on the saving thread, so it uses nothing but the snapshot.</summary>
    internal abstract byte[] ToText(Snapshot snapshot);
}
