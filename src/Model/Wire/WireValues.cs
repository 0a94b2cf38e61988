namespace Veltrane.Model;

/// <summary>The plain values that containers hold.</summary>
static class WireValues
{
    public readonly struct BoolForm : IWireValue<bool>
    {
        public static void Put(PacketWriter writer, bool value) => writer.PutBool(value);

        public static bool Get(PacketReader reader) => reader.GetBool();

        public static void Check(PacketSizeChecker checker, bool value) => checker.CheckBool(value);
    }

    public readonly struct ByteForm : IWireValue<byte>
    {
        public static void Put(PacketWriter writer, byte value) => writer.PutByte(value);

        public static byte Get(PacketReader reader) => reader.GetByte();

        public static void Check(PacketSizeChecker checker, byte value) => checker.CheckByte(value);
    }

    public readonly struct ShortForm : IWireValue<short>
    {
        public static void Put(PacketWriter writer, short value) => writer.PutShort(value);

        public static short Get(PacketReader reader) => reader.GetShort();

        public static void Check(PacketSizeChecker checker, short value) => checker.CheckInt32(value);
    }

    public readonly struct IntForm : IWireValue<int>
    {
        public static void Put(PacketWriter writer, int value) => writer.PutInt(value);

        public static int Get(PacketReader reader) => reader.GetInt();

        public static void Check(PacketSizeChecker checker, int value) => checker.CheckInt32(value);
    }

    public readonly struct LongForm : IWireValue<long>
    {
        public static void Put(PacketWriter writer, long value) => writer.PutLong(value);

        public static long Get(PacketReader reader) => reader.GetLong();

        public static void Check(PacketSizeChecker checker, long value) => checker.CheckInt64(value);
    }

    public readonly struct FloatForm : IWireValue<float>
    {
        public static void Put(PacketWriter writer, float value) => writer.PutFloat(value);

        public static float Get(PacketReader reader) => reader.GetFloat();

        public static void Check(PacketSizeChecker checker, float value) => checker.CheckFloat(value);
    }

    public readonly struct StringForm : IWireValue<string?>
    {
        public static void Put(PacketWriter writer, string? value) => writer.PutString(value);

        public static string? Get(PacketReader reader) => reader.GetString();

        public static void Check(PacketSizeChecker checker, string? value) => checker.CheckString(value);
    }

    public readonly struct EnumForm<T> : IWireValue<T>
        where T : struct, Enum
    {
        public static void Put(PacketWriter writer, T value) => writer.PutInt(EnumWire<T>.ToInt(value));

        public static T Get(PacketReader reader) => EnumWire<T>.FromInt(reader.GetInt());

        public static void Check(PacketSizeChecker checker, T value) => checker.CheckInt32(EnumWire<T>.ToInt(value));
    }

    public readonly struct RecordForm<T> : IWireValue<T?>
        where T : ISerializable, new()
    {
        public static void Put(PacketWriter writer, T? value) => writer.PutMessage(value);

        public static T? Get(PacketReader reader) => reader.GetMessage<T>();

        public static void Check(PacketSizeChecker checker, T? value) => checker.CheckMessage(value);
    }
}
