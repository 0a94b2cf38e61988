namespace Veltrane.Engine;

/// <summary>
/// Adds up all that is heard. The sound card's own thread asks for samples; where there is no card the frames move it on, so that sounds
/// still end when they should.
/// </summary>
public static class Mixer
{
    internal const int Rate = 44100;
    internal const int BlockFrames = 2048;

    /// <summary>Held for a look at the list and no longer: a voice may wait for its decoder, and a frame must not wait with it.</summary>
    static readonly Lock Gate = new();
    static readonly List<Voice> Voices = [];

    /// <summary>What the block under way is made of.</summary>
    static readonly List<Voice> Heard = [];
    static readonly float[] Buffer = new float[BlockFrames * 2];

    /// <summary>The loudest sample that leaves: converters and codecs behind the mixer overshoot a little.</summary>
    const float Ceiling = 0.95f;

    /// <summary>Seconds from silence to full loudness after a peak.</summary>
    const float Recovery = 0.4f;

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
        output.Source ??= output.IsRealTime ? Mix : Pass;
        output.Advance(Time.UnscaledDelta);
    }

    internal static void Reset()
    {
        lock (Gate)
        {
            Voices.Clear();
        }

        (volume, heardVolume, limit) = (1, 1, 1);
    }

    internal static Voice Start(AudioClip clip, long frame, bool loops, float voiceVolume)
    {
        var voice = new Voice(clip, frame) { Loops = loops, Volume = voiceVolume };
        lock (Gate)
        {
            Voices.Add(voice);
        }

        return voice;
    }

    /// <summary>Where nobody listens, sounds only take their time.</summary>
    internal static void Pass(Span<float> samples)
    {
        lock (Gate)
        {
            foreach (var voice in Voices)
            {
                voice.Pass(samples.Length / 2);
            }

            Voices.RemoveAll(static voice => voice.HasEnded);
        }

        heardVolume = volume;
    }

    /// <summary>For the sound card, one thread at a time: fills a block with what is heard next.</summary>
    public static void Mix(Span<float> samples)
    {
        samples.Clear();
        lock (Gate)
        {
            Heard.AddRange(Voices);
        }

        for (var at = 0; at < samples.Length; at += Buffer.Length)
        {
            var block = samples.Slice(at, Math.Min(Buffer.Length, samples.Length - at));
            foreach (var voice in Heard)
            {
                if (!voice.HasEnded)
                {
                    voice.Mix(block, Buffer);
                }
            }
        }

        Heard.Clear();
        lock (Gate)
        {
            Voices.RemoveAll(static voice => voice.HasEnded);
        }

        Finish(samples);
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
