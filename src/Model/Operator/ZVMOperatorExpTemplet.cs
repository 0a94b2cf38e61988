/*
 * Gathers the experience rows of each operator grade into one templet, keyed by the number of the
 * grade. LoadFromLua groups the rows and fills the container, after which Find gives the grade and
 * GetLevel the row. Each constructor also raises the static MaxLevel, which the grades share.
 */
namespace Veltrane.Model;

/// <summary>The levels of all operators of a grade.</summary>
public sealed partial class ZVMOperatorExpTemplet : IZVMTemplet
{
    readonly List<ZVMOperatorExpData> datas;

    public ZVMOperatorExpTemplet(ZVM_UNIT_GRADE grade, List<ZVMOperatorExpData> datas)
    {
        m_ZVM_UNIT_GRADE = grade;
        this.datas = datas;
        if (datas.Count == 0)
        {
            Log.ErrorAndExit($"Invalid data list. UnitGrade:{grade}");
        }
        else
        {
            // Max throws on an empty list, hence the else. Grades that end at 100 and 120 leave
            // 120, in whichever order they load.
            MaxLevel = Math.Max(MaxLevel, datas.Max(static row => row.m_iLevel));
        }
    }

    /// <summary>The highest level of any grade.</summary>
    public static int MaxLevel { get; set; }

    public ZVM_UNIT_GRADE m_ZVM_UNIT_GRADE { get; }

    public int Key => (int)m_ZVM_UNIT_GRADE;

    /// <summary>In the order of the table.</summary>
    public IReadOnlyList<ZVMOperatorExpData> values => datas;

    public static ZVMOperatorExpTemplet? Find(ZVM_UNIT_GRADE grade) => ZVMTempletContainer<ZVMOperatorExpTemplet>.Find((int)grade);

    public static void LoadFromLua()
    {
        // Constructors only ever raise this, so without the reset a reload with lower levels would
        // keep the old maximum.
        MaxLevel = 0;
        var grades = ZVMTempletLoader<ZVMOperatorExpData>.LoadGroup(
            "AB_SCRIPT_UNIT_DATA",
            "LUA_OPERATOR_EXP_TEMPLET",
            "m_OperatorExpTable",
            ZVMOperatorExpData.LoadFromLua
        );
        ZVMTempletContainer<ZVMOperatorExpTemplet>.Load(
            (grades ?? []).Select(static grade => new ZVMOperatorExpTemplet((ZVM_UNIT_GRADE)grade.Key, grade.Value)),
            strKeySelector: null
        );
    }

    /// <summary>
    /// Matches by level number, not by position; null if the grade has no such row.
    /// </summary>
    public ZVMOperatorExpData? GetLevel(int level) => datas.Find(row => row.m_iLevel == level);
}
