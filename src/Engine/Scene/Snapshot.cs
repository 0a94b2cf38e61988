namespace Veltrane.Engine;

/// <summary>A copy of a list to walk over while hooks change the list itself. The copies are reused: no garbage.</summary>
struct Snapshot<T> : IDisposable
{
    static readonly Stack<List<T>> Spare = new();

    public List<T> Items { get; private set; }

    public static Snapshot<T> Of(List<T> source)
    {
        var items = Spare.Count > 0 ? Spare.Pop() : [];
        items.AddRange(source);
        return new Snapshot<T> { Items = items };
    }

    public void Dispose()
    {
        Items.Clear();
        Spare.Push(Items);
    }
}
