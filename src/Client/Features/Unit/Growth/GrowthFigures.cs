namespace Veltrane.Client;

/// <summary>The figures by which a player judges a unit, as they are and as a step of growth would make them.</summary>
public sealed class GrowthFigures : Component
{
    public GrowthRow m_rowHP = null!;
    public GrowthRow m_rowAttack = null!;
    public GrowthRow m_rowDefense = null!;
    public GrowthRow m_rowPower = null!;

    public static int PowerOf(ZVMUnitData unit) => unit.CalculateOperationPower(ZVCScenManager.CurrentUserData()?.m_InventoryData);

    /// <param name="grow">Is given a copy.</param>
    public void SetData(ZVMUnitData unit, Action<ZVMUnitData> grow)
    {
        var grown = unit.DeepCopy();
        grow(grown);
        var (before, after) = (UnitStats.Of(unit), UnitStats.Of(grown));
        m_rowHP.SetData(Total(before, ZVM_STAT_TYPE.NST_HP), Total(after, ZVM_STAT_TYPE.NST_HP));
        m_rowAttack.SetData(Total(before, ZVM_STAT_TYPE.NST_ATK), Total(after, ZVM_STAT_TYPE.NST_ATK));
        m_rowDefense.SetData(Total(before, ZVM_STAT_TYPE.NST_DEF), Total(after, ZVM_STAT_TYPE.NST_DEF));
        m_rowPower.SetData(PowerOf(unit), PowerOf(grown));
    }

    static int Total(ZVMStatData? stats, ZVM_STAT_TYPE type) =>
        stats is null ? 0 : (int)stats.GetStatBase(type) + (int)stats.GetBaseBonusStat(type);
}
