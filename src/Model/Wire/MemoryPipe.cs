namespace Veltrane.Model;

/// <summary>Between a socket's receives and the frame reader: bytes come in at the end and are consumed from the front.</summary>
public sealed class MemoryPipe : IDisposable
{
    readonly ZeroCopyBuffer buffer = new();
    ZeroCopyInputStream? readStream;
    long offset;
    bool disposed;

    /// <summary>Bytes not yet consumed.</summary>
    public long Length => buffer.CalcTotalSize() - offset;

    public void Write(byte[] bytes, int offset, int count) => buffer.Write(bytes, offset, count);

    /// <summary>Position 0 is the first byte not yet consumed. The pipe has one such stream, and each call turns it to the front.</summary>
    public ZeroCopyInputStream GetReadStream()
    {
        if (readStream == null)
        {
            readStream = new ZeroCopyInputStream(buffer, (int)offset);
        }
        else
        {
            readStream.Open(buffer, (int)offset);
        }

        return readStream;
    }

    public void Adavnce(long size)
    {
        var totalSize = buffer.CalcTotalSize();
        if (offset + size > totalSize)
        {
            throw new ArgumentException($"[MemoryPipe] invalid advance size:{size} totalSize:{totalSize}");
        }

        offset += size;
        while (buffer.SegmentCount > 1 && offset >= buffer.Peek().Offset)
        {
            offset -= buffer.Peek().Offset;
            buffer.PopHeadSegment();
        }
    }

    public void Dispose()
    {
        if (disposed)
        {
            return;
        }

        disposed = true;
        using (buffer.Hold())
        {
            offset = 0;
        }
    }
}
