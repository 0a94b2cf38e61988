namespace Veltrane.Engine;

/// <summary>The way in which a filled image grows.</summary>
public enum FillMethod
{
    LeftToRight,
    RightToLeft,
    BottomToTop,
    TopToBottom,

    /// <summary>Around the middle, beginning at the side that <see cref="Image.FillStart"/> names.</summary>
    Around,

    /// <summary>A half turn around the middle of a side.</summary>
    HalfTurn,

    /// <summary>A quarter turn around a corner.</summary>
    QuarterTurn,
}
