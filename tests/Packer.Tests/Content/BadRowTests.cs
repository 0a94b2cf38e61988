using System.Text.RegularExpressions;
using Veltrane.Client;
using Veltrane.Tests;

namespace Veltrane.Packer.Tests;

public sealed class BadRowTests
{
    /// <summary>Puts a row without any column at the end of each list of rows that the file has made.</summary>
    const string Spoil = """

        for name, rows in pairs(_G) do
            if type(rows) == "table" and type(rows[1]) == "table" and rows[1][1] == nil then rows[#rows + 1] = {} end
        end
        """;

    [Fact]
    public void A_row_without_its_columns_is_one_error_with_file_and_row_and_the_rest_loads()
    {
        var folder = Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content");
        var scripts = OwnTables.Read(folder);
        // The rows of a battle's rules need no column, and an empty row of weights repeats the key 0.
        foreach (var file in Directory.GetFiles(Path.Combine(folder, "tables"), "*.lua", SearchOption.AllDirectories))
        {
            var name = Path.GetFileNameWithoutExtension(file);
            scripts[name] = File.ReadAllText(file) + (Regex.IsMatch(name, "DAMAGE|AUTO_WEIGHT") ? "" : Spoil);
        }

        using var tables = new LoadedTables();
        var products = ZVMTempletContainer<ShopItemTemplet>.Values.Count;
        GameTables.Drop();
        ZVMLua.Source = scripts;

        GameTables.Load();
        ClientTables.Load();

        var files = tables.Errors.ConvertAll(static error => Regex.Match(error, @"filename:(\w+) \w+\[\d+\]").Groups[1].Value);
        Assert.All(tables.Errors.Zip(files), static error => Assert.NotEmpty(error.Second));
        Assert.Distinct(files);
        Assert.Subset(
            files.ToHashSet(),
            new HashSet<string> { "LUA_SHOP_TAB_TEMPLET_01", "LUA_REWARD_TEMPLET_CL", "LUA_WARFARE_TEMPLET", "LUA_NEWS_TEMPLET" }
        );
        Assert.Equal(products, ZVMTempletContainer<ShopItemTemplet>.Values.Count);
    }
}
