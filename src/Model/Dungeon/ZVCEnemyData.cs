namespace Veltrane.Model;

/// <summary>One kind of enemy that waits in a stage, at the highest level at which it comes.</summary>
public sealed class ZVCEnemyData
{
    public string m_UnitStrID = "";

    /// <summary>The name that it bears here; empty for its own.</summary>
    public string m_ChangeUnitName = "";

    public int m_SkinID;
    public ZVM_BOSS_TYPE m_ZVM_BOSS_TYPE;
    public int m_Level;

    public string Key => m_ChangeUnitName.Length == 0 ? m_UnitStrID : $"{m_UnitStrID}@{m_ChangeUnitName}";

    /// <summary>Bosses first, then the higher level.</summary>
    public sealed class CompNED : IComparer<ZVCEnemyData?>
    {
        public int Compare(ZVCEnemyData? x, ZVCEnemyData? y) =>
            (y?.m_ZVM_BOSS_TYPE, y?.m_Level).CompareTo((x?.m_ZVM_BOSS_TYPE, x?.m_Level));
    }
}
