namespace Veltrane.Model;

/// <summary>
/// The bytes that wait for the socket: a head that goes out in one piece, and after it the segments of whole messages,
/// which move up when they fit.
/// </summary>
public sealed class SendBuffer : ISegmentSink
{
    readonly TailBuffer headBuffer = new();
    SegmentList tailBuffers;

    public byte[] Data => headBuffer.data;

    public int HeadOffset => headBuffer.size;

    public bool HasData => headBuffer.size > 0 || tailBuffers.Count > 0;

    public int TailCount => tailBuffers.Count;

    public int HeadReservedSize => TailBuffer.BufferSize - headBuffer.size;

    TailBuffer ISegmentSink.Last => tailBuffers.Last ?? headBuffer;

    public int CalcTotalSize() => headBuffer.size + tailBuffers.TotalSize;

    /// <summary>Its bytes never go into the head while segments wait behind it.</summary>
    public ByteWriter GetWriter() => new(this);

    public void Write(byte[] bytes, int offset, int count)
    {
        using var writer = GetWriter();
        writer.WriteBytes(bytes.AsSpan(offset, count));
    }

    /// <summary>Takes the buffer's segments over without copying them.</summary>
    public void Absorb(ZeroCopyBuffer buffer)
    {
        var segments = buffer.Move();
        tailBuffers.Absorb(ref segments);
        TryConsumeTailBuffers();
    }

    /// <summary>Drops what has been sent from the head.</summary>
    public void Consume(int size)
    {
        if (size > headBuffer.size)
        {
            throw new ArgumentException($"this.offset:{headBuffer.size} size:{size}");
        }

        headBuffer.Used[size..].CopyTo(headBuffer.data);
        headBuffer.size -= size;
        TryConsumeTailBuffers();
    }

    public void TryConsumeTailBuffers()
    {
        while (tailBuffers.First is { } segment && segment.size <= HeadReservedSize)
        {
            headBuffer.AddData(segment.Used);
            tailBuffers.RecycleFirst();
        }
    }

    /// <summary>All waiting bytes in one array; nothing waits any more.</summary>
    public byte[] Flush()
    {
        var bytes = new byte[CalcTotalSize()];
        headBuffer.Used.CopyTo(bytes);
        var offset = headBuffer.size;
        for (var segment = tailBuffers.First; segment != null; segment = segment.next)
        {
            segment.Used.CopyTo(bytes.AsSpan(offset));
            offset += segment.size;
        }

        Clear();
        return bytes;
    }

    public void Clear()
    {
        headBuffer.size = 0;
        tailBuffers.RecycleAll();
    }

    TailBuffer ISegmentSink.AddSegment() => tailBuffers.Add(TailBuffer.Create());
}
