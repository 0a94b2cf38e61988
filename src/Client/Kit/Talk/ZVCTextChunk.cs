using System.Text;
using static Veltrane.Client.ZVC_TEXT_CHUNK_TYPE;

namespace Veltrane.Client;

/// <summary>A text cut into plain runs and tags of colour and boldness, so that any beginning of it can be shown without half a tag.</summary>
public sealed class ZVCTextChunk
{
    const string Invisible = "<color=#00000000>";

    readonly List<(ZVC_TEXT_CHUNK_TYPE Type, string Text)> chunks = [];

    public void TextAnalyze(string fullText)
    {
        chunks.Clear();
        for (var start = 0; start < fullText.Length; )
        {
            var isTag = IsTag(fullText, start);
            var end = start + 1;
            while (end < fullText.Length && (isTag ? fullText[end - 1] != '>' : !IsTag(fullText, end)))
            {
                end++;
            }

            var text = fullText[start..end];
            chunks.Add((isTag ? TypeOfTag(text) : NTCT_TEXT, text));
            start = end;
        }
    }

    public int GetPureTextCount() => PureText.Count();

    /// <summary>Among so many visible characters from the start; 0 counts them all.</summary>
    public int GetSpaceCount(int targetIndex) => (targetIndex == 0 ? PureText : PureText.Take(targetIndex)).Count(static one => one == ' ');

    /// <summary>Brings back the brackets of a name that <see cref="ZVCUITypeWriter.ReplaceNameString"/> has guarded.</summary>
    public void ReplaceNameString()
    {
        for (var i = 0; i < chunks.Count; i++)
        {
            chunks[i] = (chunks[i].Type, ZVCUITypeWriter.ReplaceNameString(chunks[i].Text, bBlock: false));
        }
    }

    /// <summary>Writes the whole text with all after so many characters transparent, so that its lines do not move while it is typed.</summary>
    public void MakeText(int targetIndex, StringBuilder builder)
    {
        builder.Clear();
        var (left, colors, bolds) = (targetIndex, 0, 0);
        if (left == 0)
        {
            builder.Append(Invisible);
            colors++;
        }

        foreach (var (type, text) in chunks)
        {
            if (type != NTCT_TEXT)
            {
                if (left > 0)
                {
                    builder.Append(text);
                    colors +=
                        type == NTCT_COLOR ? 1
                        : type == NTCT_COLOR_END ? -1
                        : 0;
                    bolds +=
                        type == NTCT_BOLD ? 1
                        : type == NTCT_BOLD_END ? -1
                        : 0;
                }
            }
            else if (left > 0 && left <= text.Length)
            {
                builder.Append(text.AsSpan(0, left)).Append(Invisible).Append(text.AsSpan(left));
                (left, colors) = (0, colors + 1);
            }
            else
            {
                builder.Append(text);
                left = Math.Max(left - text.Length, 0);
            }
        }

        builder.Insert(builder.Length, "</color>", Math.Max(colors, 0)).Insert(builder.Length, "</b>", Math.Max(bolds, 0));
    }

    IEnumerable<char> PureText => chunks.Where(static chunk => chunk.Type == NTCT_TEXT).SelectMany(static chunk => chunk.Text);

    static bool IsTag(string text, int at) => text.AsSpan(at) is ['<', 'c' or 'C' or 'b' or 'B' or '/', ..];

    static ZVC_TEXT_CHUNK_TYPE TypeOfTag(string tag) =>
        tag switch
        {
            [_, 'c' or 'C', ..] => NTCT_COLOR,
            [_, 'b' or 'B', ..] => NTCT_BOLD,
            [_, '/', 'c' or 'C', ..] => NTCT_COLOR_END,
            [_, '/', 'b' or 'B', ..] => NTCT_BOLD_END,
            _ => NTCT_TEXT,
        };
}
