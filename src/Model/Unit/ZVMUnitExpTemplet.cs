namespace Veltrane.Model;

/// <summary>What one level of a unit needs.</summary>
public sealed partial class ZVMUnitExpTemplet
{
    public int m_iLevel;

    /// <summary>To the next level; 0 on the last.</summary>
    public int m_iExpRequired;

    public static ZVMUnitExpTemplet? FindByUnitId(int unitId, int unitLevel) => ZVMUnitTempletBase.Find(unitId)?.ExpTable?.Get(unitLevel);
}
