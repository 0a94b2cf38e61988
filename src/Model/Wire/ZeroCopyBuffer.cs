namespace Veltrane.Model;

/// <summary>
/// A byte sequence made of pooled segments, which move from owner to owner instead of being copied.
/// One thread at a time.
/// </summary>
public sealed partial class ZeroCopyBuffer : ISegmentSink
{
    SegmentList tailBuffers;

    public int SegmentCount => tailBuffers.Count;

    TailBuffer? ISegmentSink.Last => tailBuffers.Last;

    internal TailBuffer? First => tailBuffers.First;

    public int CalcTotalSize() => tailBuffers.TotalSize;

    public void Write(byte[] bytes, int offset, int count) => Write(bytes.AsSpan(offset, count));

    public void Write(ReadOnlySpan<byte> bytes)
    {
        while (!bytes.IsEmpty)
        {
            var segment = tailBuffers.Last is { IsFull: false } last ? last : tailBuffers.Add(TailBuffer.Create());
            bytes = bytes[segment.AddData(bytes)..];
        }
    }

    public ByteWriter GetWriter() => new(this);

    public ByteReader GetReader() => new(new ZeroCopyInputStream(this));

    public Stream GetOutputStream() => new ZeroCopyOutputStream(this);

    /// <summary>The segments in order; the buffer keeps them.</summary>
    public TailBuffer[] GetView()
    {
        var view = new TailBuffer[SegmentCount];
        var segment = First;
        for (var i = 0; i < view.Length; i++, segment = segment!.next)
        {
            view[i] = segment!;
        }

        return view;
    }

    /// <summary>The segments belong to the caller now, and the buffer is empty.</summary>
    internal SegmentList Move()
    {
        var segments = tailBuffers;
        tailBuffers = default;
        return segments;
    }

    public TailBuffer Peek() => First ?? throw new InvalidOperationException("the buffer is empty");

    public void PopHeadSegment() => tailBuffers.RecycleFirst();

    /// <summary>Disposing the guard returns all segments to the pool.</summary>
    public Cleaner Hold() => new(this);

    public string ToBase64() =>
        SegmentCount <= 1
            ? Convert.ToBase64String(First == null ? [] : First.Used)
            : throw new InvalidOperationException($"[ZeroCopyBuffer] ToBase64 only support single tail. #tail:{SegmentCount}");

    TailBuffer ISegmentSink.AddSegment() => tailBuffers.Add(TailBuffer.Create());

    public readonly struct Cleaner(ZeroCopyBuffer buffer) : IDisposable
    {
        public void Dispose() => buffer.tailBuffers.RecycleAll();
    }
}
