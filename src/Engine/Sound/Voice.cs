namespace Veltrane.Engine;

/// <summary>One playing of a clip. The mixer reads it on its own thread; all else may be asked and set at any time.</summary>
sealed class Voice
{
    const long Nowhere = -1;

    readonly AudioClip clip;
    readonly ISampleReader reader;
    long frame;

    /// <summary>The place where the next block is to begin.</summary>
    long wanted = Nowhere;
    float heard = -1;
    bool isReaderBehind;
    volatile bool hasEnded;

    public Voice(AudioClip clip, long frame)
    {
        (this.clip, reader) = (clip, clip.Open());
        // Now, so that a worker finds the place before the mixer comes.
        MoveTo(frame);
    }

    public long Frame => Volatile.Read(ref wanted) is not Nowhere and var next ? next : Volatile.Read(ref frame);

    public bool Loops { get; set; }

    public float Volume { get; set; } = 1;

    /// <summary>It fades within the next block: a sudden end clicks.</summary>
    public bool IsEnding { get; set; }

    public bool HasEnded => hasEnded;

    public void Seek(long frame) => Volatile.Write(ref wanted, Math.Clamp(frame, 0, clip.FrameCount));

    /// <summary>
    /// Goes where it is wanted. False while a worker is still on the way there, unless the caller waits for him. Until then it takes no other
    /// place: a slider that is dragged wants many.
    /// </summary>
    public bool Prepare(bool isWaiting)
    {
        if (isWaiting || reader.IsReady)
        {
            TakePlace();
            if (isReaderBehind)
            {
                MoveTo(frame);
            }
        }

        return isWaiting || reader.IsReady;
    }

    /// <summary>Moves on as if so many frames had been heard, without decoding them.</summary>
    public void Pass(int frames)
    {
        TakePlace();
        var (reached, length) = (frame + frames, clip.FrameCount);
        var goesRound = Loops && length > 0;
        frame = goesRound ? reached % length : Math.Min(reached, length);
        isReaderBehind = true;
        heard = Volume;
        hasEnded = IsEnding || (!goesRound && reached > length);
    }

    /// <summary>Adds the next samples to the block; the volume glides from what was heard before.</summary>
    public void Mix(Span<float> block, Span<float> buffer)
    {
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

    void TakePlace()
    {
        if (Volatile.Read(ref wanted) is not Nowhere and var next)
        {
            (frame, isReaderBehind) = (next, true);
            // A place that was asked for in the meantime is kept.
            Interlocked.CompareExchange(ref wanted, Nowhere, next);
        }
    }

    void MoveTo(long place)
    {
        frame = Math.Clamp(place, 0, clip.FrameCount);
        reader.Seek(frame);
        isReaderBehind = false;
    }

    int Read(Span<float> block)
    {
        var asked = block.Length / 2;
        var done = 0;
        while (done < asked)
        {
            var read = reader.Read(block[(done * 2)..]);
            done += read;
            frame += read;
            if (done < asked)
            {
                if (!Loops || clip.FrameCount == 0 || (read == 0 && frame == 0))
                {
                    break;
                }

                MoveTo(0);
            }
        }

        return done;
    }
}
