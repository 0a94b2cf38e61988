/*
 * Reads the Lua scripts and the written animation table into one set of texts, and loads the
 * static game tables from it.
 */
using Veltrane.Packer;

namespace Veltrane.Tests;

/// <summary>The game's own tables, read from the content folder as the packer would pack them.</summary>
static class OwnTables
{
    public static ScriptTexts Read(string contentFolder)
    {
        var content = new CheckedContent(ContentTree.Read(contentFolder));
        var scripts = new ScriptTexts { [AnimationTable.Name] = AnimationTable.Write(content) };
        foreach (var file in content.Assets.Where(static file => file.Extension == ".lua"))
        {
            scripts[file.Name] = file.ReadText();
        }

        return scripts;
    }

    public static void Load(string contentFolder)
    {
        // The source has to be set before the loads below, which take their scripts from it;
        // joining comes last, when the tables are filled.
        ZVMLua.Source = Read(contentFolder);
        GameTables.LoadFoundation();
        ServedTags.Load();
        ZVMCommonConst.LoadFromLUA("LUA_COMMON_CONST");
        GameTables.Load();
        GameTables.Join();
    }
}
