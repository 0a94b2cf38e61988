namespace Veltrane.Engine;

/// <summary>Takes the mixed sound: 44,100 stereo samples a second. Without a sound card the samples are thrown away.</summary>
public interface IAudioOutput
{
    /// <summary>False: no sound card, so the frames ask for as many samples as they last, on the main thread.</summary>
    bool IsRealTime { get; }

    /// <summary>Fills a block of interleaved left and right samples; called on the sound card's own thread, where there is one.</summary>
    Action<Span<float>>? Source { get; set; }

    /// <summary>Called once a frame. A sound card goes by its own clock.</summary>
    void Advance(float seconds);
}
