/*
 * Cuts marked-up text after a number of visible characters and compares the whole result. Tags do
 * not count, tags still open at the cut are closed at the end, and "1<2</" counts as plain text,
 * shown whole when 9 characters are asked for.
 */
using System.Text;

namespace Veltrane.Client.Tests;

public sealed class TextChunkTests
{
    /// <summary>
    /// A colour with alpha 0: the remaining text is laid out but not seen, so the lines do not
    /// shift while it appears.
    /// </summary>
    const string Rest = "<color=#00000000>";

    [Theory]
    [InlineData("abc", 0, Rest + "abc</color>")]
    [InlineData("a<b>bc</b>d", 2, "a<b>b" + Rest + "cd</color></b>")]
    [InlineData("<color=good>ab</color>c", 2, "<color=good>ab" + Rest + "c</color></color>")]
    [InlineData("<color=good>ab</color>cd", 3, "<color=good>ab</color>c" + Rest + "d</color>")]
    [InlineData("1<2</", 9, "1<2</")]
    public void A_beginning_is_shown_without_half_a_tag_and_the_rest_keeps_its_place(string text, int shown, string expected)
    {
        var (chunk, builder) = (new ZVCTextChunk(), new StringBuilder());
        chunk.TextAnalyze(text);
        chunk.MakeText(shown, builder);
        Assert.Equal(expected, builder.ToString());
    }
}
