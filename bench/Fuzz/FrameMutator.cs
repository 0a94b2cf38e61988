using System.Buffers.Binary;

namespace Veltrane.Bench;

/// <summary>Makes damaged frames: good ones of every message, cut, flipped, stretched, or with a damaged body under a sound head.</summary>
sealed class FrameMutator
{
    readonly Random random;
    readonly (ushort PacketId, byte[] Body)[] messages;

    public FrameMutator(int seed)
    {
        random = new Random(seed);
        var filler = new RecordFiller(seed, new Dictionary<string, int>());
        messages =
        [
            .. PacketController
                .Instance.Descriptions.OfType<PacketController.PacketDescription>()
                .Select(one => (one.Id, PacketWriter.ToBufferWithoutNullBit(filler.Fill(one.Type)).ToBytes())),
        ];
    }

    public byte[] Next()
    {
        var (packetId, body) = messages[random.Next(messages.Length)];
        var isBodyDamaged = random.Next(2) == 0;
        var frame = Frame(packetId, isBodyDamaged ? Damage(body) : body);
        return isBodyDamaged && random.Next(4) > 0 ? frame : Damage(frame);
    }

    byte[] Damage(byte[] bytes)
    {
        byte[] damaged = random.Next(4) switch
        {
            0 => bytes[..random.Next(bytes.Length + 1)],
            1 => [.. bytes, .. Noise(random.Next(1, 64))],
            _ => [.. bytes],
        };
        for (var left = random.Next(4); left > 0 && damaged.Length > 0; left--)
        {
            damaged[random.Next(damaged.Length)] = (byte)(random.Next(2) == 0 ? 0xFF : random.Next(256));
        }

        // A length that fits keeps the reader from waiting for the rest.
        if (damaged.Length >= Packet.MinHeaderSize && random.Next(2) == 0)
        {
            BinaryPrimitives.WriteInt32LittleEndian(damaged.AsSpan(sizeof(uint)), damaged.Length);
        }

        return damaged;
    }

    byte[] Noise(int length)
    {
        var noise = new byte[length];
        random.NextBytes(noise);
        return noise;
    }

    /// <summary>A frame whose head fits its body, as an ill-willed peer would send it.</summary>
    byte[] Frame(ushort packetId, byte[] body)
    {
        var processed = new ZeroCopyBuffer();
        processed.Write(body, 0, body.Length);
        var compressed = processed.CalcTotalSize() > Packet.CompressThreshold;
        if (compressed)
        {
            processed.Lz4Compress();
        }
        else
        {
            processed.Encrypt();
        }

        var bytes = processed.ToBytes();
        var frame = new SendBuffer();
        using (var writer = new PacketWriter(frame.GetWriter()))
        {
            writer.PutRawUint(Packet.HeadFence);
            var head = new PacketSizeChecker();
            head.CheckUint32(packetId);
            head.CheckBytes(bytes);
            writer.PutRawInt(sizeof(uint) * 3 + 1 + 1 + head.Size);
            writer.PutLong(1);
            writer.PutUshort(packetId);
            writer.PutBool(compressed);
            writer.PutBytes(bytes);
            writer.PutRawUint(Packet.TailFence);
        }

        return frame.Flush();
    }
}
