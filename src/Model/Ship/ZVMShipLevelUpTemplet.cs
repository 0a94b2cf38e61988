namespace Veltrane.Model;

/// <summary>The levels of ships of one grade and number of stars.</summary>
public sealed partial class ZVMShipLevelUpTemplet
{
    static readonly Dictionary<ZVM_UNIT_GRADE, List<ZVMShipLevelUpTemplet>> m_dicShipLevelUpTemplet = [];

    public int m_ShipStarGrade;
    public int m_ShipLimitBreakGrade;
    public ZVM_UNIT_GRADE m_ShipRareGrade;
    public int m_ShipMaxLevel;

    public static ZVMShipLevelUpTemplet? Find(int starGrade, ZVM_UNIT_GRADE grade, int limitBreakGrade) => m_dicShipLevelUpTemplet
        .GetValueOrDefault(grade)?.Find(row => row.m_ShipStarGrade == starGrade && row.m_ShipLimitBreakGrade == limitBreakGrade);

    public static int GetMaxLevel(int starGrade, ZVM_UNIT_GRADE grade, int limitBreakGrade) =>
        Find(starGrade, grade, limitBreakGrade)?.m_ShipMaxLevel ?? 0;
}
