namespace Veltrane.Model;

/// <summary>The plain values that containers hold.</summary>
static class WireValues
{
    public readonly struct Bool : IWireValue<bool>
    {
        public static void Put(PacketWriter writer, bool value) => writer.PutBool(value);

        public static bool Get(PacketReader reader) => reader.GetBool();

        public static void Check(PacketSizeChecker checker, bool value) => checker.CheckBool(value);
    }

    public readonly struct Byte : IWireValue<byte>
    {
        public static void Put(PacketWriter writer, byte value) => writer.PutByte(value);

        public static byte Get(PacketReader reader) => reader.GetByte();

        public static void Check(PacketSizeChecker checker, byte value) => checker.CheckByte(value);
    }

    public readonly struct Short : IWireValue<short>
    {
        public static void Put(PacketWriter writer, short value) => writer.PutShort(value);

        public static short Get(PacketReader reader) => reader.GetShort();

        public static void Check(PacketSizeChecker checker, short value) => checker.CheckInt32(value);
    }

    public readonly struct Int : IWireValue<int>
    {
        public static void Put(PacketWriter writer, int value) => writer.PutInt(value);

        public static int Get(PacketReader reader) => reader.GetInt();

        public static void Check(PacketSizeChecker checker, int value) => checker.CheckInt32(value);
    }

    public readonly struct Long : IWireValue<long>
    {
        public static void Put(PacketWriter writer, long value) => writer.PutLong(value);

        public static long Get(PacketReader reader) => reader.GetLong();

        public static void Check(PacketSizeChecker checker, long value) => checker.CheckInt64(value);
    }

    public readonly struct Float : IWireValue<float>
    {
        public static void Put(PacketWriter writer, float value) => writer.PutFloat(value);

        public static float Get(PacketReader reader) => reader.GetFloat();

        public static void Check(PacketSizeChecker checker, float value) => checker.CheckFloat(value);
    }

    public readonly struct String : IWireValue<string?>
    {
        public static void Put(PacketWriter writer, string? value) => writer.PutString(value);

        public static string? Get(PacketReader reader) => reader.GetString();

        public static void Check(PacketSizeChecker checker, string? value) => checker.CheckString(value);
    }

    public readonly struct EnumMember<T> : IWireValue<T> where T : struct, Enum
    {
        public static void Put(PacketWriter writer, T value) => writer.PutInt(EnumWire<T>.ToInt(value));

        public static T Get(PacketReader reader) => EnumWire<T>.FromInt(reader.GetInt());

        public static void Check(PacketSizeChecker checker, T value) => checker.CheckInt32(EnumWire<T>.ToInt(value));
    }

    public readonly struct Record<T> : IWireValue<T?> where T : ISerializable, new()
    {
        public static void Put(PacketWriter writer, T? value) => writer.PutMessage(value);

        public static T? Get(PacketReader reader) => reader.GetMessage<T>();

        public static void Check(PacketSizeChecker checker, T? value) => checker.CheckMessage(value);
    }
}
