namespace Veltrane.Bench;

/// <summary>One or more lines of <c>bench -- assets</c>. Each class of this kind is found by itself.</summary>
public abstract class AssetFigure
{
    public abstract void Measure(Figures figures);

    public static bool MeasureAll(string[] wanted)
    {
        var figures = new Figures();
        FigureClasses.MeasureAll<AssetFigure>(wanted, figure => figure.Measure(figures));
        return figures.AllMet;
    }
}
