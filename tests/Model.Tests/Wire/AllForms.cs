/*
 * Declares records that between them use the field forms the wire code has to handle, along with a
 * filled sample of them. The types are partial so that generated code can add the serialization to
 * them. Filled gives each field a telling value, and the codec tests write it, read it back and
 * compare the bytes. A new field form therefore needs both a field here and a value in Filled, or
 * the round trip only sees its default.
 */
using System.Collections;

namespace Veltrane.Model.Tests;

public enum ByteKind : byte
{
    None,
    /// <summary>
    /// Above 127, so it would turn negative if it were read as a signed byte. On the wire it
    /// becomes 400, written as 9003.
    /// </summary>
    High = 200,
}

public enum ShortKind : short
{
    None,
    /// <summary>
    /// Negative, to check that the sign survives: -5 is written as 09.
    /// </summary>
    Low = -5,
}

public enum IntKind
{
    None,
    /// <summary>
    /// Does not fit into 16 bits, so a narrower form would cut it.
    /// </summary>
    Far = 70000,
}

public partial class SmallRecord : ISerializable
{
    public int id;
    /// <summary>
    /// Null is a value of its own here and must not come back as an empty text.
    /// </summary>
    public string? name;
}

public sealed partial class DerivedRecord : SmallRecord
{
    /// <summary>
    /// Travels together with the inherited id and name, and the round trip checks all three.
    /// </summary>
    public long owner;
}

public partial struct PlaceRecord : ISerializable
{
    /// <summary>
    /// A struct cannot be null, so unlike the record classes it needs no form for absence.
    /// </summary>
    public byte deck;
    public byte slot;
}

/// <summary>A field of every form that records use.</summary>
public sealed partial class AllForms : ISerializable
{
    /// <summary>
    /// Left out of the wire: Filled sets 7, and the copy that is read back holds 0.
    /// </summary>
    [NotWired]
    public int localOnly;
    public bool flag;
    public sbyte signedByte;
    public byte plainByte;
    public short small;
    public ushort unsignedSmall;
    public int number;
    public uint unsignedNumber;
    public long big;
    public ulong unsignedBig;
    public float real;

    /// <summary>
    /// The wire keeps whole hundredths: -0.5 goes out as -50, while 3.14159 is cut to 314. The
    /// sample value must have no more than two decimals to survive the round trip.
    /// </summary>
    [AsHalf]
    public float half;
    public double wide;
    public string? text;
    public DateTime time;
    public TimeSpan span;
    public ByteKind byteKind;
    public ShortKind shortKind;
    public IntKind intKind;
    public bool[] flags = [];
    public int[] numbers = [];
    public long[] bigs = [];
    public SmallRecord?[] recordArray = [];
    public byte[] raw = [];
    public BitArray bits = new(0);
    /// <summary>
    /// Filled leaves this null on purpose, so the round trip also covers a record that is not
    /// there.
    /// </summary>
    public SmallRecord? absent;
    public SmallRecord? record;
    public DerivedRecord? derived;
    public PlaceRecord place;
    public List<ByteKind> kinds = [];
    public List<bool> boolList = [];
    public List<byte> byteList = [];
    public List<short> shortList = [];
    public List<int> intList = [];
    public List<float> floatList = [];
    public List<long> longList = [];
    public List<string?> stringList = [];
    /// <summary>
    /// Elements may be null, and a null keeps its place in the list: the sample reads back as 6,
    /// null, 7.
    /// </summary>
    public List<SmallRecord?> recordList = [];
    public HashSet<short> shortSet = [];
    public HashSet<int> intSet = [];
    public HashSet<string> stringSet = [];
    public HashSet<long> longSet = [];
    public HashSet<SmallRecord> recordSet = [];
    public HashSet<ShortKind> kindSet = [];
    public Dictionary<int, int> intToInt = [];
    public Dictionary<int, float> intToFloat = [];
    public Dictionary<int, long> intToLong = [];
    public Dictionary<long, int> longToInt = [];
    public Dictionary<byte, byte> byteToByte = [];
    public Dictionary<byte, long> byteToLong = [];
    public Dictionary<byte, SmallRecord> byByte = [];
    public Dictionary<short, SmallRecord> byShort = [];
    /// <summary>
    /// The dictionary with int keys may hold null values; the other record dictionaries are
    /// declared without them.
    /// </summary>
    public Dictionary<int, SmallRecord?> byInt = [];
    public Dictionary<long, SmallRecord> byLong = [];
    public Dictionary<string, SmallRecord> byString = [];
    /// <summary>
    /// A private field travels as well. It cannot be reached from outside, so the tests read it
    /// through Hidden.
    /// </summary>
    private int hidden;

