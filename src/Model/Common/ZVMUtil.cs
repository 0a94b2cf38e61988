namespace Veltrane.Model;

/// <summary>Small functions that the shared rules use everywhere.</summary>
public static class ZVMUtil
{
    const float RadianPerDegree = 0.017453292f;

    // One unit in the last place below the nearest value: results must agree with the server's.
    const float DegreePerRadian = 57.295776f;

    const float MaxHalf = 50000f;
    const ushort HalfNaN = 0x7E00;

    // Bits of a single float that a half float has no room for.
    const int DroppedMantissaBits = 13;

    /// <summary>The shared rules take the server's paths where this is true.</summary>
    public static bool IsServer => false;

    /// <summary>Parses a member's name; anything else yields 0 and, unless skipped, an error line.</summary>
    public static bool TryParse<T>(string? data, out T @enum, bool bSkipError = false)
        where T : struct, Enum
    {
        if (EnumNames<T>.TryParse(data, out @enum))
        {
            return true;
        }

        if (!bSkipError)
        {
            ReportEnum<T>(data, "no such member");
        }

        return false;
    }

    internal static void ReportEnum<T>(string? data, string message) =>
        Log.Error($"GetStringToEnum Fail. enumType:{typeof(T).Name} data:{data} message:{message}");

    public static float ZVMToRadian(float fDegree) => fDegree * RadianPerDegree;

    public static float ZVMToDegree(float fRadian) => fRadian * DegreePerRadian;

    /// <summary>
    /// Packs a value for the battle's wire records, rounding toward zero. The platform's own conversion rounds to
    /// nearest and would differ from the server's in the last bit.
    /// </summary>
    public static ushort FloatToHalf(float fValue)
    {
        if (float.IsNaN(fValue))
        {
            return HalfNaN;
        }

        var bits = BitConverter.SingleToUInt32Bits(Math.Clamp(fValue, -MaxHalf, MaxHalf));
        var sign = bits >> 16 & 0x8000;
        var exponent = (int)(bits >> 23 & 0xFF) - 127;
        var mantissa = bits & 0x7FFFFF;
        return (ushort)(
            sign
            | exponent switch
            {
                < -24 => 0,
                < -14 => (mantissa | 0x800000) >> (-exponent - 1),
                _ => (uint)(exponent + 15) << 10 | mantissa >> DroppedMantissaBits,
            }
        );
    }

    /// <summary>Keeps a value out of plain sight in memory; it is no protection.</summary>
    public static void SimpleEncrypt(byte encryptSeed, ref long target, long value) => target = unchecked(value + encryptSeed);

    public static long SimpleDecrypt(byte encryptSeed, long target) => unchecked(target - encryptSeed);

    public static void SimpleEncrypt(byte encryptSeed, ref int target, int value) => target = unchecked(value + encryptSeed);

    public static int SimpleDecrypt(byte encryptSeed, int target) => unchecked(target - encryptSeed);
}
