using System.Buffers.Binary;

namespace Veltrane.Model;

/// <summary>
/// The cipher of table files and log files, in place. It hides content from a casual look and protects nothing:
/// the masks are the same in every copy of the program.
/// </summary>
public static class Crypto2
{
    const int BlockSize = sizeof(ulong);

    static readonly ulong[] Masks =
    [
        0x9D1C62F04BA7E835,
        0x27E5B80F6C31D49A,
        0xF3086AD95E72C1B4,
        0x51CB9E3720FD8466,
        0x8A64F71DC3095BE2,
        0x3EB0254E9786DAF1,
        0xC47F13A862EB0D59,
        0x6D92D8C5F4103EA7,
        0x15AE4B7C89D3F260,
        0xE8703F9641BC5A0D,
        0x72D50CE1BA984F37,
        0xAB29971654EF63C8,
        0x04F6EA8D3D27B17B,
    ];

    public static void Encrypt(byte[] buffer, int size) => Apply(buffer.AsSpan(0, size));

    public static void Encrypt(byte[] buffer, int offset, int size) => Apply(buffer.AsSpan(offset, size));

    public static void Decrypt(byte[] buffer, int size) => Apply(buffer.AsSpan(0, size));

    public static void Decrypt(byte[] buffer, int offset, int size) => Apply(buffer.AsSpan(offset, size));

    // Masking twice gives back the original, so one routine serves both ways.
    static void Apply(Span<byte> bytes)
    {
        var mask = 0;
        for (; bytes.Length >= BlockSize; bytes = bytes[BlockSize..])
        {
            BinaryPrimitives.WriteUInt64LittleEndian(bytes, BinaryPrimitives.ReadUInt64LittleEndian(bytes) ^ Masks[mask]);
            mask = mask + 1 == Masks.Length ? 0 : mask + 1;
        }

        for (var i = 0; i < bytes.Length; i++)
        {
            bytes[i] ^= (byte)(Masks[mask] >> (i * 8));
        }
    }
}
