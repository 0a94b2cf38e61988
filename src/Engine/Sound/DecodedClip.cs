/*
 * Keeps the samples of a clip behind a Lazy, so the frame count is known before they are decoded.
 * Each Open gives a Reader with its own position over the one shared array.
 */
namespace Veltrane.Engine;

/// <summary>A short sound, held as samples: left and right in turn, 44,100 pairs a second.</summary>
public sealed class DecodedClip : AudioClip
{
    readonly Lazy<float[]> samples;

    /// <summary>
    /// A Lazy made from a value counts as created, so its readers are ready at once.
    /// </summary>
    public DecodedClip(string name, float[] samples)
        : this(name, samples.Length / 2, new Lazy<float[]>(samples)) { }

    internal DecodedClip(string name, long frameCount, Lazy<float[]> samples)
        : base(name) => (FrameCount, this.samples) = (frameCount, samples);

    internal override long FrameCount { get; }

    internal override ISampleReader Open() => new Reader(this);

    sealed class Reader(DecodedClip clip) : ISampleReader
    {
        /// <summary>
        /// Counts single floats, not pairs: frame 3 is 6.
        /// </summary>
        int at;

        public bool IsReady => clip.samples.IsValueCreated;

        public void Seek(long frame) => at = (int)Math.Clamp(frame, 0, clip.FrameCount) * 2;

        public int Read(Span<float> block)
        {
            var samples = clip.samples.Value;
            // A damaged file holds less than it said.
            var count = Math.Clamp(samples.Length - at, 0, block.Length);
            // After a seek beyond a shortened array, count is 0 and the Min keeps AsSpan in range.
            samples.AsSpan(Math.Min(at, samples.Length), count).CopyTo(block);
            at += count;
            return count / 2;
        }
    }
}
