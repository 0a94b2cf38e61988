using System.Numerics;

namespace Veltrane.Engine;

public sealed partial class SceneObject
{
    public Quaternion LocalRotation
    {
        get => Quaternion.CreateFromRotationMatrix(Angles.ToMatrix(localAngles));
        set => LocalAngles = Angles.Of(value);
    }

    /// <summary>The turn against the world. Mirroring by a negative scale is no part of it.</summary>
    public Quaternion Rotation
    {
        get => parent is null ? LocalRotation : parent.Rotation * LocalRotation;
        set => LocalRotation = parent is null ? value : Quaternion.Inverse(parent.Rotation) * value;
    }

    /// <summary>The own x axis in the world.</summary>
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    /// <summary>The own z axis in the world.</summary>
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public void Rotate(Vector3 degrees, Space space = Space.Self)
    {
        if (space == Space.Self && degrees is { X: 0, Y: 0 })
        {
            // The turn around z comes first, so it simply adds up.
            LocalAngles = localAngles with
            {
                Z = (localAngles.Z + degrees.Z) % 360,
            };
            return;
        }

        var turn = Quaternion.CreateFromRotationMatrix(Angles.ToMatrix(degrees));
        Rotation = space == Space.Self ? Rotation * turn : turn * Rotation;
    }

    /// <summary>Moves by so many world units, whatever the scale is.</summary>
    public void Translate(Vector3 step, Space space = Space.Self) =>
        Position += space == Space.Self ? Vector3.Transform(step, Rotation) : step;
}
