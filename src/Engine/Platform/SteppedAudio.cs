namespace Veltrane.Engine;

/// <summary>
/// The output where there is no sound card: the frame time moves the mixer on and the samples are thrown away. Sounds still end
/// when they should, which voices and cutscenes wait for.
/// </summary>
sealed class SteppedAudio : IAudioOutput
{
    readonly float[] block = new float[2 * 1024];
    double due;

    public bool IsRealTime => false;

    public Action<Span<float>>? Source { get; set; }

    public void Advance(float seconds)
    {
        // Half a sample too few a frame would add up.
        due += Math.Min(seconds, 1) * Mixer.Rate;
        while (due >= 1)
        {
            var count = Math.Min((int)due, block.Length / 2);
            due -= count;
            Source?.Invoke(block.AsSpan(0, count * 2));
        }
    }
}
