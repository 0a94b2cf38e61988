namespace Veltrane.Engine;

/// <summary>Music: it stays compressed in memory, and each source decodes it as it goes.</summary>
sealed class StreamedClip(AssetFile file, long frameCount, int channels) : AudioClip(file.Name)
{
    internal override long FrameCount { get; } = frameCount;

    internal override ISampleReader Open() => new Reader(file, channels);

    /// <summary>A worker opens the file and finds the first place: that takes longer than a frame has.</summary>
    sealed class Reader(AssetFile file, int channels) : ISampleReader
    {
        Lazy<VorbisSamples?>? coming;

        public bool IsReady => coming is { IsValueCreated: true };

        public void Seek(long frame)
        {
            if (coming is null)
            {
                coming = Later.Make(() => Begin(frame));
            }
            else
            {
                coming.Value?.Seek(frame);
            }
        }

        public int Read(Span<float> block) => (coming ??= Later.Make(() => Begin(0))).Value?.Read(block) ?? 0;

        VorbisSamples? Begin(long frame)
        {
            if (AudioReader.OpenOgg(file) is not { } decoder)
            {
                return null;
            }

            try
            {
                var samples = new VorbisSamples(decoder, channels);
                samples.Seek(frame);
                return samples;
            }
            catch (Exception fault)
            {
                AudioReader.Complain(file, fault.Message);
                return null;
            }
        }
    }
}
