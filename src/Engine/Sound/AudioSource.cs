namespace Veltrane.Engine;

/// <summary>Plays one clip at a time. It falls silent with its object.</summary>
public sealed class AudioSource : Component
{
    Voice? voice;
    long? start;

    public AudioClip? Clip
    {
        get;
        set
        {
            if (!ReferenceEquals(field, value))
            {
                Stop();
                field = value;
            }
        }
    }

    public bool PlaysAtOnce { get; set; }

    public bool Loop
    {
        get;
        set
        {
            field = value;
            if (voice is { } playing)
            {
                playing.Loops = value;
            }
        }
    }

    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            if (voice is { } playing)
            {
                playing.Volume = field;
            }
        }
    } = 1;

    /// <summary>Turns false at the end of the clip: voices and cutscenes wait for it.</summary>
    public bool IsPlaying => voice is { HasEnded: false };

    /// <summary>Seconds into the clip. Set before <see cref="Play"/>, the clip begins there.</summary>
    [NotInLayout]
    public float Position
    {
        get => (float)(voice?.Frame ?? start ?? 0) / Mixer.Rate;
        set
        {
            var frame = (long)(Math.Max(0, value) * Mixer.Rate);
            start = frame;
            voice?.Seek(frame);
        }
    }

    /// <summary>From the start, or from the position set.</summary>
    public void Play()
    {
        if (Clip is not { } clip || !IsRunning)
        {
            return;
        }

        var from = start ?? 0;
        Stop();
        voice = Mixer.Start(clip, from, Loop, Volume);
    }

    public void Stop()
    {
        if (voice is { } playing)
        {
            playing.IsEnding = true;
        }

        (voice, start) = (null, null);
    }

    protected override void OnActivated()
    {
        if (PlaysAtOnce)
        {
            Play();
        }
    }

    protected override void OnDeactivated() => Stop();
}
