namespace Veltrane.Bench;

/// <summary>One or more lines of <c>bench -- ui</c>. Each class of this kind is found by itself.</summary>
public abstract class UiFigure
{
    public abstract void Measure(Figures figures);

    /// <summary>Arguments choose by class name; none means all.</summary>
    public static bool MeasureAll(string[] wanted)
    {
        var figures = new Figures();
        FigureClasses.MeasureAll<UiFigure>(wanted, figure => figure.Measure(figures));
        return figures.AllMet;
    }
}
