namespace Veltrane.Engine;

/// <summary>Music: it stays compressed in memory, and each source decodes it as it goes.</summary>
sealed class StreamedClip(AssetFile file, long frameCount, int channels) : AudioClip(file.Name)
{
    internal override long FrameCount { get; } = frameCount;

    internal override ISampleReader Open() => new Reader(this);

    /// <summary>
    /// A decoder that is told to find a place lands up to 22 ms beside it, or never returns. So each place gets a new one, which reads up to
    /// it: some 300 times as fast as it plays.
    /// </summary>
    VorbisSamples? Begin(long frame)
    {
        if (AudioReader.OpenOgg(file) is not { } decoder)
        {
            return null;
        }

        try
        {
            var samples = new VorbisSamples(decoder, channels);
            samples.Skip(frame);
            return samples;
        }
        catch (Exception fault)
        {
            AudioReader.Complain(file, fault.Message);
            return null;
        }
    }

    /// <summary>A worker opens the file and finds the place: that takes longer than a frame has.</summary>
    sealed class Reader(StreamedClip clip) : ISampleReader
    {
        Lazy<VorbisSamples?>? coming;

        /// <summary>Opened in the last second of a round.</summary>
        Lazy<VorbisSamples?>? nextRound;
        long left;

        public bool IsReady => coming is { IsValueCreated: true };

        public void Seek(long frame)
        {
            coming = (frame == 0 ? nextRound : null) ?? Later.Make(() => clip.Begin(frame));
            (nextRound, left) = (null, clip.FrameCount - frame);
        }

        public int Read(Span<float> block)
        {
            // Behind the end the decoder has some more samples, which are no part of the piece.
            var read = coming?.Value?.Read(block[..(int)Math.Min(block.Length, left * 2)]) ?? 0;
            left -= read;
            if (left < Mixer.Rate)
            {
                nextRound ??= Later.Make(() => clip.Begin(0));
            }

            return read;
        }
    }
}
