using System.Runtime.CompilerServices;

namespace Veltrane.Model;

/// <summary>Enumerations travel as signed 32-bit numbers, whatever their own width.</summary>
static class EnumWire<T>
    where T : struct, Enum
{
    static readonly TypeCode width = Type.GetTypeCode(typeof(T));

    public static int ToInt(T value) =>
        width switch
        {
            TypeCode.Byte => Unsafe.BitCast<T, byte>(value),
            TypeCode.SByte => Unsafe.BitCast<T, sbyte>(value),
            TypeCode.Int16 => Unsafe.BitCast<T, short>(value),
            TypeCode.UInt16 => Unsafe.BitCast<T, ushort>(value),
            TypeCode.Int64 or TypeCode.UInt64 => (int)Unsafe.BitCast<T, long>(value),
            _ => Unsafe.BitCast<T, int>(value),
        };

    public static T FromInt(int value) =>
        width switch
        {
            TypeCode.Byte or TypeCode.SByte => Unsafe.BitCast<byte, T>((byte)value),
            TypeCode.Int16 or TypeCode.UInt16 => Unsafe.BitCast<short, T>((short)value),
            TypeCode.Int64 or TypeCode.UInt64 => Unsafe.BitCast<long, T>(value),
            _ => Unsafe.BitCast<int, T>(value),
        };
}
