namespace Veltrane.Client;

/// <summary>A bundle from the expansion archive, whose bytes are in memory already.</summary>
public sealed class ZVCAssetbundleCryptoStreamMem : MemoryStream
{
    readonly RestoredHead head;

    /// <param name="filePath">Only names the file.</param>
    public ZVCAssetbundleCryptoStreamMem(byte[] buffer, string filePath)
        : base(buffer, writable: false)
    {
        head = new RestoredHead(buffer.Length, start => base.Read(start, 0, start.Length), filePath);
        Position = 0;
    }

    public override int Read(byte[] buffer, int offset, int count)
    {
        var position = Position;
        var read = base.Read(buffer, offset, count);
        head.Restore(position, buffer.AsSpan(offset, read));
        return read;
    }
}
