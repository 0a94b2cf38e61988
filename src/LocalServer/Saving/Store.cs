using System.Text.Json;

namespace Veltrane.LocalServer;

/// <summary>State of the whole server, or of one thing of many, in a file named after its class.</summary>
sealed class Store<T> : SavedFile
    where T : class, new()
{
    T value = new();

    public Store(Changes changes, StateFolder folder, string name)
        : base(changes, $"{StateFolder.World}/{name}.json")
    {
        var file = folder.PathOf(Path);
        try
        {
            value = File.Exists(file) ? RecordJson.Read<T>(File.ReadAllBytes(file)) : value;
        }
        catch (JsonException exception)
        {
            throw StateFolder.Damaged(file, exception);
        }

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
