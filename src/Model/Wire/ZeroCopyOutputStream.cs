/*
 * Lets code that writes to a Stream fill a buffer. It keeps no bytes or position of its own: each
 * write goes straight to the buffer's end, which is why Flush does nothing.
 */
namespace Veltrane.Model;

/// <summary>Appends to a <see cref="ZeroCopyBuffer"/>.</summary>
sealed class ZeroCopyOutputStream(ZeroCopyBuffer buffer) : Stream
{
    public override bool CanRead => false;

    public override bool CanSeek => false;

    public override bool CanWrite => true;

    /// <summary>
    /// Counts the whole buffer, including bytes that were there before this stream was made.
    /// </summary>
    public override long Length => buffer.CalcTotalSize();

    public override long Position
    {
        get => throw new NotImplementedException();
        set => throw new NotImplementedException();
    }

    public override void Write(byte[] bytes, int offset, int count) => buffer.Write(bytes, offset, count);

    public override void Write(ReadOnlySpan<byte> bytes) => buffer.Write(bytes);

    public override void Flush() { }

    public override int Read(byte[] target, int offset, int count) => throw new NotImplementedException();

    public override long Seek(long offset, SeekOrigin origin) => throw new NotImplementedException();

    public override void SetLength(long value) => throw new NotImplementedException();
}
