namespace Veltrane.Engine;

/// <summary>A call of a method by name while a state plays.</summary>
sealed record AnimatorEvent(float Time, string Method, string? Argument);
