using System.Runtime.CompilerServices;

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

    /// <summary>All of them as the start loads them, not joined yet. Lengths of movements and themes, which the packer makes, are left out.</summary>
    public static void Load()
    {
        var scripts = Scripts();
        scripts["LUA_ANIM_DATA"] = "m_dicUnitAnim = {}";
        scripts["LUA_OFFICE_THEMA_PRESET_TEMPLET"] = "OFFICE_THEMA_PRESET_TEMPLET = {}";
        ZVMLua.Source = scripts;
        ZVMCommonConst.LoadFromLUA("LUA_COMMON_CONST");
        GameTables.Load();
    }

    /// <summary>The keys of all texts: files of lines with key, English and Korean.</summary>
    public static HashSet<string> Texts([CallerFilePath] string here = "") =>
        [.. Files(here, "*.tsv").SelectMany(File.ReadLines).Select(line => line.Split('\t')[0])];

    /// <summary>The names of all pictures. Those of furniture, finishes and themes are drawn by the packer.</summary>
    public static HashSet<string> Pictures([CallerFilePath] string here = "")
    {
        string[] drawn = ["places/furniture/", "places/ab_office_"];
        return
        [
            .. Files(here, "*.svg").Select(static file => Path.GetFileNameWithoutExtension(file)!),
            .. Files(here, "*.svg")
                .Concat(Files(here, "*.xml"))
                .Where(file => drawn.Any(folder => file.Replace('\\', '/').Contains(folder, StringComparison.Ordinal)))
                .Select(static file => $"AB_INVEN_ICON_FNC_{Path.GetFileNameWithoutExtension(file)}"),
            .. Files(here, "*.xml")
                .Where(static file => Path.GetFileName(Path.GetDirectoryName(file)) == "themes")
                .Select(static file => $"AB_INVEN_THEME_{Path.GetFileNameWithoutExtension(file)}"),
        ];
    }

    static IEnumerable<string> Files(string here, string pattern) =>
        Directory.EnumerateFiles(Path.Combine(Path.GetDirectoryName(here)!, "../../../content"), pattern, SearchOption.AllDirectories);
}
