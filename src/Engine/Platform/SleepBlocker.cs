using System.Runtime.InteropServices;
using Tmds.DBus.Protocol;

namespace Veltrane.Engine;

/// <summary>Keeps the monitor from going dark while nobody touches anything. All systems let go when the program ends, however it ends.</summary>
/// <param name="program">Some desktops tell the user who keeps the monitor on.</param>
/// <param name="bus">The address of the user's session bus, which Linux desktops are asked over.</param>
public sealed partial class SleepBlocker(string program, string? bus) : IDisposable
{
    const string Service = "org.freedesktop.ScreenSaver";
    const string ServicePath = "/org/freedesktop/ScreenSaver";
    const string Reason = "A game is running";
    const uint ContinuousSystemAndDisplay = 0x8000_0003;
    const uint MacAssertionOn = 255;
    const uint MacUtf8 = 0x0800_0100;

    /// <summary>The desktop stays awake for us as long as this connection is open.</summary>
    DBusConnection? connection;
    bool isStarted;

    public void Start()
    {
        if (isStarted)
        {
            return;
        }

        isStarted = true;
        if (OperatingSystem.IsWindows())
        {
            _ = SetThreadExecutionState(ContinuousSystemAndDisplay);
        }
        else if (OperatingSystem.IsMacOS())
        {
            _ = IOPMAssertionCreateWithName(MacText("PreventUserIdleDisplaySleep"), MacAssertionOn, MacText(Reason), out _);
        }
        else if (!string.IsNullOrEmpty(bus))
        {
            connection = new DBusConnection(bus);
            Task.Run(() => Ask(connection));
        }
    }

    public void Dispose() => connection?.Dispose();

    async Task Ask(DBusConnection desktop)
    {
        try
        {
            await desktop.ConnectAsync().ConfigureAwait(false);
            await desktop.CallMethodAsync(Inhibit(desktop)).ConfigureAwait(false);
        }
        catch (Exception fault)
        {
            EngineLog.Info($"The desktop does not keep the monitor on: {fault.Message}");
        }
    }

    MessageBuffer Inhibit(DBusConnection desktop)
    {
        using var writer = desktop.GetMessageWriter();
        writer.WriteMethodCallHeader(Service, ServicePath, Service, "Inhibit", "ss");
        writer.WriteString(program);
        writer.WriteString(Reason);
        return writer.CreateMessage();
    }

    static nint MacText(string text) => CFStringCreateWithCString(0, text, MacUtf8);

    /// <summary>Holds for the calling thread, which has to be the main one.</summary>
    [LibraryImport("kernel32.dll")]
    private static partial uint SetThreadExecutionState(uint state);

    [LibraryImport("/System/Library/Frameworks/IOKit.framework/IOKit")]
    private static partial int IOPMAssertionCreateWithName(nint type, uint level, nint name, out uint assertion);

    [LibraryImport("/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint CFStringCreateWithCString(nint allocator, string text, uint encoding);
}
