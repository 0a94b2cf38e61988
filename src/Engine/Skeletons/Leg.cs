using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// Thigh and shin bend so that the foot stands on another bone and lies as that does: movements say where feet go, and the feet stay there
/// whatever the hips do. Limbs hang down from their joints, and knees point forward.
/// </summary>
sealed record Leg(int Thigh, int Shin, int Foot, int Step)
{
    const float Degrees = 180 / MathF.PI;

    /// <param name="step">The step's place against the thigh's parent.</param>
    public void Bend(Span<BonePose> pose, in Matrix3x2 step)
    {
        var way = (step.Translation / SkeletonData.UnitsPerPixel) - new Vector2(pose[Thigh].X, pose[Thigh].Y);
        var (upper, lower, distance) = (-pose[Shin].Y, -pose[Foot].Y, Math.Max(way.Length(), 0.01f));
        var hip = MathF.Atan2(way.X, -way.Y) + AngleBetween(upper, distance, lower);
        var knee = AngleBetween(upper, lower, distance) - MathF.PI;
        pose[Thigh].Angle = hip * Degrees;
        pose[Shin].Angle = knee * Degrees;
        pose[Foot].Angle = (MathF.Atan2(step.M12, step.M11) - hip - knee) * Degrees;
    }

    /// <summary>In a triangle. Sides that cannot meet lie straight.</summary>
    static float AngleBetween(float one, float other, float opposite) =>
        MathF.Acos(Math.Clamp(((one * one) + (other * other) - (opposite * opposite)) / (2 * one * other), -1, 1));
}
