namespace Veltrane.Client;

/// <summary>Keys and what they mean, in the order in which they were bound. The first key of an event is the one shown to the player.</summary>
sealed class HotkeyBindings<T>
    where T : struct, Enum
{
    readonly List<(Key Key, T Event)> pairs = [];

    /// <summary>The list itself: walking it through an interface would allocate in every frame.</summary>
    public List<(Key Key, T Event)> Pairs => pairs;

    public void Add(Key key, T eventType)
    {
        if (pairs.Exists(pair => pair.Key == key))
        {
            throw new ArgumentException($"{key} is bound already", nameof(key));
        }

        pairs.Add((key, eventType));
    }

    public Key? FirstKeyOf(T eventType)
    {
        foreach (var (key, bound) in pairs)
        {
            if (EqualityComparer<T>.Default.Equals(bound, eventType))
            {
                return key;
            }
        }

        return null;
    }
}
