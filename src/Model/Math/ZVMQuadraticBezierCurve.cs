/*
 * Evaluates a curve from P0 to P2 that is pulled towards P1; the instance method passes its
 * current points to the static one.
 */
namespace Veltrane.Model;

public sealed class ZVMQuadraticBezierCurve(ZVMVector3 p0 = default, ZVMVector3 p1 = default, ZVMVector3 p2 = default) : IBezierCurve
{
    public ZVMVector3 P0 = p0;
    public ZVMVector3 P1 = p1;
    public ZVMVector3 P2 = p2;

    public static ZVMVector3 GetPosition(float t, ZVMVector3 p0, ZVMVector3 p1, ZVMVector3 p2)
    {
        var u = 1 - t;
        // At t = 0.5 the weights are 0.25, 0.5 and 0.25.
        return u * u * p0 + (t + t) * u * p1 + t * t * p2;
    }

    public ZVMVector3 GetPosition(float t) => GetPosition(t, P0, P1, P2);
}
