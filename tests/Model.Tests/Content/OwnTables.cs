using System.Runtime.CompilerServices;

namespace Veltrane.Model.Tests;

/// <summary>The game's own tables, as they lie in the content folder.</summary>
static class OwnTables
{
    public static ScriptTexts Scripts([CallerFilePath] string here = "")
    {
        var scripts = new ScriptTexts();
        var content = Path.Combine(Path.GetDirectoryName(here)!, "../../../content");
        foreach (var file in Directory.EnumerateFiles(content, "LUA_*.lua", SearchOption.AllDirectories))
            scripts[Path.GetFileNameWithoutExtension(file)] = File.ReadAllText(file);
        return scripts;
    }
}
