// Absent containers and texts are ordinary values here.
#nullable disable
using System.Collections;

namespace Veltrane.Model;

public sealed partial class PacketWriter
{
    public void PutOrGet(ref bool value) => PutBool(value);

    public void PutOrGet(ref sbyte value) => PutSByte(value);

    public void PutOrGet(ref byte value) => PutByte(value);

    public void PutOrGet(ref short value) => PutShort(value);

    public void PutOrGet(ref ushort value) => PutUshort(value);

    public void PutOrGet(ref int value) => PutInt(value);

    public void PutOrGet(ref uint value) => PutUint(value);

    public void PutOrGet(ref long value) => PutLong(value);

    public void PutOrGet(ref ulong value) => PutUlong(value);

    public void PutOrGet(ref float value) => PutFloat(value);

    public void AsHalf(ref float value) => PutHalf(value);

    public void PutOrGet(ref double value) => PutDouble(value);

    public void PutOrGet(ref string value) => PutString(value);

    public void PutOrGet(ref byte[] value) => PutBytes(value);

    public void PutOrGet(ref BitArray value) => PutBits(value);

    public void PutOrGet(ref DateTime value) => PutDateTime(value);

    public void PutOrGet(ref TimeSpan value) => PutTimeSpan(value);

    public void PutOrGet<T>(ref T value)
        where T : ISerializable, new() => PutMessage(value);

    public void PutOrGetEnum<T>(ref T value)
        where T : struct, Enum => PutInt(EnumWire<T>.ToInt(value));
}
