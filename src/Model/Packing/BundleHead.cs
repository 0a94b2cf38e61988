using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Veltrane.Model;

/// <summary>
/// The masked head of a bundle file. The masks follow from the file's name alone, so all variants of a bundle share them, and a
/// renamed file no longer opens. This keeps out the curious, nothing more.
/// </summary>
public static class BundleHead
{
    /// <summary>Bytes from the start of the file; shorter files are masked whole.</summary>
    public const int Length = 212;

    /// <summary>Masks or restores the head in place: both are the same.</summary>
    public static void Mask(byte[] head, int size, string filePath) => Crypto.Encrypt(head, Math.Min(size, Length), GetMasks(filePath));

    public static ulong[] GetMasks(string filePath)
    {
        // Not Path's functions: paths of packages use "/" on every system, and Windows also writes "\".
        var name = filePath[(filePath.LastIndexOfAny(['/', '\\']) + 1)..].ToLowerInvariant();
        var dot = name.LastIndexOf('.');
        var digits = Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(dot < 0 ? name : name[..dot])));
        return [Number(digits[..16]), Number(digits[16..]), Number(digits[8..24]), Number(digits[24..] + digits[..8])];
    }

    static ulong Number(string digits) => ulong.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
}
