using System.Text.Json.Nodes;

namespace Veltrane.LocalServer;

/// <summary>
/// Finds the data scripts of the packed content. A folder of sources does as well, for tests and while tables are written.
/// </summary>
static class ContentScripts
{
    const string VersionFile = "version.json";

    public static IScriptSource Open(string folder)
    {
        // A folder for each platform; the scripts in them are the same.
        var platform = Directory
            .GetDirectories(folder)
            .Order(StringComparer.Ordinal)
            .FirstOrDefault(static one => File.Exists(Path.Combine(one, VersionFile)));
        return platform is null ? ReadSources(folder) : new PackedScripts(Path.Combine(platform, CurrentVersion(platform)));
    }

    static string CurrentVersion(string platform) =>
        JsonNode.Parse(File.ReadAllText(Path.Combine(platform, VersionFile)))?["versionList"]?[0]?["version"]?.GetValue<string>()
        ?? throw new InvalidDataException($"{platform} names no version");

    static ScriptTexts ReadSources(string folder)
    {
        var scripts = new ScriptTexts();
        foreach (var file in Directory.EnumerateFiles(folder, "LUA_*.lua", SearchOption.AllDirectories))
        {
            scripts[Path.GetFileNameWithoutExtension(file)] = File.ReadAllText(file);
        }

        return scripts;
    }
}
