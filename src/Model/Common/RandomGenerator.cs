namespace Veltrane.Model;

/// <summary>Random draws for lotteries, rewards and shops, from a generator of the calling thread's own.</summary>
public static class RandomGenerator
{
    /// <summary>From min, inclusive, to max, exclusive; min when both are equal.</summary>
    public static int Range(int min, int max) => PerThreadRandom.Instance.Next(min, max);

    public static float Range(float min, float max) =>
        min > max
            ? throw new ArgumentException($"[RandomGenerator] min:{min} max:{max}")
            : RandomDraw.Float(PerThreadRandom.Instance, min, max);

    public static int ArrayIndex(int count) => PerThreadRandom.Instance.Next(count);

    public static int Next(int maxValue) => PerThreadRandom.Instance.Next(maxValue);

    public static long LongRandom() => RandomDraw.Long(PerThreadRandom.Instance);

    /// <summary>Strictly between min - (max - min) and max: it may fall below min.</summary>
    public static long LongRandom(long min, long max) => RandomDraw.Long(PerThreadRandom.Instance, min, max);

    public static class PerThreadRandom
    {
        [ThreadStatic]
        static Random? random;

        /// <summary>Set it to draw a known sequence on this thread.</summary>
        public static Random Instance
        {
            get => random ??= new Random();
            set => random = value;
        }
    }
}
