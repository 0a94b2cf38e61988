using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Turns given as degrees around x, y and z: z is applied first, then x, then y.</summary>
public static class Angles
{
    const float ToRadians = MathF.PI / 180;

    public static Matrix4x4 ToMatrix(Vector3 degrees) =>
        Matrix4x4.CreateRotationZ(degrees.Z * ToRadians)
        * Matrix4x4.CreateRotationX(degrees.X * ToRadians)
        * Matrix4x4.CreateRotationY(degrees.Y * ToRadians);

    public static Vector3 Of(Quaternion turn)
    {
        var m = Matrix4x4.CreateFromQuaternion(turn);
        // With row vectors m = Z * X * Y, so m32 = -sin(x).
        var x = MathF.Asin(Math.Clamp(-m.M32, -1, 1));
        float y,
            z;
        if (MathF.Abs(m.M32) < 0.99999f)
        {
            y = MathF.Atan2(m.M31, m.M33);
            z = MathF.Atan2(m.M12, m.M22);
        }
        else
        {
            y = MathF.Atan2(-m.M13, m.M11);
            z = 0;
        }

        return new Vector3(x, y, z) / ToRadians;
    }
}
