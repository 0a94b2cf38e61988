using System.Text.RegularExpressions;

namespace Veltrane.Client;

/// <summary>
/// Korean particles change with the sound before them. Texts hold both forms, as "(을)를", because what stands before is often a
/// name that is filled in.
/// </summary>
public static partial class Korean
{
    const char FirstSyllable = '\uAC00';
    const char LastSyllable = '\uD7A3';
    const int FinalsPerVowel = 28;
    const int FinalRieul = 8;
    const string DirectionParticle = "(으)로";

    /// <summary>After a consonant, and after a vowel.</summary>
    static readonly Dictionary<string, (string AfterConsonant, string AfterVowel)> pairs = new()
    {
        ["(이)가"] = ("이", "가"),
        ["(와)과"] = ("과", "와"),
        ["(을)를"] = ("을", "를"),
        ["(은)는"] = ("은", "는"),
        ["(아)야"] = ("아", "야"),
        ["(이)여"] = ("이여", "여"),
        [DirectionParticle] = ("으로", "로"),
        ["(이)라"] = ("이라", "라"),
    };

    public static string ReplaceJosa(string src) =>
        src.Contains('(', StringComparison.Ordinal) ? Particles().Replace(src, match => Choose(src, match)) : src;

    static string Choose(string src, Match match)
    {
        var (afterConsonant, afterVowel) = pairs[match.Value];
        if (match.Index == 0)
        {
            return afterConsonant;
        }

        // Markup, digits and blanks in between make no sound of their own.
        var last = src.AsSpan(0, match.Index).LastIndexOfAnyInRange(FirstSyllable, LastSyllable);
        var final = last < 0 ? 0 : (src[last] - FirstSyllable) % FinalsPerVowel;
        return final == 0 || (final == FinalRieul && match.Value == DirectionParticle) ? afterVowel : afterConsonant;
    }

    [GeneratedRegex(@"\((?:이\)가|와\)과|을\)를|은\)는|아\)야|이\)여|으\)로|이\)라)")]
    private static partial Regex Particles();
}
