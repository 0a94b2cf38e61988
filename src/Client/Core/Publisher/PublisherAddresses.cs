using System.Text.Json;

namespace Veltrane.Client;

/// <summary>
/// What a publisher has given its edition: addresses of pages, ids, codes of milestones. None of it is secret. An empty address is never
/// opened.
/// </summary>
public sealed record PublisherAddresses
{
    const string FileName = "publishers.json";

    /// <summary>Set once at start.</summary>
    public static PublisherAddresses Current { get; set; } = new();

    /// <summary>The publisher's own page for its region.</summary>
    public string RegionalSocialPage { get; init; } = "";

    public string GameSocialPage { get; init; } = "";

    public string Forum { get; init; } = "";

    /// <summary>Serves the lists of servers to developers' editions.</summary>
    public string FileServer { get; init; } = "";

    public string News { get; init; } = "";

    /// <summary>The game's own page of banners, for trying out how pages open.</summary>
    public string Banners { get; init; } = "";

    public string Community { get; init; } = "";

    public string CustomerCenter { get; init; } = "";

    /// <summary>The game's id at the customer centre.</summary>
    public string ServiceId { get; init; } = "";

    /// <summary>Those that the publisher's own program opens, by the name under which the game asks for them.</summary>
    public IReadOnlyDictionary<string, string> Pages { get; init; } = new Dictionary<string, string>();

    /// <summary>By milestone.</summary>
    public IReadOnlyDictionary<string, string> TrackingCodes { get; init; } = new Dictionary<string, string>();

    /// <summary>Those of the edition in the file beside the program. A damaged file must not keep anybody from playing.</summary>
    public static PublisherAddresses Read(string edition)
    {
        var path = Path.Combine(AppContext.BaseDirectory, FileName);
        try
        {
            return
                File.Exists(path)
                && JsonSerializer.Deserialize<Dictionary<string, PublisherAddresses>>(File.ReadAllBytes(path)) is { } all
                && all.TryGetValue(edition, out var addresses)
                ? addresses
                : new();
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"{FileName} cannot be read, so the publisher's pages stay closed: {fault.Message}");
            return new();
        }
    }
}
