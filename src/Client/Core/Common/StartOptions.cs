namespace Veltrane.Client;

/// <summary>What the command line decides before anything else runs.</summary>
public sealed record StartOptions
{
    /// <summary>The options of the running program, which sets them before anything else.</summary>
    public static StartOptions Current { get; set; } = new();

    /// <summary>Downloads, settings, logs and replays live here; each test has its own.</summary>
    public string DataFolder { get; init; } =
        Path.Combine(
            // Without a look whether it is there: a new user has none yet, and would be sent nowhere.
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            "Veltrane"
        );

    /// <summary>No window, no sound card, no graphics: everything else is the real program.</summary>
    public bool Headless { get; init; }

    /// <summary>The folder with the files that ship with the program; none: the program's own.</summary>
    public string? ShippedFolder { get; init; }

    /// <summary>The publisher whose edition this is.</summary>
    public Edition Edition { get; init; } = Edition.All[0];

    /// <summary>The account to sign in with where none is stored yet.</summary>
    public string Login { get; init; } = "";

    /// <summary>The language where none is stored yet; null leaves the choice to the edition.</summary>
    public ZVM_NATIONAL_CODE? Language { get; init; }

    /// <summary>Asks the game's own server which file it could not read or write, and why; null where it has none.</summary>
    public Func<string>? AskForTrouble { get; init; }

    /// <summary>Keeps what has gone wrong where whoever cannot play finds it.</summary>
    public Action<string>? Report { get; init; }

    /// <summary>Nobody sits in front of it: no logos, and nothing goes into the system's store for passwords.</summary>
    public bool IsUnattended { get; init; }
}
