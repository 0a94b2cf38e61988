/*
 * Spoils the repository's own tables with a bad row per list and checks that loading reports it
 * and carries on. The good tables are loaded first and counted, then dropped, and the spoiled
 * scripts take their place as ZVMLua.Source before everything is loaded and joined again.
 * LoadedTables collects the errors, from which the test reads the names of the files.
 */
using System.Text.RegularExpressions;
using Veltrane.Client;
using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

public sealed class BadRowTests
{
    /// <summary>Puts a row at the end of each list of rows that the file has made.</summary>
    const string Spoil = """

        for name, rows in pairs(_G) do
            if type(rows) == "table" and type(rows[1]) == "table" and rows[1][1] == nil then rows[#rows + 1] = ROW end
        end
        """;

    /// <param name="row">Without any column; and with nothing but what rows of many kinds can do without.</param>
    /// <param name="files">A few whose rows are read in ways of their own, or need hardly a column.</param>
    [Theory]
    [InlineData(
        "{ m_Stray = 1 }",
        "SHOP_TAB_TEMPLET_01 REWARD_TEMPLET_CL WARFARE_TEMPLET NEWS_TEMPLET DAMAGE_TEMPLET_BASE DAMAGE_EFFECT_TEMPLET EQUIP_AUTO_WEIGHT_CL "
            + "RANDOM_GRADE BAD_CHAT_FILTER_TEMPLET STRING_VOICE_ACTOR_NAME_KOR EVENT_COLLECTION_MERGE_TEMPLET EXTRACT_BONUS_TEMPLET"
    )]
    [InlineData(
        "{ m_EmoticonSound = 'X', m_lExpRequired = 1, m_BuffStrID = 'X', m_MapStrID = 'X', m_DungeonStrID = 'X', StringValue_ENG = 'X' }",
        "ITEM_EMOTICON_TEMPLET PLAYER_EXP_TABLE BUFF_TEMPLET MAP_TEMPLET DUNGEON_TEMPLET_BASE STRING_VOICE_ACTOR_NAME_KOR"
    )]
    public void A_row_without_its_columns_is_one_error_with_file_and_row_and_the_rest_loads(string row, string files)
    {
        var folder = Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content");
        var scripts = OwnTables.Read(folder);
        foreach (var file in Directory.GetFiles(Path.Combine(folder, "tables"), "*.lua", SearchOption.AllDirectories))
        {
            // The addition runs after the file's own code, when its global lists exist. It passes
            // over lists whose first entry is itself a plain list, as that is no row with named
            // columns.
            scripts[Path.GetFileNameWithoutExtension(file)] = File.ReadAllText(file) + Spoil.Replace("ROW", row, StringComparison.Ordinal);
        }

        using var tables = new LoadedTables();
        var products = ZVMTempletContainer<ShopItemTemplet>.Values.Count;
        var weights = ZVMTempletContainer<ZVCEquipAutoWeightTemplet>.Values.Count;
        GameTables.Drop();
        ZVMLua.Source = scripts;

        GameTables.Load();
        ClientTables.Load();
        GameTables.Join();

        // "filename:LUA_MAP_TEMPLET ROWS[12]" would give MAP_TEMPLET. An error without file and
        // row gives an empty string, which the next line refuses.
        var reported = tables.Errors.ConvertAll(static error => Regex.Match(error, @"filename:LUA_(\w+) \w+\[\d+\]").Groups[1].Value);
        Assert.All(tables.Errors.Zip(reported), static error => Assert.NotEmpty(error.Second));
        Assert.Distinct(reported);
        // The larger set comes first here: the named files must all have reported, while others
        // may have done so too.
        Assert.Subset(reported.ToHashSet(), files.Split(' ').ToHashSet());
        // The same counts as before show that the bad row was left out and the good ones were
        // kept.
        Assert.Equal(products, ZVMTempletContainer<ShopItemTemplet>.Values.Count);
        Assert.Equal(weights, ZVMTempletContainer<ZVCEquipAutoWeightTemplet>.Values.Count);
    }
}
