namespace Veltrane.Engine;

/// <summary>
/// The font files of this machine and of the program, by file name. Their folders are read once: the system's font service may take a
/// second to answer.
/// </summary>
static class FontFiles
{
    static readonly EnumerationOptions Everywhere = new() { RecurseSubdirectories = true, IgnoreInaccessible = true };
    static Lazy<Dictionary<string, string>> files = new(static () => Read([OwnFolder, .. SystemFolders()]));

    static string OwnFolder => Path.Combine(AppContext.BaseDirectory, "fonts");

    public static string? Find(string nameWithoutExtension) => files.Value.GetValueOrDefault(nameWithoutExtension);

    /// <summary>Looks in other folders from now on; null: in the system's own.</summary>
    public static void Use(string[]? folders) =>
        files = new Lazy<Dictionary<string, string>>(() => Read(folders ?? [OwnFolder, .. SystemFolders()]));

    static Dictionary<string, string> Read(IEnumerable<string> folders)
    {
        var found = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var folder in folders)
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
