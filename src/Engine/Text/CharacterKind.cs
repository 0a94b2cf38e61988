namespace Veltrane.Engine;

/// <summary>What the line breaks and the shaping ask of a character.</summary>
static class CharacterKind
{
    /// <summary>Never at the start of a line: closing marks, small kana and marks that belong to the character before.</summary>
    const string NotFirst =
        "、。，．・：；？！゛゜´｀¨ヽヾゝゞ々〻ー’”）〕］｝〉》」』】〙〗〟°′″℃％‰￠!%),.:;?]}¢»›…‥–—〜～゠"
        + "ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶㇰㇱㇲㇳㇴㇵㇶㇷㇸㇹㇺㇻㇼㇽㇾㇿ";

    /// <summary>Never at the end of a line: opening marks and currency signs.</summary>
    const string NotLast = "‘“（〔［｛〈《「『【〘〖〝([{«‹$£¥￥＄￡₩￦#＃";

    public static bool IsHangul(int c) => c is (>= 0xAC00 and <= 0xD7A3) or (>= 0x1100 and <= 0x11FF) or (>= 0x3130 and <= 0x318F);

    /// <summary>Characters of full width: Chinese characters, kana, their punctuation and Korean syllables.</summary>
    public static bool IsWide(int c) => IsHangul(c) || IsIdeographic(c);

    /// <summary>Chinese characters, kana and their punctuation: lines may break between them.</summary>
    public static bool IsIdeographic(int c) =>
        c
            is (>= 0x2E80 and <= 0x312F)
                or (>= 0x3190 and <= 0x9FFF)
                or (>= 0xF900 and <= 0xFAFF)
                or (>= 0xFE30 and <= 0xFE4F)
                or (>= 0xFF00 and <= 0xFFEF)
                or (>= 0x20000 and <= 0x3FFFF);

    /// <summary>The character looks the same whatever stands beside it, so it needs no shaping: digits, marks, Chinese, Korean.</summary>
    public static bool StandsAlone(int c) =>
        c < 0x80 ? !char.IsAsciiLetter((char)c) : c is (>= 0xAC00 and <= 0xD7A3) || (IsIdeographic(c) && !IsJoining(c));

    public static bool IsSpace(int c) => c is ' ' or '\t' or 0x3000 or 0x200B;

    /// <summary>Whether a line may end after the first character and the next begin with the second.</summary>
    public static bool MayBreak(int before, int after)
    {
        if (IsSpace(after) || before == 0)
        {
            return false;
        }

        if (IsSpace(before))
        {
            return true;
        }

        if (before == '-')
        {
            return after < 0x10000 && char.IsLetter((char)after);
        }

        // Thai has no spaces between words. These vowels stand before their consonant and so always begin a syllable.
        if (after is >= 0x0E40 and <= 0x0E44)
        {
            return before is >= 0x0E01 and <= 0x0E5B and not (>= 0x0E40 and <= 0x0E44);
        }

        return (IsIdeographic(before) || IsIdeographic(after))
            && !IsHangul(before)
            && !IsHangul(after)
            && !IsIn(NotFirst, after)
            && !IsIn(NotLast, before);
    }

    /// <summary>Marks that change the character before them.</summary>
    static bool IsJoining(int c) => c is 0x3099 or 0x309A or (>= 0x302A and <= 0x302F);

    static bool IsIn(string marks, int c) => c < 0x10000 && marks.Contains((char)c, StringComparison.Ordinal);
}
