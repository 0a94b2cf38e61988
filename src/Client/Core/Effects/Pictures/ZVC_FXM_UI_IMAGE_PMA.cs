namespace Veltrane.Client;

/// <summary>Colours images as paint, as light or as anything between; see <see cref="ZVC_FXM_SPRITE_PMA"/>.</summary>
public sealed class ZVC_FXM_UI_IMAGE_PMA : ZVC_FXM_UI_IMAGE
{
    public float ColorBoost = 0.5f;
    public bool UseBlendCurve;
    public float BlendFactor = 1;
    public Curve Blend = One;

    protected override Color SetOutputColor(Color _in) =>
        PremultipliedColor.Of(
            _in,
            UseAlphaCurve ? Evaluate(Curve) * AlphaMultiplier : 1,
            ColorBoost,
            BlendFactor * (UseBlendCurve ? Evaluate(Blend) : 1)
        );

    protected override void Paint(Image target, Color color) => PremultipliedColor.Paint(target, color);
}
