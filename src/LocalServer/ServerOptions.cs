namespace Veltrane.LocalServer;

public sealed record ServerOptions
{
    /// <summary>The packed content: what the patcher downloads and where the server reads its own tables.</summary>
    public required string PackedFolder { get; init; }

    /// <summary>The players' records.</summary>
    public required string StateFolder { get; init; }

    public int HttpPort { get; init; } = 22080;

    public int GamePort { get; init; } = 22000;
}
