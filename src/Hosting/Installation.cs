using System.Diagnostics;

namespace Veltrane.Hosting;

/// <summary>Where the program finds what it plays with: beside itself if it was shipped, else in the checkout that it was built in.</summary>
public static class Installation
{
    static readonly string ownContent = Path.Combine(AppContext.BaseDirectory, "content");

    public static bool IsShipped { get; } = Directory.Exists(ownContent);

    /// <summary>The packed content. A checkout packs it first where it has changed.</summary>
    public static string Content() => IsShipped ? ownContent : Repository.Pack();

    internal static ProcessStartInfo Server(string[] arguments) =>
        IsShipped
            ? new(Path.Combine(AppContext.BaseDirectory, "Veltrane.LocalServer" + (OperatingSystem.IsWindows() ? ".exe" : "")), arguments)
            {
                RedirectStandardOutput = true,
                // A player has no terminal that would show it.
                RedirectStandardError = true,
            }
            : Repository.Program("LocalServer", arguments);
}
