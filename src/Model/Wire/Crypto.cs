using System.Buffers.Binary;

namespace Veltrane.Model;

/// <summary>
/// The mask over small message bodies. It hides them from a casual look and protects nothing. Masking twice restores the bytes.
/// </summary>
public static class Crypto
{
    /// <summary>A setting that client and server share; both replace it before their first connection, or neither does.</summary>
    public static ulong[] MaskList { get; set; } = [0x6A09E667F3BCC908, 0xBB67AE8584CAA73B, 0x3C6EF372FE94F82B, 0xA54FF53A5F1D36F1];

    public static void Encrypt(byte[]? buffer, int size) => Encrypt(buffer, size, MaskList);

    public static void Encrypt(byte[]? buffer, int size, ref int maskIndex) => Encrypt(buffer, size, ref maskIndex, MaskList);

    public static void Encrypt(byte[]? buffer, int size, IReadOnlyList<ulong> maskList)
    {
        var maskIndex = 0;
        Encrypt(buffer, size, ref maskIndex, maskList);
    }

    static void Encrypt(byte[]? buffer, int size, ref int maskIndex, IReadOnlyList<ulong> maskList)
    {
        if (buffer == null || size <= 0)
        {
            return;
        }

        var rest = buffer.AsSpan(0, size);
        for (; rest.Length >= sizeof(ulong); rest = rest[sizeof(ulong)..])
        {
            BinaryPrimitives.WriteUInt64LittleEndian(rest, BinaryPrimitives.ReadUInt64LittleEndian(rest) ^ maskList[maskIndex]);
            maskIndex = (maskIndex + 1) % maskList.Count;
        }

        if (rest.IsEmpty)
        {
            return;
        }

        // The last few bytes all take the mask's lowest byte.
        var low = (byte)maskList[maskIndex];
        foreach (ref var value in rest)
        {
            value ^= low;
        }

        maskIndex = (maskIndex + 1) % maskList.Count;
    }
}
