using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine.Tests;

/// <summary>
/// A real window for tests that look at pixels, drawn by software on a screen of its own. Where no virtual screen can be started
/// these tests are skipped.
/// </summary>
public sealed partial class VirtualScreen : IDisposable
{
    public const int Width = 320;
    public const int Height = 180;

    readonly Process? server;
    readonly RaylibPlatform? platform;

    public VirtualScreen()
    {
        if (!OperatingSystem.IsLinux() || !File.Exists("/usr/bin/Xvfb"))
        {
            return;
        }

        var start = new ProcessStartInfo("/usr/bin/Xvfb", "-displayfd 1 -screen 0 640x480x24 -nolisten tcp")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        server = Process.Start(start)!;
        if (server.StandardOutput.ReadLine() is { Length: > 0 } number)
        {
            // The window library asks the C environment, which the runtime's own copy does not reach.
            SetEnvironment("DISPLAY", $":{number}", 1);
            platform = new RaylibPlatform("Tests", Width, Height, sound: false);
        }
    }

    /// <summary>Starts an empty world that draws into the window.</summary>
    public GameLoop Begin()
    {
        Assert.SkipWhen(platform is null, "There is no virtual screen");
        World.Reset();
        return new GameLoop(platform!);
    }

    public void Dispose()
    {
        platform?.Dispose();
        server?.Kill();
        server?.Dispose();
    }

    /// <summary>Whether any pixel of the screen has the colour now: what has been shown, not what has been drawn.</summary>
    public static bool Shows(Color wanted)
    {
        var display = XOpenDisplay(0);
        var image = XGetImage(display, XDefaultRootWindow(display), 0, 0, 640, 480, uint.MaxValue, 2);
        var color = ((nuint)(wanted.R * 255) << 16) | ((nuint)(wanted.G * 255) << 8) | (nuint)(wanted.B * 255);
        var isThere = Enumerable.Range(0, 640 * 480).Any(i => (XGetPixel(image, i % 640, i / 640) & 0xFFFFFF) == color);
        _ = XDestroyImage(image);
        _ = XCloseDisplay(display);
        return isThere;
    }

    /// <summary>Lets the left button of the mouse go down (true) and up, all at once.</summary>
    public static void Press(params bool[] changes)
    {
        var display = XOpenDisplay(0);
        _ = XWarpPointer(display, 0, XDefaultRootWindow(display), 0, 0, 0, 0, 320, 240);
        _ = XQueryPointer(display, XDefaultRootWindow(display), out _, out var window, out _, out _, out _, out _, out _);
        foreach (var isDown in changes)
        {
            var change = new ButtonEvent
            {
                Type = isDown ? 4 : 5,
                Window = window,
                Button = 1,
            };
            _ = XSendEvent(display, window, 0, 0, in change);
        }

        _ = XCloseDisplay(display);
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial nuint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XGetImage(nint display, nuint window, int x, int y, uint width, uint height, nuint planes, int format);

    [LibraryImport("libX11.so.6")]
    private static partial nuint XGetPixel(nint image, int x, int y);

    [LibraryImport("libX11.so.6")]
    private static partial int XDestroyImage(nint image);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XWarpPointer(nint display, nuint from, nuint to, int x, int y, uint width, uint height, int toX, int toY);

    [LibraryImport("libX11.so.6")]
    private static partial int XQueryPointer(
        nint display,
        nuint root,
        out nuint sameRoot,
        out nuint child,
        out int rootX,
        out int rootY,
        out int x,
        out int y,
        out uint mask
    );

    [LibraryImport("libX11.so.6")]
    private static partial int XSendEvent(nint display, nuint window, int propagates, nint mask, in ButtonEvent change);

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct ButtonEvent
    {
        [FieldOffset(0)]
        public int Type;

        [FieldOffset(32)]
        public nuint Window;

        [FieldOffset(84)]
        public uint Button;
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetEnvironment(string name, string value, int overwrite);
}
