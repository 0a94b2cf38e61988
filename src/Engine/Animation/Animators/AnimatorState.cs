namespace Veltrane.Engine;

/// <summary>A state of an animator with the movement it plays.</summary>
public sealed class AnimatorState
{
    public required string Name { get; init; }

    /// <summary>Seconds of one pass.</summary>
    public float Length { get; init; } = 1;

    public bool Loops { get; init; }

    public float Speed { get; init; } = 1;

    /// <summary>The state that follows by itself after one pass.</summary>
    public string? Next { get; init; }

    /// <summary>The place of its layer. Layers play side by side, each in a state of its own.</summary>
    public int Layer { get; init; }

    internal AnimationTrack[] Tracks { get; init; } = [];

    internal AnimatorEvent[] Events { get; init; } = [];

    internal StateBehaviourPlan[] Behaviours { get; init; } = [];

    public override string ToString() => Name;
}
