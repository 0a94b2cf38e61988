/*
 * Begin keeps the old text, and Show composes each step in a reused buffer that grows only when
 * the longer of both texts does not fit. The last step assigns the new text itself.
 */
namespace Veltrane.Engine;

/// <summary>Writes a text over the one before it. Tags appear whole, or half of one would stand in the text.</summary>
sealed class TextTween(Label target, string to, float seconds, bool scramble) : Tween(target, seconds)
{
    char[] mixed = [];
    string from = "";

    private protected override void Begin() => from = target.Text;

    private protected override void Show(int pass, float part)
    {
        if (part >= 1)
        {
            target.Text = to;
            return;
        }

        var length = Math.Max(from.Length, to.Length);
        mixed = mixed.Length < length ? new char[length] : mixed;
        // Some eases leave the range 0 to 1, which would give a count outside the new text.
        var written = (int)(to.Length * Math.Clamp(Eases.Evaluate(EaseKind, part, Overshoot), 0, 1));
        target.SetText(mixed.AsSpan(0, scramble ? Scramble(written) : Overwrite(written)));
    }

    int Overwrite(int written)
    {
        // In "a<b>c" a count of 2 ends inside the tag and becomes 4; a tag already closed leaves
        // the count alone.
        if (to.AsSpan(0, written).LastIndexOf('<') is >= 0 and var open && to.IndexOf('>', open) is >= 0 and var close)
        {
            written = Math.Max(written, close + 1);
        }

        to.CopyTo(0, mixed, 0, written);
        if (written >= from.Length)
        {
            return written;
        }

        from.CopyTo(written, mixed, written, from.Length - written);
        return from.Length;
    }

    int Scramble(int written)
    {
        // Set before and cleared after the letter is chosen, so both brackets are copied
        // unchanged.
        var inTag = false;
        for (var i = 0; i < to.Length; i++)
        {
            var c = to[i];
            inTag |= c == '<';
            mixed[i] = i < written || inTag || !char.IsLetterOrDigit(c) ? c : (char)('0' + Random.Shared.Next(10));
            inTag &= c != '>';
        }

        return to.Length;
    }
}
