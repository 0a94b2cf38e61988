using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A half line; the direction has length 1.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    /// <summary>The point on a plane, given by one of its points and its normal of any length; null where the ray runs beside or away.</summary>
    public Vector3? Hit(Vector3 point, Vector3 normal)
    {
        var slope = Vector3.Dot(Direction, normal);
        if (MathF.Abs(slope) < 1e-7f * normal.Length())
        {
            return null;
        }

        var distance = Vector3.Dot(point - Origin, normal) / slope;
        // The camera's near plane may lie on the plane itself.
        return distance < -0.01f ? null : Origin + (Direction * distance);
    }
}
