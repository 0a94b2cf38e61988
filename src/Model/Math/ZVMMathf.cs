namespace Veltrane.Model;

/// <summary>Angles in degrees, except where the name says radians. Sines are taken in double precision, as the server does.</summary>
public static class ZVMMathf
{
    public static float Sin(float degree) => SinRad(ZVMUtil.ZVMToRadian(degree));

    public static float Cos(float degree) => CosRad(ZVMUtil.ZVMToRadian(degree));

    public static float SinRad(float rad) => (float)Math.Sin(rad);

    public static float CosRad(float rad) => (float)Math.Cos(rad);

    /// <summary>Counter-clockwise, with y up.</summary>
    public static void RotateVector2(float x, float y, float degree, out float xOut, out float yOut)
    {
        var cos = Cos(degree);
        var sin = Sin(degree);
        xOut = cos * x - sin * y;
        yOut = sin * x + cos * y;
    }

    public static int Ceiling(float x) => (int)Math.Ceiling(x);

    // Not Math.Max: that one answers NaN for either argument.
    public static float Max(float a, float b) => a > b ? a : b;

    public static float Min(float a, float b) => a > b ? b : a;
}
