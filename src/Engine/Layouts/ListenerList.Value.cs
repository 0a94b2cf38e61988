namespace Veltrane.Engine;

/// <summary>The listeners of an event that hands over a value; see <see cref="ListenerList"/>.</summary>
public class ListenerList<T> : IListenerList
{
    readonly List<LayoutListener> authored = [];

    // Replaced, never changed: a call under way goes on with the old one.
    Delegate[] added = [];

    public IReadOnlyList<LayoutListener> Authored => authored;

    public bool IsEmpty => authored.Count == 0 && added.Length == 0;

    public void Add(Action<T> listener) => added = [.. added, listener];

    /// <summary>For those who need no value.</summary>
    public void Add(Action listener) => added = [.. added, listener];

    public void Remove(Delegate listener)
    {
        var place = Array.LastIndexOf(added, listener);
        if (place >= 0)
        {
            added = [.. added[..place], .. added[(place + 1)..]];
        }
    }

    /// <summary>Removes what code added.</summary>
    public void RemoveAll() => added = [];

    public void Invoke(T value)
    {
        for (var i = 0; i < authored.Count; i++)
        {
            authored[i].Invoke(value);
        }

        foreach (var listener in added)
        {
            Call(listener, value);
        }
    }

    public void AddAuthored(LayoutListener listener) => authored.Add(listener);

    static void Call(Delegate listener, T value)
    {
        try
        {
            if (listener is Action<T> withValue)
            {
                withValue(value);
            }
            else
            {
                ((Action)listener)();
            }
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, listener.Target?.ToString() ?? listener.Method.Name);
        }
    }
}
