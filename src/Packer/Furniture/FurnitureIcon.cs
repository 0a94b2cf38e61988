/*
 * Renders square, transparent icons with the origin in their middle. The Of for a piece fits its
 * unturned view into the square and passes that drawing to the Of for a name, which makes the file
 * and leaves the rendering to Write until the bytes are wanted.
 */
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>A piece of furniture as inventory and shop show it.</summary>
static class FurnitureIcon
{
    const float Size = 64;
    const float Density = 2;

    public static DerivedFile Of(Furniture piece) =>
        Of(
            piece.Name,
            canvas =>
            {
                // Small pieces stay smaller than large ones, but not by as much as they are.
                var layers = new FurnitureLayers(piece, isTurned: false);
                // Two units stay free at each side, and nothing is drawn above half its size. A
                // body 100 wide gets 0.5 and fills 50 units; one 300 wide gets 60 / 300 = 0.2 and
                // fills 60.
                var scale = Math.Min((Size - 4) / Math.Max(layers.Body.Width, layers.Body.Height), 0.5f);
                canvas.Scale(scale);
                canvas.Translate(-layers.Body.MidX, -layers.Body.MidY);
                // The canvas is already scaled, so the radius is divided by the scale to end at
                // the icon's edge: at 0.2 it is 160, which shows as 32.
                using var rim = Fade(new(layers.Body.MidX, layers.Body.MidY), Size / 2 / scale);
                layers.Draw(canvas, isBefore: false, rim);
                layers.Draw(canvas, isBefore: true, rim);
            }
        );

    /// <param name="draw">Around the origin, as large as the icon.</param>
    public static DerivedFile Of(string name, Action<SKCanvas> draw) =>
        new($"AB_INVEN_ICON_FNC_{name}{PictureFile.Extension}", () => Write(draw, Size));

    public static byte[] Write(Action<SKCanvas> draw, float size)
    {
        var pixels = (int)(size * Density);
        using var bitmap = new SKBitmap(new SKImageInfo(pixels, pixels, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(Density);
        canvas.Translate(size / 2, size / 2);
        draw(canvas);
        canvas.Flush();
        return PictureFile.Write(new Sprite(new Texture(pixels, pixels, bitmap.Bytes)) { Density = Density });
    }

    /// <summary>
    /// DstIn multiplies what is already on the layer by this paint's alpha: it stays whole up to
    /// 0.6 of the radius and is gone at the full radius and, through Clamp, beyond it.
    /// </summary>
    static SKPaint Fade(SKPoint middle, float radius) =>
        new()
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = SKShader.CreateRadialGradient(
                middle,
                radius,
                [SKColors.White, SKColors.White, SKColors.Transparent],
                [0, 0.6f, 1],
                SKShaderTileMode.Clamp
            ),
        };
}
