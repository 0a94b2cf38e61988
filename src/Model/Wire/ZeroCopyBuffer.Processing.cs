using System.Buffers;

namespace Veltrane.Model;

// What happens to a message body between serialisation and the socket.
public sealed partial class ZeroCopyBuffer
{
    /// <summary>Replaces the bytes by their LZ4 chunk stream.</summary>
    public void Lz4Compress()
    {
        var source = Move();
        var block = ArrayPool<byte>.Shared.Rent(Math.Min(source.TotalSize, Lz4Util.BlockSize));
        try
        {
            var filled = 0;
            for (; source.First is { } segment; source.RecycleFirst())
            {
                var bytes = segment.Used;
                while (!bytes.IsEmpty)
                {
                    var taken = Math.Min(bytes.Length, Lz4Util.BlockSize - filled);
                    bytes[..taken].CopyTo(block.AsSpan(filled));
                    bytes = bytes[taken..];
                    filled += taken;
                    if (filled < Lz4Util.BlockSize)
                    {
                        continue;
                    }

                    Lz4Util.WriteChunk(this, block.AsSpan(0, filled));
                    filled = 0;
                }
            }

            if (filled > 0)
            {
                Lz4Util.WriteChunk(this, block.AsSpan(0, filled));
            }
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(block);
            source.RecycleAll();
        }
    }

    /// <summary>Masks the bytes in place. Only small bodies are masked, so they lie in one segment.</summary>
    public void Encrypt()
    {
        if (SegmentCount > 1)
        {
            throw new InvalidOperationException($"[ZeroCopyBuffer] encryption only support single tail. #tail:{SegmentCount}");
        }

        if (First is { } segment)
        {
            Crypto.Encrypt(segment.data, segment.size);
        }
    }
}
