namespace Veltrane.Client;

/// <summary>Shows as many of its children, in the order of their names, as a curve from 0 to 1 says.</summary>
public sealed class ZVC_FXM_PEAK_LEVEL_METER : ZVC_FXM_EVALUATER
{
    int oldLevel;

    public Curve Curve = Zero;
    public List<SceneObject> Targets = [];

    public override void Init()
    {
        (Targets, init) = (NamedRow.Of(Object, Targets), true);
        NamedRow.ShowFirst(Targets, oldLevel = 0);
    }

    protected override void OnExecute(bool _render)
    {
        var level = _render ? (int)(Targets.Count * Math.Clamp(Evaluate(Curve), 0, 1)) : 0;
        if (level != oldLevel || !_render)
        {
            NamedRow.ShowFirst(Targets, oldLevel = level);
        }
    }
}
