using System.Numerics;

namespace Veltrane.Client;

/// <summary>Holds some of its object's angles in the world, however its parents turn.</summary>
public sealed class ZVC_FX_AXIS_HOLDER : Component
{
    PlaceWatch place;

    public Vector3 Rotation;
    public bool LockX;
    public bool LockY;
    public bool LockZ;

    public void HoldAxis()
    {
        var now = Angles.Of(Object.Rotation);
        Object.Rotation = Turns.Of(new Vector3(LockX ? Rotation.X : now.X, LockY ? Rotation.Y : now.Y, LockZ ? Rotation.Z : now.Z));
        place.Note(Object);
    }

    protected override void OnFrame()
    {
        if (place.HasChanged(Object))
        {
            HoldAxis();
        }
    }
}
