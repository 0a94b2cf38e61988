namespace Veltrane.Bench;

/// <summary>Writes and reads one record over and over.</summary>
sealed class RecordCodec<T>(T record)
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
