using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Blurs the whole picture, for what stands behind a popup.</summary>
public sealed class Blur : ImageEffect
{
    const float ReferenceHeight = 1080;

    readonly Material blur = new("blur");

    /// <summary>How far each round reaches, in units of the reference.</summary>
    public float blurSize { get; set; } = 3;

    public int blurIterations { get; set; } = 2;

    public override int Order => 20;

    public override void OnRenderImage(RenderTexture source, RenderTexture destination)
    {
        // Half the size is a quarter of the work, and nobody sees the difference.
        var (width, height) = (source.Width / 2, source.Height / 2);
        var (first, second) = (TemporaryTextures.Take(width, height), TemporaryTextures.Take(width, height));
        Blit.Draw(source, first);
        for (var round = 0; round < Math.Clamp(blurIterations, 0, 8); round++)
        {
            var far = blurSize * (round + 1) / ReferenceHeight;
            blur.Set("_Offsets", new Vector4(0, far, 0, 0));
            Blit.Draw(first, second, blur);
            blur.Set("_Offsets", new Vector4(far * source.Height / source.Width, 0, 0, 0));
            Blit.Draw(second, first, blur);
        }

        Blit.Draw(first, destination);
        TemporaryTextures.GiveBack(first);
        TemporaryTextures.GiveBack(second);
    }
}
