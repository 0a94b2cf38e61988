/*
 * Evaluates a curve that starts at P0, ends at P3 and is pulled towards P1 and P2; the instance
 * method hands its current points to the static one.
 */
namespace Veltrane.Model;

public sealed class ZVMCubicBezierCurve(ZVMVector3 p0 = default, ZVMVector3 p1 = default, ZVMVector3 p2 = default, ZVMVector3 p3 = default)
    : IBezierCurve
{
    public ZVMVector3 P0 = p0;
    public ZVMVector3 P1 = p1;
    public ZVMVector3 P2 = p2;
    public ZVMVector3 P3 = p3;

    public static ZVMVector3 GetPosition(float t, ZVMVector3 p0, ZVMVector3 p1, ZVMVector3 p2, ZVMVector3 p3)
    {
        var u = 1 - t;
        // The weights add up to 1: at t = 0.5 they are 0.125, 0.375, 0.375 and 0.125.
        return u * u * u * p0 + 3 * u * u * t * p1 + 3 * u * t * t * p2 + t * t * t * p3;
    }

    public ZVMVector3 GetPosition(float t) => GetPosition(t, P0, P1, P2, P3);
}
