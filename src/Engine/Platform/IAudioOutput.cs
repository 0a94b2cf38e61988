namespace Veltrane.Engine;

/// <summary>Takes the mixed sound: 44,100 stereo samples a second. Without a sound card the frame loop moves it on instead.</summary>
public interface IAudioOutput
{
    /// <summary>False: nothing calls <see cref="Source"/>, so the mixer is stepped by the frame time.</summary>
    bool IsRealTime { get; }

    /// <summary>Fills a block of interleaved left and right samples; called on the sound card's own thread.</summary>
    Action<Span<float>>? Source { get; set; }
}
