// Absent containers and texts are ordinary values here.
#nullable disable
using System.Collections;

namespace Veltrane.Model;

public sealed partial class PacketReader
{
    public void PutOrGet(ref bool value) => value = GetBool();

    public void PutOrGet(ref sbyte value) => value = GetSByte();

    public void PutOrGet(ref byte value) => value = GetByte();

    /// <summary>
    /// A short is read as a zigzag varint of 32 bits and then cut to 16, so it shares its form with
    /// int.
    /// </summary>
    public void PutOrGet(ref short value) => value = GetShort();

    public void PutOrGet(ref ushort value) => value = GetUshort();

    public void PutOrGet(ref int value) => value = GetInt();

    public void PutOrGet(ref uint value) => value = GetUint();

    public void PutOrGet(ref long value) => value = GetLong();

    public void PutOrGet(ref ulong value) => value = GetUlong();

    public void PutOrGet(ref float value) => value = GetFloat();

    public void AsHalf(ref float value) => value = GetHalf();

    public void PutOrGet(ref double value) => value = GetDouble();

    public void PutOrGet(ref string value) => value = GetString();

    /// <summary>
    /// The length is a signed int and not a container count, so it is not cut to 16 bits.
    /// </summary>
    public void PutOrGet(ref byte[] value) => value = GetBytes();

    /// <summary>
    /// The count is in bytes, so the result has a multiple of eight bits: two bytes give 16.
    /// </summary>
    public void PutOrGet(ref BitArray value) => value = GetBits();

    public void PutOrGet(ref DateTime value) => value = GetDateTime();

    public void PutOrGet(ref TimeSpan value) => value = GetTimeSpan();

    /// <summary>
    /// Inside a nested or fresh read an existing record is filled in place; otherwise a present one
    /// is opened from the pool.
    /// </summary>
    public void PutOrGet<T>(ref T value)
        where T : ISerializable, new() => GetRecord(ref value);

    public void PutOrGetEnum<T>(ref T value)
        where T : struct, Enum => value = EnumWire<T>.FromInt(GetInt());
}
