using System.Collections.Concurrent;

namespace Veltrane.Engine;

/// <summary>
/// Adds up all that is heard. The sound card's own thread asks for samples; where there is no card the frames move it on, so that sounds
/// still end when they should.
/// </summary>
public static class Mixer
{
    internal const int Rate = 44100;
    internal const int BlockFrames = 2048;

    /// <summary>On their way to the list, which has no lock: decoding takes its time, and a frame must not wait for it.</summary>
    static readonly ConcurrentQueue<Voice> Started = new();

    /// <summary>Only the thread that fills the blocks may touch this list.</summary>
    static readonly List<Voice> Voices = [];
    static readonly float[] Buffer = new float[BlockFrames * 2];

    /// <summary>The loudest sample that leaves: converters and codecs behind the mixer overshoot a little.</summary>
    const float Ceiling = 0.95f;

    /// <summary>Seconds from silence to full loudness after a peak.</summary>
    const float Recovery = 0.4f;

    static volatile bool isReset;
    static float volume = 1;
    static float heardVolume = 1;
    static float limit = 1;

    /// <summary>The loudness of everything: 0 for mute.</summary>
    public static float Volume
    {
        get => volume;
        set => volume = Math.Clamp(value, 0, 1);
    }

    internal static void Step()
    {
        var output = App.Platform.Audio;
        output.Source ??= output.IsRealTime ? Play : Pass;
        output.Advance(Time.UnscaledDelta);
    }

    internal static void Reset()
    {
        Started.Clear();
        isReset = true;
        (volume, heardVolume, limit) = (1, 1, 1);
    }

    internal static Voice Start(AudioClip clip, long frame, bool loops, float voiceVolume)
    {
        var voice = new Voice(clip, frame) { Loops = loops, Volume = voiceVolume };
        Started.Enqueue(voice);
        return voice;
    }

    /// <summary>Moves all sounds on without decoding them, where nobody listens.</summary>
    internal static void Pass(Span<float> samples)
    {
        TakeStarted();
        foreach (var voice in Voices)
        {
            voice.Pass(samples.Length / 2);
        }

        Voices.RemoveAll(static voice => voice.HasEnded);
        heardVolume = volume;
    }

    /// <summary>Fills a block with what is heard next. One thread at a time.</summary>
    public static void Mix(Span<float> samples) => Mix(samples, isWaiting: true);

    /// <summary>For the sound card, which waits for nothing: what is still decoded begins a little late.</summary>
    static void Play(Span<float> samples) => Mix(samples, isWaiting: false);

    static void Mix(Span<float> samples, bool isWaiting)
    {
        samples.Clear();
        TakeStarted();
        for (var at = 0; at < samples.Length; at += Buffer.Length)
        {
            var block = samples.Slice(at, Math.Min(Buffer.Length, samples.Length - at));
            foreach (var voice in Voices)
            {
                if (!voice.HasEnded && voice.Prepare(isWaiting))
                {
                    voice.Mix(block, Buffer);
                }
            }
        }

        Voices.RemoveAll(static voice => voice.HasEnded);
        Finish(samples);
    }

    static void TakeStarted()
    {
        if (isReset)
        {
            isReset = false;
            Voices.Clear();
        }

        while (Started.TryDequeue(out var voice))
        {
            Voices.Add(voice);
        }
    }

    /// <summary>Where many sounds add up to more than there is room for, all become softer for a moment, instead of being cut off.</summary>
    static void Finish(Span<float> samples)
    {
        var step = (volume - heardVolume) / Math.Max(1, samples.Length / 2);
        for (var i = 0; i + 1 < samples.Length; i += 2)
        {
            heardVolume += step;
            var (left, right) = (samples[i] * heardVolume, samples[i + 1] * heardVolume);
            var peak = Math.Max(Math.Abs(left), Math.Abs(right));
            limit = Math.Min(1, limit + (1 / (Recovery * Rate)));
            if (peak * limit > Ceiling)
            {
                limit = Ceiling / peak;
            }

            (samples[i], samples[i + 1]) = (left * limit, right * limit);
        }

        heardVolume = volume;
    }
}
