namespace Veltrane;

/// <summary>The command line.</summary>
sealed record ProgramOptions : CommonOptions
{
    public const string Usage = $"""
        To play:
          --local FOLDER     where companies, downloads, settings and logs live
          --join             signs a second person in on the server of the game that runs already
          --shipped FOLDER   starts no server, but goes to the one that this folder's files name
          --login ID         the account, where none is stored yet
        {CommonUsage}
        """;

    /// <summary>As each system keeps a user's data.</summary>
    public string Folder { get; init; } = new StartOptions().DataFolder;

    public bool Joins { get; init; }

    /// <summary>Null where the program brings its own server.</summary>
    public string? ShippedFolder { get; init; }

    public string Login { get; init; } = "";

    /// <summary>Nothing says that somebody else is to play beside the one whose company is here.</summary>
    public bool IsPlain => !Joins && ShippedFolder is null && Login.Length == 0;

    /// <summary>Null when the options are not sound.</summary>
    public static ProgramOptions? Parse(IReadOnlyList<string> args) => Parse(new ProgramOptions { Language = SystemLanguage }, args);

    protected override CommonOptions? With(string name) => name == "--join" ? this with { Joins = true } : base.With(name);

    protected override CommonOptions? With(string name, string value) =>
        name switch
        {
            "--local" => this with { Folder = Path.GetFullPath(value) },
            "--shipped" => this with { ShippedFolder = Path.GetFullPath(value) },
            "--login" => this with { Login = value },
            _ => base.With(name, value),
        };
}
