namespace Veltrane.Client;

/// <summary>Shows lines during its time, as wide as a curve says.</summary>
public sealed class ZVC_FXM_LINE_RENDERER : ZVC_FXM_EVALUATER
{
    LineRenderer[] targets = [];

    /// <summary>None: the one on the own object.</summary>
    public LineRenderer? Target;
    public LineRenderer?[] Targets = [];
    public bool UseMultiTargets;
    public float Width = 1;
    public Curve Curve = One;

    public override void Init()
    {
        targets = Choose(UseMultiTargets, Target ??= GetComponent<LineRenderer>(), Targets);
        init = targets.Length > 0 || Refuse((UseMultiTargets ? "Line Renderer(s) not found -> " : "Line Renderer not found -> ") + Name);
    }

    protected override void OnExecute(bool _render)
    {
        foreach (var target in targets)
        {
            (target.WidthMultiplier, target.Enabled) = (Evaluate(Curve) * Width, _render);
        }
    }
}
