using System.Numerics;

namespace Veltrane.Engine;

/// <remarks>The label holds only the part of the text that has room, around the caret. Places in it are counted from there.</remarks>
public sealed partial class InputField
{
    const char Dot = '•';

    /// <summary>The first character of the text that the label shows.</summary>
    int shownFrom;

    /// <summary>When the caret last moved: it does not blink while it moves.</summary>
    internal double CaretMovedAt { get; private set; }

    internal TextEdit Edit => edit;

    internal int ShownFrom => shownFrom;

    public void OnPointerDown(PointerEventData eventData)
    {
        FinishText();
        Open();
        MoveCaretTo(eventData, HasShift);
    }

    public void OnInitializePotentialDrag(PointerEventData eventData) => eventData.UseDragThreshold = false;

    public void OnDrag(PointerEventData eventData)
    {
        if (IsEditing)
        {
            MoveCaretTo(eventData, select: true);
        }
    }

    void MoveCaretTo(PointerEventData eventData, bool select)
    {
        if (Label is { Object: { } target } label && ScreenPoints.TryToLocal(target, eventData.Position, null, out var point))
        {
            edit.MoveTo(shownFrom + PlaceAt(label, point), select);
            ShowCaret();
        }
    }

    void ShowCaret()
    {
        CaretMovedAt = Time.UnscaledNow;
        if (Label is { Object: { } target } && target.GetComponent<InputCaret>() is var caret)
        {
            (caret ?? target.AddComponent<InputCaret>()).Field = this;
        }

        Refresh();
    }

    void Refresh()
    {
        if (Placeholder is { } placeholder)
        {
            placeholder.Enabled = edit.Text.Length == 0;
        }

        if (Label is not { } label)
        {
            return;
        }

        var shown = Kind == InputKind.Password ? new string(Dot, edit.Text.Length) : edit.Text;
        shownFrom =
            !IsEditing ? 0
            : MultiLine ? FirstLineInView(label, shown)
            : FirstInView(label, shown);
        label.Text = MultiLine ? shown[shownFrom..] : shown[shownFrom..LastInView(label, shown, shownFrom)];
    }

    /// <summary>A line that is too long moves only as far as the caret needs it.</summary>
    int FirstInView(Label label, string shown)
    {
        var from = Math.Min(shownFrom, edit.Caret);
        while (from < edit.Caret && LastInView(label, shown, from) < edit.Caret)
        {
            from++;
        }

        // After a deletion the text comes back as far as there is room.
        while (from > 0 && LastInView(label, shown, from - 1) == shown.Length)
        {
            from--;
        }

        return from;
    }

    static int LastInView(Label label, string shown, int from)
    {
        var room = label.Object?.Size.X ?? 0;
        var font = label.Font ?? Font.Default;
        var at = from;
        for (; at < shown.Length && room > 0; at++)
        {
            font.TryGetAdvance(shown[at], label.Size, label.Style, out var advance);
            room -= advance;
        }

        return room < 0 ? Math.Max(from, at - 1) : at;
    }

    int FirstLineInView(Label label, string shown)
    {
        ShowWhole(label, shown);
        var lines = label.Lines;
        var caretLine = LineOf(lines, edit.Caret);
        var room = label.Object?.Size.Y ?? 0;
        var first = caretLine;
        while (first > 0 && lines[first - 1].Top - lines[caretLine].Top + lines[caretLine].Height <= room)
        {
            first--;
        }

        var from = lines[first].FirstCharacter;
        label.Cut = true;
        return from;
    }

    /// <summary>The place above or below the caret, on lines that may be out of view.</summary>
    int PlaceOnLine(int step)
    {
        if (Label is not { } label)
        {
            return edit.Caret;
        }

        ShowWhole(label, edit.Text);
        var lines = label.Lines;
        var line = LineOf(lines, edit.Caret) + step;
        var place =
            line < 0 ? 0
            : line >= lines.Length ? edit.Text.Length
            : PlaceAt(label, new Vector2(label.Characters[edit.Caret].X, lines[line].Top - 1));
        Refresh();
        return place;
    }

    static void ShowWhole(Label label, string text)
    {
        label.Cut = false;
        label.Text = text;
    }

    internal static int LineOf(ReadOnlySpan<TextLine> lines, int character)
    {
        var line = lines.Length - 1;
        while (line > 0 && lines[line].FirstCharacter > character)
        {
            line--;
        }

        return line;
    }

    /// <summary>The gap between two characters that lies nearest to a point of the label.</summary>
    static int PlaceAt(Label label, Vector2 point)
    {
        var lines = label.Lines;
        var line = 0;
        while (line + 1 < lines.Length && point.Y < lines[line + 1].Top)
        {
            line++;
        }

        var characters = label.Characters;
        var end = line + 1 < lines.Length ? lines[line + 1].FirstCharacter - 1 : characters.Length - 1;
        var at = lines[line].FirstCharacter;
        while (at < end && point.X > characters[at].X + (characters[at].Width / 2))
        {
            at++;
        }

        return at;
    }
}
