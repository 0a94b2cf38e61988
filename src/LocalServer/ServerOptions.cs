using System.Globalization;

namespace Veltrane.LocalServer;

public sealed record ServerOptions
{
    public const string Usage = """
        usage: server --content FOLDER --state FOLDER [--game-port N] [--http-port N] [--control stdin] [--now TIME]
          --content    the packed content, or its sources
          --state      where the players' records are kept
          --control    takes commands such as "clock SECONDS" from the input, and ends with it
          --now        such as 2027-01-13T12:00Z: there the clock stands until a command moves it
          port 0       any free one; the line that says where the server listens names it
        """;

    /// <summary>The packed content: what the patcher downloads and where the server reads its own tables.</summary>
    public required string PackedFolder { get; init; }

    /// <summary>The players' records.</summary>
    public required string StateFolder { get; init; }

    public int HttpPort { get; init; } = 22080;

    public int GamePort { get; init; } = 22000;

    /// <summary>The scripts to read in place of those of the packed folder.</summary>
    public IScriptSource? Scripts { get; init; }

    public bool IsControlled { get; init; }

    /// <summary>In UTC. In place of the machine's time.</summary>
    public DateTime? Now { get; init; }

    /// <summary>Into the state folder. Otherwise the log goes wherever the process has it go.</summary>
    public bool WritesLog { get; init; }

    /// <summary>Null when the options are not sound.</summary>
    public static ServerOptions? Parse(string[] args)
    {
        var options = new ServerOptions { PackedFolder = "", StateFolder = "" };
        for (var i = 0; i < args.Length; i += 2)
        {
            if (i + 1 == args.Length || options.With(args[i], args[i + 1]) is not { } next)
            {
                return null;
            }

            options = next;
        }

        return options.PackedFolder.Length > 0 && options.StateFolder.Length > 0 ? options : null;
    }

    ServerOptions? With(string name, string value) =>
        name switch
        {
            "--content" => this with { PackedFolder = Path.GetFullPath(value) },
            "--state" => this with { StateFolder = Path.GetFullPath(value) },
            "--game-port" when Port(value) is { } port => this with { GamePort = port },
            "--http-port" when Port(value) is { } port => this with { HttpPort = port },
            "--control" when value == "stdin" => this with { IsControlled = true },
            "--now" when Time(value) is { } time => this with { Now = time },
            _ => null,
        };

    static DateTime? Time(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal, out var time) ? time : null;

    static int? Port(string text) => ushort.TryParse(text, CultureInfo.InvariantCulture, out var port) ? port : null;
}
