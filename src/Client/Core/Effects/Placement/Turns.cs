using System.Numerics;

namespace Veltrane.Client;

/// <summary>Rotations from directions and degrees.</summary>
static class Turns
{
    public static Quaternion AroundZ(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(degrees));

    public static Quaternion Of(Vector3 degrees) => Quaternion.CreateFromRotationMatrix(Angles.ToMatrix(degrees));

    /// <summary>Degrees from the x axis, in the plane of the screen.</summary>
    public static float AngleOf(Vector3 direction) => float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));

    /// <summary>The z axis along the direction, and y as nearly up as can be. A level one neither looks up nor down.</summary>
    public static Quaternion Looking(Vector3 direction, bool level = false)
    {
        var pitch = level ? 0 : -MathF.Atan2(direction.Y, new Vector2(direction.X, direction.Z).Length());
        return Quaternion.CreateFromYawPitchRoll(MathF.Atan2(direction.X, direction.Z), pitch, 0);
    }

    public static Vector3 Normalized(Vector3 vector) => vector == Vector3.Zero ? vector : Vector3.Normalize(vector);
}
