// Absent containers and texts are ordinary values here.
#nullable disable
namespace Veltrane.Model;

public sealed partial class PacketReader
{
    public void PutOrGet(ref bool[] value) => value = GetArray<bool, WireValues.Bool>();
    public void PutOrGet(ref int[] value) => value = GetArray<int, WireValues.Int>();
    public void PutOrGet(ref long[] value) => value = GetArray<long, WireValues.Long>();
    public void PutOrGet<T>(ref T[] value) where T : ISerializable, new() => value = GetArray<T, WireValues.Record<T>>();

    public void PutOrGet(ref List<bool> value) => value = GetList<bool, WireValues.Bool>();
    public void PutOrGet(ref List<byte> value) => value = GetList<byte, WireValues.Byte>();
    public void PutOrGet(ref List<short> value) => value = GetList<short, WireValues.Short>();
    public void PutOrGet(ref List<int> value) => value = GetList<int, WireValues.Int>();
    public void PutOrGet(ref List<float> value) => value = GetList<float, WireValues.Float>();
    public void PutOrGet(ref List<long> value) => value = GetList<long, WireValues.Long>();
    public void PutOrGet(ref List<string> value) => value = GetList<string, WireValues.String>();
    public void PutOrGetEnum<T>(ref List<T> value) where T : struct, Enum => value = GetList<T, WireValues.EnumMember<T>>();
    public void PutOrGet<T>(ref List<T> value) where T : ISerializable, new() => GetRecords(ref value);

    public void PutOrGet(ref HashSet<short> value) => value = GetSet<short, WireValues.Short>();
    public void PutOrGet(ref HashSet<int> value) => value = GetSet<int, WireValues.Int>();
    public void PutOrGet(ref HashSet<string> value) => value = GetSet<string, WireValues.String>();
    public void PutOrGet(ref HashSet<long> value) => value = GetSet<long, WireValues.Long>();
    public void PutOrGetEnum<T>(ref HashSet<T> value) where T : struct, Enum => value = GetSet<T, WireValues.EnumMember<T>>();
    public void PutOrGet<T>(ref HashSet<T> value) where T : ISerializable, new() => GetRecords(ref value);

    public void PutOrGet(ref Dictionary<int, int> value) => value = GetMap<int, int, WireValues.Int, WireValues.Int>();
    public void PutOrGet(ref Dictionary<int, float> value) => value = GetMap<int, float, WireValues.Int, WireValues.Float>();
    public void PutOrGet(ref Dictionary<int, long> value) => value = GetMap<int, long, WireValues.Int, WireValues.Long>();
    public void PutOrGet(ref Dictionary<long, int> value) => value = GetMap<long, int, WireValues.Long, WireValues.Int>();
    public void PutOrGet(ref Dictionary<byte, byte> value) => value = GetMap<byte, byte, WireValues.Byte, WireValues.Byte>();
    public void PutOrGet(ref Dictionary<byte, long> value) => value = GetMap<byte, long, WireValues.Byte, WireValues.Long>();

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

    List<T> GetList<T, TWire>() where TWire : struct, IWireValue<T>
    {
        var count = GetCount();
        var values = new List<T>(count);
        for (var i = 0; i < count; i++)
            values.Add(TWire.Get(this));

        return values;
    }

    HashSet<T> GetSet<T, TWire>() where TWire : struct, IWireValue<T>
    {
        var values = new HashSet<T>();
        for (var left = GetCount(); left > 0; left--)
            values.Add(TWire.Get(this));

        return values;
    }

    Dictionary<TKey, TValue> GetMap<TKey, TValue, TKeyWire, TValueWire>()
        where TKeyWire : struct, IWireValue<TKey>
        where TValueWire : struct, IWireValue<TValue>
    {
        var values = new Dictionary<TKey, TValue>();
        for (var left = GetCount(); left > 0; left--)
            values.Add(TKeyWire.Get(this), TValueWire.Get(this));

        return values;
    }

    // Containers of records are kept and refilled, so that a recycled battle message brings its own along.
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
