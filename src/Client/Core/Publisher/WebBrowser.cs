using System.Diagnostics;

namespace Veltrane.Client;

/// <summary>
/// The one way to a web page. Only absolute http and https addresses pass: the system's opener would run programs and open files
/// just as gladly, and addresses come from servers and from other players.
/// </summary>
public static class WebBrowser
{
    /// <summary>Hands an address to the system; a test puts its own here.</summary>
    public static Action<Uri> Opener { get; set; } = OpenWithSystem;

    public static bool IsPage(string? address) => ToPage(address) is not null;

    public static bool Open(string? address)
    {
        if (ToPage(address) is not { } uri)
        {
            Log.Warn($"No web address, not opened: {address}");
            return false;
        }

        Opener(uri);
        return true;
    }

    static Uri? ToPage(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps)
            ? uri
            : null;

    static void OpenWithSystem(Uri uri)
    {
        try
        {
            using var _ = OperatingSystem.IsWindows()
                ? Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })
                : Process.Start(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [uri.AbsoluteUri]);
        }
        catch (System.ComponentModel.Win32Exception)
        {
            Log.Warn($"There is no browser here. The page is {uri.AbsoluteUri}");
        }
    }
}
