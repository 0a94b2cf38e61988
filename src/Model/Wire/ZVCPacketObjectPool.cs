namespace Veltrane.Model;

/// <summary>
/// Recycles the short-lived messages and records of the battle stream. The codec takes them from here, and whoever has used
/// a message up gives it back, once, with all that hangs on it. Safe from any thread after <see cref="Init"/>.
/// </summary>
public static partial class ZVCPacketObjectPool
{
    static readonly Dictionary<Type, TypeElement> typePools = [];
    static volatile bool bUsePool = true;

    /// <summary>Ready objects of each type at the start. To be set before <see cref="Init"/>.</summary>
    public static int ReadyObjects { get; set; } = 10_000;

    /// <summary>Only the first call fills the pools: by a later one, other threads may be reading messages.</summary>
    public static void Init()
    {
        lock (typePools)
        {
            if (typePools.Count == 0)
            {
                RegisterTypes();
            }
        }
    }

    public static void SetUsePool(bool flag) => bUsePool = flag;

    public static bool IsManagedType(Type type) => typePools.ContainsKey(type);

    /// <summary>A recycled object still holds the values of its last use, which reading it overwrites.</summary>
    public static T OpenObject<T>()
        where T : new() => bUsePool && Shelf<T>.Element is { } element && element.TryPop(out var free) ? (T)free : new T();

    public static object OpenObject(Type type) =>
        bUsePool && typePools.TryGetValue(type, out var element) && element.TryPop(out var free) ? free : Activator.CreateInstance(type)!;

    public static void CloseObject(object? value)
    {
        if (value == null || !bUsePool || !typePools.TryGetValue(value.GetType(), out var element))
        {
            return;
        }

        element.Clean(value);
        element.Push(value);
    }

    /// <summary>The same for a record whose class is known, which spares a look-up for each.</summary>
    static void CloseRecord<T>(T? value)
        where T : class
    {
        if (value == null || !bUsePool || Shelf<T>.Element is not { } element)
        {
            return;
        }

        element.Clean(value);
        element.Push(value);
    }

    static void Register<T>(Action<T> cleaner)
        where T : class, new()
    {
        var element = new TypeElement(value => cleaner((T)value));
        for (var i = 0; i < ReadyObjects; i++)
        {
            element.Push(new T());
        }

        typePools[typeof(T)] = element;
        Shelf<T>.Element = element;
    }

    /// <summary>Spares the codec a look-up for every record it reads.</summary>
    static class Shelf<T>
    {
        public static TypeElement? Element;
    }
}
