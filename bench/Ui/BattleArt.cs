/*
 * Draws simple vector shapes into a bitmap in memory and hands the result out as a sprite. A
 * caller passes Draw a paint callback, which runs at once and works in shown units from the top
 * left corner; the shape helpers are extensions it calls on the canvas it is given. Colours are
 * hex strings, where eight digits put the alpha first.
 */
using SkiaSharp;

namespace Veltrane.Bench;

/// <summary>Flat shapes for the battle picture, drawn at twice the size they are shown, like the game's own pictures.</summary>
static class BattleArt
{
    public const float Density = 2;

    public static SKColor Of(string color) => SKColor.Parse(color);

    public static Sprite Draw(string name, float width, float height, Action<SKCanvas> paint)
    {
        var info = new SKImageInfo((int)(width * Density), (int)(height * Density), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(info);
        // The canvas is closed before the pixels are read, so that the drawing has reached the
        // bitmap.
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            // A picture of 84 x 18 has 168 x 36 pixels, and this lets paint go on counting in 84 x
            // 18.
            canvas.Scale(Density);
            paint(canvas);
        }

        var texture = new Texture(info.Width, info.Height, bitmap.Bytes, name);
        return new Sprite(texture)
        {
            // World sprites are sized by this, and a unit is a pixel of the reference.
            PixelsPerUnit = Density,
            Density = Density,
        };
    }

    /// <summary>
    /// Points are x and y in turn, so their count has to be even and at least two.
    /// </summary>
    public static void Poly(this SKCanvas canvas, string color, params float[] points)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(points[0], points[1]);
        for (var i = 2; i < points.Length; i += 2)
        {
            path.LineTo(points[i], points[i + 1]);
        }

        path.Close();
        using var shape = path.Detach();
        canvas.DrawPath(shape, Fill(color));
    }

    public static void Box(this SKCanvas canvas, string color, float x, float y, float width, float height) =>
        canvas.DrawRect(x, y, width, height, Fill(color));

    public static void Disc(this SKCanvas canvas, string color, float x, float y, float radius) =>
        canvas.DrawCircle(x, y, radius, Fill(color));

    public static void Oval(this SKCanvas canvas, string color, float x, float y, float width, float height) =>
        canvas.DrawOval(x, y, width, height, Fill(color));

    static SKPaint Fill(string color) => new() { Color = Of(color), IsAntialias = true };
}
