/*
 * Checks where reading the extract bonus list stops and that a draw respects the ratios.
 */
namespace Veltrane.Model.Tests;

public sealed class ExtractBonusTests : IDisposable
{
    readonly LogLines log = new();

    public void Dispose()
    {
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    /// <summary>
    /// A row with a foreign tag ends the list silently, a negative ratio ends it with one error;
    /// the valid row behind, with ratio 9, is lost in both cases.
    /// </summary>
    [Theory]
    [InlineData("m_Ratio=1, listContentsTagAllow={'OTHER'}", 0)]
    [InlineData("m_Ratio=-1", 1)]
    public void The_list_ends_at_the_first_row_that_does_not_count(string third, int errors)
    {
        const string Item = "m_ExtractBonusItemID=1, m_ExtractBonusItemCount=2";
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_EXTRACT_BONUS_TEMPLET"] =
                $"ECTRACT_BONUS_TEMPLET = {{ {{ {Item}, m_Ratio=0 }}, {{ {Item}, m_Ratio=5 }}, {{ {Item}, {third} }}, {{ {Item}, m_Ratio=9 }} }}",
        };
        ZVMUnitExtractBonuseTemplet.LoadFromLua();
        var bonus = ZVMUnitExtractBonuseTemplet.Instance!;
        Assert.Equal([0, 5], bonus.Datas.Select(data => data.Ratio));
        // The ratios are 0 and 5, so the whole weight lies on the last item and the draw is
        // certain.
        Assert.Same(bonus.Items.Last(), bonus.GetRandom());
        Assert.Equal(errors, log.Errors.Count);
    }
}
