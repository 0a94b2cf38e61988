using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>Pictures of people for whoever draws them, made of the same assets that the game shows.</summary>
public sealed class ProofSheet
{
    const int Width = 2000;
    const int RowHeight = 820;
    const int Columns = 8;
    const int CellHeight = 560;
    const float UsualNeck = 92;

    static readonly SKColor Night = new(0x1C, 0x26, 0x39);
    static readonly SKColor Ground = new(0x6C, 0x78, 0xAC);
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    static readonly string[] Moods = ["LAUGH", "HATE", "SURPRISE", "PRIDE", "DESPAIR", "HURT"];
    static readonly (string Name, float Part)[] Poses =
    [
        ("ASTAND", 0),
        ("RUN", 0.4f),
        ("ATTACK", 0.22f),
        ("ATTACK", 0.44f),
        ("DAMAGE_B", 0.3f),
    ];

    readonly ContentFolder content;
    SKCanvas canvas = null!;

    public ProofSheet(string contentRoot)
    {
        Drawings.Register();
        content = new ContentFolder(contentRoot);
        AssetSource.Loader = content.Load;
    }

    /// <summary>A row for each: illustration, face, expressions, portraits and the figure in a few poses.</summary>
    public void DrawClosely(string[] names, string file) => Draw(file, RowHeight * names.Length, names, DrawRow);

    /// <summary>Draws people side by side, to see who could be taken for somebody else.</summary>
    public void DrawTogether(string[] names, string file) =>
        Draw(file, CellHeight * ((names.Length + Columns - 1) / Columns), names, DrawCell);

    /// <summary>Movements of one figure, each as a strip of film. Large figures get fewer and larger frames.</summary>
    public void DrawMovements(string name, string[] movements, string file)
    {
        var isLarge = HeightOf(name) > 330;
        var (height, count, scale) = isLarge ? (380, 6, 0.62f) : (300, 10, 0.9f);
        Draw(
            file,
            height * movements.Length,
            movements,
            (movement, row) =>
            {
                Fill(SKRect.Create(0, row * height, Width, height - 2), Ground);
                for (var i = 0; i < count; i++)
                {
                    var foot = new SKPoint((i + 0.5f) * Width / count, ((row + 1) * height) - 15);
                    DrawFigure($"ab_unit_{name}", name, movement, (float)i / count, foot, scale);
                }

                Write(movement, 6, (row * height) + 20);
            }
        );
    }

    float HeightOf(string name) =>
        Load($"ab_unit_{name}", name) is { } data
            ? new SkeletonFigure(data).Skeleton.Pictures().SelectMany(static part => part.Corners).Max(static corner => corner.Y)
                / SkeletonData.UnitsPerPixel
            : 0;

