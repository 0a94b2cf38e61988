using System.Collections;

namespace Veltrane.Model.Tests;

public class CodecTests
{
    public static TheoryData<Action<PacketWriter>, string> WrittenForms => new()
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
            write(writer);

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
        Assert.Equal(direct, WriteThroughInterface(read));
        Assert.Equal((0, 99, 42), (read.localOnly, read.Hidden, read.Property));
        Assert.Equal((3, "", -9L), (read.derived!.id, read.derived.name, read.derived.owner));
        Assert.Equal([6, null, 7], read.recordList.Select(record => record?.id));

        var readThroughInterface = new AllForms();
        readThroughInterface.Serialize((IPacketStream)new PacketReader(direct));
        Assert.Equal(direct, WriteThroughInterface(readThroughInterface));

        PacketSizeChecker checker = new(), checkerThroughInterface = new();
        source.Serialize(checker);
        source.Serialize((IPacketStream)checkerThroughInterface);
        Assert.Equal((direct.Length, direct.Length), (checker.Size, checkerThroughInterface.Size));
    }

    static byte[] WriteThroughInterface(ISerializable message)
    {
        var buffer = new ZeroCopyBuffer();
        using var writer = new PacketWriter(buffer.GetWriter());
        message.Serialize((IPacketStream)writer);
        return Bytes(buffer);
    }

    static byte[] Bytes(ZeroCopyBuffer buffer) => [.. buffer.GetView().SelectMany(segment => segment.Data.Take(segment.Offset))];

    static void Put(PacketWriter writer, List<SmallRecord>? records) => writer.PutOrGet(ref records);

    static void PutEnum<T>(PacketWriter writer, T value) where T : struct, Enum => writer.PutOrGetEnum(ref value);
}
