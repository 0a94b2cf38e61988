namespace Veltrane.Client;

/// <summary>The pages of the edition. An empty address is never opened.</summary>
public sealed record PublisherAddresses
{
    /// <summary>Set once at start.</summary>
    public static PublisherAddresses Current { get; set; } = new();

    /// <summary>The publisher's own page for its region.</summary>
    public string RegionalSocialPage { get; init; } = "";

    public string GameSocialPage { get; init; } = "";

    public string Forum { get; init; } = "";

    /// <summary>Serves the lists of servers to developers' editions.</summary>
    public string FileServer { get; init; } = "";
}
