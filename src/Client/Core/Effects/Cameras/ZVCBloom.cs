namespace Veltrane.Client;

/// <summary>The bloom of the main camera, which <see cref="ZVCCamera"/> switches and tunes.</summary>
public sealed class ZVCBloom : Bloom
{
    public static bool CheckResources() => Shader.Exists("bloom_bright") && Shader.Exists("blur") && Shader.Exists("bloom_blend");

    public override void OnRenderImage(RenderTexture source, RenderTexture destination)
    {
        if (CheckResources())
        {
            base.OnRenderImage(source, destination);
        }
        else
        {
            Blit.Draw(source, destination);
        }
    }
}
