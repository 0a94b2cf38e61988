namespace Veltrane.Engine;

/// <summary>A short sound, held as samples: left and right in turn, 44,100 pairs a second.</summary>
public sealed class DecodedClip(string name, float[] samples) : AudioClip(name)
{
    internal override long FrameCount => samples.Length / 2;

    internal override ISampleReader Open() => new Reader(samples);

    sealed class Reader(float[] samples) : ISampleReader
    {
        int at;

        public void Seek(long frame) => at = (int)Math.Clamp(frame * 2, 0, samples.Length);

        public int Read(Span<float> block)
        {
            var count = Math.Min(block.Length, samples.Length - at);
            samples.AsSpan(at, count).CopyTo(block);
            at += count;
            return count / 2;
        }
    }
}
