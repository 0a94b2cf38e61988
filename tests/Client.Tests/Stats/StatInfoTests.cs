using System.Runtime.CompilerServices;

namespace Veltrane.Client.Tests;

public sealed class StatInfoTests : IDisposable
{
    const string FileName = "LUA_STAT_INFO_TEMPLET";

    public void Dispose()
    {
        ZVMTempletContainer<ZVCStatInfoTemplet>.Drop();
        ZVMLua.Source = new ScriptTexts();
    }

    [Fact]
    public void The_games_own_table_has_one_category_for_each_page_of_the_guide()
    {
        Assert.Empty(Load(OwnTable()));
        Assert.Equal(Enum.GetValues<STAT_TYPE>(), ZVCStatInfoTemplet.Groups.Values.Select(group => group[0].Category_Type).Order());
        Assert.Equal(ZVM_STAT_TYPE.NST_HP, ZVCStatInfoTemplet.Groups[1][0].StatType);
    }

    [Fact]
    public void A_row_with_an_unknown_stat_is_left_out()
    {
        const string Row = "Category_Order_List=3, Category_Type='STANDARD', Stat_Category_Name='C', Stat_Name='N', Stat_Desc='D'";
        var errors = Load($"STAT_INFO_TEMPLET = {{ {{ index=1, Stat_ID='NST_LUCK', {Row} }}, {{ index=2, Stat_ID='NST_HP', {Row} }} }}");
        var row = Assert.Single(ZVCStatInfoTemplet.Groups[3]);
        Assert.Equal((2, "", true), (row.index, row.Stat_Negative_DESC, row.m_bShowGuide));
        Assert.Contains(errors, line => line.Contains("NST_LUCK") && line.Contains("STAT_INFO_TEMPLET[1]"));
    }

    /// <summary>Returns what was reported.</summary>
    static List<string> Load(string table) =>
        LogLines.Of(() =>
        {
            ZVMLua.Source = new ScriptTexts { [FileName] = table };
            ZVMTempletContainer<ZVCStatInfoTemplet>.Load("AB_SCRIPT", FileName, "STAT_INFO_TEMPLET", ZVCStatInfoTemplet.LoadFromLUA);
            ZVCStatInfoTemplet.MakeGroups();
        });

    static string OwnTable([CallerFilePath] string here = "") =>
        File.ReadAllText(Path.Combine(Path.GetDirectoryName(here)!, $"../../../content/tables/ab_script/{FileName}.lua"));
}
