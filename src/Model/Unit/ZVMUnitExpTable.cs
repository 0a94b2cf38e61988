/*
 * Stores one row per unit level and derives from the running totals what each level needs. Rows
 * come in one by one through LoadData, then Join computes the differences, and Validate reports
 * gaps and totals that don't rise. Bad data is added to the templet errors and loading goes on, so
 * a level may still be null when it is read.
 */
namespace Veltrane.Model;

/// <summary>The level rows that one kind of unit follows.</summary>
public sealed partial class ZVMUnitExpTable(ZVM_UNIT_GRADE unitGrade, int rearmGrade, bool isAwaken)
{
    /// <summary>
    /// Level n sits at index n - 1; null means that no row was accepted for it.
    /// </summary>
    readonly ZVMUnitExpTemplet?[] levels = new ZVMUnitExpTemplet?[ZVMUnitExpTemplet.MaxLevel];

    public ZVM_UNIT_GRADE UnitGrade => unitGrade;

    public int RearmGrade => rearmGrade;

    public bool IsAwaken => isAwaken;

    public string LogHeader => $"[ExpTable(unitGrade:{unitGrade} rearmGrade:{rearmGrade} isAwaken:{isAwaken})]";

    /// <summary>All levels in their order, empty ones included.</summary>
    public IReadOnlyList<ZVMUnitExpTemplet?> Levels => levels;

    /// <summary>Null, after an error line, outside of the levels that exist.</summary>
    public ZVMUnitExpTemplet? Get(int level)
    {
        if (level is >= 1 and <= ZVMUnitExpTemplet.MaxLevel)
        {
            return levels[level - 1];
        }

        ZVMTempletError.Add($"{LogHeader} 잘못된 유닛 레벨:{level}");
        return null;
    }

    public void LoadData(ZVMLua lua)
    {
        var row = ZVMUnitExpTemplet.LoadFromLUA(lua);
        if (row.m_iLevel is < 1 or > ZVMUnitExpTemplet.MaxLevel)
        {
            ZVMTempletError.Add($"{LogHeader} 잘못된 유닛 레벨:{row.m_iLevel} filename:{lua.Place}");
        }
        else if (levels[row.m_iLevel - 1] is not null)
        {
            // The row that came first stays, and the later one is only reported. Loading again
            // without Drop therefore reports each level as a duplicate and keeps the old values.
            ZVMTempletError.Add($"{LogHeader} 중복된 유닛 레벨:{row.m_iLevel} filename:{lua.Place}");
        }
        else
        {
            levels[row.m_iLevel - 1] = row;
        }
    }

    /// <summary>
    /// Totals of 0, 100 and 250 give 100 for level 1 and 150 for level 2. The last level has no
    /// successor and keeps 0, as does a level whose next row is missing.
    /// </summary>
    public void Join()
    {
        for (var i = 1; i < levels.Length; i++)
        {
            if (levels[i - 1] is { } row && levels[i] is { } next)
            {
                row.m_iExpRequired = next.m_iExpCumulated - row.m_iExpCumulated;
            }
        }
    }

    public void Validate()
    {
        for (var i = 0; i < levels.Length; i++)
        {
            if (levels[i] is null)
            {
                ZVMTempletError.Add($"{LogHeader} 레벨 데이터 없음. unitLevel:{i + 1}");
            }
        }

        // Neighbouring levels can only be compared if none is missing.
        if (levels.Contains(null))
        {
            return;
        }

        foreach (var (row, next) in levels.Zip(levels.Skip(1)))
        {
            // Equal totals fail too: they would make the required experience 0, which is the mark
            // of the last level.
            if (row!.m_iExpCumulated >= next!.m_iExpCumulated)
            {
                ZVMTempletError.Add(
                    $"{LogHeader} {row.m_iLevel} 레벨 경험치 총합 {row.m_iExpCumulated} >= {next.m_iLevel} 레벨 경험치 총합 {next.m_iExpCumulated}"
                );
            }
        }
    }

    /// <summary>
    /// Empties the rows but keeps the table object, so references to it stay valid and it can be
    /// filled again.
    /// </summary>
    public void Drop() => Array.Clear(levels);
}
