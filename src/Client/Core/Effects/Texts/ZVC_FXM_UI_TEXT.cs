namespace Veltrane.Client;

/// <summary>Shows and colours labels during its time.</summary>
public sealed class ZVC_FXM_UI_TEXT : ColorModule
{
    Label[] targets = [];

    /// <summary>None: the one on the own object.</summary>
    public Label? Target;
    public Label?[] Targets = [];
    public float AlphaMultiplier = 1;

    /// <summary>The alpha over time.</summary>
    public Curve Curve = One;

    public override void Init()
    {
        targets = Choose(UseMultiTargets, Target ??= GetComponent<Label>(), Targets);
        init = targets.Length > 0 || Refuse("Text(UI) not found -> " + Name);
    }

    /// <summary>Texts look the same in every run.</summary>
    public override void SetRandomValue(bool _resimulate) { }

    protected override void OnExecute(bool _render)
    {
        var color = SetOutputColor(SourceColor);
        foreach (var target in targets)
        {
            (target.Color, target.Enabled) = (color, _render);
        }
    }

    Color SetOutputColor(Color _in) => _in.WithAlpha(_in.A * AlphaMultiplier * (UseAlphaCurve ? Evaluate(Curve) : 1));
}
