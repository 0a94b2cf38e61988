using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Veltrane.Engine;

/// <summary>The sound card, which asks for samples on its own thread. Where there is none, frames move the sound on.</summary>
sealed unsafe class RaylibAudio : IDisposable
{
    /// <summary>The library takes 3.3 dB from a stream that it pans to the middle, which ours always is.</summary>
    const float PanLoss = 0.6875f;

    /// <summary>Seconds after which a card that asks for nothing is lost. The library itself waits for it up to five.</summary>
    const float LongestSilence = 6;

    /// <summary>A game that ends does not wait for a card or a sound server that hangs.</summary>
    static readonly TimeSpan LongestEnd = TimeSpan.FromSeconds(2);

    static AudioStream stream;
    static Task revival = Task.CompletedTask;

    public RaylibAudio(bool wanted)
    {
        if (wanted && HasCard)
        {
            Open();
        }

        Output = Raylib.IsAudioDeviceReady() ? Card.Instance : new SteppedAudio();
    }

    /// <summary>Where Linux has neither a card nor a sound server, trying would fill the console with the library's complaints.</summary>
    static bool HasCard =>
        !OperatingSystem.IsLinux()
        || (Directory.Exists("/dev/snd") && Directory.EnumerateFiles("/dev/snd", "pcm*").Any())
        || Environment.GetEnvironmentVariable("PULSE_SERVER") is not null
        || (Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is { } run && Directory.Exists(Path.Combine(run, "pulse")));

    public IAudioOutput Output { get; }

    public void Dispose() => revival.ContinueWith(static _ => Close(), TaskScheduler.Default).Wait(LongestEnd);

    static void Open()
    {
        Raylib.InitAudioDevice();
        if (Raylib.IsAudioDeviceReady())
        {
            stream = Raylib.LoadAudioStream(Mixer.Rate, 32, 2);
            Raylib.SetAudioStreamCallback(stream, &Fill);
            Raylib.SetAudioStreamVolume(stream, 1 / PanLoss);
            Raylib.PlayAudioStream(stream);
        }
    }

    static void Close()
    {
        if (Raylib.IsAudioDeviceReady())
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
        Card.Instance.HasAsked = true;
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

        public volatile bool HasAsked;
        float silence;

        public bool IsRealTime => true;

        public Action<Span<float>>? Source { get; set; }

        /// <summary>
        /// Windows takes the card away while the machine sleeps, and the library never asks for it again. Elsewhere it comes back, or
        /// closing it takes for ever.
        /// </summary>
        public void Advance(float seconds)
        {
            silence = HasAsked || !revival.IsCompleted ? 0 : silence + Math.Min(seconds, 0.1f);
            HasAsked = false;
            if (silence > LongestSilence && OperatingSystem.IsWindows())
            {
                silence = 0;
                revival = Task.Run(static () =>
                {
                    Close();
                    Open();
                });
            }
        }
    }
}
