namespace Veltrane.Model;

/// <summary>A byte sequence made of pooled segments, which move from owner to owner instead of being copied.</summary>
public sealed partial class ZeroCopyBuffer : ISegmentSink
{
    readonly Queue<TailBuffer> tailBuffers = new();
    TailBuffer? last;

    public int SegmentCount => tailBuffers.Count;

    TailBuffer? ISegmentSink.Last => last;

    public int CalcTotalSize()
    {
        var total = 0;
        foreach (var segment in tailBuffers)
            total += segment.size;

        return total;
    }

    public void Write(byte[] bytes, int offset, int count) => Write(bytes.AsSpan(offset, count));

    internal void Write(ReadOnlySpan<byte> bytes)
    {
        while (!bytes.IsEmpty)
        {
            var segment = last is { IsFull: false } ? last : AddSegment();
            bytes = bytes[segment.AddData(bytes)..];
        }
    }

    public ByteWriter GetWriter() => new(this);

    public ByteReader GetReader() => new(GetView());

    /// <summary>The segments in order; the buffer keeps them.</summary>
    public TailBuffer[] GetView() => tailBuffers.ToArray();

    /// <summary>The segments in order; they belong to the caller now and the buffer is empty.</summary>
    public TailBuffer[] Move()
    {
        var segments = tailBuffers.ToArray();
        tailBuffers.Clear();
        last = null;
        return segments;
    }

    public TailBuffer Peek() => tailBuffers.Peek();

    public void PopHeadSegment()
    {
        tailBuffers.Dequeue().ToRecycleBin();
        if (tailBuffers.Count == 0)
            last = null;
    }

    /// <summary>Disposing the guard returns all segments to the pool.</summary>
    public Cleaner Hold() => new(this);

    TailBuffer ISegmentSink.AddSegment() => AddSegment();

    TailBuffer AddSegment()
    {
        last = TailBuffer.Create();
        tailBuffers.Enqueue(last);
        return last;
    }

    public readonly struct Cleaner(ZeroCopyBuffer buffer) : IDisposable
    {
        public void Dispose()
        {
            while (buffer.SegmentCount > 0)
                buffer.PopHeadSegment();
        }
    }
}
