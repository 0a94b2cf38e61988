using System.Buffers;
using System.Buffers.Binary;
using System.Text;

namespace Veltrane.Model;

/// <summary>Appends little-endian values straight into the segments of a buffer.</summary>
public sealed class ByteWriter : IDisposable
{
    const int MostVarintBytes = 10;
    const int MostShortText = 21;
    const int MostBytesPerChar = 3;

    readonly ISegmentSink sink;
    TailBuffer segment;

    internal ByteWriter(ISegmentSink sink)
    {
        this.sink = sink;
        segment = sink.Last ?? TailBuffer.Full;
    }

    public void WriteByte(byte value)
    {
        var current = Room(1);
        current.data[current.size++] = value;
    }

    // PERF: most numbers take one byte, and this much is inlined everywhere.
    public void WriteVarint32(uint value)
    {
        if (value < 0x80)
        {
            WriteByte((byte)value);
        }
        else
        {
            WriteLongVarint(value);
        }
    }

    public void WriteVarint64(ulong value)
    {
        if (value < 0x80)
        {
            WriteByte((byte)value);
        }
        else
        {
            WriteLongVarint(value);
        }
    }

    public void WriteInt32(int value)
    {
        var current = Room(sizeof(int));
        BinaryPrimitives.WriteInt32LittleEndian(current.data.AsSpan(current.size), value);
        current.size += sizeof(int);
    }

    public void WriteInt64(long value)
    {
        var current = Room(sizeof(long));
        BinaryPrimitives.WriteInt64LittleEndian(current.data.AsSpan(current.size), value);
        current.size += sizeof(long);
    }

    public void WriteBytes(ReadOnlySpan<byte> bytes)
    {
        while (true)
        {
            bytes = bytes[segment.AddData(bytes)..];
            if (bytes.IsEmpty)
            {
                return;
            }

            NextSegment();
        }
    }

    /// <summary>Writes a text whose length surely fits into one byte, without measuring it first.</summary>
    internal bool TryWriteShortText(string text)
    {
        var current = segment;
        if (text.Length > MostShortText || TailBuffer.BufferSize - current.size <= MostShortText * MostBytesPerChar)
        {
            return false;
        }

        var length = Encoding.UTF8.GetBytes(text, current.data.AsSpan(current.size + 1));
        current.data[current.size] = (byte)ZigZag.Encode32(length);
        current.size += length + 1;
        return true;
    }

    /// <param name="byteCount">The UTF-8 length of the text.</param>
    internal void WriteUtf8(string text, int byteCount)
    {
        if (byteCount <= TailBuffer.BufferSize - segment.size)
        {
            segment.size += Encoding.UTF8.GetBytes(text, segment.data.AsSpan(segment.size));
            return;
        }

        var rented = ArrayPool<byte>.Shared.Rent(byteCount);
        WriteBytes(rented.AsSpan(0, Encoding.UTF8.GetBytes(text, rented)));
        ArrayPool<byte>.Shared.Return(rented);
    }

    public void Dispose() { }

    void WriteLongVarint(ulong value)
    {
        var current = Room(MostVarintBytes);
        var target = current.data.AsSpan(current.size, MostVarintBytes);
        var length = 0;
        for (; value > 0x7F; value >>= 7)
        {
            target[length++] = (byte)(value | 0x80);
        }

        target[length++] = (byte)value;
        current.size += length;
    }

    // Numbers are not split: one that has no room begins the next segment.
    TailBuffer Room(int bytes) => TailBuffer.BufferSize - segment.size >= bytes ? segment : NextSegment();

    TailBuffer NextSegment() => segment = sink.AddSegment();
}
