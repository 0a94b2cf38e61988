/*
 * Checks how messages become framed bytes and how a stream of such bytes becomes messages again.
 * Frame packs a message and flushes it to an array; Receive appends bytes to a pipe and lets
 * Packet.ProcessRecv hand complete messages to this class, which collects them through Enqueue.
 * The pipe keeps unfinished bytes between calls, so a test can feed a frame in pieces. Refusals
 * are judged by the false result and by the text that ModelCallbacks.Log puts into the log list.
 */
namespace Veltrane.Model.Tests;

public sealed class FrameTests : IMessageReceiver, IDisposable
{
    readonly List<ISerializable> received = [];
    readonly List<string> log = [];
    readonly MemoryPipe pipe = new();

    public FrameTests()
    {
        PacketController.Instance.Initialize();
        ModelCallbacks.Log = (_, text, _) => log.Add(text);
    }

    public void Dispose() => ModelCallbacks.Log = null;

    void IMessageReceiver.Enqueue(ISerializable message, ushort packetId) => received.Add(message);

    /// <summary>
    /// The fence AABBCCDD comes lowest byte first, then the length 0x11 = 17 with both fences
    /// counted, the sequence 1 as 02, the id in two bytes, two zeros, and the fence 11223344.
    /// </summary>
    [Fact]
    public void An_empty_request_is_17_bytes() =>
        Assert.Equal("DDCCBBAA1100000002D00F000044332211", Convert.ToHexString(Frame(new ZVMPacket_WORLDMAP_INFO_REQ(), 1)));

    [Theory]
    [InlineData(1023, false)]
    [InlineData(1024, true)]
    public void Bodies_over_the_threshold_are_compressed(int textLength, bool compressed)
    {
        // Two bytes of length precede the text, and one of the id.
        var message = new ZVMPacket_UPDATE_RECONNECT_KEY_NOT { reconnectKey = new string('k', textLength - 1) };
        var frame = Frame(message, 1);
        // The flag lies behind the fence (4), the length (4), the sequence (1) and the id (2), so
        // at index 11 as long as the sequence fits into one byte.
        Assert.Equal(compressed ? 1 : 0, frame[11]);

        Assert.True(Receive(frame));
        Assert.Equal(message.reconnectKey, Assert.IsType<ZVMPacket_UPDATE_RECONNECT_KEY_NOT>(Assert.Single(received)).reconnectKey);
    }

    [Fact]
    public void The_rest_of_a_masked_body_takes_the_lowest_byte_of_the_next_mask()
    {
        var bytes = new byte[13];
        // Masking zeros shows the mask itself. The first 8 of the 13 bytes take the whole first
        // mask, lowest byte first; the other 5 take 0x18 each.
        Crypto.Encrypt(bytes, 13, [0x0102030405060708, 0x1112131415161718]);
        Assert.Equal("08070605040302011818181818", Convert.ToHexString(bytes));
    }

    [Fact]
    public void Frames_arrive_in_order_however_the_bytes_are_cut()
    {
        ISerializable[] messages = [new ZVMPacket_HEART_BIT_ACK { time = 1 }, Long('x'), new ZVMPacket_HEART_BIT_ACK { time = 3 }];
        byte[] bytes = [.. messages.SelectMany(message => Frame(message, 1))];
        foreach (var value in bytes)
        {
            Assert.True(Receive([value]));
        }

        // The cut after 11 bytes falls inside the head of a frame, which is no error. Three rounds
        // of three messages make 9, the last round being finished by the next call.
        Assert.True(Receive([.. bytes, .. bytes[..11]]));
        Assert.True(Receive(bytes[11..]));
        Assert.Equal(9, received.Count);
        Assert.Equal([1, 3, 1, 3, 1, 3], received.OfType<ZVMPacket_HEART_BIT_ACK>().Select(message => message.time));
        Assert.Equal(0, pipe.Length);
    }

