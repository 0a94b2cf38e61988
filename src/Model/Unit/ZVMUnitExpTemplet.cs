namespace Veltrane.Model;

/// <summary>What one level of a unit needs. Experience is counted within the level.</summary>
public sealed partial class ZVMUnitExpTemplet
{
    public const int MaxLevel = 110;

    public int m_iLevel;

    /// <summary>To the next level; 0 on the last. Follows from the totals when the table is joined.</summary>
    public int m_iExpRequired;

    /// <summary>From level 1 up to this level.</summary>
    public int m_iExpCumulated;

    public int Key => m_iLevel;

    public static ZVMUnitExpTemplet LoadFromLUA(ZVMLua lua) =>
        new() { m_iLevel = lua.GetInt32("m_iLevel"), m_iExpCumulated = lua.GetInt32("m_iExpCumulated") };

    /// <summary>Null for monsters, operators and unknown units, which gain no levels.</summary>
    public static ZVMUnitExpTemplet? FindByUnitId(int unitId, int unitLevel) => ZVMUnitTempletBase.Find(unitId)?.ExpTable?.Get(unitLevel);
}
