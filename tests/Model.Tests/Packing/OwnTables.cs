using System.Runtime.CompilerServices;
using Tables = Veltrane.Model.GameTables;

namespace Veltrane.Model.Tests;

/// <summary>The game's own tables, as they lie in the content folder.</summary>
static class OwnTables
{
    public static ScriptTexts Scripts([CallerFilePath] string here = "")
    {
        var scripts = new ScriptTexts();
        foreach (var file in Files(here, "LUA_*.lua"))
        {
            scripts[Path.GetFileNameWithoutExtension(file)] = File.ReadAllText(file);
        }

        return scripts;
    }

    /// <summary>Items, equipment, ships and operators, as the start loads them.</summary>
    public static void LoadPossessions()
    {
        ZVMShipSkillManager.LoadFromLUA("LUA_SHIP_SKILL_TEMPLET");
        ZVMItemManager.LoadFromLUA_ITEM_MISC("LUA_ITEM_MISC_TEMPLET");
        Tables.LoadShips();
        Tables.LoadOperators();
        Tables.LoadItems();
    }

    /// <summary>The keys of all texts: files of lines with key, English and Korean.</summary>
    public static HashSet<string> Texts([CallerFilePath] string here = "") =>
        [.. Files(here, "*.tsv").SelectMany(File.ReadLines).Select(line => line.Split('\t')[0])];

    /// <summary>The names of all pictures.</summary>
    public static HashSet<string> Pictures([CallerFilePath] string here = "") =>
        [.. Files(here, "*.svg").Select(static file => Path.GetFileNameWithoutExtension(file)!)];

    static IEnumerable<string> Files(string here, string pattern) =>
        Directory.EnumerateFiles(Path.Combine(Path.GetDirectoryName(here)!, "../../../content"), pattern, SearchOption.AllDirectories);
}
