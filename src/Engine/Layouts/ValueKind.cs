using System.Collections.Concurrent;
using System.Reflection;

namespace Veltrane.Engine;

/// <summary>How a layout writes a field, and how a copy treats it.</summary>
enum ValueKind
{
    /// <summary>Nothing that a layout can hold: left alone, also by copies.</summary>
    None,

    /// <summary>A number, text, enum, colour, curve: immutable, written as text.</summary>
    Plain,
    Object,
    Component,
    Asset,
    Record,
    List,
    Listeners,
}

static class ValueKinds
{
    static readonly ConcurrentDictionary<Type, ValueKind> Known = new();

    public static ValueKind Of(Type type) => Known.GetOrAdd(type, Determine);

    /// <summary>The type of a list's or array's entries, or null for other types.</summary>
    public static Type? EntryOf(Type type) =>
        type.IsSZArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
        : null;

    static ValueKind Determine(Type type)
    {
        if (type == typeof(SceneObject))
        {
            return ValueKind.Object;
        }

        if (typeof(IAsset).IsAssignableFrom(type))
        {
            return ValueKind.Asset;
        }

        if (typeof(IListenerList).IsAssignableFrom(type))
        {
            return ValueKind.Listeners;
        }

        if (EntryOf(type) is { } entry)
        {
            return Of(entry) is ValueKind.None or ValueKind.Listeners ? ValueKind.None : ValueKind.List;
        }

        if (type.IsDefined(typeof(LayoutRecordAttribute)))
        {
            return ValueKind.Record;
        }

        if (TextValue.Knows(type))
        {
            return ValueKind.Plain;
        }

        return type.IsSubclassOf(typeof(Component)) || type == typeof(Component) || (type.IsInterface && !type.IsGenericType)
            ? ValueKind.Component
            : ValueKind.None;
    }
}
