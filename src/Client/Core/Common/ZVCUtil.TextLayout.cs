using System.Numerics;
using System.Text;

namespace Veltrane.Client;

/// <remarks>Makes texts and cells fit the room that a screen has.</remarks>
public static partial class ZVCUtil
{
    const string CutMark = "...";

    /// <summary>Breaks lines that are a little too wide in two of about the same length. The label measures, and is empty afterwards.</summary>
    /// <param name="fForceRectWidth">0: the label's own width.</param>
    public static string TextSplitLine(string fullText, Label cUIText, float fForceRectWidth = 0)
    {
        var width = fForceRectWidth == 0 ? cUIText.Object.GetWidth() : fForceRectWidth;
        // Texts in scripts without spaces may break anywhere.
        var onlyAtSpaces = fullText.Count(' ') > 1;
        var lines = fullText.Split('\n').Select(line => SplitLine(line, cUIText, width, onlyAtSpaces));
        var split = string.Join('\n', lines);
        cUIText.Text = "";
        return split;
    }

    /// <summary>The text that is seen, without its tags.</summary>
    public static string RemoveTextTag(string text)
    {
        var seen = new StringBuilder(text.Length);
        var isTag = false;
        foreach (var letter in text)
        {
            if (letter == '<')
            {
                isTag = true;
            }
            else if (!isTag)
            {
                seen.Append(letter);
            }
            else if (letter == '>')
            {
                isTag = false;
            }
        }

        return seen.ToString();
    }

    public static bool IsSpacing(string text, int charIndex) => charIndex < text.Length && text[charIndex] == ' ';

    /// <summary>Squeezes a label whose text is wider than its place.</summary>
    public static void SetLabelWidthScale(Label? label)
    {
        if (label is { IsDestroyed: false })
        {
            var scale = label.Object.LocalScale;
            label.Object.LocalScale = scale with { X = scale.Y * Math.Min(1, label.Object.GetWidth() / Math.Max(label.PreferredWidth, 1)) };
        }
    }

    /// <summary>As much of the label's text as fits, in one line.</summary>
    public static string LabelLongTextCut(Label? label)
    {
        if (label is not { IsDestroyed: false })
        {
            return "";
        }

        var text = label.Text.Replace('\n', ' ');
        var width = 0f;
        for (var i = 0; i < text.Length; i++)
        {
            width += (label.Font ?? Font.Default).TryGetAdvance(text[i], label.Size, label.Style, out var advance) ? advance : 0;
            if (width >= label.Object.GetWidth() && i > CutMark.Length)
            {
                return text[..(i - CutMark.Length)] + CutMark;
            }
        }

        return text;
    }

    /// <summary>Gives a grid list as many columns as fit, but never fewer than wanted: then the cells shrink.</summary>
    /// <param name="recalcCellSize">The cells grow to fill the width.</param>
    /// <returns>Whether the number of columns changed.</returns>
    public static bool CalculateContentRectSize(
        LoopingList loopScrollRect,
        GridGroup gridLayout,
        int minColumn,
        Vector2 cellSize,
        Vector2 spacing,
        bool recalcCellSize = false
    )
    {
        var width = (loopScrollRect.Viewport ?? loopScrollRect.Object).GetWidth();
        minColumn = Math.Max(minColumn, 1);
        var widest = (width - ((minColumn - 1) * spacing.X)) / minColumn;
        if (cellSize.X > widest)
        {
            cellSize *= widest / cellSize.X;
        }

        // Half a unit of tolerance: shrunk cells fill the width exactly.
        var columns = Math.Max((int)((width + spacing.X + 0.5f) / (cellSize.X + spacing.X)), 1);
        var gaps = spacing.X * (columns - 1);
        cellSize.X = recalcCellSize ? (width - gaps) / columns : cellSize.X;
        gridLayout.CellSize = cellSize;
        gridLayout.Spacing = spacing;
        var before = loopScrollRect.Columns;
        loopScrollRect.Columns = columns;
        var margin = Math.Max(MathF.Truncate((width - (columns * cellSize.X) - gaps) / 2), 0);
        gridLayout.Margins = gridLayout.Margins with { X = margin, Z = margin };
        return columns != before;
    }

    /// <summary>"a=1; b=2".</summary>
    public static Dictionary<string, string> ParseStringTable(string input)
    {
        var table = new Dictionary<string, string>();
        foreach (var piece in input.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            if (piece.Split('=', StringSplitOptions.RemoveEmptyEntries) is [var key, var value])
            {
                table[key.Trim()] = value.Trim();
            }
            else
            {
                Log.Error("Table parse error : 2 or more = in single statement");
            }
        }

        return table;
    }

    /// <summary>True: every letter may stand in a name.</summary>
    public static bool CheckInvalidStringName(string? text) =>
        text?.All(static letter =>
            char.IsAsciiLetterOrDigit(letter)
            || (ZVCStringTable.m_NationalCode == ZVM_NATIONAL_CODE.NNC_KOREA && StringValidSet.ValidHangle(letter))
        )
        ?? false;

    static string SplitLine(string line, Label label, float width, bool onlyAtSpaces)
    {
        var room = width - (1.1f * label.Size);
        label.Text = RemoveTextTag(line);
        if (label.PreferredWidth < room || label.PreferredWidth >= 1.5f * width)
        {
            return line;
        }

        // Tags take no room: with many of them in the first half, its middle lies further on.
        var tags = CountTagLetters(line.AsSpan(0, line.Length / 2));
        var at = FindBreak(line, line.Length / 2 + (int)(0.8f * tags), onlyAtSpaces);
        if (at >= 0)
        {
            label.Text = line[..at];
            if (label.PreferredWidth >= room)
            {
                at = FindBreak(line, line.Length / 2 + (int)(0.7f * tags), onlyAtSpaces);
            }
        }

        if (at < 0)
        {
            return line;
        }

        at += IsSpacing(line, at) && at + 1 < line.Length ? 1 : 0;
        return line.Insert(at, "\n");
    }

    /// <summary>Counts the letters of tags, without their closing brackets.</summary>
    static int CountTagLetters(ReadOnlySpan<char> text)
    {
        var (count, isTag) = (0, false);
        foreach (var letter in text)
        {
            isTag = letter == '<' || (isTag && letter != '>');
            count += isTag ? 1 : 0;
        }

        return count;
    }

    static int FindBreak(string line, int from, bool onlyAtSpaces)
    {
        var isTag = false;
        for (var i = 0; i < line.Length; i++)
        {
            isTag |= line[i] == '<';
            if (i >= from && !isTag && (!onlyAtSpaces || line[i] == ' '))
            {
                return i;
            }

            isTag &= line[i] != '>';
        }

        return -1;
    }
}
