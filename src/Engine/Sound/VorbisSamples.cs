using NVorbis;

namespace Veltrane.Engine;

/// <summary>The samples of an Ogg Vorbis file, decoded as they are read.</summary>
sealed class VorbisSamples(VorbisReader decoder, int channels) : ISampleReader
{
    readonly float[] single = channels == 1 ? new float[Mixer.BlockFrames] : [];
    bool hasRead;

    public bool IsReady => true;

    /// <summary>The decoder refuses some places near the end of a file: then it starts a little before and reads on.</summary>
    public void Seek(long frame)
    {
        if (!hasRead && frame == 0)
        {
            return;
        }

        // Before it has read anything, it knows no pages to seek in.
        if (!hasRead)
        {
            Skip(1);
        }

        for (long early = 0; ; early += Mixer.Rate / 2)
        {
            var start = Math.Max(0, frame - early);
            try
            {
                decoder.SeekTo(start);
                Skip(frame - start);
                return;
            }
            catch (InvalidDataException) when (start > 0) { }
        }
    }

    public int Read(Span<float> block)
    {
        var frames = 0;
        while (frames < block.Length / 2)
        {
            var read = ReadSome(block[(frames * 2)..]);
            if (read == 0)
            {
                break;
            }

            frames += read;
        }

        return frames;
    }

    void Skip(long frames)
    {
        var block = new float[Mixer.BlockFrames * 2];
        while (frames > 0 && Read(block.AsSpan(0, (int)Math.Min(frames, Mixer.BlockFrames) * 2)) is > 0 and var read)
        {
            frames -= read;
        }
    }

    int ReadSome(Span<float> block)
    {
        hasRead = true;
        if (channels == 2)
        {
            return decoder.ReadSamples(block) / 2;
        }

        var read = decoder.ReadSamples(single.AsSpan(0, Math.Min(single.Length, block.Length / 2)));
        Samples.Spread(single.AsSpan(0, read), block);
        return read;
    }
}
