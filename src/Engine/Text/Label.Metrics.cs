using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <remarks>What the search for the character under a pointer needs.</remarks>
public sealed partial class Label
{
    readonly List<TextCharacter> places = [];

    /// <summary>Measures of lines and characters are layout units already.</summary>
    public static float PixelsPerUnit => 1;

    public ReadOnlySpan<TextLine> Lines
    {
        get
        {
            Arrange();
            return layout.Lines;
        }
    }

    /// <summary>A place for each character of the raw text, tags included, and one for the end.</summary>
    public ReadOnlySpan<TextCharacter> Characters
    {
        get
        {
            Arrange();
            layout.Place(length, places);
            return CollectionsMarshal.AsSpan(places);
        }
    }

    /// <summary>How many characters of the raw text are laid out; fewer than its length where the text is cut.</summary>
    public int VisibleCharacterCount
    {
        get
        {
            Arrange();
            return layout.VisibleEnd(length);
        }
    }
}
