using System.Numerics;

namespace Veltrane.Engine;

/// <summary>What the machine gives: a window or none, input, graphics and sound. Everything above is the same on all of them.</summary>
public interface IPlatform : IDisposable
{
    IGraphics Graphics { get; }

    IAudioOutput Audio { get; }

    /// <summary>The window's inner size in pixels; at least 1 x 1.</summary>
    Vector2 ScreenSize { get; }

    /// <summary>The size of the monitor that the window is on.</summary>
    Vector2 MonitorSize { get; }

    bool HasFocus { get; }

    bool IsMinimized { get; }

    /// <summary>The player closed the window.</summary>
    bool IsCloseWanted { get; }

    /// <summary>Brings <see cref="Input"/> up to date and returns the seconds since the last call.</summary>
    float BeginFrame();

    /// <summary>Shows what was drawn and waits for the next frame's time.</summary>
    void EndFrame();

    /// <summary>Frames a second; 0: as fast as possible.</summary>
    void SetFrameRate(int framesPerSecond);

    /// <summary>Sizes the window, or covers the whole monitor with it. The size arrives in one of the next frames.</summary>
    /// <returns>Whether it covers the monitor: not every window manager lets it.</returns>
    bool SetWindow(Vector2 size, bool fullScreen);

    /// <summary>Before the other windows, as far as the desktop lets a program do that by itself.</summary>
    void ComeToFront();

    /// <summary>From now on the monitor stays on, also while nobody touches anything.</summary>
    void KeepScreenOn();

    void SetClipboard(string text);

    /// <summary>Empty where the clipboard holds no text.</summary>
    string GetClipboard();

    /// <summary>What the window shows, as RGBA rows from the top; null where nothing is drawn.</summary>
    byte[]? ReadScreen(out int width, out int height);
}
