using System.Numerics;
using System.Text;
using SkiaSharp;
using Svg.Skia;

namespace Veltrane.Packer;

/// <summary>
/// Draws vector pictures. Attributes of the root element say what the picture alone does not: <c>data-border="14 14 14 14"</c> (left,
/// bottom, right, top) keeps those edges unstretched, <c>data-density="2"</c> draws it larger than it is shown, <c>data-pivot</c> is
/// the point that sprites in the world are held by, and <c>data-repeat="true"</c> lets a texture scroll without end.
/// </summary>
public static class SvgPictures
{
    /// <summary>Lets content folders give SVG files as sprites and textures.</summary>
    public static void Register()
    {
        AssetReaders.Add(".svg", Read);
        AssetReaders.Add(".svg", static file => Read(file)?.Texture);
    }

    public static Sprite? Read(AssetFile file)
    {
        var source = MarkupFile.Parse(file.Place, file.Data);
        using var svg = new SKSvg();
        var form = Open(svg, source, file);
        if (!source.LogMistakes())
        {
            return null;
        }

        var texture = Draw(svg.Picture!, form.Density, file.Name);
        texture.Repeat = source.Root!.Get("data-repeat", false);
        return new Sprite(texture, new Rect(0, 0, texture.Width, texture.Height), file.Name)
        {
            Border = form.Border * form.Density,
            Density = form.Density,
            Pivot = form.Pivot,
            IsHollow = IsClear(texture, form.Border * form.Density),
        };
    }

    /// <summary>What would keep the picture from being drawn.</summary>
    public static IReadOnlyList<Mistake> FindMistakes(AssetFile file)
    {
        var source = MarkupFile.Parse(file.Place, file.Data);
        using var svg = new SKSvg();
        Open(svg, source, file);
        return source.Mistakes;
    }

    static (float Density, Vector4 Border, Vector2 Pivot) Open(SKSvg svg, MarkupFile source, AssetFile file)
    {
        if (source.Root is not { Name: "svg" } root)
        {
            source.Report(1, "This is no SVG picture");
            return default;
        }

        if (svg.FromSvg(Encoding.UTF8.GetString(file.Data.Span)) is not { } picture || picture.CullRect.IsEmpty)
        {
            source.Report(root.Line, "The picture has no size");
        }

        return (root.Get("data-density", 1f), root.Get("data-border", Vector4.Zero), root.Get("data-pivot", new Vector2(0.5f, 0.5f)));
    }

    static bool IsClear(Texture texture, Vector4 border)
    {
        for (var y = (int)border.W; y < texture.Height - border.Y; y++)
        {
            for (var x = (int)border.X; x < texture.Width - border.Z; x++)
            {
                if (texture.Pixels![(((y * texture.Width) + x) * 4) + 3] != 0)
                {
                    return false;
                }
            }
        }

        return true;
    }

    static Texture Draw(SKPicture picture, float density, string name)
    {
        var info = new SKImageInfo(
            Math.Max(1, (int)MathF.Round(picture.CullRect.Width * density)),
            Math.Max(1, (int)MathF.Round(picture.CullRect.Height * density)),
            SKColorType.Rgba8888,
            SKAlphaType.Premul
        );
        using var bitmap = new SKBitmap(info);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(density);
        canvas.Translate(-picture.CullRect.Left, -picture.CullRect.Top);
        canvas.DrawPicture(picture);
        canvas.Flush();
        return new Texture(info.Width, info.Height, bitmap.Bytes, name);
    }
}