    /// <summary>
    /// 0x7F in byte 7 is the top byte of the length and makes it over two billion; FF 7F is the id
    /// 127 + 127 * 128 = 16383. Filling 13 bytes from index 8 needs a frame of 21 or more, so the
    /// damaged message must have a body: an empty one makes 17.
    /// </summary>
    public static TheoryData<Action<byte[]>, string> Damages =>
        new()
        {
            { frame => frame[0]++, "invalid head fence." },
            { frame => frame.AsSpan(4, 4).Clear(), "invalid packet length:0 headerSize:12" },
            { frame => frame[7] = 0x7F, "invalid packet length:" },
            { frame => frame[^1]++, "invalid tail fence. packetId:[601] kZVMPacket_HEART_BIT_ACK" },
            { frame => (frame[9], frame[10]) = (0xFF, 0x7F), "deserializing failed. id:[invalid id:16383]" },
            { frame => frame[12] = 0xFE, "exception:" },
            { frame => frame[11] = 1, "exception:" },
            { frame => frame.AsSpan(8, 13).Fill(0xFF), "invalid frame head." },
        };

    [Theory]
    [MemberData(nameof(Damages))]
    public void A_bad_frame_is_refused_and_the_ones_before_it_count(Action<byte[]> damage, string expected)
    {
        var good = Frame(new ZVMPacket_HEART_BIT_ACK { time = long.MaxValue }, 1);
        var bad = good.ToArray();
        damage(bad);

        Assert.False(Receive([.. good, .. bad]));
        Assert.Single(received);
        Assert.Contains(log, line => line.StartsWith(expected, StringComparison.Ordinal));
    }

    [Fact]
    public void A_head_that_runs_out_of_the_frame_is_refused()
    {
        // The length 0x0D = 13 is true, but the five bytes after it all have the top bit set, so
        // the number that begins there does not end within the frame.
        Assert.False(Receive(Convert.FromHexString("DDCCBBAA0D000000FFFFFFFFFF")));
        Assert.Contains(log, line => line.StartsWith("invalid frame head.", StringComparison.Ordinal));
    }

    [Fact]
    public void A_class_without_packet_id_is_not_packed()
    {
        Assert.Null(Packet.Pack(new AllForms(), 1));
        Assert.Equal("[Not a PacketType]", PacketController.Instance.GetIdStr(new AllForms()));
    }

    [Fact]
    public void Every_message_bears_the_id_of_its_name()
    {
        var messages = typeof(Packet).Assembly.GetTypes().Where(type => type.IsDefined(typeof(PacketIdAttribute), false)).ToList();
        Assert.NotEmpty(messages);
        Assert.All(
            messages,
            type => Assert.Equal($"k{type.Name}", ((ClientPacketId)PacketController.Instance.GetId(type)).ToString()),
            throwIfEmpty: true
        );
    }

    [Theory]
    [InlineData(typeof(ZVMPacket_FRIEND_REQUEST_REQ), typeof(ZVMPacket_FRIEND_REQUEST_ACK))]
    [InlineData(typeof(ZVMPacket_PIRREK_USE_COUPON_REQ2), typeof(ZVMPacket_PIRREK_USE_COUPON_ACK))]
    public void A_reply_bears_the_name_of_its_request(Type request, Type reply) => Assert.Equal(reply, PacketController.FindReply(request));

    static ZVMPacket_UPDATE_RECONNECT_KEY_NOT Long(char letter) => new() { reconnectKey = new string(letter, 20_000) };

    static byte[] Frame(ISerializable message, long sequence)
    {
        var buffer = new SendBuffer();
        var packet = Packet.Pack(message, sequence)!.Value;
        packet.WriteTo(buffer);
        var frame = buffer.Flush();
        Assert.Equal(packet.TotalLength, frame.Length);
        return frame;
    }

    bool Receive(byte[] bytes)
    {
        pipe.Write(bytes, 0, bytes.Length);
        return Packet.ProcessRecv(pipe, this);
    }
}
