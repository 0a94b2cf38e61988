namespace Veltrane.Bench;

/// <summary>Finds the classes that measure the figures of a command.</summary>
static class FigureClasses
{
    /// <summary>Arguments choose by class name; none means all.</summary>
    public static void MeasureAll<T>(string[] wanted, Action<T> measure)
        where T : class
    {
        var kinds = typeof(T).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract);
        foreach (var kind in kinds.OrderBy(static kind => kind.Name, StringComparer.Ordinal))
        {
            if (wanted.Length == 0 || wanted.Any(word => kind.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))
            {
                World.Reset();
                measure((T)Activator.CreateInstance(kind)!);
            }
        }
    }
}
