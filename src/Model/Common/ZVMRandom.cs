namespace Veltrane.Model;

/// <summary>Random draws for battles, characters and scenes.</summary>
public static class ZVMRandom
{
    /// <summary>From min, inclusive, to max, exclusive; min when both are equal.</summary>
    public static int Range(int min, int max) => PerThreadRandom.Instance.Next(min, max);

    public static float Range(float min, float max)
    {
        if (min > max)
        {
            Log.Error($"ZVMRandom min({min}) > max({max})");
        }

        return RandomDraw.Float(PerThreadRandom.Instance, min, max);
    }

    public static int RandomInt() => PerThreadRandom.Instance.Next();

    public static long LongRandom() => RandomDraw.Long(PerThreadRandom.Instance);

    /// <summary>Strictly between min - (max - min) and max: it may fall below min.</summary>
    public static long LongRandom(long min, long max) => RandomDraw.Long(PerThreadRandom.Instance, min, max);
}
