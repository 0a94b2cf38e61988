/*
 * Fixes the reply's values at construction: missing strings become empty, so readers need no null
 * check, while both lists are kept by reference, so later changes to them show here.
 */
namespace Veltrane.Client;

/// <summary>What every successful reply of the login server says.</summary>
sealed class GameServerInfo(
    string? accessToken,
    string? address,
    int port,
    string? contentsVersion,
    List<string> contentsTag,
    List<string> openTag
)
{
    public string AccessToken { get; } = accessToken ?? "";

    public string Address { get; } = address ?? "";

    public int Port { get; } = port;

    public string ContentsVersion { get; } = contentsVersion ?? "";

    public IReadOnlyList<string> ContentsTag { get; } = contentsTag;

    public IReadOnlyList<string> OpenTag { get; } = openTag;
}
