namespace Veltrane.Client;

/// <summary>Shows and colours sprites, as paint, as light or as anything between.</summary>
public sealed class ZVC_FXM_SPRITE_PMA : SpriteRendererModule
{
    /// <summary>0.5 is the colour as it is.</summary>
    public float ColorBoost = 0.5f;

    /// <summary>1 covers what lies behind, 0 only adds light to it.</summary>
    public float BlendFactor = 1;
    public bool UseBlendCurve;
    public Curve Blend = One;

    /// <summary>Counts only with the alpha curve.</summary>
    public float AlphaMultiplier = 1;

    protected override string MissingRendererWarning => "Sprite Renderer not found : ";

    protected override Color SetOutputColor(Color _in) =>
        PremultipliedColor.Of(
            _in,
            UseAlphaCurve ? Evaluate(Alpha) * AlphaMultiplier : 1,
            ColorBoost,
            BlendFactor * (UseBlendCurve ? Evaluate(Blend) : 1)
        );

    protected override void Paint(SpriteRenderer target, Color color) => PremultipliedColor.Paint(target, color);
}
