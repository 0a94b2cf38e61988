// Absent containers and texts are ordinary values here.
#nullable disable
using System.Collections;
using System.Numerics;
using System.Text;

namespace Veltrane.Model;

/// <summary>Counts the bytes that <see cref="PacketWriter"/> would write.</summary>
public sealed partial class PacketSizeChecker : IPacketStream
{
    int size;

    public int Size => size;

    /// <summary>Seven bits a byte, and a byte at least.</summary>
    public static int ComputeRawVarint32Size(uint value) => (BitOperations.Log2(value | 1) + 7) / 7;

    public static int ComputeRawVarint64Size(ulong value) => (BitOperations.Log2(value | 1) + 7) / 7;

    public void CheckBool(bool value) => size++;

    public void CheckByte(byte value) => size++;

    public void CheckInt32(int value) => CheckUint32(ZigZag.Encode32(value));

    public void CheckUint32(uint value) => size += ComputeRawVarint32Size(value);

    public void CheckInt64(long value) => CheckUint64(ZigZag.Encode64(value));

    public void CheckUint64(ulong value) => size += ComputeRawVarint64Size(value);

    public void CheckFloat(float value) => size += sizeof(float);

    public void CheckHalf(float value) => CheckUint32(FloatPacking.FloatToLow(value));

    public void CheckRawInt32(int value) => size += sizeof(int);

    public void CheckRawUint32(uint value) => size += sizeof(uint);

    public void CheckEnum<T>(T value)
        where T : struct, Enum => CheckInt32(EnumWire<T>.ToInt(value));

    public void CheckString(string value)
    {
        if (value == null)
        {
            CheckInt32(-1);
        }
        else
        {
            CheckLengthAndBytes(Encoding.UTF8.GetByteCount(value));
        }
    }

    public void CheckBytes(byte[] value) => CheckLengthAndBytes(value?.Length ?? 0);

    public void CheckBits(BitArray value)
    {
        var byteCount = value?.GetByteCount() ?? 0;
        CheckUint32((uint)byteCount);
        size += byteCount;
    }

    public void CheckMessage<T>(T message)
        where T : ISerializable
    {
        size++;
        message?.Serialize(this);
    }

    /// <summary>A buffer with its length in front.</summary>
    public void PutOrGet(ZeroCopyBuffer value) => CheckLengthAndBytes(value.CalcTotalSize());

    void CheckLengthAndBytes(int length)
    {
        CheckInt32(length);
        size += length;
    }
}
