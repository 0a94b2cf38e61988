using System.Diagnostics;
using System.Numerics;
using Raylib_cs;

namespace Veltrane.Engine;

/// <summary>A window of the desktop with its input, graphics and sound card.</summary>
public sealed class RaylibPlatform : IPlatform
{
    /// <summary>
    /// In seconds. The library loses a click of the other buttons that begins and ends between two looks at the events; only programs click
    /// as fast as that. On Windows it sleeps the whole milliseconds in 95 % of a wait and spends the rest in a loop: here next to nothing.
    /// </summary>
    const double LongestNap = 0.0032;

    /// <summary>In seconds. Window managers that tile never move a window.</summary>
    const double LongestMove = 0.25;

    /// <summary>Below half the size that layouts are made for, small texts cannot be read.</summary>
    public const int LeastWidth = 960;
    public const int LeastHeight = 540;

    readonly Stopwatch clock = Stopwatch.StartNew();
    readonly GlGraphics graphics;
    readonly RaylibAudio audio;
    readonly RaylibInput input;
    readonly SleepBlocker sleepBlocker;
    double frameStart;
    double nextFrame;
    double frameLength;

    /// <summary>The window before it filled the screen, and its monitor's size then.</summary>
    (Vector2 Size, Vector2 Corner, Vector2 Monitor) former;

    public RaylibPlatform(string title, int width, int height, bool sound = true)
    {
        if (!HasDisplay)
        {
            throw new InvalidOperationException("There is no display to open a window on");
        }

        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow);
        WindowRefusal.Watch(() => Raylib.InitWindow(width, height, title));
        if (!Raylib.IsWindowReady())
        {
            throw new InvalidOperationException("No window could be opened: is there a driver with OpenGL 3.3?");
        }

        // Escape is a key of the game, not the way out.
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(Math.Min(width, LeastWidth), Math.Min(height, LeastHeight));
        graphics = new GlGraphics(() => ScreenSize, Raylib.SwapScreenBuffer);
        input = new RaylibInput(() => ScreenSize);
        if (OperatingSystem.IsWindows())
        {
            WindowsEvents.Watch(Window);
        }

