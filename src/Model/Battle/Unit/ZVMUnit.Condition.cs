namespace Veltrane.Model;

// What the damage formula asks about a unit's condition.
public partial class ZVMUnit
{
    /// <summary>Hits taken from each attacker.</summary>
    readonly Dictionary<short, int> m_listDamageResistUnit = [];

    /// <summary>Immunity wins; what the state fixes decides before the unit's file, and that before buffs.</summary>
    public virtual bool HasStatus(ZVM_UNIT_STATUS_EFFECT status) =>
        status != ZVM_UNIT_STATUS_EFFECT.NUSE_NONE
        && (
            Decide(status, m_UnitStateNow?.m_listFixedStatusImmune, m_UnitStateNow?.m_listFixedStatusEffect)
            ?? Decide(status, m_UnitTemplet?.m_listFixedStatusImmune, m_UnitTemplet?.m_listFixedStatusEffect)
            ?? Decide(status, m_UnitFrameData.m_hsImmuneStatus, m_UnitFrameData.m_hsStatus)
            ?? false
        );

    /// <summary>Some contents versions let a land unit fly in some of its states, and the other way round.</summary>
    public virtual bool IsAirUnit() =>
        m_UnitTemplet?.m_UnitTempletBase is { } unit
        && unit.m_bAirUnit
            != (
                m_UnitStateNow?.m_bChangeIsAirUnit == true && ZVMContentsVersionManager.HasDFChangeTagType(DataFormatChangeTagType.AIR_UNIT)
            );

    /// <summary>Share of the full HP that is left.</summary>
    public virtual float GetHPRate()
    {
        var full = m_UnitFrameData.m_StatData.GetStatFinal(ZVM_STAT_TYPE.NST_HP);
        return full.IsNearlyZero() ? 0 : m_UnitSyncData.GetHP() / full;
    }

    public bool HasBarrierBuff() => m_UnitFrameData.m_BarrierBuffData is { m_fBarrierHP: > 0 };

    public int GetDamageResistCount(short gameUnitUID) => m_listDamageResistUnit.GetValueOrDefault(gameUnitUID);

    public void AddDamageResistCount(short gameUnitUID) => m_listDamageResistUnit[gameUnitUID] = GetDamageResistCount(gameUnitUID) + 1;

    static bool? Decide(ZVM_UNIT_STATUS_EFFECT status, StatusSet? immune, StatusSet? held) =>
        immune?.Contains(status) == true ? false
        : held?.Contains(status) == true ? true
        : null;
}
