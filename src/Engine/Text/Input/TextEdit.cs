namespace Veltrane.Engine;

/// <summary>A text with a caret and a selection. Both ends keep away from the middle of a character that takes two places.</summary>
sealed class TextEdit
{
    int anchor;

    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    public int SelectionStart => Math.Min(Caret, anchor);

    public int SelectionEnd => Math.Max(Caret, anchor);

    public bool HasSelection => Caret != anchor;

    public string Selected => Text[SelectionStart..SelectionEnd];

    /// <summary>Replaces everything. The caret stays where it is, as far as the text reaches.</summary>
    public void Set(string text)
    {
        var atEnd = Caret == Text.Length;
        Text = text;
        Caret = anchor = atEnd ? text.Length : Whole(Math.Min(Caret, text.Length));
    }

    public void MoveTo(int place, bool select)
    {
        Caret = Whole(Math.Clamp(place, 0, Text.Length));
        anchor = select ? anchor : Caret;
    }

    public void SelectAll() => (anchor, Caret) = (0, Text.Length);

    public void Insert(ReadOnlySpan<char> added)
    {
        var start = SelectionStart;
        Text = string.Concat(Text.AsSpan(0, start), added, Text.AsSpan(SelectionEnd));
        Caret = anchor = start + added.Length;
    }

    /// <summary>Removes the selection, or what lies between the caret and a place beside it.</summary>
    public void Delete(int until)
    {
        if (!HasSelection)
        {
            anchor = Math.Clamp(until, 0, Text.Length);
        }

        Insert([]);
    }

    /// <summary>The place before or after the next character, or the next word.</summary>
    public int Next(int step, bool word)
    {
        var at = Caret;
        do
        {
            at += step;
            if (at <= 0 || at >= Text.Length)
            {
                return Math.Clamp(at, 0, Text.Length);
            }
        } while (char.IsLowSurrogate(Text[at]) || (word && !(char.IsWhiteSpace(Text[at - 1]) && !char.IsWhiteSpace(Text[at]))));

        return at;
    }

    int Whole(int place) => place > 0 && place < Text.Length && char.IsLowSurrogate(Text[place]) ? place - 1 : place;
}
