// Absent containers and texts are ordinary values here.
#nullable disable
using System.Runtime.InteropServices;

namespace Veltrane.Model;

public sealed partial class PacketSizeChecker
{
    public void PutOrGet(ref bool[] value) => CheckArray<bool, WireValues.Bool>(value);
    public void PutOrGet(ref int[] value) => CheckArray<int, WireValues.Int>(value);
    public void PutOrGet(ref long[] value) => CheckArray<long, WireValues.Long>(value);
    public void PutOrGet<T>(ref T[] value) where T : ISerializable, new() => CheckArray<T, WireValues.Record<T>>(value);

    public void PutOrGet(ref List<bool> value) => CheckList<bool, WireValues.Bool>(value);
    public void PutOrGet(ref List<byte> value) => CheckList<byte, WireValues.Byte>(value);
    public void PutOrGet(ref List<short> value) => CheckList<short, WireValues.Short>(value);
    public void PutOrGet(ref List<int> value) => CheckList<int, WireValues.Int>(value);
    public void PutOrGet(ref List<float> value) => CheckList<float, WireValues.Float>(value);
    public void PutOrGet(ref List<long> value) => CheckList<long, WireValues.Long>(value);
    public void PutOrGet(ref List<string> value) => CheckList<string, WireValues.String>(value);
    public void PutOrGetEnum<T>(ref List<T> value) where T : struct, Enum => CheckList<T, WireValues.EnumMember<T>>(value);
    public void PutOrGet<T>(ref List<T> value) where T : ISerializable, new() => CheckList<T, WireValues.Record<T>>(value);

    public void PutOrGet(ref HashSet<short> value) => CheckSet<short, WireValues.Short>(value);
    public void PutOrGet(ref HashSet<int> value) => CheckSet<int, WireValues.Int>(value);
    public void PutOrGet(ref HashSet<string> value) => CheckSet<string, WireValues.String>(value);
    public void PutOrGet(ref HashSet<long> value) => CheckSet<long, WireValues.Long>(value);
    public void PutOrGetEnum<T>(ref HashSet<T> value) where T : struct, Enum => CheckSet<T, WireValues.EnumMember<T>>(value);
    public void PutOrGet<T>(ref HashSet<T> value) where T : ISerializable, new() => CheckSet<T, WireValues.Record<T>>(value);

    public void PutOrGet(ref Dictionary<int, int> value) => CheckMap<int, int, WireValues.Int, WireValues.Int>(value);
    public void PutOrGet(ref Dictionary<int, float> value) => CheckMap<int, float, WireValues.Int, WireValues.Float>(value);
    public void PutOrGet(ref Dictionary<int, long> value) => CheckMap<int, long, WireValues.Int, WireValues.Long>(value);
    public void PutOrGet(ref Dictionary<long, int> value) => CheckMap<long, int, WireValues.Long, WireValues.Int>(value);
    public void PutOrGet(ref Dictionary<byte, byte> value) => CheckMap<byte, byte, WireValues.Byte, WireValues.Byte>(value);
    public void PutOrGet(ref Dictionary<byte, long> value) => CheckMap<byte, long, WireValues.Byte, WireValues.Long>(value);

    public void PutOrGet<T>(ref Dictionary<byte, T> value) where T : ISerializable, new() => CheckMap<byte, T, WireValues.Byte, WireValues.Record<T>>(value);
    public void PutOrGet<T>(ref Dictionary<short, T> value) where T : ISerializable, new() => CheckMap<short, T, WireValues.Short, WireValues.Record<T>>(value);
    public void PutOrGet<T>(ref Dictionary<int, T> value) where T : ISerializable, new() => CheckMap<int, T, WireValues.Int, WireValues.Record<T>>(value);
    public void PutOrGet<T>(ref Dictionary<long, T> value) where T : ISerializable, new() => CheckMap<long, T, WireValues.Long, WireValues.Record<T>>(value);
    public void PutOrGet<T>(ref Dictionary<string, T> value) where T : ISerializable, new() => CheckMap<string, T, WireValues.String, WireValues.Record<T>>(value);

    void CheckArray<T, TWire>(T[] values) where TWire : struct, IWireValue<T> => CheckItems<T, TWire>(values);

    void CheckList<T, TWire>(List<T> values) where TWire : struct, IWireValue<T> => CheckItems<T, TWire>(CollectionsMarshal.AsSpan(values));

    void CheckItems<T, TWire>(ReadOnlySpan<T> values) where TWire : struct, IWireValue<T>
    {
        CheckUint32((uint)values.Length);
        foreach (var value in values)
            TWire.Check(this, value);
    }

    void CheckSet<T, TWire>(HashSet<T> values) where TWire : struct, IWireValue<T>
    {
        CheckUint32((uint)(values?.Count ?? 0));
        if (values == null)
            return;

        foreach (var value in values)
            TWire.Check(this, value);
    }

    void CheckMap<TKey, TValue, TKeyWire, TValueWire>(Dictionary<TKey, TValue> values)
        where TKeyWire : struct, IWireValue<TKey>
        where TValueWire : struct, IWireValue<TValue>
    {
        CheckUint32((uint)(values?.Count ?? 0));
        if (values == null)
            return;

        foreach (var (key, value) in values)
        {
            TKeyWire.Check(this, key);
            TValueWire.Check(this, value);
        }
    }
}
