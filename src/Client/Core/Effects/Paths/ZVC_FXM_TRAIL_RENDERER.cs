namespace Veltrane.Client;

/// <summary>Lets the trail of its object grow during its time, as wide as a curve says.</summary>
public sealed class ZVC_FXM_TRAIL_RENDERER : ZVC_FXM_EVALUATER
{
    TrailRenderer? rend;

    public float Width = 1;
    public Curve Curve = One;

    public override void Init() =>
        init = (rend ??= GetComponent<TrailRenderer>()) is not null || Refuse("Trail Renderer not found -> " + Name);

    protected override void OnExecute(bool _render) => (rend!.WidthMultiplier, rend.Emitting) = (Evaluate(Curve) * Width, _render);
}
