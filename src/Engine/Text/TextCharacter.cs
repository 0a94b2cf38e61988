namespace Veltrane.Engine;

/// <summary>Where a character begins on its line, from the label's pivot, and the room it takes. Tags take none.</summary>
public readonly record struct TextCharacter(float X, float Width);
