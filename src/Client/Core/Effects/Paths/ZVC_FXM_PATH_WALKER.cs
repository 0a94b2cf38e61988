namespace Veltrane.Client;

/// <summary>Moves an object along a path.</summary>
public sealed class ZVC_FXM_PATH_WALKER : ZVC_FXM_EVALUATER
{
    public ZVC_FX_PATH? Path;

    /// <summary>With <see cref="ZVC_FXM_EVALUATER.RandomValue"/> each run takes one of these.</summary>
    public ZVC_FX_PATH[] Paths = [];

    /// <summary>None: the own object.</summary>
    public SceneObject? Target;
    public ForwardMode ForwardSync;

    /// <summary>The place on the path, 0 to 1, over time.</summary>
    public Curve Curve = Rising;

    public override void Init()
    {
        Target ??= Object;
        init = Path != null;
        if (!init)
        {
            Log.Error("NULL Exception! (ZVC_FX_PATH) -> " + Name, this);
        }
    }

    public override void SetRandomValue(bool _resimulate)
    {
        if (_resimulate && RandomValue && Paths.Length > 0)
        {
            Path = Paths[Random.Shared.Next(Paths.Length)];
        }
    }

    protected override void OnExecute(bool _render)
    {
        if (Path == null)
        {
            return;
        }

        var t = Evaluate(Curve);
        Target!.Position = Path.GetPoint(t);
        if (ForwardSync != ForwardMode.Off)
        {
            var ahead = Path.GetDirection(t);
            Target.Rotation = ForwardSync == ForwardMode.Forward3D ? Turns.Looking(ahead) : Turns.AroundZ(Turns.AngleOf(ahead));
        }
    }
}
