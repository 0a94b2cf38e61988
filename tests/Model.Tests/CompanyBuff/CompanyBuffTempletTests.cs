/*
 * Checks how ZVMCompanyBuffTemplet.LoadFromLua reads its five numbered pairs of type and ratio,
 * and which error names a bad pair. Each case builds a Lua table of one row from a column list and
 * loads it through the templet container. The container, the Lua source and the log callback are
 * static, so Dispose resets all three.
 */
namespace Veltrane.Model.Tests;

public sealed class CompanyBuffTempletTests : IDisposable
{
    /// <summary>
    /// A valid row with one real effect; the other four types must be given as NONE but need no
    /// ratio. Cases append columns to it, and a repeated column replaces the earlier one.
    /// </summary>
    const string Row =
        "m_CompanyBuffID=7, m_CompanyBuffSource='GENERAL', m_CompanyBuffCategory='NORMAL', m_CompanyBuffIcon='I',"
        + " m_CompanyBuffTitle='T', m_CompanyBuffDesc='D', m_CompanyBuffTime=90, m_CompanyBuffType1='WARFARE_DUNGEON_REWARD_CREDIT',"
        + " m_CompanyBuffRatio1=10, m_CompanyBuffType2='NONE', m_CompanyBuffType3='NONE', m_CompanyBuffType4='NONE', m_CompanyBuffType5='NONE'";

    readonly LogLines log = new();

    public void Dispose()
    {
        ZVMTempletContainer<ZVMCompanyBuffTemplet>.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    /// <summary>
    /// A real type without a ratio, a type that is a number instead of a name, and a missing type
    /// each fail, and the message gives the pair's index, counted from 1.
    /// </summary>
    [Theory]
    [InlineData(Row, null)]
    [InlineData(Row + ", m_CompanyBuffType2='PVP_POINT_CHARGE'", "company buff ratio is invalid, id: 7, index: 2")]
    [InlineData(Row + ", m_CompanyBuffType4=0", "company buff type is invalid, id: 7, index: 4")]
    [InlineData("m_CompanyBuffID=7", "company buff type is invalid, id: 7, index: 1")]
    public void A_buff_without_its_effects_is_left_out(string columns, string? error)
    {
        ZVMLua.Source = new ScriptTexts { ["A"] = $"T = {{ {{ {columns} }} }}" };
        ZVMTempletContainer<ZVMCompanyBuffTemplet>.Load("AB_SCRIPT", "A", "T", ZVMCompanyBuffTemplet.LoadFromLua);
        if (error is null)
        {
            // The NONE types add no entries, so the list holds just the one effect.
            Assert.Equal(10, Assert.Single(ZVMCompanyBuffTemplet.Find(7)!.m_CompanyBuffInfoList).m_CompanyBuffRatio);
        }
        else
        {
            // The loader appends the file, the table and the row, also counted from 1, to the
            // templet's own message.
            Assert.Equal($"{error} filename:A T[1]", Assert.Single(log.Errors));
        }

        // For the valid row this also demands that loading logged no error.
        Assert.Equal(error is null, ZVMCompanyBuffTemplet.Find(7) is not null && log.Errors.Count == 0);
    }
}
