namespace Veltrane.LocalServer;

/// <summary>State of the whole server, or of one thing of many, in a file named after its class.</summary>
sealed class Store<T> : SavedFile
    where T : class, new()
{
    T value;

    public Store(Changes changes, StateFolder folder, string name)
        : base(changes, $"{StateFolder.World}/{name}.json")
    {
        value = folder.Read<T>(Path);
        Latest = OnDisk = TakeSnapshot();
    }

    public T Value
    {
        get
        {
            Changes.Touch(this);
            return value;
        }
    }

    internal override Snapshot TakeSnapshot() => new(RecordJson.Write(value), []);

    internal override void Restore(Snapshot? snapshot) => value = RecordJson.Read<T>(snapshot!.Json);

    internal override byte[] ToText(Snapshot snapshot) => snapshot.Json;
}
