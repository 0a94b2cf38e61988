/*
 * Checks how grade odds are loaded from a Lua table and then drawn. The constructor feeds three
 * rows to the static ZVMRandomGradeManager before each test; Dispose drops them and empties the
 * script source, because both outlive the test object.
 */
namespace Veltrane.Model.Tests;

public sealed class RandomGradeTests : IDisposable
{
    readonly LogLines log = new();

    public RandomGradeTests()
    {
        ZVMLua.Source = new ScriptTexts
        {
            ["GRADES"] = """
                RANDOM_GRADE = {
                    { m_RandomGradeID = 5, m_RandomGradeStrID = "A", m_SalaryLevel = 1, Ratio_SSR = 300, Ratio_SR = 1500, Ratio_R = 4000 },
                    { m_RandomGradeID = 5, m_RandomGradeStrID = "A", m_SalaryLevel = 3, Ratio_SSR = 10000 },
                    { m_RandomGradeID = 5, m_RandomGradeStrID = "A", m_SalaryLevel = 1, Ratio_R = 10000 },
                }
                """,
        };
        ZVMRandomGradeManager.LoadFromLUA("GRADES");
    }

    public void Dispose()
    {
        ZVMRandomGradeManager.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Fact]
    public void Rows_of_one_id_are_the_odds_of_its_salary_levels()
    {
        var grades = ZVMRandomGradeManager.GetRandomGradeTemplet(5)!;
        // The third row repeats level 1 and is passed over, so the first row's odds stay: 300,
        // 1500 and 4000 of 10000 become 3, 15 and 40 percent, with 42 left over.
        Assert.Equal([1, 3], grades.m_dicRatioList.Keys);
        Assert.Equal((5800, 3), (grades.m_listGrade.Count, grades.m_iMaxSalaryLevel));
        Assert.Equal(new RatioData(3, 15, 40, 42), grades.m_dicRatioList[1]);
    }

    [Fact]
    public void The_newest_odds_draw()
    {
        // Level 3 holds nothing but SSR, so fifty random draws must agree; the odds of level 1
        // would almost surely give another grade.
        Assert.All(Enumerable.Range(0, 50), _ => Assert.Equal(ZVM_UNIT_GRADE.NUG_SSR, ZVMRandomGradeManager.GetRandomGrade("A")));
        Assert.Equal(ZVM_UNIT_GRADE.NUG_N, ZVMRandomGradeManager.GetRandomGrade(6));
        Assert.Equal(["GetRandomGrade m_dicRandomGradeByID InvalidID! randomGradeID: [6]"], log.Errors);
    }
}
