namespace Veltrane.Roads;

/// <summary>Who plays a road, and on what.</summary>
public sealed record RoadOptions
{
    /// <summary>Nothing is stored or downloaded yet: the road begins with the program's first frame.</summary>
    public const string NewPlayer = "new";

    /// <summary>No account is stored: the road begins at the title screen.</summary>
    public const string NoPlayer = "none";

    /// <summary>One of the two above, or a sample player of the server, whose road begins at home.</summary>
    public string Player { get; init; } = "rookie";

    /// <summary>For a guest at another road's server: that server's port for downloads.</summary>
    public string? HostPort { get; init; }

    public string SampleAccount => HostPort is null ? Player : "guest";

    /// <summary>Whose edition it is. A publisher's services are played by stand-ins.</summary>
    public Edition Edition { get; init; } = Edition.All[0];

    /// <summary>A sample player is not signed in yet.</summary>
    public bool StopsAtTitle { get; init; }

    /// <summary>The client's whole log goes to the error stream.</summary>
    public bool IsVerbose { get; init; }

    /// <summary>Without a window, no pictures can be taken.</summary>
    public bool HasWindow { get; init; }

    /// <summary>Every frame is drawn and takes its time. Otherwise the road hurries, and draws where it is asked for a picture.</summary>
    public bool IsWatched { get; init; }

    /// <summary>After every step, the texts that do not fit are listed.</summary>
    public bool ReadsProofs { get; init; }

    /// <summary>The window takes these sizes, too, for as long as the texts are read.</summary>
    public IReadOnlyList<Vector2> ProofSizes { get; init; } = [];

    /// <summary>Everybody's names are shown as long as names may be, and large numbers with three more digits.</summary>
    public bool ShowsLongest { get; init; }

    public Vector2 Size { get; init; } = new(1280, 720);

    public ZVM_NATIONAL_CODE Language { get; init; } = ZVM_NATIONAL_CODE.NNC_ENG;

    /// <summary>Goes on with what an earlier road has left there, and leaves it again; null begins afresh.</summary>
    public string? Folder { get; init; }

    /// <summary>The file with the account that the road has to end with; null for none.</summary>
    public string? Account { get; init; }

    /// <summary>That file is written anew instead.</summary>
    public bool AcceptsAccount { get; init; }

    /// <summary>On which it begins, at noon.</summary>
    public DateOnly Day { get; init; } = DateOnly.FromDateTime(DateTime.UtcNow);

    public string ShotsFolder { get; init; } = Environment.CurrentDirectory;
}
