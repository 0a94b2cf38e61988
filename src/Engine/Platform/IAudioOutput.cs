namespace Veltrane.Engine;

/// <summary>Takes the mixed sound: 44,100 stereo samples a second. Without a sound card the samples are thrown away.</summary>
public interface IAudioOutput
{
    /// <summary>False: no sound card, so the frame loop asks for as many samples as the frame was long, on the main thread.</summary>
    bool IsRealTime { get; }

    /// <summary>Fills a block of interleaved left and right samples; called on the sound card's own thread, where there is one.</summary>
    Action<Span<float>>? Source { get; set; }
}
