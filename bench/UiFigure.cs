namespace Veltrane.Bench;

/// <summary>One or more lines of <c>bench -- ui</c>. Each class of this kind is found by itself.</summary>
public abstract class UiFigure
{
    public abstract void Measure(Figures figures);

    /// <summary>Arguments choose by class name; none means all.</summary>
    public static bool MeasureAll(string[] wanted)
    {
        var figures = new Figures();
        var kinds = typeof(UiFigure).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(UiFigure)) && !type.IsAbstract);
        foreach (var kind in kinds.OrderBy(static kind => kind.Name, StringComparer.Ordinal))
        {
            if (wanted.Length == 0 || wanted.Any(word => kind.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))
            {
                World.Reset();
                ((UiFigure)Activator.CreateInstance(kind)!).Measure(figures);
            }
        }

        return figures.AllMet;
    }
}
