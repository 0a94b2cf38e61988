namespace Veltrane.Client;

/// <summary>A bundle file that reads as if its head were not masked.</summary>
public sealed class ZVCAssetbundleCryptoStream : FileStream
{
    const int LeastDirectRead = 4096;

    readonly RestoredHead head;

    public ZVCAssetbundleCryptoStream(string path, FileMode mode, FileAccess access)
        : base(path, mode, access, FileShare.ReadWrite | FileShare.Delete)
    {
        try
        {
            head = new RestoredHead(base.Length, buffer => base.Read(buffer, 0, buffer.Length), path);
            Seek(0, SeekOrigin.Begin);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public override int Read(byte[] buffer, int offset, int count)
    {
        var position = Position;
        var read = base.Read(buffer, offset, count);
        head.Restore(position, buffer.AsSpan(offset, read));
        return read;
    }

    public override int Read(Span<byte> buffer)
    {
        var position = Position;
        var read = buffer.Length < LeastDirectRead ? base.Read(buffer) : ReadDirectly(buffer, position);
        head.Restore(position, buffer[..read]);
        return read;
    }

    /// <summary>A derived file stream would read through a borrowed array, and every worker would keep one of each size.</summary>
    int ReadDirectly(Span<byte> buffer, long position)
    {
        var read = RandomAccess.Read(SafeFileHandle, buffer, position);
        Position = position + read;
        return read;
    }
}
