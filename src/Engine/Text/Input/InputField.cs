using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Engine;

/// <summary>
/// A text that the player edits. A press on it selects and opens it. The end of the edit is told on the submit key, and when the
/// selection is lost before the press that took it becomes a click.
/// </summary>
public sealed partial class InputField : Component, ISelectable, IPointerDown, IPotentialDrag, IDrag
{
    readonly TextEdit edit = new();
    string textBefore = "";

    /// <summary>The frame in which a key led here from another field: that key press must not act here too.</summary>
    long enteredInFrame = -1;

    /// <summary>Shows the text.</summary>
    public Label? Label { get; set; }

    /// <summary>Shown while the text is empty.</summary>
    public Label? Placeholder { get; set; }

    public InputKind Kind
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>The most characters; 0: no limit.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>The enter key begins a new line; only the loss of the selection ends the edit.</summary>
    public bool MultiLine { get; set; }

    public Color SelectionColor { get; set; } = new(0.30f, 0.79f, 0.94f, 0.35f);

    /// <summary>A different text is told to the listeners, whoever sets it.</summary>
    [AllowNull]
    public string Text
    {
        get => edit.Text;
        set => Take(value ?? "");
    }

    /// <summary>
    /// Gets the text, the place and a character that is typed or pasted there. Returns the one to insert, or '\0' for none.
    /// </summary>
    [NotInLayout]
    public Func<string, int, char, char>? Validator { get; set; }

    public ListenerList<string> ValueChanged { get; } = new();

    /// <summary>The player is done, with a change or without.</summary>
    public ListenerList<string> EditEnded { get; } = new();

    /// <summary>The player has ended the edit with the enter key.</summary>
    public ListenerList<string> Submitted { get; } = new();

    /// <summary>Where the tab key leads.</summary>
    public InputField? Next { get; set; }

    public ListenerList<string> Selected { get; } = new();

    /// <summary>The keyboard writes into this field.</summary>
    public bool IsEditing { get; private set; }

    public bool CanSelect => true;

    public void Select() => Selection.Set(Object);

    /// <summary>Selects the field and opens it for typing, also again after the submit key closed it.</summary>
    public void Activate()
    {
        Select();
        Open();
        enteredInFrame = Time.Frame;
    }

    public void SelectAll()
    {
        edit.SelectAll();
        ShowCaret();
    }

    void ISelectable.OnSelected()
    {
        Open();
        Selected.Invoke(Text);
    }

    void ISelectable.OnDeselected()
    {
        FinishText();
        Close();
    }

    protected override void OnCreated()
    {
        if (Label is { } label)
        {
            label.RichText = false;
            label.Wrap = MultiLine;
            label.Cut = MultiLine;
        }

        Refresh();
    }

    protected override void OnDeactivated()
    {
        Close();
        if (ReferenceEquals(Selection.Current, Object))
        {
            Selection.Clear();
        }
    }

    void Take(string text)
    {
        text = CharacterLimit > 0 && text.Length > CharacterLimit ? text[..CharacterLimit] : text;
        if (text == edit.Text)
        {
            return;
        }

        edit.Set(text);
        Tell();
    }

    void Tell()
    {
        Refresh();
        ValueChanged.Invoke(Text);
    }

    void Open()
    {
        if (IsEditing || !IsRunning)
        {
            return;
        }

        IsEditing = true;
        Input.IsTextWanted = true;
        textBefore = Text;
        edit.MoveTo(Text.Length, select: false);
        ShowCaret();
    }

    void Close()
    {
        if (!IsEditing)
        {
            return;
        }

        IsEditing = false;
        Input.IsTextWanted = false;
        edit.MoveTo(edit.Caret, select: false);
        Refresh();
        EditEnded.Invoke(Text);
    }
}
