// Absent containers and texts are ordinary values here.
#nullable disable
using System.Runtime.InteropServices;
using static Veltrane.Model.WireValues;

namespace Veltrane.Model;

public sealed partial class PacketWriter
{
    public void PutOrGet(ref bool[] value) => PutArray<bool, BoolForm>(value);

    public void PutOrGet(ref int[] value) => PutArray<int, IntForm>(value);

    public void PutOrGet(ref long[] value) => PutArray<long, LongForm>(value);

    public void PutOrGet<T>(ref T[] value)
        where T : ISerializable, new() => PutArray<T, RecordForm<T>>(value);

    public void PutOrGet(ref List<bool> value) => PutList<bool, BoolForm>(value);

    public void PutOrGet(ref List<byte> value) => PutList<byte, ByteForm>(value);

    public void PutOrGet(ref List<short> value) => PutList<short, ShortForm>(value);

    public void PutOrGet(ref List<int> value) => PutList<int, IntForm>(value);

    public void PutOrGet(ref List<float> value) => PutList<float, FloatForm>(value);

    public void PutOrGet(ref List<long> value) => PutList<long, LongForm>(value);

    public void PutOrGet(ref List<string> value) => PutList<string, StringForm>(value);

    public void PutOrGetEnum<T>(ref List<T> value)
        where T : struct, Enum => PutList<T, EnumForm<T>>(value);

    public void PutOrGet<T>(ref List<T> value)
        where T : ISerializable, new() => PutList<T, RecordForm<T>>(value);

    public void PutOrGet(ref HashSet<short> value) => PutSet<short, ShortForm>(value);

    public void PutOrGet(ref HashSet<int> value) => PutSet<int, IntForm>(value);

    public void PutOrGet(ref HashSet<string> value) => PutSet<string, StringForm>(value);

    public void PutOrGet(ref HashSet<long> value) => PutSet<long, LongForm>(value);

    public void PutOrGetEnum<T>(ref HashSet<T> value)
        where T : struct, Enum => PutSet<T, EnumForm<T>>(value);

    public void PutOrGet<T>(ref HashSet<T> value)
        where T : ISerializable, new() => PutSet<T, RecordForm<T>>(value);

    public void PutOrGet(ref Dictionary<int, int> value) => PutMap<int, int, IntForm, IntForm>(value);

    public void PutOrGet(ref Dictionary<int, float> value) => PutMap<int, float, IntForm, FloatForm>(value);

    public void PutOrGet(ref Dictionary<int, long> value) => PutMap<int, long, IntForm, LongForm>(value);

    public void PutOrGet(ref Dictionary<long, int> value) => PutMap<long, int, LongForm, IntForm>(value);

    public void PutOrGet(ref Dictionary<byte, byte> value) => PutMap<byte, byte, ByteForm, ByteForm>(value);

    public void PutOrGet(ref Dictionary<byte, long> value) => PutMap<byte, long, ByteForm, LongForm>(value);

    public void PutOrGet<T>(ref Dictionary<byte, T> value)
        where T : ISerializable, new() => PutRecords<byte, T, ByteForm>(value);

    public void PutOrGet<T>(ref Dictionary<short, T> value)
        where T : ISerializable, new() => PutRecords<short, T, ShortForm>(value);

    public void PutOrGet<T>(ref Dictionary<int, T> value)
        where T : ISerializable, new() => PutRecords<int, T, IntForm>(value);

    public void PutOrGet<T>(ref Dictionary<long, T> value)
        where T : ISerializable, new() => PutRecords<long, T, LongForm>(value);

    public void PutOrGet<T>(ref Dictionary<string, T> value)
        where T : ISerializable, new() => PutRecords<string, T, StringForm>(value);

    void PutArray<T, TWire>(T[] values)
        where TWire : struct, IWireValue<T> => PutItems<T, TWire>(values);

    void PutList<T, TWire>(List<T> values)
        where TWire : struct, IWireValue<T> => PutItems<T, TWire>(CollectionsMarshal.AsSpan(values));

    void PutItems<T, TWire>(ReadOnlySpan<T> values)
        where TWire : struct, IWireValue<T>
    {
        PutCount(values.Length);
        foreach (var value in values)
        {
            TWire.Put(this, value);
        }
    }

    void PutSet<T, TWire>(HashSet<T> values)
        where TWire : struct, IWireValue<T>
    {
        PutCount(values?.Count ?? 0);
        if (values == null)
        {
            return;
        }

        foreach (var value in values)
        {
            TWire.Put(this, value);
        }
    }

    void PutRecords<TKey, T, TKeyForm>(Dictionary<TKey, T> records)
        where T : ISerializable, new()
        where TKeyForm : struct, IWireValue<TKey> => PutMap<TKey, T, TKeyForm, RecordForm<T>>(records);

    void PutMap<TKey, TValue, TKeyWire, TValueWire>(Dictionary<TKey, TValue> values)
        where TKeyWire : struct, IWireValue<TKey>
        where TValueWire : struct, IWireValue<TValue>
    {
        PutCount(values?.Count ?? 0);
        if (values == null)
        {
            return;
        }

        foreach (var (key, value) in values)
        {
            TKeyWire.Put(this, key);
            TValueWire.Put(this, value);
        }
    }

    void PutCount(int count)
    {
        if (count > ushort.MaxValue)
        {
            throw new InvalidOperationException($"a container of {count} elements cannot travel, the most is {ushort.MaxValue}");
        }

        writer.WriteVarint32((uint)count);
    }
}