        audio = new RaylibAudio(sound);
        sleepBlocker = new SleepBlocker(title, Environment.GetEnvironmentVariable("DBUS_SESSION_BUS_ADDRESS"));
    }

    /// <summary>Hears why the system opens no window, before the program ends.</summary>
    public static Action<string> Refused { get; set; } =
        static reason => Console.Error.WriteLine($"No window could be opened: is there a driver with OpenGL 3.3? {reason}");

    public IGraphics Graphics => graphics;

    public IAudioOutput Audio => audio.Output;

    /// <summary>The graphics driver's name for itself and its version.</summary>
    public string Driver => $"{Gl.Tell(Gl.Renderer)}, {Gl.Tell(Gl.Version)}";

    public Vector2 ScreenSize => new(Math.Max(Raylib.GetRenderWidth(), 1), Math.Max(Raylib.GetRenderHeight(), 1));

    public Vector2 MonitorSize
    {
        get
        {
            var monitor = Raylib.GetCurrentMonitor();
            return new Vector2(Math.Max(Raylib.GetMonitorWidth(monitor), 1), Math.Max(Raylib.GetMonitorHeight(monitor), 1)) * PixelsOfPoint;
        }
    }

    /// <summary>Macs tell windows, monitors and the pointer in points, of which one may have several pixels each way. We count in pixels.</summary>
    internal static Vector2 PixelsOfPoint => OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI() : Vector2.One;

    static unsafe nint Window => (nint)Raylib.GetWindowHandle();

    static bool FillsScreen => Raylib.IsWindowFullscreen() || Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);

    public bool HasFocus => Raylib.IsWindowFocused();

    public bool IsMinimized => Raylib.IsWindowMinimized();

    public bool IsCloseWanted { get; private set; }

    /// <summary>Whether there is a screen to open a window on.</summary>
    public static bool HasDisplay => !OperatingSystem.IsLinux() || XDisplay.CanOpen();

    public float BeginFrame()
    {
        var now = clock.Elapsed.TotalSeconds;
        var seconds = now - frameStart;
        frameStart = now;
        input.Read();
        graphics.BeginFrame();
        return (float)seconds;
    }

    public void EndFrame()
    {
        WaitForMonitor(FillsScreen && HasFocus && frameLength > 0);
        if (OperatingSystem.IsWindows())
        {
            WindowsEvents.RunInputMethod(Window, Input.IsTextWanted);
        }

        graphics.EndFrame();
        WaitForNextFrame();
    }

    public void SetFrameRate(int framesPerSecond) => frameLength = framesPerSecond > 0 ? 1.0 / framesPerSecond : 0;

    public bool SetWindow(Vector2 size, bool fullScreen)
    {
        // A window grows to the right and downwards, and would leave the monitor.
        var corner = Raylib.GetMonitorPosition(Raylib.GetCurrentMonitor()) + ((MonitorSize - size) / PixelsOfPoint / 2);
        if (fullScreen != FillsScreen)
        {
            former = fullScreen ? (ScreenSize, Raylib.GetWindowPosition(), MonitorSize) : former;
            // On another monitor, or at another resolution, the old place may be out of sight.
            corner = (size, MonitorSize) == (former.Size, former.Monitor) ? former.Corner : corner;
            if (OperatingSystem.IsLinux())
            {
                fullScreen = ToggleByWindowManager(fullScreen);
            }
            else
            {
                ToggleBorder(fullScreen);
            }
        }
        else if (OperatingSystem.IsWindows() && !fullScreen && Raylib.IsWindowMaximized())
        {
            // Windows would go on calling it maximised, whatever its size.
            Raylib.RestoreWindow();
        }

        if (!fullScreen)
        {
            Place(size, corner);
        }

        return fullScreen;
    }

    public void ComeToFront()
    {
        // A maximised one would lose its size.
        if (IsMinimized)
        {
            Raylib.RestoreWindow();
        }

        Raylib.SetWindowFocused();
    }

    public void KeepScreenOn() => sleepBlocker.Start();

    public void SetClipboard(string text) => Raylib.SetClipboardText(text);

    public string GetClipboard() => Raylib.GetClipboardText_() ?? "";

    public byte[]? ReadScreen(out int width, out int height)
    {
        (width, height) = ((int)ScreenSize.X, (int)ScreenSize.Y);
        return graphics.ReadWindow(width, height);
    }

    public void Dispose()
    {
        sleepBlocker.Dispose();
        // First the window: where the sound server has ended or hangs, closing the sound takes for ever.
        Raylib.CloseWindow();
        audio.Dispose();
    }

    /// <summary>
    /// Else a picture that fills the screen is torn where the next one begins. In a window the desktop shows whole ones, and a frame that
    /// waits hears less of quick turns of the wheel. Behind other windows some systems would let frames wait for ever, and connections die.
    /// </summary>
    static void WaitForMonitor(bool waits)
    {
        if (waits && !Raylib.IsWindowState(ConfigFlags.VSyncHint))
        {
            // Of a window that fills the screen, the library takes a state without these for the wish to end that.
            Raylib.SetWindowState(ConfigFlags.VSyncHint | Kept(ConfigFlags.FullscreenMode) | Kept(ConfigFlags.BorderlessWindowMode));
        }
        else if (!waits && Raylib.IsWindowState(ConfigFlags.VSyncHint))
        {
            Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        }

        static ConfigFlags Kept(ConfigFlags state) => Raylib.IsWindowState(state) ? state : 0;
    }

    static void ToggleBorder(bool fullScreen)
    {
        if (fullScreen && Raylib.IsWindowMaximized())
        {
            // Windows keeps its task bar before a maximised one.
            Raylib.RestoreWindow();
        }

        Raylib.ToggleBorderlessWindowed();
        // The library would keep it before all other windows, also when the player turns to one of them.
        Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
        if (fullScreen && OperatingSystem.IsWindows())
        {
            // Drivers give a window of exactly the monitor's size the monitor itself. It goes dark whenever another window comes to the
            // front, and an input method's own window stays hidden behind the game.
            Raylib.SetWindowSize(Raylib.GetScreenWidth(), Raylib.GetScreenHeight() + 1);
        }
    }

    /// <summary>On Linux, these leave a window that only is as large as the monitor below their bars, or never let it shrink again.</summary>
    /// <returns>Whether it fills the screen now.</returns>
    bool ToggleByWindowManager(bool fullScreen)
    {
        if (fullScreen)
        {
            // The library gives the monitor the resolution that is next to the window's size: it is to keep its own.
            // Right in the corner, the window manager would take the window for one that fills the screen without asking.
            var monitor = Raylib.GetCurrentMonitor();
            Place(MonitorSize, Raylib.GetMonitorPosition(monitor) + Vector2.One);
            // Before it has moved, the larger window may count as the next monitor's. That one would get our resolution, and where it
            // has no room for it, the library ends the program.
            for (var end = clock.Elapsed.TotalSeconds + LongestMove; Raylib.GetCurrentMonitor() != monitor; Raylib.WaitTime(LongestNap))
            {
                if (clock.Elapsed.TotalSeconds > end)
                {
                    return false;
                }
            }
        }

        Raylib.ToggleFullscreen();
        if (!fullScreen && Raylib.IsWindowMaximized())
        {
            // That is what one that tiles calls its windows. Asked for a size before it has put them in order, it gives the screen's.
            Raylib.WaitTime(LongestMove);
        }

        return fullScreen;
    }

    static void Place(Vector2 size, Vector2 corner)
    {
        size /= PixelsOfPoint;
        Raylib.SetWindowSize(Math.Max((int)size.X, 1), Math.Max((int)size.Y, 1));
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    /// <summary>Counts from when the frame was due, not from when it was done, so that late frames do not slow down the next ones.</summary>
    void WaitForNextFrame()
    {
        var now = clock.Elapsed.TotalSeconds;
        nextFrame = Math.Max(nextFrame + frameLength, now);
        var due = nextFrame;
        do
        {
            Raylib.WaitTime(Math.Clamp(due - now, 0, LongestNap));
            if (OperatingSystem.IsMacOS() && MacEvents.HandOverPress())
            {
                input.CollectClicks();
            }

            var hasPress = OperatingSystem.IsLinux() && XEvents.HasPress();
            Raylib.PollInputEvents();
            hasPress |= OperatingSystem.IsWindows() && WindowsEvents.TakePress();
            now = clock.Elapsed.TotalSeconds;
            input.Collect(now, hasPress);
            // The library forgets the close button with its next look at the events.
            IsCloseWanted |= Raylib.WindowShouldClose();
            due = Math.Max(nextFrame, input.AnswerDue);
        } while (now < due);
    }
}
