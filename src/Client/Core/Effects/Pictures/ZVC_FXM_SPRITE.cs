/*
 * Scales the source colour by Intensity and its alpha also by the optional curve: intensity 2 with
 * a curve value of 0.5 doubles the colour and keeps the alpha.
 */
namespace Veltrane.Client;

/// <summary>Shows and colours sprites.</summary>
public sealed class ZVC_FXM_SPRITE : SpriteRendererModule
{
    /// <summary>Multiplies all four channels.</summary>
    public float Intensity = 1;

    protected override string MissingRendererWarning => "Sprite Renderer not found : null renderer from ";

    protected override Color SetOutputColor(Color _in) =>
        _in * new Color(Intensity, Intensity, Intensity, Intensity * (UseAlphaCurve ? Evaluate(Alpha) : 1));
}
