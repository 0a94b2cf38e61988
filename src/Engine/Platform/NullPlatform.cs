using System.Numerics;

namespace Veltrane.Engine;

/// <summary>No window, no sound card, and unless asked for no waiting: each frame counts as long as <see cref="FrameTime"/> says.</summary>
public sealed class NullPlatform : IPlatform
{
    public float FrameTime { get; set; } = 1f / 30;

    /// <summary>Frames take their time, as for a program that talks to others. Tests have no time to lose.</summary>
    public bool KeepsTime { get; init; }

    public IGraphics Graphics { get; } = new NullGraphics();

    public IAudioOutput Audio { get; } = new SteppedAudio();

    public Vector2 ScreenSize { get; set; } = new(1920, 1080);

    public Vector2 MonitorSize { get; set; } = new(1920, 1080);

    public bool HasFocus { get; set; } = true;

    public bool IsMinimized { get; set; }

    public bool IsCloseWanted { get; set; }

    /// <summary>What was copied last.</summary>
    public string Clipboard { get; private set; } = "";

    public float BeginFrame() => FrameTime;

    public void EndFrame()
    {
        if (KeepsTime)
        {
            // The frame is over: this is the wait for the next one, as a window has it too.
#pragma warning disable RS0030
            Thread.Sleep(TimeSpan.FromSeconds(FrameTime));
#pragma warning restore RS0030
        }
    }

    public void SetFrameRate(int framesPerSecond) { }

    public bool SetWindow(Vector2 size, bool fullScreen)
    {
        ScreenSize = Vector2.Max(fullScreen ? MonitorSize : size, Vector2.One);
        return fullScreen;
    }

    public void ComeToFront() { }

    public void KeepScreenOn() { }

    public void SetClipboard(string text) => Clipboard = text;

    public string GetClipboard() => Clipboard;

    public byte[]? ReadScreen(out int width, out int height)
    {
        (width, height) = (0, 0);
        return null;
    }

    public void Dispose() { }
}
