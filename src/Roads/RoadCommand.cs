/*
 * Turns the arguments of a self-playing game into an immutable record. Parse hands an empty record
 * to the inherited parser; the two With overrides, one for bare switches and one for options with
 * a value, answer with a changed copy and leave names they do not know to the base. The properties
 * only hold what was asked for, and nothing is played here.
 */
namespace Veltrane.Roads;

/// <summary>The command line of a game that plays by itself.</summary>
sealed record RoadCommand : CommonOptions
{
    public const string Usage = $"""
        To let it play by itself, with a server and data of its own (see tests/Roads/README.md):
          --road FILE        plays a road
          --do "A; B"        takes these steps (--steps lists all there are)
          --player NAME      new, none, rookie, veteran or hoarder
          --folder FOLDER    goes on with the company that an earlier road has left there, and leaves it again; with --player new
          --shots FOLDER     where the pictures go
          --until SCENE      goes to that scene, such as NSI_HOME
          --shot FILE        a picture at the end
          --proofs           lists the texts that do not fit, overlap or are not translated
          --longest          shows everybody's names as long as names may be, and large numbers larger still; best with --proofs
          --watch            draws every frame, at the game's own pace
          --timings          says how long the way home takes, and what that screen costs
        {CommonUsage}
        """;

    public string? RoadFile { get; init; }

    /// <summary>
    /// Null until a first --do; from then on it ends in a semicolon.
    /// </summary>
    public string? Steps { get; init; }

    public string? Player { get; init; }

    public string? Folder { get; init; }

    public string? ShotsFolder { get; init; }

    public ZVM_SCEN_ID? Until { get; init; }

    public string? Shot { get; init; }

    public bool IsWatched { get; init; }

    public bool ReadsProofs { get; init; }

    public bool ShowsLongest { get; init; }

    public bool Timings { get; init; }

    public bool ListsSteps { get; init; }

    /// <summary>Null when the options are not sound.</summary>
    public static RoadCommand? Parse(IReadOnlyList<string> args) => Parse(new RoadCommand(), args);

    protected override CommonOptions? With(string name) =>
        name switch
        {
            "--proofs" => this with { ReadsProofs = true },
            "--watch" => this with { IsWatched = true },
            "--longest" => this with { ShowsLongest = true },
            "--timings" => this with { Timings = true },
            "--steps" => this with { ListsSteps = true },
            _ => base.With(name),
        };

    /// <summary>
    /// A repeated --do adds to the earlier ones, so --do "A; B" --do C gives "A; B;C;", while the
    /// other options here keep their last value. Paths become absolute against the working
    /// directory of the moment, except RoadFile, which stays as typed. --until minds the case and
    /// needs the prefix, unlike a scene in a step; a name that does not parse, or NSI_INVALID, goes
    /// on to the base as if the option were unknown.
    /// </summary>
    protected override CommonOptions? With(string name, string value) =>
        name switch
        {
            "--road" => this with { RoadFile = value },
            "--do" => this with { Steps = $"{Steps}{value};" },
            "--player" => this with { Player = value },
            "--folder" => this with { Folder = Path.GetFullPath(value) },
            "--shots" => this with { ShotsFolder = Path.GetFullPath(value) },
            "--shot" => this with { Shot = Path.GetFullPath(value) },
            "--until" when Enum.TryParse<ZVM_SCEN_ID>(value, out var scene) && scene != ZVM_SCEN_ID.NSI_INVALID => this with
            {
                Until = scene,
            },
            _ => base.With(name, value),
        };
}
