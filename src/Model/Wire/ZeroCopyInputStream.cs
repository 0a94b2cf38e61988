/*
 * Presents a chain of segments as one forward stream. Open notes the chain's head and total size
 * and places the position; Read copies bytes out, while TryTakeRest lends whole stretches without
 * a copy. Both move through the same position and first call SkipFinishedSegments, so they can be
 * mixed. The buffer must keep its segments for as long as the stream reads them.
 */
namespace Veltrane.Model;

/// <summary>Reads the segments that a buffer holds at this moment, without taking them out of it.</summary>
public sealed class ZeroCopyInputStream : Stream
{
    TailBuffer? first;
    int totalSize;
    int fixedOffset;

    /// <summary>
    /// The absolute position is segmentStart + offset, where segmentStart counts the bytes before
    /// the current segment. A null segment means that the end was passed.
    /// </summary>
    TailBuffer? segment;
    int segmentStart;
    int offset;

    /// <param name="fixedOffset">Where in the buffer the stream begins.</param>
    public ZeroCopyInputStream(ZeroCopyBuffer buffer, int fixedOffset = 0) => Open(buffer, fixedOffset);

    public override bool CanRead => segment != null;

    // Only the frame reader seeks, and it knows that it may.
    public override bool CanSeek => false;

    public override bool CanWrite => false;

    public override long Length => totalSize - fixedOffset;

    public override long Position
    {
        get => segmentStart + offset - fixedOffset;
        set => throw new NotImplementedException();
    }

    /// <summary>
    /// Counted from the absolute position, so fixedOffset plays no part: with 7 bytes in all,
    /// segmentStart 4 and offset 1, 2 are left.
    /// </summary>
    internal int BytesLeft => totalSize - segmentStart - offset;

    /// <summary>Turns the stream to another buffer, so that a connection needs only one.</summary>
    internal void Open(ZeroCopyBuffer buffer, int fixedOffset)
    {
        first = buffer.First;
        totalSize = buffer.CalcTotalSize();
        if (fixedOffset < 0 || fixedOffset > totalSize)
        {
            throw new ArgumentException($"[ZeroCopyInputStream] invalid offset. fixed:{fixedOffset} length:{totalSize}");
        }

        this.fixedOffset = fixedOffset;
        ResetOffset(fixedOffset);
    }

    public override int Read(byte[] target, int targetOffset, int count) => Read(target.AsSpan(targetOffset, count));

    public override int Read(Span<byte> target)
    {
        var copied = 0;
        // Goes on over segment borders until the target is full or the bytes run out, so a short
        // count means the end. With segments of 4 and 3 bytes, a target of 6 takes 4, then 2.
        while (copied < target.Length && SkipFinishedSegments())
        {
            var count = Math.Min(target.Length - copied, segment!.size - offset);
            segment.data.AsSpan(offset, count).CopyTo(target[copied..]);
            offset += count;
            copied += count;
        }

        return copied;
    }

    public override long Seek(long offset, SeekOrigin origin)
    {
        var target = origin switch
        {
            SeekOrigin.Begin => fixedOffset + offset,
            SeekOrigin.Current => segmentStart + this.offset + offset,
            _ => Length - offset,
        };
        ResetOffset(target);
        return target;
    }

    public override void Flush() { }

    public override void SetLength(long value) => throw new NotImplementedException();

    public override void Write(byte[] bytes, int offset, int count) => throw new NotImplementedException();

    /// <summary>Hands out the rest of the current segment and moves on to the next.</summary>
    internal bool TryTakeRest(out byte[] data, out int start, out int end)
    {
        if (!SkipFinishedSegments())
        {
            (data, start, end) = ([], 0, 0);
            return false;
        }

        (data, start, end) = (segment!.data, offset, segment.size);
        // Only marks the segment as read; the next call steps past it. The array handed out is the
        // segment's own, so it must not be used once the segment is recycled.
        offset = end;
        return true;
    }

    void ResetOffset(long absolute)
    {
        // The total size itself is allowed and stands for the end. The check also makes the cast
        // to int below lossless.
        if (absolute < 0 || absolute > totalSize)
        {
            throw new ArgumentException($"[ZeroCopyInputStream] invalid offset:{absolute} length:{totalSize}");
        }

        segment = first;
        segmentStart = 0;
        offset = (int)absolute;
        // With segments of 4 and 3 bytes, 5 ends in the second with segmentStart 4 and offset 1; 7
        // runs off the chain with segmentStart 7, offset 0 and no segment.
        while (segment != null && offset >= segment.size)
        {
            segmentStart += segment.size;
            offset -= segment.size;
            segment = segment.next;
        }
    }

    bool SkipFinishedSegments()
    {
        // A loop, because empty segments may follow and must be passed as well.
        while (segment != null && offset == segment.size)
        {
            segmentStart += segment.size;
            offset = 0;
            segment = segment.next;
        }

        return segment != null;
    }
}
