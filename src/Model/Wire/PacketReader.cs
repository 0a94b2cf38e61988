// Absent containers and texts are ordinary values here.
#nullable disable
using System.Collections;

namespace Veltrane.Model;

/// <summary>Fills the fields of messages and records from bytes. Whatever the bytes hold, it ends with a value or an exception.</summary>
public sealed partial class PacketReader(ByteReader reader) : IPacketStream, IDisposable
{
    const int MostNestedRecords = 64;

    int nestedRecords;

    public PacketReader(byte[] bytes)
        : this(new ByteReader(bytes)) { }

    // The object being filled was made for this read, so nobody else holds what its constructor put into it.
    bool IsFresh => nestedRecords > 0;

    public void Dispose() => reader.Dispose();

    public void GetWithoutNullBit(ISerializable message) => message.Serialize(this);

    public T GetMessage<T>()
        where T : ISerializable, new()
    {
        if (!GetBool())
        {
            return default;
        }

        var message = ZVCPacketObjectPool.OpenObject<T>();
        FillNested(ref message);
        return message;
    }

    /// <summary>Fills a message that was made for this read.</summary>
    internal void FillFresh(ISerializable message)
    {
        nestedRecords = 0;
        FillNested(ref message);
    }

    void FillNested<T>(ref T message)
        where T : ISerializable
    {
        if (++nestedRecords > MostNestedRecords)
        {
            throw new InvalidDataException($"[PacketReader] more than {MostNestedRecords} records in one another");
        }

        // PERF: a call through the type parameter costs a look-up, and one through the interface does not; a structure would be boxed.
        if (typeof(T).IsValueType)
        {
            message.Serialize(this);
        }
        else
        {
            ((ISerializable)message).Serialize(this);
        }

        nestedRecords--;
    }

    /// <summary>Adds so many records; absent ones become empty entries.</summary>
    public void GetCollection<T>(ICollection<T> records, int count)
        where T : ISerializable, new()
    {
        for (var i = 0; i < count; i++)
        {
            records.Add(GetMessage<T>());
        }
    }

    void GetRecord<T>(ref T record)
        where T : ISerializable, new()
    {
        if (!IsFresh || record == null)
        {
            record = GetMessage<T>();
        }
        else if (GetBool())
        {
            record.Serialize(this);
        }
        else
        {
            record = default;
        }
    }

    public bool GetBool() => reader.ReadByte() != 0;

    public sbyte GetSByte() => (sbyte)reader.ReadByte();

    public byte GetByte() => reader.ReadByte();

    public short GetShort() => (short)GetInt();

    public ushort GetUshort() => (ushort)GetUint();

    public int GetInt() => ZigZag.Decode32(reader.ReadVarint32());

    public uint GetUint() => reader.ReadVarint32();

    public long GetLong() => ZigZag.Decode64(reader.ReadVarint64());

    public ulong GetUlong() => reader.ReadVarint64();

    public float GetFloat() => BitConverter.Int32BitsToSingle(reader.ReadInt32());

    public float GetHalf() => FloatPacking.LowToFloat(GetUint());

    public double GetDouble() => BitConverter.Int64BitsToDouble(reader.ReadInt64());

    public DateTime GetDateTime() => DateTime.FromBinary(reader.ReadInt64());

    public TimeSpan GetTimeSpan() => new(reader.ReadInt64());

    public string GetString()
    {
        var byteCount = GetShort();
        return byteCount == -1 ? null : reader.ReadUtf8(byteCount);
    }

    public byte[] GetBytes()
    {
        var length = GetInt();
        reader.Require(length);
        return ReadBytes(length);
    }

    public BitArray GetBits() => new(ReadBytes(GetCount()));

    public int GetRawInt() => reader.ReadInt32();

    public uint GetRawUint() => (uint)reader.ReadInt32();

    public long GetRawLong() => reader.ReadInt64();

    public uint ReadRawVarInt32() => reader.ReadVarint32();

    public ulong ReadRawVarInt64() => reader.ReadVarint64();

    byte[] ReadBytes(int length)
    {
        var bytes = new byte[length];
        reader.ReadBytes(bytes);
        return bytes;
    }
}
