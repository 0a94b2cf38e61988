namespace Veltrane.Client;

/// <summary>The base of modules that colour what they show.</summary>
public abstract class ColorModule : ZVC_FXM_EVALUATER
{
    static readonly ColorSetting White = new();

    /// <summary>Chooses between the two ends of the colour setting for this run.</summary>
    protected float colorSeed = 0.5f;

    public bool UseMultiTargets;
    public ColorSetting MinMaxGradient = White;
    public bool UseAlphaCurve;

    protected Color SourceColor => MinMaxGradient.Evaluate(Progress, colorSeed);

    public override void SetRandomValue(bool _resimulate)
    {
        if (_resimulate && Enabled && init)
        {
            colorSeed = EffectWorld.Chance;
            DrawLook();
        }
    }

    /// <summary>Draws whatever else is random, once for each run.</summary>
    protected virtual void DrawLook() { }
}
