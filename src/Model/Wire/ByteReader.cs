using System.Buffers.Binary;
using System.Text;

namespace Veltrane.Model;

/// <summary>Reads little-endian values from an array or from the segments of a buffer.</summary>
public sealed class ByteReader : IDisposable
{
    ZeroCopyInputStream? stream;
    byte[] data = [];
    int position;
    int end;

    internal ByteReader()
    {
    }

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
            NextSegment();

        return data[position++];
    }

    public uint ReadVarint32()
    {
        var value = (uint)ReadByte();
        if (value < 0x80)
            return value;

        value &= 0x7F;
        for (var shift = 7; shift < 35; shift += 7)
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
        if (end - position < sizeof(int))
            return ReadSplitInt32();

        position += sizeof(int);
        return BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(position - sizeof(int)));
    }

    public long ReadInt64()
    {
        Span<byte> bytes = stackalloc byte[sizeof(long)];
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
            throw new InvalidDataException($"[PacketReader] negative length {count}");

        if (count > end - position && count > Remaining)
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

    public void Dispose() => stream?.Dispose();

    int ReadSplitInt32()
    {
        Span<byte> bytes = stackalloc byte[sizeof(int)];
        ReadBytes(bytes);
        return BinaryPrimitives.ReadInt32LittleEndian(bytes);
    }

    void NextSegment()
    {
        if (stream == null || !stream.TryTakeRest(out data, out position, out end))
            throw new EndOfStreamException();
    }
}
