namespace Veltrane.Bench;

static class BufferBytes
{
    /// <summary>A copy of all that was written.</summary>
    public static byte[] ToBytes(this ZeroCopyBuffer buffer)
    {
        using var held = buffer.Hold();
        var bytes = new byte[buffer.CalcTotalSize()];
        new ZeroCopyInputStream(buffer).ReadExactly(bytes);
        return bytes;
    }
}
