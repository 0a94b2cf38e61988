using System.Buffers.Binary;
using System.Text;

namespace Veltrane.Model;

/// <summary>Reads little-endian values from an array or from the segments of a buffer.</summary>
public sealed class ByteReader : IDisposable
{
    readonly TailBuffer[] segments;
    int nextSegment;
    int laterBytes;

    byte[] data;
    int position;
    int end;

    public ByteReader(byte[] bytes)
    {
        segments = [];
        data = bytes;
        end = bytes.Length;
    }

    internal ByteReader(TailBuffer[] segments)
    {
        this.segments = segments;
        data = [];
        foreach (var segment in segments)
            laterBytes += segment.size;
    }

    /// <summary>Bytes not yet read.</summary>
    public int Remaining => end - position + laterBytes;

    public byte ReadByte()
    {
        if (position == end)
            NextSegment();

        return data[position++];
    }

    public uint ReadVarint32()
    {
        var value = 0u;
        for (var shift = 0; shift < 35; shift += 7)
        {
            var group = ReadByte();
            value |= (group & 0x7Fu) << shift;
            if (group < 0x80)
                return value;
        }

        throw new InvalidDataException("[PacketReader] Malformed Varint32");
    }

    public ulong ReadVarint64()
    {
        var value = 0ul;
        for (var shift = 0; shift < 70; shift += 7)
        {
            var group = ReadByte();
            value |= (group & 0x7Ful) << shift;
            if (group < 0x80)
                return value;
        }

        throw new InvalidDataException("[PacketReader] Malformed Varint64");
    }

    public int ReadInt32()
    {
        Span<byte> bytes = stackalloc byte[4];
        ReadBytes(bytes);
        return BinaryPrimitives.ReadInt32LittleEndian(bytes);
    }

    public long ReadInt64()
    {
        Span<byte> bytes = stackalloc byte[8];
        ReadBytes(bytes);
        return BinaryPrimitives.ReadInt64LittleEndian(bytes);
    }

    public void ReadBytes(Span<byte> target)
    {
        Require(target.Length);
        while (!target.IsEmpty)
        {
            if (position == end)
                NextSegment();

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
            throw new InvalidDataException($"negative length {count}");

        if (count > Remaining)
            throw new EndOfStreamException();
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

    public void Dispose()
    {
    }

    void NextSegment()
    {
        if (laterBytes == 0)
            throw new EndOfStreamException();

        do
        {
            data = segments[nextSegment].data;
            end = segments[nextSegment].size;
            nextSegment++;
        }
        while (end == 0);

        position = 0;
        laterBytes -= end;
    }
}
