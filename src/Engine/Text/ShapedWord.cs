namespace Veltrane.Engine;

/// <summary>A word's glyphs from left to right.</summary>
sealed record ShapedWord(ShapedGlyph[] Glyphs);

/// <summary>A glyph with the first character that it stands for. Measures are parts of the font size.</summary>
readonly record struct ShapedGlyph(ushort Id, int Character, float Advance, float X, float Y);
