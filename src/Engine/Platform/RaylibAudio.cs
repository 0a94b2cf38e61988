using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Veltrane.Engine;

/// <summary>The sound card, which asks for samples on its own thread. Where there is none, frames move the sound on.</summary>
sealed unsafe class RaylibAudio : IDisposable
{
    /// <summary>The library takes 3.3 dB from a stream that it pans to the middle, which ours always is.</summary>
    const float PanLoss = 0.6875f;

    readonly SteppedAudio? silent;
    readonly AudioStream stream;

    public RaylibAudio(bool wanted)
    {
        wanted &= HasCard;
        if (wanted)
        {
            Raylib.InitAudioDevice();
        }

        if (!wanted || !Raylib.IsAudioDeviceReady())
        {
            silent = new SteppedAudio();
            Output = silent;
            return;
        }

        Output = Card.Instance;
        stream = Raylib.LoadAudioStream(Mixer.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.SetAudioStreamVolume(stream, 1 / PanLoss);
        Raylib.PlayAudioStream(stream);
    }

    /// <summary>Where Linux has neither a card nor a sound server, trying would fill the console with the library's complaints.</summary>
    static bool HasCard =>
        !OperatingSystem.IsLinux()
        || (Directory.Exists("/dev/snd") && Directory.EnumerateFiles("/dev/snd", "pcm*").Any())
        || Environment.GetEnvironmentVariable("PULSE_SERVER") is not null
        || (Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is { } run && Directory.Exists(Path.Combine(run, "pulse")));

    public IAudioOutput Output { get; }

    public void Dispose()
    {
        if (silent is null)
        {
            Raylib.UnloadAudioStream(stream);
            Raylib.CloseAudioDevice();
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* samples, uint frames)
    {
        var block = new Span<float>(samples, (int)frames * 2);
        block.Clear();
        try
        {
            Card.Instance.Source?.Invoke(block);
        }
        catch (Exception fault)
        {
            // Nothing may leave this thread, which is not ours.
            LogOnce.Error($"Sound: {fault}");
        }
    }

    sealed class Card : IAudioOutput
    {
        public static readonly Card Instance = new();

        public bool IsRealTime => true;

        public Action<Span<float>>? Source { get; set; }

        public void Advance(float seconds) { }
    }
}
