using System.Buffers;
using MessagePack;

namespace Veltrane.Bench;

sealed class MessagePackContender<T>(T record) : IContender
{
    readonly ArrayBufferWriter<byte> buffer = new();
    readonly byte[] bytes = MessagePackSerializer.Serialize(record);

    public int Size => bytes.Length;

    public void Encode()
    {
        buffer.ResetWrittenCount();
        MessagePackSerializer.Serialize(buffer, record);
    }

    public void Decode() => MessagePackSerializer.Deserialize<T>(bytes);
}
