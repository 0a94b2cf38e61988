using System.Buffers.Binary;
using System.Text;

namespace Veltrane.Model;

/// <summary>Reads little-endian values from an array or from the segments of a buffer.</summary>
public sealed class ByteReader : IDisposable
{
    const int MostBytes32 = 5;
    const int MostBytes64 = 10;

    ZeroCopyInputStream? stream;
    byte[] data = [];
    byte[]? splitValue;
    int position;
    int end;

    internal ByteReader() { }

    public ByteReader(byte[] bytes) => Open(bytes, bytes.Length);

    public ByteReader(ZeroCopyInputStream stream) => Open(stream);

    /// <summary>Bytes not yet read.</summary>
    public int Remaining => end - position + (stream?.BytesLeft ?? 0);

    /// <summary>Bytes read since the start of the stream, or of the array.</summary>
    public int Position => stream == null ? position : (int)stream.Position - (end - position);

    internal void Open(byte[] bytes, int length)
    {
        stream = null;
        data = bytes;
        position = 0;
        end = length;
    }

    internal void Open(ZeroCopyInputStream source)
    {
        stream = source;
        position = end = 0;
    }

    internal void Seek(int offset)
    {
        stream!.Seek(offset, SeekOrigin.Begin);
        position = end = 0;
    }

    public byte ReadByte()
    {
        if (position == end)
        {
            NextSegment();
        }

        return data[position++];
    }

    // PERF: most numbers take one byte, and this much is inlined everywhere.
    public uint ReadVarint32()
    {
        if (position < end && data[position] is var first and < 0x80)
        {
            position++;
            return first;
        }

        return (uint)ReadLongVarint(MostBytes32);
    }

    public ulong ReadVarint64()
    {
        if (position < end && data[position] is var first and < 0x80)
        {
            position++;
            return first;
        }

        return ReadLongVarint(MostBytes64);
    }

    public int ReadInt32() => BinaryPrimitives.ReadInt32LittleEndian(Take(sizeof(int)));

    public long ReadInt64() => BinaryPrimitives.ReadInt64LittleEndian(Take(sizeof(long)));

    public void ReadBytes(Span<byte> target)
    {
        Require(target.Length);
        while (!target.IsEmpty)
        {
            if (position == end)
            {
                NextSegment();
            }

            var count = Math.Min(end - position, target.Length);
            data.AsSpan(position, count).CopyTo(target);
            position += count;
            target = target[count..];
        }
    }

    /// <summary>Fails when fewer bytes are left, so that a false length cannot make anybody allocate.</summary>
    public void Require(int count)
    {
        if (count < 0)
        {
            throw new InvalidDataException($"[PacketReader] negative length {count}");
        }

        if (count > end - position && count > Remaining)
        {
            throw new EndOfStreamException();
        }
    }

    internal string ReadUtf8(int byteCount)
    {
        Require(byteCount);
        if (byteCount <= end - position)
        {
            position += byteCount;
            return Encoding.UTF8.GetString(data, position - byteCount, byteCount);
        }

        var bytes = new byte[byteCount];
        ReadBytes(bytes);
        return Encoding.UTF8.GetString(bytes);
    }

    public void Dispose() => stream?.Dispose();

    ulong ReadLongVarint(int mostBytes)
    {
        var value = 0ul;
        var bytes = data.AsSpan(position, Math.Min(mostBytes, end - position));
        for (var i = 0; i < bytes.Length; i++)
        {
            value |= (bytes[i] & 0x7Ful) << (i * 7);
            if (bytes[i] < 0x80)
            {
                position += i + 1;
                return value;
            }
        }

        position += bytes.Length;
        return ReadVarintRest(value, bytes.Length * 7, mostBytes);
    }

    /// <summary>The number goes on in the next segment, or never ends.</summary>
    ulong ReadVarintRest(ulong value, int shift, int mostBytes)
    {
        for (; shift < mostBytes * 7; shift += 7)
        {
            var group = ReadByte();
            value |= (group & 0x7Ful) << shift;
            if (group < 0x80)
            {
                return value;
            }
        }

        throw new InvalidDataException($"[PacketReader] Malformed Varint{(mostBytes == MostBytes32 ? 32 : 64)}");
    }

    ReadOnlySpan<byte> Take(int count)
    {
        if (end - position < count)
        {
            return TakeSplit(count);
        }

        position += count;
        return data.AsSpan(position - count, count);
    }

    ReadOnlySpan<byte> TakeSplit(int count)
    {
        splitValue ??= new byte[sizeof(long)];
        ReadBytes(splitValue.AsSpan(0, count));
        return splitValue;
    }

    void NextSegment()
    {
        if (stream == null || !stream.TryTakeRest(out data, out position, out end))
        {
            throw new EndOfStreamException();
        }
    }
}
