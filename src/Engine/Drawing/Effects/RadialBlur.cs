namespace Veltrane.Engine;

/// <summary>
/// Blurs away from a point. The material's "_SampleDist" (0 to 0.1) is the strength, "_Center" the point on the screen, 0 to 1 with y
/// up.
/// </summary>
public sealed class RadialBlur : ImageEffect
{
    public Material Material { get; set; } = new("radial_blur");

    public override int Order => 10;

    public override void OnRenderImage(RenderTexture source, RenderTexture destination) => Blit.Draw(source, destination, Material);
}
