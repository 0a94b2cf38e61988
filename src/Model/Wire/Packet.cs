namespace Veltrane.Model;

/// <summary>
/// A message packed for the wire. Between two fences a frame holds its length, sequence, packet id, a flag, and the body,
/// which is compressed when it is large and masked when it is small.
/// </summary>
public readonly struct Packet
{
    public const uint HeadFence = 0xAABBCCDD;
    public const uint TailFence = 0x11223344;
    public const int CompressThreshold = 1024;
    public const int MinHeaderSize = 12;

    /// <summary>Longer frames are refused, or one false length would make the reader wait and collect for ever.</summary>
    public const int MaxTotalLength = 64 << 20;

    static readonly SimpleObjectPool<FrameReader> frameReaders = new(() => new FrameReader());

    readonly long sequence;
    readonly ushort packetId;
    readonly bool compressed;
    readonly ZeroCopyBuffer buffer;
    readonly int totalLength;

    Packet(long sequence, ushort packetId, bool compressed, ZeroCopyBuffer buffer)
    {
        this.sequence = sequence;
        this.packetId = packetId;
        this.compressed = compressed;
        this.buffer = buffer;
        totalLength = CalcTotalLength();
    }

    public ushort PacketId => packetId;

    public int TotalLength => totalLength;

    /// <summary>None when the message's class has no packet id.</summary>
    public static Packet? Pack(ISerializable message, long sequence)
    {
        var packetId = PacketController.Instance.GetId(message);
        if (packetId == PacketIdAttribute.InvalidPacketId)
        {
            Log.Error("Pack invalid data");
            return null;
        }

        var buffer = PacketWriter.ToBufferWithoutNullBit(message);
        var compressed = buffer.CalcTotalSize() > CompressThreshold;
        if (compressed)
        {
            buffer.Lz4Compress();
        }
        else
        {
            buffer.Encrypt();
        }

        return new Packet(sequence, packetId, compressed, buffer);
    }

    /// <summary>The same frame at another place in the sequence. Both share the body, so only one may be sent.</summary>
    public Packet WithSequence(long sequence) => new(sequence, packetId, compressed, buffer);

    /// <summary>Moves the frame into the send buffer; the body is not copied and the packet is used up.</summary>
    public void WriteTo(SendBuffer sendBuffer)
    {
        using (var writer = sendBuffer.GetWriter())
        {
            writer.WriteInt32(unchecked((int)HeadFence));
            writer.WriteInt32(totalLength);
            writer.WriteVarint64(ZigZag.Encode64(sequence));
            writer.WriteVarint32(packetId);
            writer.WriteByte(compressed ? (byte)1 : (byte)0);
            writer.WriteVarint32(ZigZag.Encode32(buffer.CalcTotalSize()));
        }

        sendBuffer.Absorb(buffer);
        using (var writer = sendBuffer.GetWriter())
        {
            writer.WriteInt32((int)TailFence);
        }
    }

    /// <summary>Takes all complete frames out of the pipe; false when one was bad.</summary>
    public static bool ProcessRecv(MemoryPipe pipe, IMessageReceiver receiver)
    {
        var reader = frameReaders.CreateInstance();
        try
        {
            return reader.ProcessRecv(pipe, receiver);
        }
        finally
        {
            frameReaders.ToRecycleBin(reader);
        }
    }

    int CalcTotalLength()
    {
        var checker = new PacketSizeChecker();
        checker.CheckRawUint32(HeadFence);
        checker.CheckRawInt32(totalLength);
        checker.CheckInt64(sequence);
        checker.CheckUint32(packetId);
        checker.CheckBool(compressed);
        checker.PutOrGet(buffer);
        checker.CheckRawUint32(TailFence);
        return checker.Size;
    }
}
