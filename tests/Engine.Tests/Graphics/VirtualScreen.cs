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

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetEnvironment(string name, string value, int overwrite);
}
