using System.Buffers;
using System.Buffers.Binary;

namespace Veltrane.Model;

/// <summary>Appends little-endian values straight into the segments of a buffer.</summary>
public sealed class ByteWriter : IDisposable
{
    readonly ISegmentSink sink;
    TailBuffer segment;

    internal ByteWriter(ISegmentSink sink)
    {
        this.sink = sink;
        segment = sink.Last ?? TailBuffer.Full;
    }

    public void WriteByte(byte value)
    {
        var current = segment.size < TailBuffer.BufferSize ? segment : NextSegment();
        current.data[current.size++] = value;
    }

    public void WriteVarint32(uint value)
    {
        if (value < 0x80)
            WriteByte((byte)value);
        else
            WriteVarint64(value);
    }

    public void WriteVarint64(ulong value)
    {
        while (value > 0x7F)
        {
            WriteByte((byte)(value | 0x80));
            value >>= 7;
        }

        WriteByte((byte)value);
    }

    public void WriteInt32(int value)
    {
        Span<byte> bytes = stackalloc byte[4];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, value);
        WriteBytes(bytes);
    }

    public void WriteInt64(long value)
    {
        Span<byte> bytes = stackalloc byte[8];
        BinaryPrimitives.WriteInt64LittleEndian(bytes, value);
        WriteBytes(bytes);
    }

    public void WriteBytes(ReadOnlySpan<byte> bytes)
    {
        while (true)
        {
            bytes = bytes[segment.AddData(bytes)..];
            if (bytes.IsEmpty)
                return;

            NextSegment();
        }
    }

    /// <param name="byteCount">The UTF-8 length of the text.</param>
    internal void WriteUtf8(string text, int byteCount)
    {
        if (byteCount <= TailBuffer.BufferSize - segment.size)
        {
            segment.size += System.Text.Encoding.UTF8.GetBytes(text, segment.data.AsSpan(segment.size));
            return;
        }

        var rented = ArrayPool<byte>.Shared.Rent(byteCount);
        WriteBytes(rented.AsSpan(0, System.Text.Encoding.UTF8.GetBytes(text, rented)));
        ArrayPool<byte>.Shared.Return(rented);
    }

    public void Dispose()
    {
    }

    TailBuffer NextSegment() => segment = sink.AddSegment();
}
