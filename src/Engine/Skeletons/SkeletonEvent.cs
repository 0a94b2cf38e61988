namespace Veltrane.Engine;

/// <summary>A key event of a movement, for whoever listens: effects, sounds.</summary>
public sealed record SkeletonEvent(float Time, string Name, string Text, int Number);
