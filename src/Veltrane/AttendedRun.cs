using System.Runtime.InteropServices;

namespace Veltrane;

/// <summary>The game as a person plays it.</summary>
static class AttendedRun
{
    public static int Play(ProgramOptions options)
    {
        var start = options.ToStartOptions();
        var others = options.Joins ? SharedServer.Find() : null;
        if (others is not null && start.Edition.Name != Edition.WithoutPublisher)
        {
            throw new RoadFailure("Only whoever starts the server can be signed in by a publisher.");
        }

        using var server = options.LocalFolder is { } own && others is null ? SharedServer.Start(Path.Combine(own, "state")) : null;
        if (options.LocalFolder is { } folder)
        {
            start = start with { DataFolder = Path.Combine(folder, "data"), ShippedFolder = Path.Combine(folder, "shipped") };
            new CurrentRelease(Repository.Packed).Ship(start.ShippedFolder);
            ZVCUILoginViewer.HasOwnServer = true;
        }

        Console.WriteLine($"Veltrane {AppVersion.Text}. The game's log: {Path.Combine(start.DataFolder, "Log")}");
        EngineLog.ToConsole = options.IsVerbose;
        using var loop = new GameLoop(
            options.Headless ? new NullPlatform { KeepsTime = true } : new RaylibPlatform("Veltrane", options.Width, options.Height)
        );
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        if (server is not null)
        {
            PublisherStandIns.Attach(start.Edition, server, options.Login);
        }

        ClientStart.Begin(start);
        if (!options.HasSize && !options.Headless)
        {
            WindowMemory.Begin();
        }

        if (others is not null)
        {
            CurrentRelease.Direct(start.ShippedFolder!, others);
            Console.WriteLine($"This game plays on the server at {others}, which ends with the game that started it.");
        }
        else if (server is not null)
        {
            // It has read its tables while the window opened.
            CurrentRelease.Direct(start.ShippedFolder!, server.Address);
            SharedServer.Announce(server);
            Console.WriteLine($"A local server runs at {server.Address} and ends with the game. Its log: {server.LogFile}");
        }

        loop.Run();
        return 0;
    }

    // As if the window had been closed, so that settings are kept and the server hears of it.
    static void End(PosixSignalContext signal)
    {
        signal.Cancel = true;
        App.Quit();
    }
}
