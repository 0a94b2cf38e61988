// Absent containers and texts are ordinary values here.
#nullable disable
using System.Collections;

namespace Veltrane.Model;

public sealed partial class PacketSizeChecker
{
    public void PutOrGet(ref bool value) => CheckBool(value);

    public void PutOrGet(ref sbyte value) => size++;

    public void PutOrGet(ref byte value) => CheckByte(value);

    public void PutOrGet(ref short value) => CheckInt32(value);

    public void PutOrGet(ref ushort value) => CheckUint32(value);

    public void PutOrGet(ref int value) => CheckInt32(value);

    public void PutOrGet(ref uint value) => CheckUint32(value);

    public void PutOrGet(ref long value) => CheckInt64(value);

    public void PutOrGet(ref ulong value) => CheckUint64(value);

    public void PutOrGet(ref float value) => CheckFloat(value);

    public void AsHalf(ref float value) => CheckHalf(value);

    public void PutOrGet(ref double value) => size += sizeof(double);

    public void PutOrGet(ref string value) => CheckString(value);

    public void PutOrGet(ref byte[] value) => CheckBytes(value);

    public void PutOrGet(ref BitArray value) => CheckBits(value);

    public void PutOrGet(ref DateTime value) => size += sizeof(long);

    public void PutOrGet(ref TimeSpan value) => size += sizeof(long);

    public void PutOrGet<T>(ref T value)
        where T : ISerializable, new() => CheckMessage(value);

    public void PutOrGetEnum<T>(ref T value)
        where T : struct, Enum => CheckEnum(value);
}
