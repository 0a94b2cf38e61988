/*
 * Finds and checks the images in Init, then writes the current picture and after it the colour in
 * OnExecute. The inherited DrawLook draws the random picture of a run. Derived classes can change
 * the colour in SetOutputColor and how it is written in Paint, but not the sequence, because
 * OnExecute is sealed.
 */
namespace Veltrane.Client;

/// <summary>Colours images of a canvas during its time; otherwise they are clear.</summary>
public class ZVC_FXM_UI_IMAGE : SpriteSequenceModule
{
    Image[] targets = [];

    /// <summary>None: the one on the own object.</summary>
    public Image? Target;
    public Image?[] Targets = [];
    public float AlphaMultiplier = 1;

    /// <summary>The alpha over time.</summary>
    public Curve Curve = One;

    public override void Init()
    {
        Target = UseMultiTargets ? null : Target ?? GetComponent<Image>();
        init = Validate(UseMultiTargets, Target, Targets, ValidTarget);
        targets = Choose(UseMultiTargets, Target, Targets);
        base.Init();
    }

    /// <summary>
    /// Source alpha 0.8, multiplier 0.5 and a curve value of 0.5 give 0.2; without UseAlphaCurve
    /// the multiplier still counts, giving 0.4.
    /// </summary>
    protected virtual Color SetOutputColor(Color _in) => _in.WithAlpha(_in.A * AlphaMultiplier * (UseAlphaCurve ? Evaluate(Curve) : 1));

    protected virtual void Paint(Image target, Color color) => target.Color = color;

    protected sealed override void OnExecute(bool _render)
    {
        ExecuteCurrentSprite();
        ExecuteCurrentColor(_render);
    }

    void ExecuteCurrentSprite()
    {
        if (CurrentSprite is { } sprite)
        {
            foreach (var target in targets)
            {
                target.Sprite = sprite;
            }
        }
    }

    void ExecuteCurrentColor(bool _render)
    {
        var color = _render ? SetOutputColor(SourceColor) : Color.Clear;
        foreach (var target in targets)
        {
            // Enabled whatever _render is, so the clear colour alone does the hiding.
            target.Enabled = true;
            Paint(target, color);
        }
    }

    bool ValidTarget(Image? _t)
    {
        if (_t == null)
        {
            return Refuse("Image not found : null image from  -> " + EffectWorld.Whereabouts(this));
        }

        // Comes before the sprite check, so an image refused for its missing sprite stops catching
        // hits as well.
        _t.CatchesHits = false;
        return _t.Sprite is not null || Refuse("Image Sprite not found -> " + EffectWorld.Whereabouts(_t));
    }
}
