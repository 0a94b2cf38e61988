using System.ComponentModel;
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Veltrane.Hosting;

/// <summary>A local server on free ports that takes commands from this process, and ends with it.</summary>
public partial class ServerProcess : IDisposable
{
    readonly string packed;
    readonly string state;

    readonly StringBuilder complaints = new();

    Process? process;
    ILentServer? lent;
    TextWriter lines;
    TextReader answers;
    (string Game, string Http)? ports;

    /// <param name="gamePort">0 for any free one, as for <paramref name="httpPort"/>.</param>
    /// <param name="options">More of the server's, for its first start only.</param>
    public ServerProcess(string packed, string state, int gamePort = 0, int httpPort = 0, string[]? options = null)
    {
        (this.packed, this.state) = (packed, state);
        Start(gamePort.ToString(CultureInfo.InvariantCulture), httpPort.ToString(CultureInfo.InvariantCulture), options ?? []);
    }

    /// <summary>For a server that another process has started, and which is reached through that.</summary>
    protected ServerProcess(TextWriter lines, TextReader answers, string httpPort)
    {
        (packed, state, ports) = ("", "", ("", httpPort));
        (this.lines, this.answers) = (lines, answers);
    }

    /// <summary>
    /// Asked before a server is started, with its arguments: whoever plays many games one after the other may have one that runs already.
    /// </summary>
    public static Func<string[], ILentServer?>? Lender { get; set; }

    /// <summary>Where the patcher downloads from. Waits until the server listens.</summary>
    public string Address => $"http://127.0.0.1:{Ports.Http}/";

    public string GamePort => Ports.Game;

    public string LogFile => Path.Combine(state, "server.log");

    protected bool IsOwn => process is not null || lent is not null;

    protected bool HasBegun => ports is not null;

    (string Game, string Http) Ports => ports ??= (ReadPort(), ReadPort());

    /// <summary>Has it carry out a command (see the server's README), and returns its answer.</summary>
    public string Tell(FormattableString command)
    {
        _ = Ports;
        var line = command.ToString(CultureInfo.InvariantCulture);
        var answer = Pass(line);
        return answer.StartsWith("ok", StringComparison.Ordinal) ? answer : throw new PlainFailure($"the server on \"{line}\": {answer}");
    }

    /// <summary>Which file it could not read or write last, and why; empty if it cannot even say that.</summary>
    public string AskForTrouble()
    {
        try
        {
            return Tell($"trouble")["ok".Length..].Trim();
        }
        // The latter where it has ended.
        catch (Exception exception) when (exception is PlainFailure or IOException)
        {
            return "";
        }
    }

    public void Dispose()
    {
        Dispose(true);
        GC.SuppressFinalize(this);
    }

    /// <returns>The server's answer.</returns>
    protected virtual string Pass(string line)
    {
        lines.WriteLine(line);
        return ReadLine();
    }

    protected virtual void Dispose(bool disposing)
    {
        lent?.Dispose();
        lent = null;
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
    }

    /// <summary>Kills it, as a power cut would, and starts it again on the same ports and players.</summary>
    protected void StartAgain(Action? whileOff = null, params string[] options)
    {
        var (game, http) = Ports;
        process?.Kill();
        lent?.Kill();
        Dispose(true);
        whileOff?.Invoke();
        ports = null;
        FreePort.Await(int.Parse(game, CultureInfo.InvariantCulture));
        FreePort.Await(int.Parse(http, CultureInfo.InvariantCulture));
        Start(game, http, options);
    }

    [GeneratedRegex(@"127\.0\.0\.1:(\d+)")]
    private static partial Regex PortPattern();

    [MemberNotNull(nameof(lines), nameof(answers))]
    void Start(string gamePort, string httpPort, params string[] options)
    {
        string[] arguments =
        [
            "--content",
            packed,
            "--state",
            state,
            "--game-port",
            gamePort,
            "--http-port",
            httpPort,
            "--control",
            "stdin",
            .. options,
        ];
        if (Lender?.Invoke(arguments) is { } server)
        {
            (lent, lines, answers) = (server, server.Lines, server.Answers);
            return;
        }

        var start = Installation.Server(arguments);
        (start.RedirectStandardInput, start.CreateNoWindow) = (true, true);
        // Or Windows would have it write the letters of paths in one code page, and us read them in another.
        start.StandardInputEncoding = start.StandardOutputEncoding = new UTF8Encoding();
        start.StandardErrorEncoding = start.RedirectStandardError ? new UTF8Encoding() : null;
        process = Run(start);
        (lines, answers) = (process.StandardInput, process.StandardOutput);
        if (start.RedirectStandardError)
        {
            process.ErrorDataReceived += (_, line) => complaints.AppendLine(line.Data);
            process.BeginErrorReadLine();
        }
    }

    static Process Run(ProcessStartInfo server)
    {
        try
        {
            return Process.Start(server)!;
        }
        catch (Win32Exception fault)
        {
            throw new PlainFailure(
                $"{server.FileName} cannot be started. Unpack the whole game once more; a virus scanner may have taken it away. ({fault.Message})",
                $"{server.FileName} 파일을 실행할 수 없습니다. 압축을 처음부터 다시 풀어 주세요. 백신 프로그램이 지웠을 수도 있습니다. ({fault.Message})",
                fault
            );
        }
    }

    string ReadPort() => PortPattern().Match(ReadLine()) is { Success: true } found ? found.Groups[1].Value : ReadPort();

    string ReadLine() => answers.ReadLine() ?? throw Ended();

    PlainFailure Ended()
    {
        // Only then is all read that it has said.
        process?.WaitForExit();
        return new(
            $"The game's own server has ended. {complaints.ToString().TrimEnd()}\n{LogFile}",
            $"게임에 딸린 서버가 종료되었습니다. {complaints.ToString().TrimEnd()}\n{LogFile}"
        );
    }
}
