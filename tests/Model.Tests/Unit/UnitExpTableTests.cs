/*
 * Runs Lua text for the unit experience tables through ZVMUnitExpTableContainer and checks the
 * experience each level needs and the errors a bad row leaves in the log. Load swaps in the script
 * source and fills the container, and the tests then read tables and filtered log lines. Both the
 * source and the container are static, so Dispose resets them after each test.
 */
namespace Veltrane.Model.Tests;

public sealed class UnitExpTableTests : IDisposable
{
    /// <summary>
    /// The running total at level i is i * i, so level i needs 2i + 1 to reach the next: 4 - 1 = 3
    /// at level 1 and 12100 - 11881 = 219 at level 109.
    /// </summary>
    const string AllLevels = "for i = 1, 110 do T[i] = { m_iLevel = i, m_iExpCumulated = i * i } end";

    readonly LogLines log = new();

    /// <summary>Tables of rearmed units stay, without rows, from whatever was loaded before; what they lack is none of our business.</summary>
    IEnumerable<string> Errors => log.Errors.Where(static line => line.Contains("NUG_COUNT", StringComparison.Ordinal));

    public void Dispose()
    {
        ZVMUnitExpTableContainer.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Fact]
    public void Each_level_needs_the_difference_to_the_next()
    {
        Load(AllLevels);
        var table = ZVMUnitExpTableContainer.GetTable(ZVM_UNIT_GRADE.NUG_SSR, 0, true)!;
        Assert.Same(ZVMUnitExpTableContainer.DefaultTable, table);
        Assert.Equal((3, 219, 0), (table.Get(1)?.m_iExpRequired, table.Get(109)?.m_iExpRequired, table.Get(110)?.m_iExpRequired));
        Assert.Empty(Errors);

        foreach (var level in (int[])[-3, 0, 111])
        {
            Assert.Null(table.Get(level));
        }

        // Errors filters the log again on each read, so the three lines come from the three
        // lookups outside 1 to 110.
        Assert.Equal(3, Errors.Count());
        Assert.Null(ZVMUnitExpTableContainer.GetTable(ZVM_UNIT_GRADE.NUG_N, 9, false));
    }

    [Theory]
    [InlineData("T[111] = { m_iLevel = 0, m_iExpCumulated = 0 }", "잘못된 유닛 레벨:0 filename:LUA_UNIT_EXP_TABLE m_UnitExpTable[111]")]
    [InlineData("T[111] = { m_iLevel = 5, m_iExpCumulated = 0 }", "중복된 유닛 레벨:5 filename:LUA_UNIT_EXP_TABLE m_UnitExpTable[111]")]
    [InlineData("T[110] = nil", "레벨 데이터 없음. unitLevel:110")]
    [InlineData("T[11].m_iExpCumulated = 100", "10 레벨 경험치 총합 100 >= 11 레벨 경험치 총합 100")]
    public void A_bad_row_is_one_error_and_the_rest_stays(string change, string error)
    {
        // The change runs after the loop and overwrites finished rows. Setting row 11 to 100
        // equals the 10 * 10 of level 10, and an equal total already counts as an error.
        Load(AllLevels + " " + change);
        Assert.Equal(["[ExpTable(unitGrade:NUG_COUNT rearmGrade:0 isAwaken:False)] " + error], Errors);
        Assert.Equal(3, ZVMUnitExpTableContainer.DefaultTable.Get(1)?.m_iExpRequired);
    }

    static void Load(string rows)
    {
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_UNIT_EXP_TABLE"] = $"T = {{}} {rows} m_UnitExpTable = T",
            ["LUA_REARM_UNIT_EXP_TABLE"] = "REARM_UNIT_EXP = {}",
        };
        ZVMUnitExpTableContainer.LoadFromLua(server: false);
    }
}
