namespace Veltrane.Engine;

/// <summary>A part of a text that looks the same throughout. The tags around it belong to no run.</summary>
readonly record struct TextRun(int Start, int End, FontStyle Style, float Size, Color? Color);
