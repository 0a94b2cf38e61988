using System.Globalization;

namespace Veltrane;

/// <summary>The command line.</summary>
sealed record ProgramOptions
{
    public const string Usage = """
        To play:
          --local FOLDER     starts a server for this machine; players, downloads and logs live in the folder (./play does this)
          --join             signs a second person in on the server of the game that runs already
          --data FOLDER      without it: where downloads, settings, logs and replays live
          --shipped FOLDER   without it: what ships with the program
          --login ID         the account, where none is stored yet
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
        For both:
          --size WxH         of the window (without it: as it was left last; by itself 1280x720)
          --edition NAME     of a publisher, whose services are played by stand-ins (none)
          --language CODE    en, ko or system, where none is stored yet
          --headless         no window, no sound, no pictures
          --developer        the console on F1, the test battle on the title screen; in battles F2, F5 and F6
          --verbose          the whole log in the terminal too
        """;

    public string? LocalFolder { get; init; }

    public bool Joins { get; init; }

    public string DataFolder { get; init; } = new StartOptions().DataFolder;

    public string? ShippedFolder { get; init; }

    public string Login { get; init; } = "";

    public Edition? Edition { get; init; }

    public ZVM_NATIONAL_CODE? Language { get; init; }

    public bool Headless { get; init; }

    public bool IsForDevelopers { get; init; }

    public bool IsVerbose { get; init; }

    /// <summary>Whether the command line names a size.</summary>
    public bool HasSize { get; init; }

    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 720;

    public string? RoadFile { get; init; }

    public string? Steps { get; init; }

    public string? Player { get; init; }

    public string? RoadFolder { get; init; }

    public string? ShotsFolder { get; init; }

    public ZVM_SCEN_ID? Until { get; init; }

    public string? Shot { get; init; }

    public bool IsWatched { get; init; }

    public bool ReadsProofs { get; init; }

    public bool ShowsLongest { get; init; }

    public bool Timings { get; init; }

    public bool ListsSteps { get; init; }

    public bool IsUnattended => Timings || Until is not null || (RoadFile ?? Steps ?? Player ?? Shot) is not null;

    /// <summary>Null when the options are not sound.</summary>
    public static ProgramOptions? Parse(IReadOnlyList<string> args)
    {
        var options = new ProgramOptions();
        for (var i = 0; i < args.Count && options is not null; i++)
        {
            options = args[i] switch
            {
                "--join" => options with { Joins = true },
                "--headless" => options with { Headless = true },
                "--verbose" => options with { IsVerbose = true },
                "--developer" => options with { IsForDevelopers = true },
                "--proofs" => options with { ReadsProofs = true },
                "--watch" => options with { IsWatched = true },
                "--longest" => options with { ShowsLongest = true },
                "--timings" => options with { Timings = true },
                "--steps" => options with { ListsSteps = true },
                _ => i + 1 < args.Count ? options.With(args[i], args[++i]) : null,
            };
        }

        return options;
    }

    public StartOptions ToStartOptions() =>
        new()
        {
            DataFolder = DataFolder,
            ShippedFolder = ShippedFolder,
            Login = Login,
            Edition = Edition ?? Edition.All[0],
            Language = Language,
            Headless = Headless,
        };

    ProgramOptions? With(string name, string value) =>
        name switch
        {
            "--size" => WithSize(value.Split('x')),
            "--language" => WithLanguage(value),
            "--local" => this with { LocalFolder = Path.GetFullPath(value) },
            "--data" => this with { DataFolder = Path.GetFullPath(value) },
            "--shipped" => this with { ShippedFolder = Path.GetFullPath(value) },
            "--login" => this with { Login = value },
            "--edition" when Edition.Find(value) is { } edition => this with { Edition = edition },
            "--road" => this with { RoadFile = value },
            "--do" => this with { Steps = $"{Steps}{value};" },
            "--player" => this with { Player = value },
            "--folder" => this with { RoadFolder = Path.GetFullPath(value) },
            "--shots" => this with { ShotsFolder = Path.GetFullPath(value) },
            "--shot" => this with { Shot = Path.GetFullPath(value) },
            "--until" when Enum.TryParse<ZVM_SCEN_ID>(value, out var scen) && scen != ZVM_SCEN_ID.NSI_INVALID => this with { Until = scen },
            _ => null,
        };

    /// <summary>Whoever speaks neither of the sample content's languages is better off with English.</summary>
    ProgramOptions? WithLanguage(string code) =>
        code switch
        {
            "en" => this with { Language = ZVM_NATIONAL_CODE.NNC_ENG },
            "ko" => this with { Language = ZVM_NATIONAL_CODE.NNC_KOREA },
            "system" => WithLanguage(CultureInfo.CurrentUICulture.TwoLetterISOLanguageName) ?? WithLanguage("en"),
            _ => null,
        };

    ProgramOptions? WithSize(string[] size) =>
        size.Length == 2
        && int.TryParse(size[0], CultureInfo.InvariantCulture, out var width)
        && int.TryParse(size[1], CultureInfo.InvariantCulture, out var height)
        && width > 0
        && height > 0
            ? this with
            {
                Width = width,
                Height = height,
                HasSize = true,
            }
            : null;
}
