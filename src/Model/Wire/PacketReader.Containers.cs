// Absent containers and texts are ordinary values here.
#nullable disable
using static Veltrane.Model.WireValues;

namespace Veltrane.Model;

public sealed partial class PacketReader
{
    /// <summary>
    /// The field is passed on by reference because GetArray may have to put another array into it.
    /// </summary>
    public void PutOrGet(ref bool[] value) => GetArray<bool, BoolForm>(ref value);

    public void PutOrGet(ref int[] value) => GetArray<int, IntForm>(ref value);

    public void PutOrGet(ref long[] value) => GetArray<long, LongForm>(ref value);

    public void PutOrGet<T>(ref T[] value)
        where T : ISerializable, new() => GetArray<T, RecordForm<T>>(ref value);

    /// <summary>
    /// For lists of plain values GetList decides whether the list in the field is filled or
    /// replaced; the second type argument fixes how one element is read.
    /// </summary>
    public void PutOrGet(ref List<bool> value) => GetList<bool, BoolForm>(ref value);

    public void PutOrGet(ref List<byte> value) => GetList<byte, ByteForm>(ref value);

    public void PutOrGet(ref List<short> value) => GetList<short, ShortForm>(ref value);

    public void PutOrGet(ref List<int> value) => GetList<int, IntForm>(ref value);

    public void PutOrGet(ref List<float> value) => GetList<float, FloatForm>(ref value);

    public void PutOrGet(ref List<long> value) => GetList<long, LongForm>(ref value);

    public void PutOrGet(ref List<string> value) => GetList<string, StringForm>(ref value);

    public void PutOrGetEnum<T>(ref List<T> value)
        where T : struct, Enum => GetList<T, EnumForm<T>>(ref value);

    /// <summary>
    /// Records take another path than plain values: GetRecords empties the list in the field and
    /// keeps the object, so whoever shares that list sees the new contents.
    /// </summary>
    public void PutOrGet<T>(ref List<T> value)
        where T : ISerializable, new() => GetRecords(ref value);

    public void PutOrGet(ref HashSet<short> value) => GetSet<short, ShortForm>(ref value);

    public void PutOrGet(ref HashSet<int> value) => GetSet<int, IntForm>(ref value);

    public void PutOrGet(ref HashSet<string> value) => GetSet<string, StringForm>(ref value);

    public void PutOrGet(ref HashSet<long> value) => GetSet<long, LongForm>(ref value);

    /// <summary>
    /// Enum sets follow the same rules as number sets, so a set that already has elements is
    /// replaced and not added to.
    /// </summary>
    public void PutOrGetEnum<T>(ref HashSet<T> value)
        where T : struct, Enum => GetSet<T, EnumForm<T>>(ref value);

    public void PutOrGet<T>(ref HashSet<T> value)
        where T : ISerializable, new() => GetRecords(ref value);

    public void PutOrGet(ref Dictionary<int, int> value) => GetMap<int, int, IntForm, IntForm>(ref value);

    public void PutOrGet(ref Dictionary<int, float> value) => GetMap<int, float, IntForm, FloatForm>(ref value);

    public void PutOrGet(ref Dictionary<int, long> value) => GetMap<int, long, IntForm, LongForm>(ref value);

    public void PutOrGet(ref Dictionary<long, int> value) => GetMap<long, int, LongForm, IntForm>(ref value);

    public void PutOrGet(ref Dictionary<byte, byte> value) => GetMap<byte, byte, ByteForm, ByteForm>(ref value);

    public void PutOrGet(ref Dictionary<byte, long> value) => GetMap<byte, long, ByteForm, LongForm>(ref value);

    /// <summary>
    /// Only the form of the key has to be named, since GetRecords reads the values itself through
    /// GetMessage.
    /// </summary>
    public void PutOrGet<T>(ref Dictionary<byte, T> value)
        where T : ISerializable, new() => GetRecords<byte, T, ByteForm>(ref value);

    public void PutOrGet<T>(ref Dictionary<short, T> value)
        where T : ISerializable, new() => GetRecords<short, T, ShortForm>(ref value);

    public void PutOrGet<T>(ref Dictionary<int, T> value)
        where T : ISerializable, new() => GetRecords<int, T, IntForm>(ref value);

    public void PutOrGet<T>(ref Dictionary<long, T> value)
        where T : ISerializable, new() => GetRecords<long, T, LongForm>(ref value);

    public void PutOrGet<T>(ref Dictionary<string, T> value)
        where T : ISerializable, new() => GetRecords<string, T, StringForm>(ref value);

