namespace Veltrane.Model;

/// <summary>Which characters a nickname may have, and which the search for bad words passes over.</summary>
public static class StringValidSet
{
    const int EndOfAscii = 128;

    static readonly HashSet<int> ignoreSet = [];

    /// <summary>All of ASCII but the letters may stand within a bad word.</summary>
    public static void Init() => ignoreSet.UnionWith(Enumerable.Range(0, EndOfAscii).Where(static code => !char.IsAsciiLetter((char)code)));

    public static bool Ignore(char letter) => ignoreSet.Contains(letter);

    public static bool CheckIgnoreSet(char letter) => Ignore(letter);

    public static bool Valid(char letter)
    {
        if (ZVMContentsVersionManager.HasCountryTag(CountryTagType.KOR))
        {
            return ValidEnglish(letter) || ValidHangle(letter) || ValidArabicNumerals(letter);
        }

        return !ZVMContentsVersionManager.HasCountryTag(CountryTagType.CHN)
            || ValidEnglish(letter)
            || ValidChineseChar(letter)
            || ValidArabicNumerals(letter);
    }

    public static bool ValidEnglish(char letter) => char.IsAsciiLetter(letter);

    public static bool ValidHangle(char letter) => letter is >= '\uAC00' and <= '\uD7A3';

    public static bool ValidArabicNumerals(char letter) => char.IsAsciiDigit(letter);

    public static bool ValidChineseChar(char letter) => letter is >= '\u4E00' and <= '\u9FA5';
}
