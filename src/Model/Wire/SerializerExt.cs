namespace Veltrane.Model;

/// <summary>Copies and stored forms of any record, through its encoded form.</summary>
public static class SerializerExt
{
    public static T DeepCopy<T>(this T source)
        where T : ISerializable, new()
    {
        var copy = ZVCPacketObjectPool.OpenObject<T>();
        copy.DeepCopyFrom(source);
        return copy;
    }

    public static void DeepCopyFrom<T>(this T copied, T source)
        where T : ISerializable
    {
        var buffer = PacketWriter.ToBufferWithoutNullBit(source);
        using var held = buffer.Hold();
        using var reader = new PacketReader(buffer.GetReader());
        reader.GetWithoutNullBit(copied);
    }

    /// <summary>For records of at most one buffer segment; a larger one throws.</summary>
    public static string ToBase64<T>(this T data)
        where T : ISerializable
    {
        var buffer = PacketWriter.ToBufferWithoutNullBit(data);
        using var held = buffer.Hold();
        return buffer.ToBase64();
    }

    public static void FromBase64<T>(this T data, string text)
        where T : ISerializable => data.FromBytes(Convert.FromBase64String(text));

    public static void SaveToFile<T>(this T data, string folderPath, string fileName)
        where T : ISerializable
    {
        var buffer = PacketWriter.ToBufferWithoutNullBit(data);
        using var held = buffer.Hold();
        buffer.WriteToFile(folderPath, fileName);
    }

    /// <summary>Without the file the object stays as it is.</summary>
    public static void ReadFromFile<T>(this T data, string fullFilePath)
        where T : ISerializable
    {
        if (File.Exists(fullFilePath))
        {
            data.FromBytes(File.ReadAllBytes(fullFilePath));
        }
    }

    public static byte[] ToBytes(this ISerializable data)
    {
        var buffer = PacketWriter.ToBufferWithoutNullBit(data);
        using var held = buffer.Hold();
        var bytes = GC.AllocateUninitializedArray<byte>(buffer.CalcTotalSize());
        using var reader = buffer.GetReader();
        reader.ReadBytes(bytes);
        return bytes;
    }

    public static void FromBytes(this ISerializable data, byte[] bytes)
    {
        using var reader = new PacketReader(bytes);
        reader.GetWithoutNullBit(data);
    }
}
