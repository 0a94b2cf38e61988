using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A glyph of a laid out text, in reading order, in layout units.</summary>
struct TextGlyph
{
    public FontFace? Face;
    public ushort Id;

    /// <summary>Index in the raw text.</summary>
    public int Character;

    public float Advance;
    public float Size;
    public Vector2 Offset;
    public Color? Color;
    public TextGlyphKind Kind;

    /// <summary>A line may begin here.</summary>
    public bool MayStartLine;
}

enum TextGlyphKind : byte
{
    Visible,
    Space,
    LineEnd,
}
