using System.Numerics;

namespace Veltrane.Client;

/// <summary>Cubic Bézier curves end to end, in the coordinates of its object. Each takes an equal share of the way from 0 to 1.</summary>
public sealed partial class ZVC_FX_PATH : Component
{
    /// <summary>A control point, then for each curve two handles and the next control point.</summary>
    public Vector3[] points = [Vector3.Zero, Vector3.Zero, Vector3.Zero, new(100, 0, 0)];

    public int ControlPointCount => points.Length;

    public int CurveCount => (points.Length - 1) / 3;

    public Vector3 GetPoint(float t, Space space = Space.World)
    {
        var local = Select(t, out var part) is [var p0, var p1, var p2, var p3] ? Bezier.GetPoint(p0, p1, p2, p3, part) : Vector3.Zero;
        return space == Space.World ? Object.ToWorld(local) : local;
    }

    public Vector3 GetVelocity(float t) =>
        Select(t, out var part) is [var p0, var p1, var p2, var p3]
            ? Object.ToWorld(Bezier.GetFirstDerivative(p0, p1, p2, p3, part)) - Object.Position
            : Vector3.Zero;

    /// <summary>Zero where the path stands still.</summary>
    public Vector3 GetDirection(float t) => Turns.Normalized(GetVelocity(t));

    public float GetTotalDistance()
    {
        var steps = CurveCount * ControlPointCount;
        return Enumerable.Range(0, steps).Sum(i => Vector3.Distance(GetPoint((float)i / steps), GetPoint((i + 1f) / steps)));
    }

    /// <summary>The four points of the curve at that place; none where the path has no curve.</summary>
    ReadOnlySpan<Vector3> Select(float t, out float part)
    {
        var along = Math.Clamp(t, 0, 1) * CurveCount;
        var curve = Math.Min((int)along, CurveCount - 1);
        part = along - curve;
        return curve < 0 ? [] : points.AsSpan(curve * 3, 4);
    }

    public static class Bezier
    {
        public static Vector3 GetPoint(Vector3 p0, Vector3 p1, Vector3 p2, float t)
        {
            t = Math.Clamp(t, 0, 1);
            return Vector3.Lerp(Vector3.Lerp(p0, p1, t), Vector3.Lerp(p1, p2, t), t);
        }

        public static Vector3 GetFirstDerivative(Vector3 p0, Vector3 p1, Vector3 p2, float t) => 2 * Vector3.Lerp(p1 - p0, p2 - p1, t);

        public static Vector3 GetPoint(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) =>
            Vector3.Lerp(GetPoint(p0, p1, p2, t), GetPoint(p1, p2, p3, t), Math.Clamp(t, 0, 1));

        public static Vector3 GetFirstDerivative(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) =>
            3 * GetPoint(p1 - p0, p2 - p1, p3 - p2, t);
    }
}
