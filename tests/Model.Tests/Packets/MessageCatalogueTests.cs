/*
 * Checks by reflection that the packet ids and the message types match, and that each record
 * survives being written and read. The list of records comes from the assembly itself, so a new
 * type is covered without a change here. RecordGraph supplies the filled values and the text by
 * which two records are compared, while New, Write and Read do the conversion. A last test pins
 * the exact bytes of some untouched messages.
 */
using System.Reflection;

namespace Veltrane.Model.Tests;

public class MessageCatalogueTests
{
    const ushort FirstDeveloperCommand = 60000;

    static readonly Type[] records =
    [
        .. typeof(ISerializable)
            .Assembly.GetTypes()
            .Where(type => type.IsAssignableTo(typeof(ISerializable)) && type is { IsAbstract: false, IsGenericTypeDefinition: false }),
    ];

    [Fact]
    public void Every_packet_id_has_the_one_message_that_it_names()
    {
        var messages = records
            .Select(type => (type, id: type.GetCustomAttribute<PacketIdAttribute>()?.PacketId))
            .Where(one => one.id != null);
        // GetValues sorts by number, so both lists stand in the same order. A missing message, a
        // second one for the same id or a differing name makes them unequal.
        var ids = Enum.GetValues<ClientPacketId>().Where(id => (ushort)id < FirstDeveloperCommand);

        Assert.Equal(ids.Select(id => $"{id}"), messages.OrderBy(one => one.id).Select(one => $"k{one.type.Name}"));
    }

    [Fact]
    public void Every_record_arrives_as_it_was_sent()
    {
        // The fixed seed gives the same values in each run over the same types, so a failure can
        // be repeated.
        var graph = new RecordGraph(seed: 20261226);
        foreach (var type in records)
        {
            var sent = graph.Fill(New(type));
            var bytes = Write(sent);
            Assert.Equal(RecordGraph.Describe(sent), RecordGraph.Describe(Read(type, bytes)));

            // The size is worked out apart from the writing and must match the number of bytes
            // written.
            var size = new PacketSizeChecker();
            sent.Serialize(size);
            Assert.Equal(bytes.Length, size.Size);

            // An unfilled record is tested too, since filled ones never send an absent nested
            // record.
            var untouched = Write(New(type));
            Assert.Equal(untouched, Write(Read(type, untouched)));
        }
    }

    // Start values other than zero, records that start present or absent, and a result code that is not the first field.
    public static TheoryData<ISerializable, string> Untouched =>
        new()
        {
            { new ZVMPacket_DUNGEON_SKIP_REQ(), "00 02 00" },
            { new ZVMPacket_EQUIP_TUNING_REFINE_REQ(), "00 01" },
            { new ZVMPacket_GAME_AUTO_RESPAWN_ACK(), "00 01" },
            { new ZVMPacket_DECK_UNIT_SWAP_ACK(), "00 010000 FF 00 00 00 00" },
            { new ZVMPacket_DECK_UNIT_AUTO_SET_ACK(), "010000 00 00" },
            { new ZVMPacket_UNIT_MISSION_REWARD_ACK(), "00 01000000 00" },
            {
                new ZVMPacket_SHOP_FIX_SHOP_BUY_ACK(),
                "00 00 00 01000000 00 010000000000000000000000000000000000000000000000000000 0000000000000000"
            },
            { new ZVMPacket_EVENT_PASS_MISSION_ACK(), "00 00 00 0000000000000000 00" },
        };

    /// <summary>
    /// A round trip cannot notice a wrong start value, because it would be written and read alike;
    /// only fixed bytes show it.
    /// </summary>
    [Theory]
    [MemberData(nameof(Untouched))]
    public void An_untouched_message_sends_its_start_values(ISerializable message, string expected) =>
        Assert.Equal(expected.Replace(" ", ""), Convert.ToHexString(Write(message)));

    static ISerializable Read(Type type, byte[] bytes)
    {
        var record = New(type);
        new PacketReader(bytes).GetWithoutNullBit(record);
        return record;
    }

    /// <summary>
    /// Every record needs a public constructor without parameters.
    /// </summary>
    static ISerializable New(Type type) => (ISerializable)Activator.CreateInstance(type)!;

    /// <summary>
    /// Only the first Offset bytes of a segment are in use; the rest of its buffer must not be sent
    /// along.
    /// </summary>
    static byte[] Write(ISerializable message) =>
        [.. PacketWriter.ToBufferWithoutNullBit(message).GetView().SelectMany(segment => segment.Data.Take(segment.Offset))];
}