    void GetArray<T, TWire>(ref T[] values)
        where TWire : struct, IWireValue<T>
    {
        var count = GetCount();
        // An array is reused only inside a nested or fresh read and only at the exact length. If a
        // constructor made four places, a count of 4 fills them and a count of 3 brings a new
        // array. A null array has no length equal to the count, so it is replaced even when the
        // count is 0.
        if (!IsFresh || values?.Length != count)
        {
            values = new T[count];
        }

        for (var i = 0; i < count; i++)
        {
            values[i] = TWire.Get(this);
        }
    }

    // An empty container is filled in place: fresh and recycled objects bring theirs along. A filled one stays with whoever holds it.
    void GetList<T, TWire>(ref List<T> values)
        where TWire : struct, IWireValue<T>
    {
        var count = GetCount();
        // The pattern also matches null, so a missing list and a filled one both lead to a new
        // list. The count is read first, so if it is refused the field keeps its old list.
        if (values is not { Count: 0 })
        {
            values = new List<T>(count);
        }
        else
        {
            Reserve(values, count);
        }

        // The count only runs down; elements are appended in wire order.
        for (; count > 0; count--)
        {
            values.Add(TWire.Get(this));
        }
    }

    void GetSet<T, TWire>(ref HashSet<T> values)
        where TWire : struct, IWireValue<T>
    {
        // This comes before the count is read, unlike in GetList, so a refused count leaves an
        // empty set in place of a null or filled one.
        if (values is not { Count: 0 })
        {
            values = [];
        }

        var count = GetCount();
        Reserve(values, count);
        for (; count > 0; count--)
        {
            // A repeated element is read but not added, so the set may end smaller than the count
            // while the reader still stands at the right place behind it.
            values.Add(TWire.Get(this));
        }
    }

    void GetMap<TKey, TValue, TKeyWire, TValueWire>(ref Dictionary<TKey, TValue> values)
        where TKeyWire : struct, IWireValue<TKey>
        where TValueWire : struct, IWireValue<TValue>
    {
        if (values is not { Count: 0 })
        {
            values = [];
        }

        var count = GetCount();
        Reserve(values, count);
        for (; count > 0; count--)
        {
            // Arguments are evaluated from left to right, so the key is read before its value. Add
            // throws on a repeated key, and the entries read until then stay in the map.
            values.Add(TKeyWire.Get(this), TValueWire.Get(this));
        }
    }

    // Containers of records are emptied and refilled even when an object is read twice.
    void GetRecords<T>(ref List<T> records)
        where T : ISerializable, new()
    {
        var count = GetCount();
        records ??= [];
        // Without this a second read into the same object would append to the records of the
        // first.
        records.Clear();
        Reserve(records, count);
        GetCollection(records, count);
    }

    void GetRecords<T>(ref HashSet<T> records)
        where T : ISerializable, new()
    {
        var count = GetCount();
        records ??= [];
        records.Clear();
        Reserve(records, count);
        // Absent records arrive as the default of the type, and in a set several of them melt into
        // one entry.
        GetCollection(records, count);
    }

    void GetRecords<TKey, T, TKeyWire>(ref Dictionary<TKey, T> records)
        where T : ISerializable, new()
        where TKeyWire : struct, IWireValue<TKey>
    {
        var count = GetCount();
        records ??= [];
        records.Clear();
        Reserve(records, count);
        for (; count > 0; count--)
        {
            // An absent record keeps its key and gets the default of the type as its value; a
            // repeated key throws.
            records.Add(TKeyWire.Get(this), GetMessage<T>());
        }
    }

    // PERF: sets and maps make room even for nothing when they are asked to.
    static void Reserve<T>(List<T> list, int count) => list.Capacity = Math.Max(list.Capacity, count);

    static void Reserve<T>(HashSet<T> set, int count)
    {
        if (count > 0)
        {
            // The capacity only grows here. For a set the count is an upper bound, as repeated
            // elements take no place.
            set.EnsureCapacity(count);
        }
    }

    static void Reserve<TKey, T>(Dictionary<TKey, T> map, int count)
    {
        if (count > 0)
        {
            map.EnsureCapacity(count);
        }
    }

    // Every element takes a byte at least, so a false count is refused before anything is allocated for it.
    int GetCount()
    {
        // The cast keeps the low 16 bits, so the result lies between 0 and 65,535. The bytes AC 02
        // give 300, and at least 300 more bytes must then follow. An element form that could take
        // no bytes at all would break this check.
        var count = (ushort)reader.ReadVarint32();
        reader.Require(count);
        return count;
    }
}
