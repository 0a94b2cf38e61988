using System.Numerics;

namespace Veltrane.Client;

/// <summary>Turns its object's x axis away from a target; with a roll of 180 degrees, towards it.</summary>
public sealed class ZVC_FX_LOOK_AT : Component
{
    bool executed;

    public SceneObject? Target;
    public float Roll;

    /// <summary>Only faces left or right.</summary>
    public bool IsVertical;

    /// <summary>At each activation, and in no frame.</summary>
    public bool AtOnEnable;
    public bool AtLateUpdate;

    /// <summary>Only in the first frame of each activation.</summary>
    public bool IsOneshot;
    public bool Smooth;
    public float SmoothFactor;

    public void Execute()
    {
        if (Target == null)
        {
            return;
        }

        var direction = Object.Position - Target.Position;
        var rotation = IsVertical
            ? Turns.Of(Vector3.UnitY * (Turns.AngleOf(direction with { Y = 0 }) - Roll))
            : Turns.AroundZ(Turns.AngleOf(direction) - Roll);
        Object.Rotation = Smooth ? Quaternion.Slerp(Object.Rotation, rotation, Math.Clamp(Time.Delta * SmoothFactor, 0, 1)) : rotation;
    }

    protected override void OnActivated()
    {
        executed = false;
        if (AtOnEnable)
        {
            Execute();
        }
    }

    protected override void OnFrame() => UpdateInternal(isDue: !AtLateUpdate);

    protected override void OnLateFrame() => UpdateInternal(isDue: AtLateUpdate);

    void UpdateInternal(bool isDue)
    {
        if (isDue && !AtOnEnable && !(IsOneshot && executed))
        {
            Execute();
            executed = true;
        }
    }
}
