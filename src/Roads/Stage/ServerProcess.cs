using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>A local server on free ports that takes commands from this process, and ends with it.</summary>
public sealed partial class ServerProcess : IDisposable
{
    const int Seed = 7;
    const double SecondsOfDay = 24 * 60 * 60;
    const double Noon = SecondsOfDay / 2;

    readonly string packed;
    readonly string state;

    /// <summary>None where the server belongs to another road.</summary>
    Process? process;

    TextWriter lines;
    TextReader answers;
    Guest? guest;
    (string Game, string Http)? ports;
    bool repeats;
    ServerLogReader? log;

    /// <param name="gamePort">0 for any free one, as for <paramref name="httpPort"/>.</param>
    public ServerProcess(string packed, string state, int gamePort = 0, int httpPort = 0)
    {
        (this.packed, this.state) = (packed, state);
        Start(gamePort.ToString(CultureInfo.InvariantCulture), httpPort.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>For a guest: the road that has started this process passes its lines on to the server.</summary>
    /// <param name="httpPort">Of that server.</param>
    public ServerProcess(string httpPort)
    {
        (packed, state, ports) = ("", "", ("", httpPort));
        (lines, answers) = (Console.Out, Console.In);
        Console.SetOut(Console.Error);
    }

    /// <summary>Held while lines are exchanged with the server.</summary>
    internal Lock Turn { get; } = new();

    /// <summary>Where the patcher downloads from. Waits until the server listens.</summary>
    public string Address => $"http://127.0.0.1:{Ports.Http}/";

    public string GamePort => Ports.Game;

    public string LogFile => Path.Combine(state, "server.log");

    (string Game, string Http) Ports => ports ??= (ReadPort(), ReadPort());

    /// <summary>Has it carry out a command (see the server's README), and returns its answer.</summary>
    public string Tell(FormattableString command)
    {
        _ = Ports;
        var line = command.ToString(CultureInfo.InvariantCulture);
        var answer = Pass(line);
        return answer.StartsWith("ok", StringComparison.Ordinal) ? answer : throw new RoadFailure($"the server on \"{line}\": {answer}");
    }

    /// <summary>
    /// Moves its clock on to the next noon. Roads then find the same offers and the same time left at any hour, and no new day begins
    /// while they are under way.
    /// </summary>
    public void AwaitNoon()
    {
        var now = DateTime.UtcNow.TimeOfDay.TotalSeconds;
        Tell($"clock {(Noon - now + SecondsOfDay) % SecondsOfDay}");
    }

    /// <summary>From now on, also after a restart, battles and what they bring go the same way in every run.</summary>
    public void Repeat()
    {
        repeats = true;
        Tell($"seed {Seed}");
    }

    /// <summary>Kills it, as a power cut would, and starts it again on the same ports and players.</summary>
    public void Restart()
    {
        // No guest's command may run in the meantime: it would meet a server that is gone.
        using var turn = Turn.EnterScope();
        var (game, http) = Ports;
        // Its clock has gone by steps, and would otherwise fall back to the machine's.
        Tell($"clock 0");
        process?.Kill();
        Dispose();
        ports = null;
        FreePort.Await(int.Parse(game, CultureInfo.InvariantCulture));
        FreePort.Await(int.Parse(http, CultureInfo.InvariantCulture));
        Start(game, http);
        if (repeats)
        {
            Repeat();
        }
    }

    /// <summary>Starts a program whose road takes place at this server too. Its time and this road's pass together.</summary>
    /// <returns>Whether it is still there.</returns>
    public Func<bool> Invite(string program, params string[] arguments)
    {
        guest = new Guest(this, new("dotnet", [program, .. arguments, Ports.Http]));
        return () => guest.IsHere;
    }

    /// <summary>What two roads at one server cannot do at once: the other stands still meanwhile.</summary>
    internal void Alone(Action work)
    {
        var here = guest;
        BeginAlone();
        try
        {
            work();
        }
        finally
        {
            EndAlone(here);
        }
    }

    public void Dispose()
    {
        if (process is null)
        {
            return;
        }

        process.StandardInput.BaseStream.Dispose();
        if (!process.WaitForExit(TimeSpan.FromSeconds(5)))
        {
            process.Kill();
        }

        process.Dispose();
        log?.Dispose();
        log = null;
    }

    /// <summary>From the first call on the server's frames are these.</summary>
    /// <returns>Whether anything moves by itself there, such as a battle.</returns>
    internal bool Step(float seconds)
    {
        var isMet = guest?.AwaitStep() == true;
        var answer = Tell($"step {seconds}");
        if (isMet)
        {
            guest!.Answer(answer);
        }

        return answer == "ok";
    }

    /// <summary>From any thread.</summary>
    /// <returns>The server's answer.</returns>
    internal string Pass(string line)
    {
        lock (Turn)
        {
            lines.WriteLine(line);
            return ReadLine();
        }
    }

    internal IEnumerable<string> ReadComplaints() =>
        ports is null || process is null ? [] : (log ??= new ServerLogReader(LogFile)).ReadComplaints();

    void BeginAlone()
    {
        if (process is null)
        {
            Pass(Guest.BeginsAlone);
            return;
        }

        Turn.Enter();
        guest = null;
    }

    void EndAlone(Guest? here)
    {
        if (process is null)
        {
            Pass(Guest.EndsAlone);
            return;
        }

        guest = here;
        Turn.Exit();
    }

    [GeneratedRegex(@"127\.0\.0\.1:(\d+)")]
    private static partial Regex PortPattern();

    [MemberNotNull(nameof(lines), nameof(answers))]
    void Start(string gamePort, string httpPort)
    {
        var start = Repository.Program(
            "LocalServer",
            ["--content", packed, "--state", state, "--game-port", gamePort, "--http-port", httpPort, "--control", "stdin"]
        );
        start.RedirectStandardInput = true;
        process = Process.Start(start)!;
        (lines, answers) = (process.StandardInput, process.StandardOutput);
    }

    string ReadPort() => PortPattern().Match(ReadLine()) is { Success: true } found ? found.Groups[1].Value : ReadPort();

    string ReadLine() => answers.ReadLine() ?? throw new RoadFailure($"the server has ended; see {LogFile}");
}
