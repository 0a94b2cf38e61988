namespace Veltrane.Engine;

/// <summary>
/// A line of a laid out text. Places are those of the label's rectangle: the pivot is the origin, y grows upward. Characters are
/// counted in the raw text, tags included.
/// </summary>
public readonly record struct TextLine(int FirstCharacter, float Top, float Height)
{
    internal int FirstGlyph { get; init; }

    internal int EndGlyph { get; init; }

    /// <summary>Without the spaces at the end.</summary>
    internal float Width { get; init; }

    internal float Left { get; init; }

    internal float Baseline { get; init; }

    internal bool HasEllipsis { get; init; }
}
