using System.Buffers.Binary;

namespace Veltrane.Model;

/// <summary>The draws that both random facades share.</summary>
static class RandomDraw
{
    const double TwoToThe63 = 9223372036854775808.0;

    public static float Float(Random random, float min, float max) => min + (max - min) * (float)random.NextDouble();

    public static long Long(Random random) => (long)(random.NextDouble() * TwoToThe63);

    public static long Long(Random random, long min, long max)
    {
        Span<byte> bytes = stackalloc byte[sizeof(long)];
        random.NextBytes(bytes);
        return min + BinaryPrimitives.ReadInt64LittleEndian(bytes) % (max - min);
    }
}
