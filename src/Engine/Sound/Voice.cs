namespace Veltrane.Engine;

/// <summary>One playing of a clip. The mixer reads it on its own thread: its properties may be set at any time, but only the mixer seeks.</summary>
sealed class Voice(AudioClip clip)
{
    readonly ISampleReader reader = clip.Open();
    float heard = -1;
    bool isReaderBehind;
    volatile bool hasEnded;

    public long Frame { get; private set; }

    public bool Loops { get; set; }

    public float Volume { get; set; } = 1;

    /// <summary>It fades within the next block: a sudden end clicks.</summary>
    public bool IsEnding { get; set; }

    public bool HasEnded => hasEnded;

    public void Seek(long frame)
    {
        Frame = Math.Clamp(frame, 0, clip.FrameCount);
        reader.Seek(Frame);
        isReaderBehind = false;
    }

    /// <summary>Moves on as if so many frames had been heard, without decoding them.</summary>
    public void Pass(int frames)
    {
        var (reached, length) = (Frame + frames, clip.FrameCount);
        var goesRound = Loops && length > 0;
        Frame = goesRound ? reached % length : Math.Min(reached, length);
        isReaderBehind = true;
        heard = Volume;
        hasEnded = IsEnding || (!goesRound && reached > length);
    }

    /// <summary>Adds the next samples to the block; the volume glides from what was heard before.</summary>
    public void Mix(Span<float> block, Span<float> buffer)
    {
        if (isReaderBehind)
        {
            Seek(Frame);
        }

        var own = buffer[..block.Length];
        var frames = Read(own);
        var (from, to) = (heard < 0 ? Volume : heard, IsEnding ? 0 : Volume);
        var step = (to - from) / Math.Max(1, block.Length / 2);
        for (var i = 0; i < frames; i++)
        {
            from += step;
            block[i * 2] += own[i * 2] * from;
            block[(i * 2) + 1] += own[(i * 2) + 1] * from;
        }

        heard = to;
        hasEnded = IsEnding || frames < block.Length / 2;
    }

    int Read(Span<float> block)
    {
        var wanted = block.Length / 2;
        var done = 0;
        while (done < wanted)
        {
            var read = reader.Read(block[(done * 2)..]);
            done += read;
            Frame += read;
            if (done < wanted)
            {
                if (!Loops || clip.FrameCount == 0 || (read == 0 && Frame == 0))
                {
                    break;
                }

                Seek(0);
            }
        }

        return done;
    }
}
