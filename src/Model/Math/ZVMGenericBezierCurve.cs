/*
 * Weights each point by a binomial factor and powers of t and 1 - t, then sums them. Without
 * points the loops do not run and the result is the default vector.
 */
namespace Veltrane.Model;

/// <summary>A curve of any number of points.</summary>
public sealed class ZVMGenericBezierCurve(params ZVMVector3[] points) : IBezierCurve
{
    public List<ZVMVector3> lstPoints = [.. points];

    public static ZVMVector3 GetPosition(float t, ZVMVector3[] points)
    {
        var n = points.Length - 1;
        var position = default(ZVMVector3);
        for (var i = 0; i <= n; i++)
        {
            position += points[i] * (Binomial(n, i) * (float)Math.Pow(1f - t, n - i) * (float)Math.Pow(t, i));
        }

        return position;
    }

    public static int Binomial(int n, int k)
    {
        var result = 1;
        for (var i = 1; i <= k; i++)
        {
            // Multiplying first keeps the division exact, as each step leaves a whole binomial:
            // for n = 4 and k = 2 the result goes 3, then 3 * 4 / 2 = 6.
            result = result * (n - k + i) / i;
        }

        return result;
    }

    /// <summary>
    /// Squares num once per bit of exp and multiplies in the set bits: 5 is 101 in binary, so num
    /// and its fourth power. An exponent of 0 gives 1 even for 0, which makes the curve meet its
    /// end points.
    /// </summary>
    public static float Pow(float num, int exp)
    {
        var result = 1f;
        for (; exp > 0; exp >>= 1, num *= num)
        {
            if ((exp & 1) != 0)
            {
                result *= num;
            }
        }

        return result;
    }

    public ZVMVector3 GetPosition(float t)
    {
        var n = lstPoints.Count - 1;
        var position = default(ZVMVector3);
        for (var i = 0; i <= n; i++)
        {
            position += lstPoints[i] * (Pow(1 - t, n - i) * Binomial(n, i) * Pow(t, i));
        }

        return position;
    }
}
