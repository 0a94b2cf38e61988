/*
 * Checks the packet format, from the bytes of single values up to whole records stored as text or
 * file. Records can be written, read and measured through the concrete packet classes or through
 * IPacketStream, and both ways must agree byte for byte. AllForms supplies the sample, and the
 * bytes written from a copy stand in for comparing its fields one by one.
 */
using System.Collections;

namespace Veltrane.Model.Tests;

public class CodecTests
{
    /// <summary>
    /// Signed numbers are folded so that small negatives stay short: 0, -1, 1 become 0, 1, 2. They
    /// then go out seven bits a byte, lowest first, so 300 becomes 600 and is written D804.
    /// Unsigned ones skip the folding: 300 is AC02. Texts start with a signed length, where -1
    /// means null and gives 01, and enums are folded like an int. Halves are hundredths without
    /// folding, so -0.5 takes five bytes. Null bytes, lists and messages are a single 00.
    /// </summary>
    public static TheoryData<Action<PacketWriter>, string> WrittenForms =>
        new()
        {
            { writer => writer.PutInt(0), "00" },
            { writer => writer.PutInt(-1), "01" },
            { writer => writer.PutInt(1), "02" },
            { writer => writer.PutInt(300), "D804" },
            { writer => writer.PutInt(int.MinValue), "FFFFFFFF0F" },
            { writer => writer.PutUint(300), "AC02" },
            { writer => writer.PutUshort(65535), "FFFF03" },
            { writer => writer.PutLong(-2), "03" },
            { writer => writer.PutString(null), "01" },
            { writer => writer.PutString(""), "00" },
            { writer => writer.PutString("abc"), "06616263" },
            { writer => writer.PutHalf(3.14159f), "BA02" },
            { writer => writer.PutHalf(-0.5f), "CEFFFFFF0F" },
            { writer => writer.PutBytes(null), "00" },
            { writer => writer.PutBits(new BitArray(new byte[] { 0x81, 2 })), "028102" },
            { writer => writer.PutMessage((SmallRecord?)null), "00" },
            { writer => Put(writer, (List<SmallRecord>?)null), "00" },
            { writer => PutEnum(writer, ByteKind.High), "9003" },
            { writer => PutEnum(writer, ShortKind.Low), "09" },
        };

    [Theory]
    [MemberData(nameof(WrittenForms))]
    public void Values_are_written_in_their_shortest_form(Action<PacketWriter> write, string expected)
    {
        var buffer = new ZeroCopyBuffer();
        using (var writer = new PacketWriter(buffer.GetWriter()))
        {
            write(writer);
        }

        Assert.Equal(expected, Convert.ToHexString(Bytes(buffer)));
    }

    [Fact]
    public void Generated_direct_code_and_the_field_list_agree_in_every_form()
    {
        var source = AllForms.Filled();
        var direct = Bytes(PacketWriter.ToBufferWithoutNullBit(source));
        Assert.Equal(direct, WriteThroughInterface(source));

        var read = new AllForms();
        new PacketReader(direct).GetWithoutNullBit(read);
        // Writing the copy again and comparing bytes covers the fields that are not checked by
        // name below.
        Assert.Equal(direct, WriteThroughInterface(read));
        // The field that is not wired stays 0, while the private field and the property arrive.
        Assert.Equal((0, 99, 42), (read.localOnly, read.Hidden, read.Property));
        Assert.Equal((3, "", -9L), (read.derived!.id, read.derived.name, read.derived.owner));
        Assert.Equal([6, null, 7], read.recordList.Select(record => record?.id));

        var readThroughInterface = new AllForms();
        // The cast picks the overload for the interface; without it the concrete one would be
        // tested twice.
        readThroughInterface.Serialize((IPacketStream)new PacketReader(direct));
        Assert.Equal(direct, WriteThroughInterface(readThroughInterface));

        // The checkers only add up sizes, which must match the bytes really written.
        PacketSizeChecker checker = new(),
            checkerThroughInterface = new();
        source.Serialize(checker);
        source.Serialize((IPacketStream)checkerThroughInterface);
        Assert.Equal((direct.Length, direct.Length), (checker.Size, checkerThroughInterface.Size));
    }

    [Fact]
    public void Reading_again_refills_record_containers_and_leaves_everything_else_to_its_holder()
    {
        var target = AllForms.Filled();
        // Keeps the references from before the copy, to see afterwards which objects were reused.
        var (records, byInt, numbers, list, record) = (target.recordList, target.byInt, target.numbers, target.intList, target.record);
        target.DeepCopyFrom(AllForms.Filled());

        Assert.Same(records, target.recordList);
        Assert.Same(byInt, target.byInt);
        // Three and not six: the kept list was emptied before it was filled again.
        Assert.Equal(3, records.Count);
        // Anyone who holds the old array, number list or single record keeps the old object and
        // does not see the new values.
        Assert.NotSame(numbers, target.numbers);
        Assert.NotSame(list, target.intList);
        Assert.NotSame(record, target.record);
    }

    [Fact]
    public void Stored_forms_restore_the_record()
    {
        var record = new DerivedRecord
        {
            id = 1,
            name = "한",
            owner = 2,
        };
        var read = new DerivedRecord();
        read.FromBase64(record.ToBase64());
        Assert.Equal((1, "한", 2L), (read.id, read.name, read.owner));

        var folder = Directory.CreateTempSubdirectory();
        record.SaveToFile(folder.FullName, "record");
        // A missing file does not throw.
        read.ReadFromFile(Path.Combine(folder.FullName, "missing"));
        // Set to 0 so that the 1 checked below can only come from the file.
        read.id = 0;
        read.ReadFromFile(Path.Combine(folder.FullName, "record"));
        Assert.Equal(1, read.id);
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// Five bytes that all announce another one are too many for 32 bits. 03 unfolds to the length
    /// -2, and only -1 is allowed below zero, for null. 0661 promises three bytes and holds one.
    /// </summary>
    [Theory]
    [InlineData("FFFFFFFFFF", "[PacketReader] Malformed Varint32")]
    [InlineData("03", "[PacketReader] negative length -2")]
    [InlineData("0661", "Attempted to read past the end of the stream.")]
    public void Damaged_texts_fail(string hex, string message) =>
        Assert.Equal(message, Assert.ThrowsAny<Exception>(() => new PacketReader(Convert.FromHexString(hex)).GetString()).Message);

    /// <summary>
    /// The cast sends the message through the interface overload, the counterpart to
    /// ToBufferWithoutNullBit.
    /// </summary>
    static byte[] WriteThroughInterface(ISerializable message)
    {
        var buffer = new ZeroCopyBuffer();
        using var writer = new PacketWriter(buffer.GetWriter());
        message.Serialize((IPacketStream)writer);
        return Bytes(buffer);
    }

    /// <summary>
    /// A segment's array can be longer than its content, so only the first Offset bytes of each are
    /// taken.
    /// </summary>
    static byte[] Bytes(ZeroCopyBuffer buffer) => [.. buffer.GetView().SelectMany(segment => segment.Data.Take(segment.Offset))];

    /// <summary>
    /// PutOrGet takes a reference because the same call also reads; with a writer the parameter is
    /// only the source.
    /// </summary>
    static void Put(PacketWriter writer, List<SmallRecord>? records) => writer.PutOrGet(ref records);

    static void PutEnum<T>(PacketWriter writer, T value)
        where T : struct, Enum => writer.PutOrGetEnum(ref value);
}
