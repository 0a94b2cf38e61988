/*
 * Keeps the level-up rows of ships grouped by grade and answers questions about maximum level and
 * price. LoadFromLua fills the static dictionary, which each lookup reads through OfGrade, so it
 * must run first. Find wants an exact match of stars, grade and limit break, while the search by
 * level picks a row by its maximum level and falls back to the grade's last row, then to an empty
 * templet.
 */
namespace Veltrane.Model;

/// <summary>What levels cost a ship of one grade, number of stars and limit break, and where they end.</summary>
public sealed partial class ZVMShipLevelUpTemplet : IZVMTemplet
{
    /// <summary>
    /// Rows keep their file order within a grade, and the search by level depends on it, taking the
    /// first row whose maximum is above the level. With maxima of 20 and 40 in that order, level 19
    /// uses the first row and level 20 the second.
    /// </summary>
    static Dictionary<ZVM_UNIT_GRADE, List<ZVMShipLevelUpTemplet>> m_dicShipLevelUpTemplet = [];

    public int m_ShipStarGrade;
    public int m_ShipLimitBreakGrade;
    public ZVM_UNIT_GRADE m_ShipRareGrade;
    public int m_ShipMaxLevel;

    /// <summary>For each level.</summary>
    public int m_Credit;

    /// <summary>For each level.</summary>
    public int m_Zeroduze;

    /// <summary>For each level.</summary>
    public List<LevelupMaterial> m_LevelupMaterialList = new(ZVMShipManager.LEVELUP_MATERIAL_MAX_COUNT);

    /// <summary>Several rows share it: they are found by grade.</summary>
    public int Key => m_ShipStarGrade;

    public ZVM_UNIT_GRADE ShipUnitGrade => m_ShipRareGrade;

    public int ShipUpgradeCredit => m_Credit;

    public int ShipUpgradeZeroduze => m_Zeroduze;

    public static bool LoadFromLua(string fileName, string tableName)
    {
        // The whole dictionary is replaced, so a second load leaves no rows of the first behind.
        m_dicShipLevelUpTemplet = ZVMTempletLoader
            .LoadCommonPath("AB_SCRIPT", fileName, tableName, LoadFromLUA)
            .GroupBy(row => row.m_ShipRareGrade)
            .ToDictionary(grade => grade.Key, grade => grade.ToList());
        return true;
    }

    public static ZVMShipLevelUpTemplet? LoadFromLUA(ZVMLua lua)
    {
        // A row without a limit break column counts as limit break 0; the five columns read below
        // are required.
        var templet = new ZVMShipLevelUpTemplet { m_ShipLimitBreakGrade = lua.GetInt32("m_ShipLimitBreakGrade", 0) };
        var complete =
            lua.GetData("m_ShipStarGrade", ref templet.m_ShipStarGrade)
            & lua.GetData("m_ShipRareGrade", out templet.m_ShipRareGrade)
            & lua.GetData("m_ShipMaxLevel", ref templet.m_ShipMaxLevel)
            & lua.GetData("m_Credit", ref templet.m_Credit)
            & lua.GetData("m_Zeroduze", ref templet.m_Zeroduze);
        for (var i = 1; i <= ZVMShipManager.LEVELUP_MATERIAL_MAX_COUNT; i++)
        {
            var material = new LevelupMaterial(
                lua.GetInt32($"m_LevelupMaterialItemID{i}", 0),
                lua.GetInt32($"m_LevelupMaterialCount{i}", 0)
            );
            // Unused material columns come out as 0 and are skipped without a message, so a row
            // may have no materials and cost only credit.
            if (material is { m_LevelupMaterialItemID: not 0, m_LevelupMaterialCount: > 0 })
            {
                templet.m_LevelupMaterialList.Add(material);
            }
        }

        return complete ? templet : null;
    }

    public static ZVMShipLevelUpTemplet? Find(int starGrade, ZVM_UNIT_GRADE grade, int limitBreakGrade) =>
        OfGrade(grade).Find(row => row.m_ShipStarGrade == starGrade && row.m_ShipLimitBreakGrade == limitBreakGrade);

    /// <summary>
    /// Yields 0 when no row matches, so a caller cannot tell a missing row from a maximum of 0.
    /// </summary>
    public static int GetMaxLevel(int starGrade, ZVM_UNIT_GRADE grade, int limitBreakGrade) =>
        Find(starGrade, grade, limitBreakGrade)?.m_ShipMaxLevel ?? 0;

    public static int GetLevelUpCredit(int starGrade, ZVM_UNIT_GRADE grade, int limitBreakGrade) =>
        Find(starGrade, grade, limitBreakGrade)?.m_Credit ?? 0;

    /// <summary>The price of the step up from a level. Beyond all rows it is that of the grade's last.</summary>
    public static ZVMShipLevelUpTemplet GetShipLevelupTempletByLevel(int targetLevel, ZVM_UNIT_GRADE grade, int limitBreakGrade) =>
        OfGrade(grade).Find(row => row.m_ShipMaxLevel > targetLevel && row.m_ShipLimitBreakGrade == limitBreakGrade)
        ?? OfGrade(grade).LastOrDefault()
        ?? new();

    /// <summary>
    /// An unknown grade gives a new empty list that is not stored, so callers can search it without
    /// a null check.
    /// </summary>
    static List<ZVMShipLevelUpTemplet> OfGrade(ZVM_UNIT_GRADE grade) => m_dicShipLevelUpTemplet.GetValueOrDefault(grade) ?? [];

    public readonly record struct LevelupMaterial(int m_LevelupMaterialItemID, int m_LevelupMaterialCount);

    /// <summary>
    /// After this, and until the next load, Find returns null, the maximum and credit are 0, and
    /// the search by level returns an empty templet.
    /// </summary>
    [DropsTables]
    static void Drop() => m_dicShipLevelUpTemplet.Clear();
}
