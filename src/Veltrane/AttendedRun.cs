using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Veltrane;

/// <summary>The game as a person plays it.</summary>
sealed class AttendedRun(ProgramOptions options, Seat seat, StartReport report) : IDisposable
{
    /// <summary>Closing takes some two seconds.</summary>
    static readonly TimeSpan LongestEnd = TimeSpan.FromSeconds(10);

    static Timer? end;

    ServerProcess? server;

    SharedServer Shared => new(seat.Folder);

    public int Play()
    {
        var others = options.Joins ? SharedServer.Find(options.Folder) : null;
        var edition = options.Edition ?? Edition.All[0];
        if (others is not null && edition.Name != Edition.WithoutPublisher)
        {
            throw new PlainFailure("Only whoever starts the server can be signed in by a publisher.");
        }

        var shipped = options.ShippedFolder ?? Ship(startsServer: others is null);
        var data = Path.Combine(seat.Folder, "data");
        Console.WriteLine($"Veltrane {AppVersion.Text}. The game's log: {Path.Combine(data, "Log")}");
        EngineLog.ToConsole = options.IsVerbose;
        using var loop = new GameLoop(options.Headless ? new NullPlatform { KeepsTime = true } : OpenWindow());
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        var account = options.Login.Length > 0 ? options.Login : seat.Account;
        if (server is not null)
        {
            PublisherStandIns.Attach(edition, server, account);
        }

        ClientStart.Begin(
            new()
            {
                DataFolder = data,
                ShippedFolder = shipped,
                Headless = options.Headless,
                Edition = edition,
                Login = account,
                Language = options.Language,
                AskForTrouble = server is null ? null : server.AskForTrouble,
                Report = report.Note,
            }
        );
        if (!options.HasSize && !options.Headless)
        {
            WindowMemory.Begin();
        }

        DirectTo(others, shipped);
        CallListener.Begin(seat.Folder);
        report.Note("The game begins. Its log: " + Path.Combine(data, "Log"));
        World.Quitting += EndInTime;
        loop.Run();
        return 0;
    }

    public void Dispose()
    {
        server?.Dispose();
        seat.Dispose();
    }

    RaylibPlatform OpenWindow()
    {
        report.Note("A window opens");
        RaylibPlatform.Refused = reason => report.Fail(NoWindow(reason));
        // Some desktops take a window as large as the monitor for one that fills the screen, and keep it so. WindowMemory enlarges it.
        var (width, height) = options.HasSize ? (options.Width, options.Height) : (RaylibPlatform.LeastWidth, RaylibPlatform.LeastHeight);
        var window = new RaylibPlatform("Veltrane", width, height);
        report.Note($"It is drawn by {window.Driver}");
        return window;
    }

    static PlainFailure NoWindow(string reason) =>
        // For the graphics of ARM laptops, only Microsoft has an OpenGL driver.
        OperatingSystem.IsWindows()
        && RuntimeInformation.OSArchitecture == Architecture.Arm64
            ? new(
                $"No window could be opened: the game needs OpenGL. Install the free \"OpenCL, OpenGL, and Vulkan Compatibility Pack\" from the Microsoft Store. ({reason})",
                $"창을 열지 못했습니다. OpenGL이 필요합니다. Microsoft Store에서 무료 \"OpenCL, OpenGL, and Vulkan Compatibility Pack\"을 설치해 주세요. ({reason})"
            )
            : new(
                $"No window could be opened: the game needs a graphics driver with OpenGL 3.3. Install the one of your graphics card's maker. ({reason})",
                $"창을 열지 못했습니다. OpenGL 3.3을 지원하는 그래픽 드라이버가 필요합니다. 그래픽 카드 제조사의 드라이버를 설치해 주세요. ({reason})"
            );

    /// <summary>Lays out what the program needs before it has downloaded anything.</summary>
    string Ship(bool startsServer)
    {
        var packed = Installation.Content();
        if (startsServer)
        {
            server = Shared.Start(packed, Path.Combine(seat.Folder, "state"));
        }

        var folder = Path.Combine(seat.Folder, "shipped");
        new CurrentRelease(packed).Ship(folder);
        ZVCUILoginViewer.HasOwnServer = true;
        return folder;
    }

    void DirectTo(string? others, string shipped)
    {
        if (others is not null)
        {
            CurrentRelease.Direct(shipped, others);
            Console.WriteLine($"This game plays on the server at {others}, which ends with the game that started it.");
        }
        else if (server is not null)
        {
            // It has read its tables while the window opened.
            CurrentRelease.Direct(shipped, server.Address);
            Shared.Announce(server.Address, server.GamePort);
            report.Note($"The server listens at {server.Address}");
            Console.WriteLine($"A local server runs at {server.Address} and ends with the game. Its log: {server.LogFile}");
        }
    }

    // As if the window had been closed, so that settings are kept and the server hears of it.
    static void End(PosixSignalContext signal)
    {
        signal.Cancel = true;
        App.Quit();
        EndInTime();
    }

    /// <summary>Libraries wait for ever for a sound server or a clipboard that has halted. Our server ends with us in any case.</summary>
    static void EndInTime() => end ??= new(static _ => Process.GetCurrentProcess().Kill(), null, LongestEnd, Timeout.InfiniteTimeSpan);
}
