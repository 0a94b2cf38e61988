/*
 * Redraws the camera's picture through one material in a single blit, later than effects of lower
 * Order.
 */
namespace Veltrane.Engine;

/// <summary>The colours of an old photograph.</summary>
public sealed class Sepia : ImageEffect
{
    readonly Material sepia = new("sepia");

    public override int Order => 50;

    public override void OnRenderImage(RenderTexture source, RenderTexture destination) => Blit.Draw(source, destination, sepia);
}
