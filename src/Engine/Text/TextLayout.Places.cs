namespace Veltrane.Engine;

sealed partial class TextLayout
{
    /// <summary>The character behind the last one that is shown.</summary>
    public int VisibleEnd(int characterCount) =>
        lines.Count > 0 && lines[^1].EndGlyph is var end && end < glyphs.Count ? glyphs[end].Character : characterCount;

    /// <summary>Finds where every character of the raw text begins, and the end of the text.</summary>
    public void Place(int characterCount, List<TextCharacter> places)
    {
        places.Clear();
        var pen = 0f;
        foreach (var line in lines)
        {
            // The line break itself stands at the end of its own line.
            Fill(places, line.FirstCharacter, pen);
            pen = line.Left;
            for (var i = line.FirstGlyph; i < line.EndGlyph; )
            {
                var character = glyphs[i].Character;
                var width = 0f;
                for (; i < line.EndGlyph && glyphs[i].Character == character; i++)
                {
                    width += glyphs[i].Advance;
                }

                Fill(places, character, pen);
                places.Add(new TextCharacter(pen, width));
                pen += width;
            }
        }

        Fill(places, characterCount + 1, pen);
    }

    /// <summary>Characters without a glyph of their own, such as tags, take no room.</summary>
    static void Fill(List<TextCharacter> places, int until, float x)
    {
        while (places.Count < until)
        {
            places.Add(new TextCharacter(x, 0));
        }
    }
}
