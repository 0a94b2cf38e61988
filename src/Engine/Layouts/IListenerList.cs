namespace Veltrane.Engine;

/// <summary>
/// What layouts and copies need of an event's listeners. An event that hands over a value is a generic class with that value's type
/// as its argument.
/// </summary>
public interface IListenerList
{
    /// <summary>Those written in the layout. They stay when code removes "all" listeners.</summary>
    IReadOnlyList<LayoutListener> Authored { get; }

    void AddAuthored(LayoutListener listener);
}
