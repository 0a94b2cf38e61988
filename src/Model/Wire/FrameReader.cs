using System.Buffers;

namespace Veltrane.Model;

/// <summary>
/// Cuts frames out of received bytes and decodes their messages. Whatever the bytes hold, the outcome is messages or a refusal:
/// no exception leaves it. It keeps its readers, so that a steady stream of pooled messages allocates nothing.
/// </summary>
sealed class FrameReader
{
    readonly ByteReader head = new();
    readonly ByteReader body = new();
    readonly PacketReader bodyReader;
    readonly ZeroCopyBuffer plain = new();
    readonly ZeroCopyInputStream plainStream;
    int maxLength;

    public FrameReader()
    {
        bodyReader = new PacketReader(body);
        plainStream = new ZeroCopyInputStream(plain);
    }

    /// <summary>Consumes all complete frames; false, with nothing consumed, when one was bad.</summary>
    public bool ProcessRecv(MemoryPipe pipe, IMessageReceiver receiver)
    {
        head.Open(pipe.GetReadStream());
        maxLength = receiver.MaxMessageLength;
        var length = pipe.Length;
        var offset = 0;
        try
        {
            while (length - offset >= Packet.MinHeaderSize)
            {
                var totalLength = ReadTotalLength(offset);
                if (totalLength == 0)
                {
                    return false;
                }

                if (length - offset < totalLength)
                {
                    break;
                }

                if (!ReadFrame(offset, totalLength, receiver))
                {
                    return false;
                }

                offset += totalLength;
            }
        }
        catch (Exception exception) when (exception is InvalidDataException or EndOfStreamException)
        {
            Log.Error($"invalid frame head. {exception.Message}");
            return false;
        }

        pipe.Adavnce(offset);
        return true;
    }

    /// <summary>0 when no frame starts here.</summary>
    int ReadTotalLength(int offset)
    {
        head.Seek(offset);
        if (head.ReadInt32() != unchecked((int)Packet.HeadFence))
        {
            Log.Error("invalid head fence.");
            return 0;
        }

        var totalLength = head.ReadInt32();
        if (totalLength > Packet.MinHeaderSize && totalLength <= maxLength)
        {
            return totalLength;
        }

        Log.Error($"invalid packet length:{totalLength} headerSize:{Packet.MinHeaderSize}");
        return 0;
    }

    bool ReadFrame(int offset, int totalLength, IMessageReceiver receiver)
    {
        head.ReadVarint64();
        var packetId = (ushort)head.ReadVarint32();
        var compressed = head.ReadByte() != 0;
        var bodyPosition = head.Position;

        var tailPosition = offset + totalLength - sizeof(uint);
        head.Seek(tailPosition);
        if (head.ReadInt32() != (int)Packet.TailFence)
        {
            Log.Error($"invalid tail fence. packetId:{PacketController.Instance.GetIdStr(packetId)}");
            return false;
        }

        head.Seek(bodyPosition);
        if (Extract(packetId, compressed, tailPosition) is not { } message)
        {
            return false;
        }

        receiver.Enqueue(message, packetId);
        return true;
    }

    ISerializable? Extract(ushort packetId, bool compressed, int tailPosition)
    {
        if (PacketController.Instance.Create(packetId) is not { } message)
        {
            Log.Error($"deserializing failed. id:{PacketController.Instance.GetIdStr(packetId)}");
            return null;
        }

        byte[]? bytes = null;
        try
        {
            var length = ZigZag.Decode32(head.ReadVarint32());
            if (length < 0 || length > tailPosition - head.Position)
            {
                throw new InvalidDataException($"body of {length} bytes in a frame that has {tailPosition - head.Position}");
            }

            bytes = ArrayPool<byte>.Shared.Rent(length);
            head.ReadBytes(bytes.AsSpan(0, length));
            if (compressed)
            {
                FillCompressed(message, bytes, length);
            }
            else
            {
                FillMasked(message, bytes, length);
            }

            return message;
        }
        // A body can fail in as many ways as there are values in it.
        catch (Exception exception)
        {
            Log.Error($"exception:{exception.Message} id:{PacketController.Instance.GetIdStr(packetId)}");
            return null;
        }
        finally
        {
            if (bytes != null)
            {
                ArrayPool<byte>.Shared.Return(bytes);
            }
        }
    }

    void FillMasked(ISerializable message, byte[] bytes, int length)
    {
        Crypto.Encrypt(bytes, length);
        body.Open(bytes, length);
        bodyReader.FillFresh(message);
    }

    void FillCompressed(ISerializable message, byte[] bytes, int length)
    {
        body.Open(bytes, length);
        using var held = plain.Hold();
        Lz4Util.Decompress(body, plain, maxLength);
        plainStream.Open(plain, 0);
        body.Open(plainStream);
        bodyReader.FillFresh(message);
    }
}
