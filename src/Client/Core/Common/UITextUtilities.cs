using System.Numerics;
using System.Text.RegularExpressions;

namespace Veltrane.Client;

/// <summary>Finds the word under a finger, and addresses in texts.</summary>
public static partial class UITextUtilities
{
    /// <summary>A text that begins with an address, or has one at the start of a line.</summary>
    public static bool hasLinkText(string text) => Link().IsMatch(RemoveHtmlLikeTags(text));

    /// <summary>Without tags, and without any space.</summary>
    public static string RemoveHtmlLikeTags(string text) => TagOrSpace().Replace(text, "").Trim();

    /// <summary>Empty where there is no word.</summary>
    public static string FindIntersectingWord(Label label, Vector2 position, Camera? camera)
    {
        if (!ScreenPoints.TryToLocal(label.Object, position, camera, out var local))
        {
            return "";
        }

        var index = GetCharacterIndexFromPosition(label, local);
        return string.IsNullOrWhiteSpace(GetCharFromIndex(label, index)) ? "" : GetWordFromCharIndex(label.Text, index);
    }

    /// <summary>The character whose nearer half the place falls on; the end of the line right of it.</summary>
    public static int GetCharacterIndexFromPosition(Label label, Vector2 position)
    {
        var lines = label.Lines;
        var line = LineAt(lines, position.Y);
        if (line < 0 || line >= lines.Length)
        {
            return line < 0 ? 0 : label.VisibleCharacterCount;
        }

        var characters = label.Characters;
        var end = line + 1 < lines.Length ? lines[line + 1].FirstCharacter - 1 : label.VisibleCharacterCount;
        for (var i = lines[line].FirstCharacter; i < Math.Min(end, characters.Length); i++)
        {
            if (position.X < characters[i].X + (characters[i].Width / 2))
            {
                return i;
            }
        }

        return end;
    }

    public static string GetCharFromIndex(Label label, int index) =>
        index >= 0 && index < label.Text.Length ? label.Text[index].ToString() : "";

    /// <summary>The word with the space before it.</summary>
    public static string GetWordFromCharIndex(string text, int index)
    {
        var before = text[..index];
        var after = text[index..];
        before = before[Math.Max(before.LastIndexOf(' '), 0)..];
        after = after.IndexOf(' ', StringComparison.Ordinal) is >= 0 and var space ? after[..space] : after;
        before = before[Math.Max(before.LastIndexOf('\n'), 0)..];
        after = after.IndexOf('\n', StringComparison.Ordinal) is >= 0 and var line ? after[..line] : after;
        return (before + after).Replace("\n", "", StringComparison.Ordinal).Replace("\r", "", StringComparison.Ordinal);
    }

    /// <summary>-1 above the first line, their number below the last. A gap belongs to the nearer line.</summary>
    static int LineAt(ReadOnlySpan<TextLine> lines, float y)
    {
        var endBefore = 0f;
        for (var i = 0; i < lines.Length; i++)
        {
            var end = lines[i].Top - lines[i].Height;
            if (y > lines[i].Top)
            {
                return i == 0 || y > (lines[i].Top + endBefore) / 2 ? i - 1 : i;
            }

            if (y > end)
            {
                return i;
            }

            endBefore = end;
        }

        return lines.Length;
    }

    [GeneratedRegex("<[^>]+>| ")]
    private static partial Regex TagOrSpace();

    [GeneratedRegex(@"(^|[\n ])(?<url>(www|ftp)\.[^ ,""\s<]*|https?://[^ ,""\s<]*)", RegexOptions.IgnoreCase)]
    private static partial Regex Link();
}
