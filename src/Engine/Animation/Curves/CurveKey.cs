namespace Veltrane.Engine;

/// <summary>A point of a curve with its slopes before and after it.</summary>
public readonly record struct CurveKey(float Time, float Value, float SlopeBefore = 0, float SlopeAfter = 0);
