namespace Veltrane.Engine;

/// <summary>The rectangle that a text has to fill, and how.</summary>
readonly record struct TextBox(Rect Rect, TextAlign Align, float LineSpacing, bool Wrap, bool Cut, bool Ellipsis);
