using System.Text;

namespace Veltrane.Model;

/// <summary>
/// Turns letters and digits round within their own range and leaves the rest alone. Both cases turn by the same
/// amount, because bundles list their assets in upper case and the names are read back from those lists.
/// Not safe for several threads: all calls share one text builder.
/// </summary>
public sealed class EasyStrConverter : IStrConverter
{
    const int Shift = 11;

    readonly StringBuilder _strBuilder = new();

    public string Encryption(string text) => Convert(text, Shift);

    public string Decryption(string text) => Convert(text, -Shift);

    public char ShiftChar(char character, int range) =>
        character switch
        {
            >= 'A' and <= 'Z' => ShiftChar(character, range, 'A', 'Z'),
            >= 'a' and <= 'z' => ShiftChar(character, range, 'a', 'z'),
            >= '0' and <= '9' => ShiftChar(character, range, '0', '9'),
            _ => character,
        };

    public static char ShiftChar(char character, int range, char lower, char upper)
    {
        var count = upper - lower + 1;
        return (char)(lower + ((character - lower + range) % count + count) % count);
    }

    string Convert(string text, int range)
    {
        _strBuilder.Clear();
        foreach (var character in text)
        {
            _strBuilder.Append(ShiftChar(character, range));
        }

        return _strBuilder.ToString();
    }
}
