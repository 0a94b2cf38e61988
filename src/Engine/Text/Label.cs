namespace Veltrane.Engine;

/// <summary>
/// A text in its object's rectangle. Tags colour and size parts of it: color, size, b and i. Measures and lines answer at once after
/// any change, also while the label is inactive.
/// </summary>
public sealed partial class Label : Graphic, ILayoutSized
{
    readonly TextLayout layout = new();
    char[] characters = [];
    int length;
    string? text = "";
    Font? font;
    float size = 22;
    FontStyle style;
    bool richText = true;
    float lineSpacing = 1;
    bool wrap = true;
    bool shaped;
    int fontVersion;

    /// <summary>For proofs: what every label shows in place of its text, from when it next changes.</summary>
    public static Func<string, string>? Rewording { get; set; }

    /// <summary>Never null: none becomes the empty text.</summary>
    [System.Diagnostics.CodeAnalysis.AllowNull]
    [ShownText]
    public string Text
    {
        get => text ??= new string(Raw);
        set
        {
            if (!Raw.SequenceEqual(value))
            {
                SetText(value);
                text = value;
            }
        }
    }

    /// <summary>Null: <see cref="Engine.Font.Default"/>.</summary>
    public Font? Font
    {
        get => font;
        set => Change(ref font, value);
    }

    /// <summary>The font size in layout units.</summary>
    public float Size
    {
        get => size;
        set => Change(ref size, Math.Clamp(value, 1, 1000));
    }

    public FontStyle Style
    {
        get => style;
        set => Change(ref style, value & FontStyle.BoldItalic);
    }

    /// <summary>Off: tags are shown like any other text, as what players type should be.</summary>
    public bool RichText
    {
        get => richText;
        set => Change(ref richText, value);
    }

    public TextAlign Align { get; set; }

    /// <summary>The distance of the lines as a multiple of the font's own.</summary>
    public float LineSpacing
    {
        get => lineSpacing;
        set => Change(ref lineSpacing, value);
    }

    /// <summary>Lines that are too long go on in the next one. Off: they run over the edge.</summary>
    public bool Wrap
    {
        get => wrap;
        set => Change(ref wrap, value);
    }

    /// <summary>Lines below the rectangle are not shown.</summary>
    public bool Cut { get; set; }

    /// <summary>What does not fit is not shown, and "…" stands in its place.</summary>
    public bool Ellipsis
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The width of an edge around the letters, in layout units; 0: none.</summary>
    public float Outline { get; set; }

    public Color OutlineColor { get; set; } = Color.Black;

    /// <summary>The width of the text on unbroken lines.</summary>
    public float PreferredWidth
    {
        get
        {
            Shape();
            return layout.NaturalWidth;
        }
    }

    /// <summary>Narrowed labels that neither wrap nor shorten their text would run over their neighbours.</summary>
    public bool CanNarrow => Wrap || Ellipsis;

    /// <summary>The height of the text at the rectangle's present width.</summary>
    public float PreferredHeight => GetPreferredHeight(Object?.Size.X ?? 0);

    public float GetPreferredHeight(float width)
    {
        Shape();
        return layout.MeasureHeight(width, Wrap, LineSpacing);
    }

    /// <summary>The same as setting <see cref="Text"/>, without making a string: for counters that change every frame.</summary>
    public void SetText(ReadOnlySpan<char> value)
    {
        if (Raw.SequenceEqual(value))
        {
            return;
        }

        if (characters.Length < value.Length)
        {
            characters = new char[Math.Max(value.Length, characters.Length * 2)];
        }

        value.CopyTo(characters);
        length = value.Length;
        text = null;
        MarkChanged();
    }

    ReadOnlySpan<char> Raw => characters.AsSpan(0, length);

    void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            MarkChanged();
        }
    }

    void MarkChanged()
    {
        shaped = false;
        if (Object is { } target)
        {
            LayoutPass.Mark(target);
        }
    }

    void Shape()
    {
        if (shaped && fontVersion == Engine.Font.Version)
        {
            return;
        }

        shaped = true;
        fontVersion = Engine.Font.Version;
        layout.Shape(Rewording is null ? Raw : Rewording(Text), font ?? Engine.Font.Default, size, style, richText);
    }

    void Arrange()
    {
        Shape();
        if (layout.Break(new TextBox(Object?.Rect ?? default, Align, LineSpacing, Wrap, Cut, Ellipsis)))
        {
            meshKnown = false;
        }
    }
}
