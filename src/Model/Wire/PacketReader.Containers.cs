// Absent containers and texts are ordinary values here.
#nullable disable
namespace Veltrane.Model;

public sealed partial class PacketReader
{
    public void PutOrGet(ref bool[] value) => value = GetArray<bool, WireValues.Bool>();
    public void PutOrGet(ref int[] value) => value = GetArray<int, WireValues.Int>();
    public void PutOrGet(ref long[] value) => value = GetArray<long, WireValues.Long>();
    public void PutOrGet<T>(ref T[] value) where T : ISerializable, new() => value = GetArray<T, WireValues.Record<T>>();

    public void PutOrGet(ref List<bool> value) => GetList<bool, WireValues.Bool>(ref value);
    public void PutOrGet(ref List<byte> value) => GetList<byte, WireValues.Byte>(ref value);
    public void PutOrGet(ref List<short> value) => GetList<short, WireValues.Short>(ref value);
    public void PutOrGet(ref List<int> value) => GetList<int, WireValues.Int>(ref value);
    public void PutOrGet(ref List<float> value) => GetList<float, WireValues.Float>(ref value);
    public void PutOrGet(ref List<long> value) => GetList<long, WireValues.Long>(ref value);
    public void PutOrGet(ref List<string> value) => GetList<string, WireValues.String>(ref value);
    public void PutOrGetEnum<T>(ref List<T> value) where T : struct, Enum => GetList<T, WireValues.EnumMember<T>>(ref value);
    public void PutOrGet<T>(ref List<T> value) where T : ISerializable, new() => GetRecords(ref value);

    public void PutOrGet(ref HashSet<short> value) => GetSet<short, WireValues.Short>(ref value);
    public void PutOrGet(ref HashSet<int> value) => GetSet<int, WireValues.Int>(ref value);
    public void PutOrGet(ref HashSet<string> value) => GetSet<string, WireValues.String>(ref value);
    public void PutOrGet(ref HashSet<long> value) => GetSet<long, WireValues.Long>(ref value);
    public void PutOrGetEnum<T>(ref HashSet<T> value) where T : struct, Enum => GetSet<T, WireValues.EnumMember<T>>(ref value);
    public void PutOrGet<T>(ref HashSet<T> value) where T : ISerializable, new() => GetRecords(ref value);

    public void PutOrGet(ref Dictionary<int, int> value) => GetMap<int, int, WireValues.Int, WireValues.Int>(ref value);
    public void PutOrGet(ref Dictionary<int, float> value) => GetMap<int, float, WireValues.Int, WireValues.Float>(ref value);
    public void PutOrGet(ref Dictionary<int, long> value) => GetMap<int, long, WireValues.Int, WireValues.Long>(ref value);
    public void PutOrGet(ref Dictionary<long, int> value) => GetMap<long, int, WireValues.Long, WireValues.Int>(ref value);
    public void PutOrGet(ref Dictionary<byte, byte> value) => GetMap<byte, byte, WireValues.Byte, WireValues.Byte>(ref value);
    public void PutOrGet(ref Dictionary<byte, long> value) => GetMap<byte, long, WireValues.Byte, WireValues.Long>(ref value);

    public void PutOrGet<T>(ref Dictionary<byte, T> value) where T : ISerializable, new() => GetRecords<byte, T, WireValues.Byte>(ref value);
    public void PutOrGet<T>(ref Dictionary<short, T> value) where T : ISerializable, new() => GetRecords<short, T, WireValues.Short>(ref value);
    public void PutOrGet<T>(ref Dictionary<int, T> value) where T : ISerializable, new() => GetRecords<int, T, WireValues.Int>(ref value);
    public void PutOrGet<T>(ref Dictionary<long, T> value) where T : ISerializable, new() => GetRecords<long, T, WireValues.Long>(ref value);
    public void PutOrGet<T>(ref Dictionary<string, T> value) where T : ISerializable, new() => GetRecords<string, T, WireValues.String>(ref value);

    T[] GetArray<T, TWire>() where TWire : struct, IWireValue<T>
    {
        var values = new T[GetCount()];
        for (var i = 0; i < values.Length; i++)
            values[i] = TWire.Get(this);

        return values;
    }

    // An empty container is filled in place: fresh and recycled objects bring theirs along. A filled one stays with whoever holds it.
    void GetList<T, TWire>(ref List<T> values) where TWire : struct, IWireValue<T>
    {
        var count = GetCount();
        if (values is not { Count: 0 })
            values = new List<T>(count);
        else
            values.EnsureCapacity(count);

        for (; count > 0; count--)
            values.Add(TWire.Get(this));
    }

    void GetSet<T, TWire>(ref HashSet<T> values) where TWire : struct, IWireValue<T>
    {
        if (values is not { Count: 0 })
            values = [];

        for (var left = GetCount(); left > 0; left--)
            values.Add(TWire.Get(this));
    }

    void GetMap<TKey, TValue, TKeyWire, TValueWire>(ref Dictionary<TKey, TValue> values)
        where TKeyWire : struct, IWireValue<TKey>
        where TValueWire : struct, IWireValue<TValue>
    {
        if (values is not { Count: 0 })
            values = [];

        for (var left = GetCount(); left > 0; left--)
            values.Add(TKeyWire.Get(this), TValueWire.Get(this));
    }

    // Containers of records are emptied and refilled even when an object is read twice.
    void GetRecords<T>(ref List<T> records) where T : ISerializable, new()
    {
        var count = GetCount();
        if (records == null)
            records = new List<T>(count);
        else
            records.Clear();

        GetCollection(records, count);
    }

    void GetRecords<T>(ref HashSet<T> records) where T : ISerializable, new()
    {
        var count = GetCount();
        if (records == null)
            records = [];
        else
            records.Clear();

        GetCollection(records, count);
    }

    void GetRecords<TKey, T, TKeyWire>(ref Dictionary<TKey, T> records)
        where T : ISerializable, new()
        where TKeyWire : struct, IWireValue<TKey>
    {
        if (records == null)
            records = [];
        else
            records.Clear();

        for (var left = GetCount(); left > 0; left--)
            records.Add(TKeyWire.Get(this), GetMessage<T>());
    }

    // Every element takes a byte at least, so a false count is refused before anything is allocated for it.
    int GetCount()
    {
        var count = (ushort)reader.ReadVarint32();
        reader.Require(count);
        return count;
    }
}
