/*
 * Packs bytes into a chain of separately compressed chunks and unpacks them again. Compress cuts
 * its input into blocks and gives them one by one to WriteChunk; the Decompress overloads end in
 * the one with a limit, which calls ReadChunk until the source is used up. The chain carries no
 * total and no end mark, so nothing else may follow the last chunk in a source. WriteChunk and
 * ReadChunk must keep the same order of fields.
 */
using System.Buffers;
using K4os.Compression.LZ4;

namespace Veltrane.Model;

/// <summary>
/// Whole blocks of bytes as a stream of LZ4 chunks: flags, plain length, compressed length and data, each number a varint.
/// Larger message bodies and replay files travel in this form.
/// </summary>
public static class Lz4Util
{
    /// <summary>
    /// Compress cuts at this size and ReadChunk refuses a larger plain length, so lowering it would
    /// make chunks written at the old size unreadable.
    /// </summary>
    public const int BlockSize = 0x100000;

    const int CompressedFlag = 1;
    const int PassesShift = 2;

    public static byte[] Compress(byte[] bytes)
    {
        var buffer = new ZeroCopyBuffer();
        using var held = buffer.Hold();
        // An input of 2,500,000 bytes gives chunks of 1,048,576, 1,048,576 and 402,848 bytes; an
        // empty one gives no chunk and an empty result.
        for (var offset = 0; offset < bytes.Length; offset += BlockSize)
        {
            WriteChunk(buffer, bytes.AsSpan(offset, Math.Min(BlockSize, bytes.Length - offset)));
        }

        // Offset counts the bytes in use in a segment, so the unused rest of its array is left
        // out. The copy is complete before the hold ends.
        return [.. buffer.GetView().SelectMany(segment => segment.Data.Take(segment.Offset))];
    }

    public static ZeroCopyBuffer Decompress(byte[] bytes) => Decompress(new ByteReader(bytes));

    public static ZeroCopyBuffer Decompress(Stream stream)
    {
        var packed = new ZeroCopyBuffer();
        using var held = packed.Hold();
        stream.CopyTo(packed.GetOutputStream(), TailBuffer.BufferSize);
        using var reader = packed.GetReader();
        return Decompress(reader);
    }

    /// <param name="limit">More plain bytes than these are refused, since a few bytes can unfold into very many.</param>
    internal static void Decompress(ByteReader source, ZeroCopyBuffer target, int limit)
    {
        // The total is a long because it may pass int.MaxValue by up to one block before it is
        // compared with the limit.
        for (var total = 0L; source.Remaining > 0; )
        {
            total += ReadChunk(source, target);
            if (total > limit)
            {
                throw new InvalidDataException($"[Lz4Util] more than {limit} bytes");
            }
        }
    }

    static ZeroCopyBuffer Decompress(ByteReader source)
    {
        var buffer = new ZeroCopyBuffer();
        try
        {
            Decompress(source, buffer, int.MaxValue);
            return buffer;
        }
        catch
        {
            buffer.Hold().Dispose();
            throw;
        }
    }

    internal static void WriteChunk(ZeroCopyBuffer target, ReadOnlySpan<byte> plain)
    {
        var packed = ArrayPool<byte>.Shared.Rent(LZ4Codec.MaximumOutputSize(plain.Length));
        try
        {
            var length = LZ4Codec.Encode(plain, packed);
            // Data that does not shrink is stored plain, without a compressed length. A block of
            // 1,000 bytes packed to 300 takes 1 + 2 + 2 + 300 = 305 bytes; stored plain it takes 1
            // + 2 + 1,000 = 1,003.
            var isSmaller = length > 0 && length < plain.Length;
            using var writer = target.GetWriter();
            writer.WriteVarint32(isSmaller ? CompressedFlag : 0u);
            writer.WriteVarint32((uint)plain.Length);
            if (isSmaller)
            {
                writer.WriteVarint32((uint)length);
            }

            writer.WriteBytes(isSmaller ? packed.AsSpan(0, length) : plain);
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(packed);
        }
    }

    static int ReadChunk(ByteReader source, ZeroCopyBuffer target)
    {
        var flags = source.ReadVarint32();
        var plainLength = (int)source.ReadVarint32();
        var isCompressed = (flags & CompressedFlag) != 0;
        var length = isCompressed ? (int)source.ReadVarint32() : plainLength;
        // A plain length above int.MaxValue turns negative in the cast and is refused here
        // together with 0.
        if (flags >> PassesShift != 0 || plainLength is < 1 or > BlockSize || length > plainLength)
        {
            throw new InvalidDataException($"[Lz4Util] invalid chunk. flags:{flags} plain:{plainLength} compressed:{length}");
        }

        source.Require(length);
        var data = ArrayPool<byte>.Shared.Rent(length);
        var plain = ArrayPool<byte>.Shared.Rent(plainLength);
        try
        {
            source.ReadBytes(data.AsSpan(0, length));
            // Rented arrays may be longer than asked for, so both are cut to size, and decoding
            // must fill exactly the promised length.
            if (isCompressed && LZ4Codec.Decode(data.AsSpan(0, length), plain.AsSpan(0, plainLength)) != plainLength)
            {
                throw new InvalidDataException("[Lz4Util] damaged chunk");
            }

            target.Write((isCompressed ? plain : data).AsSpan(0, plainLength));
            return plainLength;
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(plain);
            ArrayPool<byte>.Shared.Return(data);
        }
    }
}
