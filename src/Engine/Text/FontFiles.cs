namespace Veltrane.Engine;

/// <summary>
/// The font files of this machine by file name. The folders are read once, before the first text; nothing asks the system's font
/// service, which may take a second to answer.
/// </summary>
static class FontFiles
{
    static readonly EnumerationOptions Everywhere = new() { RecurseSubdirectories = true, IgnoreInaccessible = true };
    static Dictionary<string, string>? files;

    /// <summary>Null: the system's own folders.</summary>
    public static string[]? Folders { get; set; }

    public static string? Find(string nameWithoutExtension)
    {
        files ??= Read();
        return files.GetValueOrDefault(nameWithoutExtension);
    }

    public static IEnumerable<string> All => (files ??= Read()).Values;

    public static void Forget() => files = null;

    static Dictionary<string, string> Read()
    {
        var found = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var folder in Folders ?? SystemFolders())
        {
            if (!Directory.Exists(folder))
            {
                continue;
            }

            foreach (var path in Directory.EnumerateFiles(folder, "*.?t?", Everywhere))
            {
                if (Path.GetExtension(path).ToUpperInvariant() is ".TTF" or ".OTF" or ".TTC" or ".OTC")
                {
                    found.TryAdd(Path.GetFileNameWithoutExtension(path), path);
                }
            }
        }

        return found;
    }

    static IEnumerable<string> SystemFolders()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        if (OperatingSystem.IsWindows())
        {
            return
            [
                Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
                Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Microsoft", "Windows", "Fonts"),
            ];
        }

        return OperatingSystem.IsMacOS()
            ? [Path.Combine(home, "Library", "Fonts"), "/Library/Fonts", "/System/Library/Fonts"]
            : [Path.Combine(home, ".local", "share", "fonts"), Path.Combine(home, ".fonts"), "/usr/local/share/fonts", "/usr/share/fonts"];
    }
}