    /// <summary>
    /// Properties are carried like fields: the 42 from Filled arrives in the copy.
    /// </summary>
    public int Property { get; set; }

    public List<int> ListProperty { get; set; } = [];

    /// <summary>
    /// Builds new objects on each call, so two samples are equal in content but share no container.
    /// Numbers sit at the ends of their ranges or need many bytes, such as int.MinValue and 1L
    /// &lt;&lt; 50. The text of 3000 characters and the 4000 numbers in intList together need more
    /// than one 4096 byte segment, so reading has to cross a border. Containers hold nulls where
    /// their type allows it.
    /// </summary>
    public static AllForms Filled() =>
        new()
        {
            localOnly = 7,
            flag = true,
            signedByte = -3,
            plainByte = 250,
            small = -300,
            unsignedSmall = 65535,
            number = int.MinValue,
            unsignedNumber = 300,
            big = long.MaxValue,
            unsignedBig = ulong.MaxValue,
            real = 1.5f,
            half = -0.5f,
            wide = Math.PI,
            text = new string('é', 3000),
            time = new DateTime(2026, 12, 26, 8, 0, 0, DateTimeKind.Utc),
            span = TimeSpan.FromMinutes(5),
            byteKind = ByteKind.High,
            shortKind = ShortKind.Low,
            intKind = IntKind.Far,
            flags = [true, false, true],
            numbers = [1, -1, 1 << 20],
            bigs = [long.MinValue, 0],
            recordArray = [Record(1), null],
            raw = [1, 2, 3],
            bits = new BitArray(new byte[] { 0x81, 0x02 }),
            record = Record(2),
            derived = new DerivedRecord
            {
                id = 3,
                name = "",
                owner = -9,
            },
            place = new PlaceRecord { deck = 4, slot = 5 },
            kinds = [ByteKind.High, ByteKind.None],
            boolList = [true, false],
            byteList = [0, 255],
            shortList = [-1, 32767],
            intList = [.. Enumerable.Range(-2000, 4000)],
            floatList = [0.25f],
            longList = [1L << 40],
            stringList = ["abc", null, ""],
            recordList = [Record(6), null, Record(7)],
            shortSet = [4, 5],
            intSet = [6],
            stringSet = ["x", "y"],
            longSet = [-7],
            recordSet = [Record(8)],
            kindSet = [ShortKind.Low],
            intToInt = new() { [1] = 2, [3] = -4 },
            intToFloat = new() { [1] = 2.5f },
            intToLong = new() { [1] = 1L << 50 },
            longToInt = new() { [1L << 50] = 1 },
            byteToByte = new() { [200] = 201 },
            byteToLong = new() { [200] = -1 },
            byByte = new() { [1] = Record(9) },
            byShort = new() { [-1] = Record(10) },
            byInt = new() { [1000] = Record(11), [1001] = null },
            byLong = new() { [1] = Record(12) },
            byString = new() { ["k"] = Record(13) },
            hidden = 99,
            Property = 42,
            ListProperty = [1, 2],
        };

    public int Hidden => hidden;

    /// <summary>
    /// The name repeats the id, so records that were swapped or mixed up show in the written bytes.
    /// </summary>
    static SmallRecord Record(int id) => new() { id = id, name = $"record {id}" };
}
