namespace Veltrane.Bench;

sealed class OwnContender<T>(T record) : IContender
    where T : class, ISerializable, new()
{
    readonly byte[] bytes = PacketWriter.ToBufferWithoutNullBit(record).ToBytes();

    public int Size => bytes.Length;

    public void Encode()
    {
        using var held = PacketWriter.ToBufferWithoutNullBit(record).Hold();
    }

    public void Decode()
    {
        var read = ZVCPacketObjectPool.OpenObject<T>();
        using (var reader = new PacketReader(bytes))
        {
            reader.GetWithoutNullBit(read);
        }

        ZVCPacketObjectPool.CloseObject(read);
    }
}
