using System.Numerics;

namespace Veltrane.Engine;

/// <summary>No window, no sound card, no waiting: each frame lasts as long as <see cref="FrameTime"/> says. For tests and servers.</summary>
public sealed class NullPlatform : IPlatform
{
    readonly SteppedAudio audio = new();

    public float FrameTime { get; set; } = 1f / 30;

    public IGraphics Graphics { get; } = new NullGraphics();

    public IAudioOutput Audio => audio;

    public Vector2 ScreenSize { get; set; } = new(1920, 1080);

    public Vector2 MonitorSize { get; set; } = new(1920, 1080);

    public bool HasFocus { get; set; } = true;

    public bool IsMinimized { get; set; }

    public bool IsCloseWanted { get; set; }

    /// <summary>What was copied last.</summary>
    public string Clipboard { get; private set; } = "";

    public float BeginFrame()
    {
        audio.Advance(FrameTime);
        return FrameTime;
    }

    public void EndFrame()
    {
    }

    public void SetFrameRate(int framesPerSecond)
    {
    }

    public void SetWindow(Vector2 size, bool fullScreen) => ScreenSize = Vector2.Max(fullScreen ? MonitorSize : size, Vector2.One);

    public void SetClipboard(string text) => Clipboard = text;

    public string GetClipboard() => Clipboard;

    public byte[]? ReadScreen(out int width, out int height)
    {
        (width, height) = (0, 0);
        return null;
    }

    public void Dispose()
    {
    }
}
