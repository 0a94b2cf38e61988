/*
 * Records a drawing as a picture and keeps a rectangle around what was drawn. Fill, Line and Glow
 * each prepare a paint and go through the private Draw, which alone enlarges the area; what is
 * drawn straight on Canvas is recorded but not measured. Finish ends the recording, so it comes
 * after all drawing.
 */
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>A drawing that knows how much room it takes.</summary>
sealed class Sketch : IDisposable
{
    static readonly SKRect Everywhere = new(-5000, -5000, 5000, 5000);

    readonly SKPictureRecorder recorder = new();
    SKRect area = SKRect.Empty;

    public Sketch() => Canvas = recorder.BeginRecording(Everywhere);

    public SKCanvas Canvas { get; }

    /// <param name="soft">The width of a line around it in the same colour, which rounds its corners.</param>
    public void Fill(SKPath path, SKColor color, float soft = 0)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        if (soft > 0)
        {
            (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, soft, SKStrokeJoin.Round);
        }

        // Half of the line's width lies outside the path, so the area grows by that much.
        Draw(path, paint, soft / 2);
    }

    public void Line(SKPath path, SKColor color, float width)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = color,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        Draw(path, paint, width / 2);
    }

    public void Glow(SKPoint at, float radius, SKColor color, float opacity)
    {
        // The given colour's own alpha is replaced: at opacity 0.6 the centre gets 0.8 * 0.6 *
        // 255, cut to 122. Above 1.25 the value would no longer fit a byte.
        using var shader = SKShader.CreateRadialGradient(
            at,
            radius,
            [.. new[] { 0.8f, 0.5f, 0.22f, 0.06f, 0 }.Select(part => color.WithAlpha((byte)(part * opacity * 255)))],
            [0, 0.2f, 0.45f, 0.72f, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        using var circle = new SKPathBuilder();
        circle.AddCircle(at.X, at.Y, radius);
        Draw(circle.Detach(), paint, 0);
    }

    public (SKPicture Picture, SKRect Area) Finish() => (recorder.EndRecording(), area);

    public void Dispose() => recorder.Dispose();

    void Draw(SKPath path, SKPaint paint, float around)
    {
        Canvas.DrawPath(path, paint);
        var bounds = path.Bounds;
        bounds.Inflate(around, around);
        // Callers may have moved or turned the canvas, so the bounds are mapped to the coordinates
        // of the finished picture.
        bounds = Canvas.TotalMatrix.MapRect(bounds);
        if (Canvas.GetDeviceClipBounds(out var clip))
        {
            bounds = SKRect.Intersect(bounds, clip);
        }

        // The first drawing replaces the empty area, as a union with it would pull in the origin.
        area = area.IsEmpty ? bounds : SKRect.Union(area, bounds);
    }
}
