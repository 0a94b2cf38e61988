/*
 * Reads the matching files, those in subfolders included, into memory at once, keyed by file name
 * without folder or extension.
 */
namespace Veltrane.LocalServer;

/// <summary>Finds the data scripts in a content folder.</summary>
static class ContentScripts
{
    public static IScriptSource Open(string folder)
    {
        var scripts = new ScriptTexts();
        foreach (var file in Directory.EnumerateFiles(folder, "LUA_*.lua", SearchOption.AllDirectories))
            scripts[Path.GetFileNameWithoutExtension(file)] = File.ReadAllText(file);

        return scripts;
    }
}
