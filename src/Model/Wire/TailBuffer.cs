namespace Veltrane.Model;

/// <summary>One pooled segment of the network buffers. It belongs to exactly one buffer, or to the pool.</summary>
public sealed class TailBuffer
{
    public const int BufferSize = 4096;

    static readonly SimpleObjectPool<TailBuffer> pool = new(() => new TailBuffer());

    /// <summary>Stands in for the last segment of an empty buffer, so that writers ask for a real one.</summary>
    internal static readonly TailBuffer Full = new() { size = BufferSize };

    // The byte writer fills the segment in place.
    internal readonly byte[] data = new byte[BufferSize];
    internal int size;
    internal TailBuffer? next;

    public byte[] Data => data;

    /// <summary>Bytes in use, from the start.</summary>
    public int Offset => size;

    public bool IsFull => size == BufferSize;

    internal ReadOnlySpan<byte> Used => data.AsSpan(0, size);

    // PERF: a thread that writes one small message after another takes the same segment again, past the shared queue.
    [ThreadStatic]
    static TailBuffer? spare;

    public static TailBuffer Create()
    {
        if (spare is not { } segment)
        {
            return pool.CreateInstance();
        }

        spare = null;
        return segment;
    }

    public static TailBuffer Create(byte[] bytes, int offset, int count)
    {
        var segment = Create();
        segment.FillData(bytes, offset, count);
        return segment;
    }

    public void FillData(byte[] bytes, int offset, int count)
    {
        size = 0;
        AddData(bytes, offset, count);
    }

    /// <summary>Appends what has room and returns its length.</summary>
    public int AddData(byte[] bytes, int offset, int count) => AddData(bytes.AsSpan(offset, count));

    internal int AddData(ReadOnlySpan<byte> bytes)
    {
        var added = Math.Min(BufferSize - size, bytes.Length);
        bytes[..added].CopyTo(data.AsSpan(size));
        size += added;
        return added;
    }

    public void ToRecycleBin()
    {
        size = 0;
        next = null;
        if (spare == null)
        {
            spare = this;
        }
        else
        {
            pool.ToRecycleBin(this);
        }
    }
}