    void Draw(string file, int height, string[] items, Action<string, int> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, height));
        canvas = surface.Canvas;
        canvas.Clear(Night);
        foreach (var (index, item) in items.Index())
        {
            draw(item, index);
        }

        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
    }

    void DrawRow(string name, int row)
    {
        var top = row * RowHeight;
        var face = FaceOf(name);
        DrawIllustration(name, "IDLE", SKRect.Create(0, top, 620, RowHeight), new SKPoint(310, 130), 0.7f);
        DrawIllustration(name, "IDLE", SKRect.Create(624, top, 480, 480), new SKPoint(250, 215) - Scaled(face, 1.3f), 1.3f);
        foreach (var (i, mood) in Moods.Index())
        {
            DrawIllustration(
                name,
                mood,
                SKRect.Create(1108 + (i % 3 * 232), top + (i / 3 * 242), 228, 238),
                new SKPoint(116, 105) - Scaled(face, 0.8f),
                0.8f
            );
        }

        DrawPortrait(Portrait.All[0], name, 1820, top + 8);
        DrawPortrait(Portrait.All[1], name, 1820, top + 190);
        DrawPortrait(Portrait.All[3], name, 1820, top + 300);
        Fill(SKRect.Create(624, top + 484, Width, RowHeight - 488), Ground);
        foreach (var (i, (movement, part)) in Poses.Index())
        {
            DrawFigure($"ab_unit_{name}", name, movement, part, new SKPoint(740 + (i * 275), top + RowHeight - 14), 1.15f);
        }

        Write(name, 8, top + 24);
    }

    /// <summary>Where the face lies, compared with that of somebody of the usual height.</summary>
    SKPoint FaceOf(string name)
    {
        var neck = Load($"ab_unit_illust_{name}", name) is { } data ? new Skeleton(data).FindBone("BIP01_HEAD")!.Position : default;
        return new SKPoint(0, (-neck.Y / SkeletonData.UnitsPerPixel) - UsualNeck);
    }

    SkeletonData? Load(string bundle, string name) =>
        content.NamesOf<SkeletonData>(bundle).Contains(name) ? AssetSource.Load<SkeletonData>(bundle, name) : null;

    static SKPoint Scaled(SKPoint point, float scale) => new(point.X * scale, point.Y * scale);

    void DrawCell(string name, int index)
    {
        var cell = SKRect.Create(index % Columns * (Width / Columns), index / Columns * CellHeight, (Width / Columns) - 2, CellHeight);
        DrawIllustration(name, "IDLE", SKRect.Create(cell.Left, cell.Top, cell.Width, 400), new SKPoint(125, 80), 0.36f);
        Fill(cell with { Top = cell.Top + 400 }, Ground);
        DrawPortrait(Portrait.All[1], name, cell.Left + 2, cell.Top + 430);
        // Bosses are twice as tall as the strip of ground.
        var scale = Math.Min(0.6f, 145 / Math.Max(HeightOf(name), 1));
        DrawFigure($"ab_unit_{name}", name, "ASTAND", 0, new SKPoint(cell.Left + 165, cell.Bottom - 4), scale);
        Write(name, cell.Left + 4, cell.Top + 16);
    }

    void DrawIllustration(string name, string mood, SKRect frame, SKPoint origin, float scale)
    {
        canvas.Save();
        canvas.ClipRect(frame);
        DrawFigure($"ab_unit_illust_{name}", name, mood, 0, frame.Location + origin, scale);
        canvas.Restore();
    }

    void DrawFigure(string bundle, string name, string movement, float part, SKPoint origin, float scale)
    {
        if (Load(bundle, name) is not { } data)
        {
            return;
        }

        var figure = new SkeletonFigure(data);
        figure.State.SetAnimation(0, movement, loop: false);
        figure.Step(part * (data.FindAnimation(movement)?.Duration ?? 0), newVisit: 0);
        scale /= SkeletonData.UnitsPerPixel;
        foreach (var (sprite, corners, color) in figure.Skeleton.Pictures())
        {
            var (right, down) = ((corners[2] - corners[1]) * scale, (corners[0] - corners[1]) * scale);
            var (x, y) = (origin.X + (corners[1].X * scale), origin.Y - (corners[1].Y * scale));
            DrawSprite(sprite, new SKMatrix(right.X, down.X, x, -right.Y, -down.Y, y, 0, 0, 1), color);
        }
    }

    void DrawPortrait(Portrait portrait, string name, float x, float y)
    {
        // Without an illustration there is nothing to cut it from, and the mistake has been told.
        if (
            content.NamesOf<SkeletonData>($"ab_unit_illust_{name}").Any()
            && AssetSource.Load<Sprite>(portrait.Bundle, portrait.Prefix + name) is { } sprite
        )
        {
            Fill(SKRect.Create(x, y, portrait.Size.Width, portrait.Size.Height), new SKColor(0x27, 0x40, 0x6E));
            DrawSprite(sprite, SKMatrix.CreateScaleTranslation(portrait.Size.Width, portrait.Size.Height, x, y), Color.White);
        }
    }

    /// <param name="place">Of a square of one unit.</param>
    void DrawSprite(Sprite sprite, SKMatrix place, Color color)
    {
        var texture = sprite.Texture;
        var form = new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var image = SKImage.FromPixelCopy(form, texture.Pixels);
        using var tint = SKColorFilter.CreateBlendMode((SKColor)new SKColorF(color.R, color.G, color.B, color.A), SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = tint };
        canvas.Save();
        canvas.Concat(place);
        canvas.DrawImage(image, SKRect.Create(1, 1), Smooth, paint);
        canvas.Restore();
    }

    void Fill(SKRect area, SKColor color)
    {
        using var paint = new SKPaint { Color = color };
        canvas.DrawRect(area, paint);
    }

    void Write(string text, float x, float y)
    {
        using var font = new SKFont { Size = 16 };
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawText(text, x, y, SKTextAlign.Left, font, paint);
    }
}
