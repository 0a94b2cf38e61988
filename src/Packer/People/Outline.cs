/*
 * Describes a path with its placement and a chain of enclosing outlines; Fill clips to each link
 * of that chain, and Bounds intersects their boxes.
 */
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>A shape in its place, trimmed to the shapes that it lies in.</summary>
sealed record Outline(SKPath Path, SKMatrix Place, Outline? Within)
{
    public SKRect Bounds
    {
        get
        {
            // Transform changes a path in place, so it works on a copy and leaves Path in its own
            // units.
            using var placed = new SKPath(Path);
            placed.Transform(Place);
            return Within is null ? placed.TightBounds : SKRect.Intersect(placed.TightBounds, Within.Bounds);
        }
    }

    /// <summary>In the shape's own units.</summary>
    public Outline Moved(float x, float y) => this with { Place = Place.PreConcat(SKMatrix.CreateTranslation(x, y)) };

    public void Fill(SKCanvas canvas, SKPaint paint)
    {
        // The caller's matrix is the base for every place in the chain, which is how the shift of
        // a rim reaches the clips as well as the shape.
        var view = canvas.TotalMatrix;
        canvas.Save();
        for (var trim = Within; trim is not null; trim = trim.Within)
        {
            canvas.SetMatrix(view.PreConcat(trim.Place));
            canvas.ClipPath(trim.Path, antialias: true);
        }

        canvas.SetMatrix(view.PreConcat(Place));
        canvas.DrawPath(Path, paint);
        canvas.Restore();
    }
}
