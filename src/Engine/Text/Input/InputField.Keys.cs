namespace Veltrane.Engine;

/// <remarks>
/// Keys are read in the frame step: hotkeys have been collected by then, so that the submit key of this field is nobody else's.
/// </remarks>
public sealed partial class InputField
{
    /// <summary>A whole book on the clipboard must not hold up the frame.</summary>
    const int LongestPaste = 10_000;

    /// <summary>From here on lie the letters of Korean, Chinese and Japanese, which input methods put together.</summary>
    const char FirstComposed = '\u1100';

    KeyRepeat keys;

    static bool HasShift => Input.IsHeld(Key.LeftShift) || Input.IsHeld(Key.RightShift);

    static bool HasControl =>
        Input.IsCommandHeld || ((Input.IsHeld(Key.LeftControl) || Input.IsHeld(Key.RightControl)) && !Input.IsHeld(Key.RightAlt));

    protected override void OnFrame()
    {
        if (!IsEditing)
        {
            return;
        }

        var (text, caret, start) = (edit.Text, edit.Caret, edit.SelectionStart);
        if (Input.Typed is [>= FirstComposed, ..])
        {
            // A key that an input method does not know makes it hand over its last syllable: that was typed before.
            ReadText();
        }

        ReadCommands();
        ReadMovement();
        ReadDeletion();
        if (!HasControl)
        {
            ReadText();
        }

        if (MultiLine && keys.IsHit(Key.Enter))
        {
            Insert("\n");
        }

        if (!ReferenceEquals(text, edit.Text) && text != edit.Text)
        {
            Tell();
        }

        if (caret != edit.Caret || start != edit.SelectionStart)
        {
            ShowCaret();
        }

        if (enteredInFrame != Time.Frame)
        {
            ReadEnd();
        }
    }

    /// <summary>Nobody else gets it, such as the field that is opened next.</summary>
    void ReadText()
    {
        if (Input.Typed.Count > 0)
        {
            Insert(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(Input.Typed));
            Input.Typed.Clear();
        }
    }

    /// <summary>What was typed before a press that ends the edit or moves the caret.</summary>
    void FinishText()
    {
        if (!IsEditing)
        {
            return;
        }

        var text = edit.Text;
        ReadText();
        if (text != edit.Text)
        {
            Tell();
        }
    }

    void ReadCommands()
    {
        if (!HasControl)
        {
            return;
        }

        if (Input.IsPressed(Key.A))
        {
            edit.SelectAll();
        }

        if ((Input.IsPressed(Key.C) || Input.IsPressed(Key.X)) && edit.HasSelection && Kind != InputKind.Password)
        {
            App.SetClipboard(edit.Selected);
            if (Input.IsPressed(Key.X))
            {
                edit.Delete(edit.Caret);
            }
        }

        if (keys.IsHit(Key.V))
        {
            var copied = App.GetClipboard();
            Insert(MultiLine ? copied : copied.TrimEnd('\r', '\n'));
        }
    }

    void ReadMovement()
    {
        if (keys.IsHit(Key.Left))
        {
            edit.MoveTo(edit.HasSelection && !HasShift ? edit.SelectionStart : edit.Next(-1, HasControl), HasShift);
        }

        if (keys.IsHit(Key.Right))
        {
            edit.MoveTo(edit.HasSelection && !HasShift ? edit.SelectionEnd : edit.Next(1, HasControl), HasShift);
        }

        if (keys.IsHit(Key.Up))
        {
            edit.MoveTo(MultiLine ? PlaceOnLine(-1) : 0, HasShift);
        }

        if (keys.IsHit(Key.Down))
        {
            edit.MoveTo(MultiLine ? PlaceOnLine(1) : edit.Text.Length, HasShift);
        }

        if (Input.IsPressed(Key.Home))
        {
            edit.MoveTo(MultiLine && !HasControl ? edit.Text.AsSpan(0, edit.Caret).LastIndexOf('\n') + 1 : 0, HasShift);
        }

        if (Input.IsPressed(Key.End))
        {
            var end = MultiLine && !HasControl ? edit.Text.IndexOf('\n', edit.Caret) : -1;
            edit.MoveTo(end < 0 ? edit.Text.Length : end, HasShift);
        }
    }

    void ReadDeletion()
    {
        if (keys.IsHit(Key.Backspace))
        {
            edit.Delete(edit.Next(-1, HasControl));
        }

        if (keys.IsHit(Key.Delete))
        {
            edit.Delete(edit.Next(1, HasControl));
        }
    }

    void ReadEnd()
    {
        if (Input.IsPressed(Key.Escape))
        {
            Take(textBefore);
            Selection.Clear();
        }
        else if (!MultiLine && (Input.IsPressed(Key.Enter) || Input.IsPressed(Key.KeypadEnter)))
        {
            Close();
            Submitted.Invoke(Text);

            // A selected field keeps all keys to itself, also from the box that answers it.
            if (!IsEditing && Selection.Current == Object)
            {
                Selection.Clear();
            }
        }
        else if (Input.IsPressed(Key.Tab) && Next is { IsRunning: true } next)
        {
            next.Activate();
            next.SelectAll();
        }
    }

    /// <summary>Puts in what the field's kind, its validator and its limit let through.</summary>
    void Insert(ReadOnlySpan<char> added)
    {
        added = added[..Math.Min(added.Length, LongestPaste)];
        Span<char> taken = added.Length <= 256 ? stackalloc char[added.Length] : new char[added.Length];
        var room = CharacterLimit > 0 ? CharacterLimit - edit.Text.Length + (edit.SelectionEnd - edit.SelectionStart) : int.MaxValue;
        var count = 0;
        foreach (var c in added)
        {
            var allowed = count < room ? Check(c, taken[..count]) : '\0';
            if (allowed != '\0')
            {
                taken[count++] = allowed;
            }
        }

        count = WithoutHalves(taken[..count]);
        if (count > 0)
        {
            edit.Insert(taken[..count]);
        }
    }

    char Check(char c, ReadOnlySpan<char> before)
    {
        // Words that were pasted from two lines or columns stay apart.
        if (Kind == InputKind.Any && (c == '\t' || (c == '\n' && !MultiLine)))
        {
            c = ' ';
        }

        var fits = Kind switch
        {
            InputKind.Digits => char.IsAsciiDigit(c),
            InputKind.Alphanumeric => char.IsAsciiLetterOrDigit(c),
            _ => !char.IsControl(c) || (c == '\n' && MultiLine),
        };
        if (!fits || Validator is null)
        {
            return fits ? c : '\0';
        }

        var text = string.Concat(edit.Text.AsSpan(0, edit.SelectionStart), before, edit.Text.AsSpan(edit.SelectionEnd));
        return Validator(text, edit.SelectionStart + before.Length, c);
    }

    /// <summary>Drops halves of characters whose other half was refused or found no room.</summary>
    static int WithoutHalves(Span<char> text)
    {
        var count = 0;
        for (var i = 0; i < text.Length; i++)
        {
            if (char.IsHighSurrogate(text[i]) && i + 1 < text.Length && char.IsLowSurrogate(text[i + 1]))
            {
                text[count++] = text[i++];
                text[count++] = text[i];
            }
            else if (!char.IsSurrogate(text[i]))
            {
                text[count++] = text[i];
            }
        }

        return count;
    }
}
