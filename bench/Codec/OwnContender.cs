namespace Veltrane.Bench;

sealed class OwnContender<T>(T record) : IContender where T : class, ISerializable, new()
{
    readonly byte[] bytes = ToBytes(record);

    public int Size => bytes.Length;

    public void Encode()
    {
        using var held = PacketWriter.ToBufferWithoutNullBit(record).Hold();
    }

    public void Decode()
    {
        var read = ZVCPacketObjectPool.OpenObject<T>();
        using (var reader = new PacketReader(bytes))
            reader.GetWithoutNullBit(read);

        ZVCPacketObjectPool.CloseObject(read);
    }

    static byte[] ToBytes(T record)
    {
        var buffer = PacketWriter.ToBufferWithoutNullBit(record);
        using var held = buffer.Hold();
        var bytes = new byte[buffer.CalcTotalSize()];
        new ZeroCopyInputStream(buffer).ReadExactly(bytes);
        return bytes;
    }
}
