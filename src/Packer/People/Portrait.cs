using System.Numerics;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>A way to cut a face from an illustration.</summary>
/// <param name="Face">Where the middle of the face lies.</param>
/// <param name="FaceSize">How high the face is.</param>
sealed record Portrait(string Bundle, string Prefix, SKSizeI Size, SKPoint Face, float FaceSize)
{
    static readonly SKColor Disc = new(0x26, 0x32, 0x4A);

    /// <summary>It fills a slot, whose lower right corner is cut.</summary>
    static readonly Portrait Icon = new("ab_inven_icon_unit", "INVEN_ICON_", new(96, 96), new(47, 47), 84) { Corner = 12 };

    /// <summary>Stands on a map of tiles: heads rise from the coin that trims the shoulders, ships are there as a whole.</summary>
    static readonly Portrait OnMap = new("ab_unit_map_figure", "MAP_FIGURE_", new(130, 170), new(65, 105), 94) { Coin = 53 };
    static readonly Portrait ShipOnMap = new(OnMap.Bundle, OnMap.Prefix, new(300, 260), new(150, 172), 146);

    static readonly Portrait Challenge = new("ab_ui_zvm_ui_fierce_battle_boss_thumbnail", "CHALLENGE_", new(288, 184), new(172, 84), 124)
    {
        IsOfGreatBosses = true,
    };

    public static readonly Portrait[] All =
    [
        new("ab_unit_face_card", "FACE_CARD_", new(156, 166), new(84, 76), 110) { Density = 3 },
        Icon,
        Icon with
        {
            Postfix = "_GRAY",
            IsGrey = true,
        },
        new("ab_unit_mini_map_face", "MINI_MAP_FACE_", new(64, 64), new(31, 31), 56) { IsRound = true },
        OnMap,
        Challenge,
        Challenge with
        {
            Bundle = "ab_ui_zvm_ui_world_map_renewal_event_thumbnail",
            Prefix = "EVENT_",
        },
    ];

    public string Postfix { get; init; } = "";

    float Density { get; init; } = 2;

    /// <summary>How much is cut off at the lower right.</summary>
    float Corner { get; init; }

    /// <summary>The radius of a disc around the face. Above its middle the drawing may reach out of it, below it may not.</summary>
    float Coin { get; init; }

    bool IsGrey { get; init; }

    bool IsRound { get; init; }

    /// <summary>Only people with <c>great="true"</c> have this portrait.</summary>
    bool IsOfGreatBosses { get; init; }

    public bool Shows(Person person) => !IsOfGreatBosses || person.Root.Text("great") == "true";

    public byte[] Write(Person person)
    {
        if (this == OnMap && person.Name.StartsWith("SHIP_", StringComparison.Ordinal))
        {
            return ShipOnMap.Write(person);
        }

        var illustration = new Illustration(person);
        var whole = illustration.Whole with
        {
            Patches = Painter.Express(person, illustration.Whole.Patches, Expression.Own),
            Density = Density,
        };
        var (at, scale) = (illustration.Focus.At, FaceSize / illustration.Focus.Size * Density);
        var view = SKMatrix.CreateScaleTranslation(scale, scale, (Face.X * Density) - (at.X * scale), (Face.Y * Density) - (at.Y * scale));
        var pixels = new SKSizeI((int)(Size.Width * Density), (int)(Size.Height * Density));
        return whole.Write(pixels, new Vector2(0.5f), canvas => Draw(canvas, whole, view, pixels));
    }

    void Draw(SKCanvas canvas, Cutout whole, SKMatrix view, SKSizeI pixels)
    {
        if (IsRound)
        {
            canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(pixels), pixels.Width / 2f), antialias: true);
            canvas.DrawColor(Disc);
        }

        if (Corner > 0)
        {
            var (right, bottom, corner) = (pixels.Width, pixels.Height, Corner * Density);
            using var builder = new SKPathBuilder();
            builder.AddPoly([new(0, 0), new(right, 0), new(right, bottom - corner), new(right - corner, bottom), new(0, bottom)]);
            using var outline = builder.Detach();
            canvas.ClipPath(outline, antialias: true);
        }

        if (Coin > 0)
        {
            using var builder = new SKPathBuilder();
            builder.AddRect(new(0, 0, pixels.Width, Face.Y * Density));
            builder.AddCircle(Face.X * Density, Face.Y * Density, Coin * Density);
            using var outline = builder.Detach();
            canvas.ClipPath(outline, antialias: true);
        }

        float[] brightness = [0.3f, 0.59f, 0.11f, 0, 0];
        using var grey = IsGrey ? SKColorFilter.CreateColorMatrix([.. brightness, .. brightness, .. brightness, 0, 0, 0, 1, 0]) : null;
        using var paint = new SKPaint { ColorFilter = grey };
        canvas.SaveLayer(paint);
        whole.Draw(canvas, view);
        canvas.Restore();
    }
}
