using System.Numerics;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>A part of the screen as a picture that is held by a point of it.</summary>
sealed class FurniturePicture(SKRect area, SKPoint held, Action<SKCanvas> draw)
{
    /// <summary>Pixels for a unit of the room: one may look closely.</summary>
    public const float Density = 1.5f;

    readonly SKRectI pixels = PixelsOf(area);

    /// <summary>In units of the room.</summary>
    public SKSize Size => new(pixels.Width / Density, pixels.Height / Density);

    /// <summary>The point by which the picture is held, from 0 to 1, from the lower left corner.</summary>
    public Vector2 Pivot => new(((held.X * Density) - pixels.Left) / pixels.Width, (pixels.Bottom - (held.Y * Density)) / pixels.Height);

    /// <summary>Whole pixels of one common grid, so that pictures that meet have no seam.</summary>
    public static SKRectI PixelsOf(SKRect area) => SKRectI.Ceiling(SKMatrix.CreateScale(Density, Density).MapRect(area), outwards: true);

    public byte[] Write()
    {
        using var bitmap = Draw();
        return Write(bitmap, Pivot);
    }

    public SKBitmap Draw()
    {
        var bitmap = new SKBitmap(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(-pixels.Left, -pixels.Top);
        canvas.Scale(Density);
        draw(canvas);
        return bitmap;
    }

    public static byte[] Write(SKBitmap bitmap, Vector2 pivot)
    {
        var texture = new Texture(bitmap.Width, bitmap.Height, bitmap.Bytes);
        return PictureFile.Write(new Sprite(texture) { Density = Density, Pivot = pivot });
    }
}
