using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Bright parts shine over their edges: cut out at a quarter of the size, blurred along both axes and laid over the picture.</summary>
public class Bloom : ImageEffect
{
    readonly Material bright = new("bloom_bright");
    readonly Material blur = new("blur");
    readonly Material blend = new("bloom_blend");

    public float bloomIntensity { get; set; } = 0.5f;

    public float bloomThreshold { get; set; } = 0.5f;

    /// <summary>How much of the threshold holds for each channel.</summary>
    public Color bloomThresholdColor { get; set; } = Color.White;

    /// <summary>In 512ths of the picture's height.</summary>
    public float sepBlurSpread { get; set; } = 2.5f;

    public override int Order => 40;

    public override void OnRenderImage(RenderTexture source, RenderTexture destination)
    {
        var (width, height) = (source.Width / 4, source.Height / 4);
        var (first, second) = (TemporaryTextures.Take(width, height), TemporaryTextures.Take(width, height));
        bright.Set("_Threshhold", bloomThresholdColor.ToVector() * bloomThreshold);
        Blit.Draw(source, first, bright);
        blur.Set("_Offsets", new Vector4(0, sepBlurSpread / 512, 0, 0));
        Blit.Draw(first, second, blur);
        blur.Set("_Offsets", new Vector4(sepBlurSpread * source.Height / source.Width / 512, 0, 0, 0));
        Blit.Draw(second, first, blur);
        blend.Set("_Intensity", bloomIntensity);
        blend.Set("_ColorBuffer", source);
        Blit.Draw(first, destination, blend);
        // Cleared, since the material would keep the source texture alive.
        blend.Set("_ColorBuffer", (Texture?)null);
        TemporaryTextures.GiveBack(first);
        TemporaryTextures.GiveBack(second);
    }
}
