namespace Veltrane.Client;

/// <summary>Shows labels of the world during its time, in the colours of a gradient. Empty ones stay hidden.</summary>
public sealed class ZVC_FXM_TMPRO : ZVC_FXM_EVALUATER
{
    static readonly Gradient White = new(Color.White);

    Label[] targets = [];

    /// <summary>None: the one on the own object.</summary>
    public Label? Target;
    public Label?[] Targets = [];
    public bool UseMultiTargets;
    public Gradient Gradient = White;
    public bool UseIntensity;

    /// <summary>Multiplies all four channels.</summary>
    public Curve Intensity = One;

    public override void Init()
    {
        targets = Choose(UseMultiTargets, Target ??= GetComponent<Label>(), Targets);
        init = targets.Length > 0 || Refuse("Label not found -> " + Name);
    }

    protected override void OnExecute(bool _render)
    {
        foreach (var target in targets)
        {
            SetTMPro(target, _render);
        }
    }

    void SetTMPro(Label _tmpro, bool _render)
    {
        _tmpro.Enabled = _render && _tmpro.Text.Length > 0;
        if (_tmpro.Text.Length > 0)
        {
            var factor = UseIntensity ? Evaluate(Intensity) : 1;
            _tmpro.Color = Evaluate(Gradient) * new Color(factor, factor, factor, factor);
        }
    }
}
