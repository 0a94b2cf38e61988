namespace Veltrane.Engine;

/// <summary>A movement on its way through a track.</summary>
public sealed class TrackEntry(SkeletonClip clip, int trackIndex, bool loop)
{
    public SkeletonClip Animation { get; } = clip;

    public int TrackIndex { get; } = trackIndex;

    public bool Loop { get; set; } = loop;

    public float TimeScale { get; set; } = 1;

    /// <summary>Where the movement ends, in seconds.</summary>
    public float AnimationEnd => Animation.Duration;

    /// <summary>Seconds since the start. It runs on beyond the end.</summary>
    public float TrackTime { get; set; }

    /// <summary>Up to here events have been raised, as track time; -1 lets one at 0 through.</summary>
    public float LastTime { get; set; } = -1;

    /// <summary>The place within the movement: from the start again in loops, else held at the end.</summary>
    public float AnimationTime => Loop && AnimationEnd > 0 ? TrackTime % AnimationEnd : Math.Min(TrackTime, AnimationEnd);

    public bool HasEnded => AnimationEnd <= TrackTime;

    internal TrackEntry? Next { get; set; }

    /// <summary>For one that waits: the track time of the one before at which it takes over.</summary>
    internal float Delay { get; set; }

    /// <summary>Begins somewhere within the movement: figures that appear together would else move, and blink, in step.</summary>
    public void StartAnywhere() => TrackTime = LastTime = Random.Shared.NextSingle() * AnimationEnd;

    /// <summary>Whether the track time has passed this point of the movement since the last time.</summary>
    internal bool Passes(float time) =>
        Loop && AnimationEnd > 0
            ? TrackTime >= time && MathF.Floor((TrackTime - time) / AnimationEnd) > MathF.Floor((LastTime - time) / AnimationEnd)
            : LastTime < time && time <= TrackTime;
}
