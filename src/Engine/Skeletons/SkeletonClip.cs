namespace Veltrane.Engine;

/// <summary>A named movement of a skeleton.</summary>
public sealed class SkeletonClip
{
    public required string Name { get; init; }

    /// <summary>Seconds of one pass.</summary>
    public required float Duration { get; init; }

    /// <summary>Seconds in which the pose before flows into this one.</summary>
    public float Blend { get; init; }

    internal BoneTrack[] Bones { get; init; } = [];

    internal SlotTrack[] Slots { get; init; } = [];

    internal SkeletonEvent[] Events { get; init; } = [];
}
