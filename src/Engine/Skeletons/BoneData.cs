namespace Veltrane.Engine;

/// <summary>A bone of the setup pose. Its parent stands before it.</summary>
public sealed record BoneData(string Name, int Parent, BonePose Setup);
