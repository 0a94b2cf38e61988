namespace Veltrane.Engine;

/// <summary>A sound or a piece of music. Any number of sources may play it at once.</summary>
public abstract class AudioClip(string name) : IAsset
{
    public string Name { get; } = name;

    /// <summary>In seconds.</summary>
    public float Length => (float)FrameCount / Mixer.Rate;

    /// <summary>Pairs of left and right samples.</summary>
    internal abstract long FrameCount { get; }

    /// <summary>A way through the samples for one source.</summary>
    internal abstract ISampleReader Open();
}
