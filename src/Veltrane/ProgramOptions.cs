using System.Globalization;

namespace Veltrane;

/// <summary>The command line.</summary>
sealed record ProgramOptions
{
    public const string Usage = """
        usage: veltrane [--data FOLDER] [--shipped FOLDER] [--login ID] [--headless] [--size WxH]
                        [--until SCENE [--shot FILE] [--limit SECONDS] [--timings]]
          --data      downloads, settings, logs and replays live there
          --shipped   what ships with the program
          --login     the account, where none is stored yet
          --headless  no window, no sound, no pictures
          --size      of the window (1280x720)
          --until     plays by itself to that scene, such as NSI_HOME, and ends
          --shot      saves a picture of it
          --limit     gives up after so long (120)
          --timings   says how long the way took, and what the scene costs
        """;

    public string DataFolder { get; init; } = new StartOptions().DataFolder;

    public string? ShippedFolder { get; init; }

    public string Login { get; init; } = "";

    public bool Headless { get; init; }

    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 720;

    public ZVM_SCEN_ID? Until { get; init; }

    public string? Shot { get; init; }

    public double Limit { get; init; } = 120;

    public bool Timings { get; init; }

    /// <summary>Null when the options are not sound.</summary>
    public static ProgramOptions? Parse(IReadOnlyList<string> args)
    {
        var options = new ProgramOptions();
        for (var i = 0; i < args.Count; i++)
        {
            options = args[i] switch
            {
                "--headless" => options with { Headless = true },
                "--timings" => options with { Timings = true, Until = options.Until ?? ZVM_SCEN_ID.NSI_HOME },
                _ => i + 1 < args.Count ? options.With(args[i], args[++i]) : null,
            };
            if (options is null)
            {
                return null;
            }
        }

        return options;
    }

    public StartOptions ToStartOptions() =>
        new()
        {
            DataFolder = DataFolder,
            ShippedFolder = ShippedFolder,
            Login = Login,
            Headless = Headless,
        };

    ProgramOptions? With(string name, string value) =>
        name switch
        {
            "--size" => WithSize(value.Split('x')),
            "--data" => this with { DataFolder = Path.GetFullPath(value) },
            "--shipped" => this with { ShippedFolder = Path.GetFullPath(value) },
            "--login" => this with { Login = value },
            "--shot" => this with { Shot = Path.GetFullPath(value) },
            "--until" when Enum.TryParse<ZVM_SCEN_ID>(value, out var scen) && scen != ZVM_SCEN_ID.NSI_INVALID => this with { Until = scen },
            "--limit" when double.TryParse(value, CultureInfo.InvariantCulture, out var seconds) && seconds > 0 => this with
            {
                Limit = seconds,
            },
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
            }
            : null;
}
