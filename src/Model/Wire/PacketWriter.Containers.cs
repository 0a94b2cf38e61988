// Absent containers and texts are ordinary values here.
#nullable disable
using System.Runtime.InteropServices;

namespace Veltrane.Model;

public sealed partial class PacketWriter
{
    public void PutOrGet(ref bool[] value) => PutArray<bool, WireValues.Bool>(value);
    public void PutOrGet(ref int[] value) => PutArray<int, WireValues.Int>(value);
    public void PutOrGet(ref long[] value) => PutArray<long, WireValues.Long>(value);
    public void PutOrGet<T>(ref T[] value) where T : ISerializable, new() => PutArray<T, WireValues.Record<T>>(value);

    public void PutOrGet(ref List<bool> value) => PutList<bool, WireValues.Bool>(value);
    public void PutOrGet(ref List<byte> value) => PutList<byte, WireValues.Byte>(value);
    public void PutOrGet(ref List<short> value) => PutList<short, WireValues.Short>(value);
    public void PutOrGet(ref List<int> value) => PutList<int, WireValues.Int>(value);
    public void PutOrGet(ref List<float> value) => PutList<float, WireValues.Float>(value);
    public void PutOrGet(ref List<long> value) => PutList<long, WireValues.Long>(value);
    public void PutOrGet(ref List<string> value) => PutList<string, WireValues.String>(value);
    public void PutOrGetEnum<T>(ref List<T> value) where T : struct, Enum => PutList<T, WireValues.EnumMember<T>>(value);
    public void PutOrGet<T>(ref List<T> value) where T : ISerializable, new() => PutList<T, WireValues.Record<T>>(value);

    public void PutOrGet(ref HashSet<short> value) => PutSet<short, WireValues.Short>(value);
    public void PutOrGet(ref HashSet<int> value) => PutSet<int, WireValues.Int>(value);
    public void PutOrGet(ref HashSet<string> value) => PutSet<string, WireValues.String>(value);
    public void PutOrGet(ref HashSet<long> value) => PutSet<long, WireValues.Long>(value);
    public void PutOrGetEnum<T>(ref HashSet<T> value) where T : struct, Enum => PutSet<T, WireValues.EnumMember<T>>(value);
    public void PutOrGet<T>(ref HashSet<T> value) where T : ISerializable, new() => PutSet<T, WireValues.Record<T>>(value);

    public void PutOrGet(ref Dictionary<int, int> value) => PutMap<int, int, WireValues.Int, WireValues.Int>(value);
    public void PutOrGet(ref Dictionary<int, float> value) => PutMap<int, float, WireValues.Int, WireValues.Float>(value);
    public void PutOrGet(ref Dictionary<int, long> value) => PutMap<int, long, WireValues.Int, WireValues.Long>(value);
    public void PutOrGet(ref Dictionary<long, int> value) => PutMap<long, int, WireValues.Long, WireValues.Int>(value);
    public void PutOrGet(ref Dictionary<byte, byte> value) => PutMap<byte, byte, WireValues.Byte, WireValues.Byte>(value);
    public void PutOrGet(ref Dictionary<byte, long> value) => PutMap<byte, long, WireValues.Byte, WireValues.Long>(value);

    public void PutOrGet<T>(ref Dictionary<byte, T> value) where T : ISerializable, new() => PutMap<byte, T, WireValues.Byte, WireValues.Record<T>>(value);
    public void PutOrGet<T>(ref Dictionary<short, T> value) where T : ISerializable, new() => PutMap<short, T, WireValues.Short, WireValues.Record<T>>(value);
    public void PutOrGet<T>(ref Dictionary<int, T> value) where T : ISerializable, new() => PutMap<int, T, WireValues.Int, WireValues.Record<T>>(value);
    public void PutOrGet<T>(ref Dictionary<long, T> value) where T : ISerializable, new() => PutMap<long, T, WireValues.Long, WireValues.Record<T>>(value);
    public void PutOrGet<T>(ref Dictionary<string, T> value) where T : ISerializable, new() => PutMap<string, T, WireValues.String, WireValues.Record<T>>(value);

    void PutArray<T, TWire>(T[] values) where TWire : struct, IWireValue<T> => PutItems<T, TWire>(values);

    void PutList<T, TWire>(List<T> values) where TWire : struct, IWireValue<T> => PutItems<T, TWire>(CollectionsMarshal.AsSpan(values));

    void PutItems<T, TWire>(ReadOnlySpan<T> values) where TWire : struct, IWireValue<T>
    {
        PutCount(values.Length);
        foreach (var value in values)
            TWire.Put(this, value);
    }

    void PutSet<T, TWire>(HashSet<T> values) where TWire : struct, IWireValue<T>
    {
        PutCount(values?.Count ?? 0);
        if (values == null)
            return;

        foreach (var value in values)
            TWire.Put(this, value);
    }

    void PutMap<TKey, TValue, TKeyWire, TValueWire>(Dictionary<TKey, TValue> values)
        where TKeyWire : struct, IWireValue<TKey>
        where TValueWire : struct, IWireValue<TValue>
    {
        PutCount(values?.Count ?? 0);
        if (values == null)
            return;

        foreach (var (key, value) in values)
        {
            TKeyWire.Put(this, key);
            TValueWire.Put(this, value);
        }
    }

    void PutCount(int count)
    {
        if (count > ushort.MaxValue)
            throw new InvalidOperationException($"a container of {count} elements cannot travel, the most is {ushort.MaxValue}");

        writer.WriteVarint32((uint)count);
    }
}
