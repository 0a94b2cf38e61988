namespace Veltrane.Model;

/// <summary>One fighter, ship or environment object on the battle lane.</summary>
public partial class ZVMUnit
{
    public ZVMUnitData? m_UnitData;
    public ZVMUnitTemplet? m_UnitTemplet;
    public ZVMUnitSyncData? m_UnitSyncData;
    public ZVMUnitFrameData m_UnitFrameData = new();

    public bool HasStatus(ZVM_UNIT_STATUS_EFFECT status) =>
        status != ZVM_UNIT_STATUS_EFFECT.NUSE_NONE
        && !m_UnitFrameData.m_hsImmuneStatus.Contains(status)
        && m_UnitFrameData.m_hsStatus.Contains(status);

    public bool IsAirUnit() => m_UnitTemplet?.m_UnitTempletBase?.m_bAirUnit ?? false;

    /// <summary>Share of the full HP that is left.</summary>
    public float GetHPRate()
    {
        var full = m_UnitFrameData.m_StatData.GetStatFinal(ZVM_STAT_TYPE.NST_HP);
        return full.IsNearlyZero() ? 0 : (m_UnitSyncData?.GetHP() ?? 0) / full;
    }

    public bool HasBarrierBuff() => m_UnitFrameData.m_BarrierBuffData is { m_fBarrierHP: > 0 };

    /// <summary>How many hits of that attacker the unit has taken.</summary>
    public int GetDamageResistCount(short gameUnitUID) => m_listDamageResistUnit.GetValueOrDefault(gameUnitUID);

    public void AddDamageResistCount(short gameUnitUID) => m_listDamageResistUnit[gameUnitUID] = GetDamageResistCount(gameUnitUID) + 1;

    readonly Dictionary<short, int> m_listDamageResistUnit = [];
}
