// Absent containers and texts are ordinary values here.
#nullable disable
using System.Collections;
using System.Text;

namespace Veltrane.Model;

/// <summary>Appends the fields of messages and records to a buffer.</summary>
public sealed partial class PacketWriter(ByteWriter writer) : IPacketStream, IDisposable
{
    /// <summary>A new buffer with the message's fields alone, without the presence byte that nested records have.</summary>
    public static ZeroCopyBuffer ToBufferWithoutNullBit(ISerializable message)
    {
        var buffer = new ZeroCopyBuffer();
        using var writer = new PacketWriter(buffer.GetWriter());
        writer.PutWithoutNullBit(message);
        return buffer;
    }

    public void Dispose() => writer.Dispose();

    public void PutWithoutNullBit(ISerializable message) => message.Serialize(this);

    public void PutMessage<T>(T message)
        where T : ISerializable
    {
        PutBool(message != null);
        message?.Serialize(this);
    }

    public void PutBool(bool value) => writer.WriteByte(value ? (byte)1 : (byte)0);

    public void PutSByte(sbyte value) => writer.WriteByte((byte)value);

    public void PutByte(byte value) => writer.WriteByte(value);

    public void PutShort(short value) => PutInt(value);

    public void PutUshort(ushort value) => PutUint(value);

    public void PutInt(int value) => writer.WriteVarint32(ZigZag.Encode32(value));

    public void PutUint(uint value) => writer.WriteVarint32(value);

    public void PutLong(long value) => writer.WriteVarint64(ZigZag.Encode64(value));

    public void PutUlong(ulong value) => writer.WriteVarint64(value);

    public void PutFloat(float value) => writer.WriteInt32(BitConverter.SingleToInt32Bits(value));

    public void PutHalf(float value) => PutUint(FloatPacking.FloatToLow(value));

    public void PutDouble(double value) => writer.WriteInt64(BitConverter.DoubleToInt64Bits(value));

    public void PutDateTime(DateTime value) => writer.WriteInt64(value.ToBinary());

    public void PutTimeSpan(TimeSpan value) => writer.WriteInt64(value.Ticks);

    public void PutString(string value)
    {
        if (value == null)
        {
            PutInt(-1);
            return;
        }

        if (writer.TryWriteShortText(value))
        {
            return;
        }

        var byteCount = Encoding.UTF8.GetByteCount(value);
        if (byteCount > short.MaxValue)
        {
            throw new InvalidOperationException($"a text of {byteCount} bytes cannot travel, the most is {short.MaxValue}");
        }

        PutInt(byteCount);
        writer.WriteUtf8(value, byteCount);
    }

    public void PutBytes(byte[] value)
    {
        PutInt(value?.Length ?? 0);
        writer.WriteBytes(value);
    }

    public void PutBits(BitArray value)
    {
        var bytes = value?.ToByteArray() ?? [];
        PutCount(bytes.Length);
        writer.WriteBytes(bytes);
    }

    public void PutRawInt(int value) => writer.WriteInt32(value);

    public void PutRawUint(uint value) => writer.WriteInt32((int)value);

    public void PutRawLong(long value) => writer.WriteInt64(value);

    public void WriteRawVarint32(uint value) => writer.WriteVarint32(value);

    public void WriteRawVarint64(ulong value) => writer.WriteVarint64(value);
}
