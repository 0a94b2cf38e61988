// Absent containers and texts are ordinary values here.
#nullable disable
using System.Runtime.InteropServices;
using static Veltrane.Model.WireValues;

namespace Veltrane.Model;

public sealed partial class PacketSizeChecker
{
    /// <summary>
    /// Measuring leaves the field as it is; the reference is there because the stream interface
    /// asks for it.
    /// </summary>
    public void PutOrGet(ref bool[] value) => CheckArray<bool, BoolForm>(value);

    public void PutOrGet(ref int[] value) => CheckArray<int, IntForm>(value);

    public void PutOrGet(ref long[] value) => CheckArray<long, LongForm>(value);

    /// <summary>
    /// Arrays, lists and sets of records share one record form here, whereas the reader has a path
    /// of its own for lists and sets.
    /// </summary>
    public void PutOrGet<T>(ref T[] value)
        where T : ISerializable, new() => CheckArray<T, RecordForm<T>>(value);

    public void PutOrGet(ref List<bool> value) => CheckList<bool, BoolForm>(value);

    public void PutOrGet(ref List<byte> value) => CheckList<byte, ByteForm>(value);

    public void PutOrGet(ref List<short> value) => CheckList<short, ShortForm>(value);

    public void PutOrGet(ref List<int> value) => CheckList<int, IntForm>(value);

    public void PutOrGet(ref List<float> value) => CheckList<float, FloatForm>(value);

    public void PutOrGet(ref List<long> value) => CheckList<long, LongForm>(value);

    public void PutOrGet(ref List<string> value) => CheckList<string, StringForm>(value);

    /// <summary>
    /// The list itself is handled as one of numbers would be; only the form of the element differs.
    /// </summary>
    public void PutOrGetEnum<T>(ref List<T> value)
        where T : struct, Enum => CheckList<T, EnumForm<T>>(value);

    public void PutOrGet<T>(ref List<T> value)
        where T : ISerializable, new() => CheckList<T, RecordForm<T>>(value);

    public void PutOrGet(ref HashSet<short> value) => CheckSet<short, ShortForm>(value);

    public void PutOrGet(ref HashSet<int> value) => CheckSet<int, IntForm>(value);

    public void PutOrGet(ref HashSet<string> value) => CheckSet<string, StringForm>(value);

    public void PutOrGet(ref HashSet<long> value) => CheckSet<long, LongForm>(value);

    /// <summary>
    /// Enum sets go through CheckSet, so a missing set is measured as an empty one here too.
    /// </summary>
    public void PutOrGetEnum<T>(ref HashSet<T> value)
        where T : struct, Enum => CheckSet<T, EnumForm<T>>(value);

    public void PutOrGet<T>(ref HashSet<T> value)
        where T : ISerializable, new() => CheckSet<T, RecordForm<T>>(value);

    public void PutOrGet(ref Dictionary<int, int> value) => CheckMap<int, int, IntForm, IntForm>(value);

    public void PutOrGet(ref Dictionary<int, float> value) => CheckMap<int, float, IntForm, FloatForm>(value);

    public void PutOrGet(ref Dictionary<int, long> value) => CheckMap<int, long, IntForm, LongForm>(value);

    public void PutOrGet(ref Dictionary<long, int> value) => CheckMap<long, int, LongForm, IntForm>(value);

    public void PutOrGet(ref Dictionary<byte, byte> value) => CheckMap<byte, byte, ByteForm, ByteForm>(value);

    public void PutOrGet(ref Dictionary<byte, long> value) => CheckMap<byte, long, ByteForm, LongForm>(value);

    /// <summary>
    /// The overloads for maps of records differ only in the form of the key; CheckRecords supplies
    /// the form of the value.
    /// </summary>
    public void PutOrGet<T>(ref Dictionary<byte, T> value)
        where T : ISerializable, new() => CheckRecords<byte, T, ByteForm>(value);

    public void PutOrGet<T>(ref Dictionary<short, T> value)
        where T : ISerializable, new() => CheckRecords<short, T, ShortForm>(value);

    public void PutOrGet<T>(ref Dictionary<int, T> value)
        where T : ISerializable, new() => CheckRecords<int, T, IntForm>(value);

    public void PutOrGet<T>(ref Dictionary<long, T> value)
        where T : ISerializable, new() => CheckRecords<long, T, LongForm>(value);

    public void PutOrGet<T>(ref Dictionary<string, T> value)
        where T : ISerializable, new() => CheckRecords<string, T, StringForm>(value);

    /// <summary>
    /// A null array converts to an empty span, so it needs no test of its own and is measured with
    /// count 0.
    /// </summary>
    void CheckArray<T, TWire>(T[] values)
        where TWire : struct, IWireValue<T> => CheckItems<T, TWire>(values);

    /// <summary>
    /// AsSpan gives an empty span for a null list. For others it looks straight into the list's
    /// storage, so the list must not gain or lose elements until CheckItems returns.
    /// </summary>
    void CheckList<T, TWire>(List<T> values)
        where TWire : struct, IWireValue<T> => CheckItems<T, TWire>(CollectionsMarshal.AsSpan(values));

    void CheckItems<T, TWire>(ReadOnlySpan<T> values)
        where TWire : struct, IWireValue<T>
    {
        // The count is a varint and its own size depends on the value: one byte up to 127, two
        // from 128 to 16,383. A null or empty container therefore comes to one byte.
        CheckUint32((uint)values.Length);
        foreach (var value in values)
        {
            TWire.Check(this, value);
        }
    }

    void CheckSet<T, TWire>(HashSet<T> values)
        where TWire : struct, IWireValue<T>
    {
        // A null set is measured with count 0 just like an empty one. The reader cannot tell them
        // apart and leaves an empty set in the field for both.
        CheckUint32((uint)(values?.Count ?? 0));
        // The count has been measured by now, so a null set is done; looping over it would throw.
        if (values == null)
        {
            return;
        }

        foreach (var value in values)
        {
            TWire.Check(this, value);
        }
    }

    /// <summary>
    /// Binds the record form to the values, so that callers name the key form alone and the null
    /// handling stays in CheckMap.
    /// </summary>
    void CheckRecords<TKey, T, TKeyForm>(Dictionary<TKey, T> records)
        where T : ISerializable, new()
        where TKeyForm : struct, IWireValue<TKey> => CheckMap<TKey, T, TKeyForm, RecordForm<T>>(records);

    void CheckMap<TKey, TValue, TKeyWire, TValueWire>(Dictionary<TKey, TValue> values)
        where TKeyWire : struct, IWireValue<TKey>
        where TValueWire : struct, IWireValue<TValue>
    {
        // The count is that of the entries, not of keys and values together: a map of three pairs
        // is measured with 3, and the reader then takes three keys and three values.
        CheckUint32((uint)(values?.Count ?? 0));
        if (values == null)
        {
            return;
        }

        foreach (var (key, value) in values)
        {
            // Key and value are measured in the order in which the reader takes them. The order in
            // which the dictionary hands out its entries does not change the sum.
            TKeyWire.Check(this, key);
            TValueWire.Check(this, value);
        }
    }
}
