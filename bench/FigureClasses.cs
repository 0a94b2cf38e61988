namespace Veltrane.Bench;

/// <summary>Finds the classes that measure the figures of a command.</summary>
static class FigureClasses
{
    /// <summary>Each in a world of its own.</summary>
    public static void MeasureAll<T>(string[] wanted, Action<T> measure)
        where T : class
    {
        foreach (var kind in Kinds<T>(wanted))
        {
            World.Reset();
            measure((T)Activator.CreateInstance(kind)!);
        }
    }

    public static IEnumerable<T> Make<T>(string[] wanted) => Kinds<T>(wanted).Select(static kind => (T)Activator.CreateInstance(kind)!);

    /// <summary>Arguments choose by class name; none means all.</summary>
    static List<Type> Kinds<T>(string[] wanted)
    {
        var all = typeof(T)
            .Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
            .OrderBy(static kind => kind.Name, StringComparer.Ordinal)
            .ToList();
        var kinds = all.FindAll(kind =>
            wanted.Length == 0 || wanted.Any(word => kind.Name.Contains(word, StringComparison.OrdinalIgnoreCase))
        );
        return kinds.Count > 0
            ? kinds
            : throw new WrongArgument(
                $"{string.Join(' ', wanted)} is in none of these names: {string.Join(", ", all.Select(static kind => kind.Name))}."
            );
    }
}
