using NVorbis;

namespace Veltrane.Engine;

/// <summary>The samples of an Ogg Vorbis file, decoded as they are read.</summary>
sealed class VorbisSamples(VorbisReader decoder, int channels)
{
    readonly float[] single = channels == 1 ? new float[Mixer.BlockFrames] : [];

    /// <summary>Fills a block of left and right samples, as far as there are any.</summary>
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

    public void Skip(long frames)
    {
        var block = new float[Mixer.BlockFrames * 2];
        while (frames > 0 && Read(block.AsSpan(0, (int)Math.Min(frames, Mixer.BlockFrames) * 2)) is > 0 and var read)
        {
            frames -= read;
        }
    }

    int ReadSome(Span<float> block)
    {
        if (channels == 2)
        {
            return decoder.ReadSamples(block) / 2;
        }

        var read = decoder.ReadSamples(single.AsSpan(0, Math.Min(single.Length, block.Length / 2)));
        Samples.Spread(single.AsSpan(0, read), block);
        return read;
    }
}
