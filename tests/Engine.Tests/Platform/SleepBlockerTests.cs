using System.Diagnostics;
using Tmds.DBus.Protocol;

namespace Veltrane.Engine.Tests;

public sealed class SleepBlockerTests
{
    const string Daemon = "/usr/bin/dbus-daemon";

    [Fact(Timeout = 60_000)]
    public async Task The_desktop_is_asked_by_someone_who_stays_on_the_bus_until_the_window_closes()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux() && File.Exists(Daemon), "There is no session bus to start");
        using var bus = Process.Start(
            new ProcessStartInfo(Daemon, "--session --nofork --nopidfile --print-address=1") { RedirectStandardOutput = true }
        )!;
        try
        {
            var address = (await bus.StandardOutput.ReadLineAsync())!;
            using var desktop = new DBusConnection(address);
            await desktop.ConnectAsync();
            var screenSaver = new ScreenSaver();
            desktop.AddMethodHandler(screenSaver);
            await desktop.RequestNameAsync("org.freedesktop.ScreenSaver");

            var blocker = new SleepBlocker("Veltrane", address);
            blocker.Start();
            var (asker, program) = await screenSaver.Asked.Task.WaitAsync(TestContext.Current.CancellationToken);
            Assert.Equal("Veltrane", program);
            Assert.Contains(asker, await desktop.ListServicesAsync());

            blocker.Dispose();
            while ((await desktop.ListServicesAsync()).Contains(asker))
            {
                TestContext.Current.CancellationToken.ThrowIfCancellationRequested();
            }
        }
        finally
        {
            bus.Kill();
        }
    }

    sealed class ScreenSaver : IPathMethodHandler
    {
        public TaskCompletionSource<(string Asker, string Program)> Asked { get; } = new();

        public string Path => "/org/freedesktop/ScreenSaver";

        public bool HandlesChildPaths => false;

        public ValueTask HandleMethodAsync(MethodContext context)
        {
            var request = context.Request;
            if (request.InterfaceAsString == "org.freedesktop.ScreenSaver" && request.MemberAsString == "Inhibit")
            {
                Asked.SetResult((request.SenderAsString!, request.GetBodyReader().ReadString()));
                using var writer = context.CreateReplyWriter("u");
                writer.WriteUInt32(1);
                context.Reply(writer.CreateMessage());
            }

            return default;
        }
    }
}
