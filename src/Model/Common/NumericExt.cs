using System.Buffers.Binary;

namespace Veltrane.Model;

/// <summary>Clamps that take inverted bounds, and little-endian access to byte arrays.</summary>
public static class NumericExt
{
    /// <summary>With inverted bounds the upper one holds.</summary>
    public static int Clamp(this int val, int min, int max) => Math.Min(Math.Max(val, min), max);

    public static long Clamp(this long val, long min, long max) => Math.Min(Math.Max(val, min), max);

    /// <summary>With inverted bounds the lower one holds for smaller values.</summary>
    public static T Clamp<T>(this T val, T min, T max)
        where T : IComparable<T> =>
        val.CompareTo(min) < 0 ? min
        : val.CompareTo(max) <= 0 ? val
        : max;

    public static ushort DirectToUint16(this byte[] buffer, int startIndex) =>
        BinaryPrimitives.ReadUInt16LittleEndian(Bytes(buffer, startIndex, sizeof(ushort)));

    public static uint DirectToUint32(this byte[] buffer, int startIndex) =>
        BinaryPrimitives.ReadUInt32LittleEndian(Bytes(buffer, startIndex, sizeof(uint)));

    public static ulong DirectToUint64(this byte[] buffer, int startIndex) =>
        BinaryPrimitives.ReadUInt64LittleEndian(Bytes(buffer, startIndex, sizeof(ulong)));

    public static void DirectWriteTo(this int data, byte[] buffer, int position) =>
        BinaryPrimitives.WriteInt32LittleEndian(Bytes(buffer, position, sizeof(int)), data);

    public static void DirectWriteTo(this long data, byte[] buffer, int position) =>
        BinaryPrimitives.WriteInt64LittleEndian(Bytes(buffer, position, sizeof(long)), data);

    public static void DirectWriteTo(this ulong data, byte[] buffer, int position) =>
        BinaryPrimitives.WriteUInt64LittleEndian(Bytes(buffer, position, sizeof(ulong)), data);

    static Span<byte> Bytes(byte[] buffer, int start, int size) =>
        start >= 0 && start <= buffer.Length - size ? buffer.AsSpan(start, size) : throw new IndexOutOfRangeException();
}
