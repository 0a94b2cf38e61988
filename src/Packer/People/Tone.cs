using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>The two colours of a material.</summary>
readonly record struct Tone(SKColor Lit, SKColor Shade)
{
    /// <summary>Shades are darker and lean towards violet.</summary>
    public static Tone Of(SKColor lit) =>
        new(lit, new SKColor((byte)((lit.Red * 0.66f) + 3), (byte)((lit.Green * 0.62f) + 3), (byte)((lit.Blue * 0.69f) + 14)));
}
