/*
 * Paints patches into a bitmap and packs it as a sprite. Write() measures the patches, picks a
 * pixel grid and a pivot, then hands Draw to the other Write, which owns the bitmap. Draw works in
 * fixed order: patches from back to front, the rim underneath them, then the fade that erases from
 * both. Feature patches have no outline, so Painter.Express must have replaced them before Patches
 * is measured or drawn.
 */
using System.Numerics;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>Patches that move as one, and how they become a picture.</summary>
sealed record Cutout(IReadOnlyList<Patch> Patches, float Density)
{
    /// <summary>
    /// In drawing units, not pixels: at a density of 1.5 the fade covers 135 pixels.
    /// </summary>
    const float FadeLength = 90;

    /// <summary>The point that the picture is held by.</summary>
    public SKPoint Pivot { get; init; }

    /// <summary>Light along the back: the silhouette once more, shifted.</summary>
    public (SKColor Color, SKPoint Shift)? Rim { get; init; }

    /// <summary>What lies behind this picture and hides its rim.</summary>
    public IReadOnlyList<Patch> Behind { get; init; } = [];

    public bool IsRimOnly { get; init; }

    /// <summary>The height at which the drawing has faded out.</summary>
    public float Bottom { get; init; } = float.MaxValue;

    /// <summary>A picture file just large enough.</summary>
    public byte[] Write()
    {
        // Shadows are left out because they only tint pixels that are painted already and cannot
        // widen the picture. If nothing has an area, one unit at the pivot stands in, so the
        // bitmap is never empty.
        var area = Patches
            .Where(static patch => patch.Kind != PatchKind.Shadow)
            .Select(static patch => patch.Outline.Bounds)
            .Where(static bounds => !bounds.IsEmpty)
            .DefaultIfEmpty(SKRect.Create(Pivot, new SKSize(1, 1)))
            .Aggregate(SKRect.Union);
        // Room for the shifted rim plus two pixels for smoothed edges. A shift of (-4, -1.5) at
        // density 1.5 gives about 4.27 + 1.33 = 5.6 units.
        var margin = (Rim?.Shift.Length ?? 0) + (2 / Density);
        area.Inflate(margin, margin);
        // Nothing below the fade is kept, yet one unit of height remains even if the whole drawing
        // lies below it.
        area.Bottom = Math.Max(area.Top + 1, Math.Min(area.Bottom, Bottom));

        // On one grid, the pictures of a drawing meet without seams.
        var pixels = SKRectI.Ceiling(SKMatrix.CreateScale(Density, Density).MapRect(area), outwards: true);
        var view = SKMatrix.CreateScaleTranslation(Density, Density, -pixels.Left, -pixels.Top);
        var held = view.MapPoint(Pivot);
        // The pivot is a share of the picture's size, counted from the lower edge, hence the
        // flipped height. It may lie outside 0 to 1 when the joint is outside the picture.
        return Write(pixels.Size, new Vector2(held.X / pixels.Width, 1 - (held.Y / pixels.Height)), canvas => Draw(canvas, view));
    }

    public byte[] Write(SKSizeI size, Vector2 pivot, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        draw(canvas);
        var texture = new Texture(size.Width, size.Height, bitmap.Bytes);
        return PictureFile.Write(new Sprite(texture, new Rect(0, 0, size.Width, size.Height), "") { Density = Density, Pivot = pivot });
    }

    public void Draw(SKCanvas canvas, SKMatrix view)
    {
        using var paint = new SKPaint { IsAntialias = true };
        canvas.SetMatrix(view);
        if (!IsRimOnly)
        {
            foreach (var patch in Patches)
            {
                Draw(canvas, patch, paint);
            }
        }

        if (Rim is var (color, shift))
        {
            DrawRim(canvas, color, shift);
        }

        // DstOut removes what the gradient covers: with Bottom at 1040 nothing goes at 950, half
        // at 995 and everything from 1040 down, where the clamped end colour continues.
        if (Bottom < float.MaxValue)
        {
            using var fade = SKShader.CreateLinearGradient(
                new SKPoint(0, Bottom - FadeLength),
                new SKPoint(0, Bottom),
                [SKColors.Transparent, SKColors.Black],
                SKShaderTileMode.Clamp
            );
            (paint.Color, paint.Shader, paint.BlendMode) = (SKColors.Black, fade, SKBlendMode.DstOut);
            canvas.DrawRect(-2000, Bottom - FadeLength, 4000, 2000, paint);
        }
    }

    static void Draw(SKCanvas canvas, Patch patch, SKPaint paint)
    {
        // The gradient is set in the shape's own units, because Fill applies the outline's place
        // to shape and shader alike.
        var area = patch.Outline.Path.Bounds;
        using var glow =
            patch.Kind == PatchKind.Glow
                ? SKShader.CreateRadialGradient(
                    new SKPoint(area.MidX, area.MidY),
                    area.Width / 2,
                    [patch.Color.WithAlpha(255), patch.Color.WithAlpha(80), patch.Color.WithAlpha(0)],
                    SKShaderTileMode.Clamp
                )
                : null;
        (paint.Color, paint.Shader) = (patch.Color, glow);
        // SrcATop keeps a shadow on what was painted before it, so the order of patches decides
        // what it falls on.
        paint.BlendMode = patch.Kind == PatchKind.Shadow ? SKBlendMode.SrcATop : SKBlendMode.SrcOver;
        patch.Outline.Fill(canvas, paint);
        // The paint is shared by the whole loop, while the shader is disposed on return.
        paint.Shader = null;
    }

    void DrawRim(SKCanvas canvas, SKColor color, SKPoint shift)
    {
        // The layer is merged beneath the finished patches, so just the edge that the shifted
        // silhouette pushes past them shows.
        using var under = new SKPaint { BlendMode = SKBlendMode.DstOver };
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.SaveLayer(under);
        canvas.Translate(shift);
        FillSilhouette(canvas, Patches, paint);
        canvas.Translate(-shift.X, -shift.Y);
        // Still inside the layer, this cuts the rim away where lower pictures lie, and leaves the
        // patches themselves untouched.
        paint.BlendMode = SKBlendMode.DstOut;
        FillSilhouette(canvas, Behind, paint);
        canvas.Restore();
    }

    static void FillSilhouette(SKCanvas canvas, IEnumerable<Patch> patches, SKPaint paint)
    {
        // Facets lie within bodies and add nothing to the silhouette; a body that is even slightly
        // transparent gets no rim.
        foreach (var patch in patches.Where(static patch => patch is { Kind: PatchKind.Body, Color.Alpha: 255 }))
        {
            patch.Outline.Fill(canvas, paint);
        }
    }
}
