// Fields may be declared nullable or not; both are welcome here.
#nullable disable annotations
using System.Collections;

namespace Veltrane.Model;

/// <summary>The fields of a record pass through here in wire order, by reference, whichever way they travel.</summary>
public interface IPacketStream
{
    /// <summary>
    /// The reader takes one byte here, and a value other than 0 counts as true.
    /// </summary>
    void PutOrGet(ref bool value);
    void PutOrGet(ref sbyte value);
    void PutOrGet(ref byte value);
    /// <summary>
    /// Signed numbers wider than a byte are read as zigzag varints, so small ones stay short on
    /// either side of zero: -3 travels as 5, in one byte.
    /// </summary>
    void PutOrGet(ref short value);
    void PutOrGet(ref ushort value);
    void PutOrGet(ref int value);
    /// <summary>
    /// Unsigned numbers are read as plain varints, seven bits to a byte, so 300 takes two bytes.
    /// </summary>
    void PutOrGet(ref uint value);
    void PutOrGet(ref long value);
    void PutOrGet(ref ulong value);
    void PutOrGet(ref float value);

    /// <summary>Keeps two decimals: the value travels as a whole number of hundredths.</summary>
    void AsHalf(ref float value);

    void PutOrGet(ref double value);
    /// <summary>
    /// A missing text stays apart from an empty one, because the reader takes a length of -1 as
    /// null.
    /// </summary>
    void PutOrGet(ref string value);
    /// <summary>
    /// A missing array is measured with count 0, like an empty one, and the reader then yields an
    /// empty array instead of null.
    /// </summary>
    void PutOrGet(ref bool[] value);
    void PutOrGet(ref int[] value);
    void PutOrGet(ref long[] value);
    void PutOrGet<T>(ref T[] value)
        where T : ISerializable, new();
    void PutOrGet(ref byte[] value);
    void PutOrGet(ref BitArray value);
    void PutOrGet(ref DateTime value);
    void PutOrGet(ref TimeSpan value);
    /// <summary>
    /// A bool ahead of the record tells whether it is present; when it is false the reader yields
    /// the default of the type.
    /// </summary>
    void PutOrGet<T>(ref T value)
        where T : ISerializable, new();

    void PutOrGetEnum<T>(ref T value)
        where T : struct, Enum;
    void PutOrGetEnum<T>(ref List<T> value)
        where T : struct, Enum;

    void PutOrGet(ref List<bool> value);
    void PutOrGet(ref List<byte> value);
    void PutOrGet(ref List<short> value);
    void PutOrGet(ref List<int> value);
    void PutOrGet(ref List<float> value);
    void PutOrGet(ref List<long> value);
    void PutOrGet(ref List<string> value);
    void PutOrGet<T>(ref List<T> value)
        where T : ISerializable, new();

    void PutOrGet(ref HashSet<short> value);
    void PutOrGet(ref HashSet<int> value);
    void PutOrGet(ref HashSet<string> value);
    void PutOrGet(ref HashSet<long> value);
    void PutOrGet<T>(ref HashSet<T> value)
        where T : ISerializable, new();
    void PutOrGetEnum<T>(ref HashSet<T> value)
        where T : struct, Enum;

    /// <summary>
    /// After the count, entries are read as key and value in turn, and a key that comes twice makes
    /// the read fail.
    /// </summary>
    void PutOrGet(ref Dictionary<int, int> value);
    void PutOrGet(ref Dictionary<int, float> value);
    void PutOrGet(ref Dictionary<int, long> value);
    void PutOrGet(ref Dictionary<long, int> value);
    void PutOrGet(ref Dictionary<byte, byte> value);
    void PutOrGet(ref Dictionary<byte, long> value);

    void PutOrGet<T>(ref Dictionary<byte, T> value)
        where T : ISerializable, new();
    void PutOrGet<T>(ref Dictionary<short, T> value)
        where T : ISerializable, new();
    void PutOrGet<T>(ref Dictionary<int, T> value)
        where T : ISerializable, new();
    void PutOrGet<T>(ref Dictionary<long, T> value)
        where T : ISerializable, new();
    void PutOrGet<T>(ref Dictionary<string, T> value)
        where T : ISerializable, new();
}
