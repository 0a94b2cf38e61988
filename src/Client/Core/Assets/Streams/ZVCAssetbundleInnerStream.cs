/*
 * Wraps the stream from ZVCPatchUtility.Open and forwards everything to it, except that Read lays
 * the unmasked head over the bytes it got. The constructor reads that head first and then rewinds,
 * so callers start at byte zero.
 */
namespace Veltrane.Client;

/// <summary>A bundle inside the application package of a phone.</summary>
public sealed class ZVCAssetbundleInnerStream : Stream
{
    /// <summary>
    /// GetJarRelativePath cuts after the last match, in any case: "base.apk!/assets/a/b" gives
    /// "a/b".
    /// </summary>
    const string AssetFolder = "!/assets/";

    readonly Stream inner;
    readonly RestoredHead head;

    public ZVCAssetbundleInnerStream(string path)
    {
        inner = ZVCPatchUtility.Open(path);
        // Reads through inner, as this class's own Read needs the head that is only being made
        // here.
        head = new RestoredHead(inner.Length, start => inner.Read(start, 0, start.Length), path);
        inner.Seek(0, SeekOrigin.Begin);
    }

    public override bool CanRead => inner.CanRead;

    public override bool CanSeek => inner.CanSeek;

    public override bool CanWrite => inner.CanWrite;

    public override long Length => inner.Length;

    public override long Position
    {
        get => inner.Position;
        set => inner.Position = value;
    }

    /// <summary>What follows the package's asset folder in a "jar:" path.</summary>
    public static string GetJarRelativePath(string path) =>
        path[(path.LastIndexOf(AssetFolder, StringComparison.OrdinalIgnoreCase) + AssetFolder.Length)..];

    public override int Read(byte[] buffer, int offset, int count)
    {
        // Taken before the read moves it, because Restore must know where in the file the bytes
        // began.
        var position = Position;
        var read = inner.Read(buffer, offset, count);
        head.Restore(position, buffer.AsSpan(offset, read));
        return read;
    }

    public override void Flush() => inner.Flush();

    public override long Seek(long offset, SeekOrigin origin) => inner.Seek(offset, origin);

    public override void SetLength(long value) => inner.SetLength(value);

    public override void Write(byte[] buffer, int offset, int count) => inner.Write(buffer, offset, count);

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            inner.Dispose();
        }

        base.Dispose(disposing);
    }
}
