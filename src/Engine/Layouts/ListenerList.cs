namespace Veltrane.Engine;

/// <summary>
/// The listeners of an event without a value. Those written in the layout are called first and stay when code removes all. A fault
/// in one is logged and stops no other; one that is removed during the call may still get it.
/// </summary>
public sealed class ListenerList : IListenerList
{
    readonly ListenerList<object?> list = new();

    public IReadOnlyList<LayoutListener> Authored => list.Authored;

    /// <summary>Whether anybody listens.</summary>
    public bool IsEmpty => list.IsEmpty;

    public void Add(Action listener) => list.Add(listener);

    public void Remove(Action listener) => list.Remove(listener);

    /// <summary>Removes what code added.</summary>
    public void RemoveAll() => list.RemoveAll();

    public void Invoke() => list.Invoke(null);

    public void AddAuthored(LayoutListener listener) => list.AddAuthored(listener);
}
