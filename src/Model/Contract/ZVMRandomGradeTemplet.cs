/*
 * Holds grade odds by salary level and draws a grade from the set added last. LoadFromLUA makes a
 * templet with the odds of one row; ZVMRandomGradeManager passes the odds of further rows with the
 * same id to MergeData. m_iMaxSalaryLevel must name a key of m_dicRatioList, because GetLastData
 * indexes it directly and a missing key throws.
 */
namespace Veltrane.Model;

/// <summary>How likely a recruited unit is of each grade.</summary>
public sealed class ZVMRandomGradeTemplet
{
    /// <summary>The table's ratios are hundredths of a percent.</summary>
    const int FullRatio = 10000;

    const int MinGradeCount = 1000;

    public int m_RandomGradeID;
    public string m_RandomGradeStrID = "";
    public List<ZVM_UNIT_GRADE> m_listGrade = [];

    /// <summary>The level whose odds were added last.</summary>
    public int m_iMaxSalaryLevel;

    /// <summary>By salary level.</summary>
    public Dictionary<int, RatioData> m_dicRatioList = [];

    public static ZVMRandomGradeTemplet LoadFromLUA(ZVMLua lua)
    {
        var templet = new ZVMRandomGradeTemplet
        {
            m_RandomGradeID = lua.GetInt32("m_RandomGradeID", 0),
            m_RandomGradeStrID = lua.GetString("m_RandomGradeStrID", ""),
            m_iMaxSalaryLevel = lua.GetInt32("m_SalaryLevel", 0),
        };
        var (ssr, sr, r) = (lua.GetInt32("Ratio_SSR", 0), lua.GetInt32("Ratio_SR", 0), lua.GetInt32("Ratio_R", 0));
        templet.Add(ZVM_UNIT_GRADE.NUG_SSR, ssr);
        templet.Add(ZVM_UNIT_GRADE.NUG_SR, sr);
        templet.Add(ZVM_UNIT_GRADE.NUG_R, r);
        templet.Add(ZVM_UNIT_GRADE.NUG_N, MinGradeCount - templet.m_listGrade.Count);
        // NUG_N takes what the other three leave: 300, 1,200 and 3,500 become 3%, 12% and 35%,
        // with 50% left.
        templet.m_dicRatioList[templet.m_iMaxSalaryLevel] = new(ssr * 0.01f, sr * 0.01f, r * 0.01f, (FullRatio - ssr - sr - r) * 0.01f);
        return templet;
    }

    public RatioData GetLastData() => m_dicRatioList[m_iMaxSalaryLevel];

    /// <summary>Odds that are there already stay.</summary>
    public void MergeData(int salaryLevel, RatioData ratioData)
    {
        if (m_dicRatioList.TryAdd(salaryLevel, ratioData))
        {
            // Moves with a new set, even to a lower level: when level 1 is merged after level 3,
            // draws go by level 1.
            m_iMaxSalaryLevel = salaryLevel;
        }
    }

    /// <summary>Draws by the newest odds.</summary>
    public ZVM_UNIT_GRADE GetRandomGrade()
    {
        var odds = GetLastData();
        // Scaled to percent like the odds. With 3, 12 and 35, a draw of 14 is not under 3 but is
        // under 15, so it gives NUG_SR; 60 is past 50 and gives NUG_N.
        var drawn = ZVMRandom.Range(0, FullRatio) * 0.01f;
        return drawn < odds.ratio_SSR ? ZVM_UNIT_GRADE.NUG_SSR
            : drawn < odds.ratio_SSR + odds.ratio_SR ? ZVM_UNIT_GRADE.NUG_SR
            : drawn < odds.ratio_SSR + odds.ratio_SR + odds.ratio_R ? ZVM_UNIT_GRADE.NUG_R
            : ZVM_UNIT_GRADE.NUG_N;
    }

    /// <summary>
    /// Enumerable.Repeat throws on a negative count, so a count below 0 adds nothing instead.
    /// </summary>
    void Add(ZVM_UNIT_GRADE grade, int count) => m_listGrade.AddRange(Enumerable.Repeat(grade, Math.Max(0, count)));
}
