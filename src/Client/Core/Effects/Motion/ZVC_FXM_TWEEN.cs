using System.Numerics;

namespace Veltrane.Client;

/// <summary>Moves an object from one place of the world to another.</summary>
public sealed class ZVC_FXM_TWEEN : ZVC_FXM_EVALUATER
{
    /// <summary>None: the own object.</summary>
    public SceneObject? Target;
    public ZVC_FX_TWEEN.Ease Ease;

    /// <summary>Where From and To are set, their places at the start of a run replace the points below.</summary>
    public SceneObject? From;
    public SceneObject? To;
    public Vector3 FromPoint;
    public Vector3 ToPoint;

    public override void Init()
    {
        Target ??= Object;
        init = Target != null;
    }

    protected override void OnStart() =>
        (FromPoint, ToPoint) = (From != null ? From.Position : FromPoint, To != null ? To.Position : ToPoint);

    protected override void OnExecute(bool _render)
    {
        if (IsStarted || IsCompleted)
        {
            Target!.Position = ZVC_FX_TWEEN.Equations.ChangeVector(playbackTime, FromPoint, ToPoint - FromPoint, Duration, Ease);
        }
    }
}
