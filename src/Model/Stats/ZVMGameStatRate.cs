namespace Veltrane.Model;

/// <summary>How much the stats of all units count in one kind of battle.</summary>
public sealed partial class ZVMGameStatRate
{
    /// <summary>For the summed factors of a main stat.</summary>
    public float m_MainStatFactorRate = 1;

    /// <summary>For the summed values of all but the main stats.</summary>
    public float m_SubStatValueRate = 1;

    /// <summary>For all that equipment gives.</summary>
    public float m_EquipStatRate = 1;

    // For the growth by level and the summed values of the main stats.
    public float m_HPRate = 1;
    public float m_ATKRate = 1;
    public float m_DEFRate = 1;
    public float m_CRITRate = 1;
    public float m_HITRate = 1;
    public float m_EvadeRate = 1;

    public float GetStatValueRate(ZVM_STAT_TYPE eStat) =>
        eStat switch
        {
            ZVM_STAT_TYPE.NST_HP => m_HPRate,
            ZVM_STAT_TYPE.NST_ATK => m_ATKRate,
            ZVM_STAT_TYPE.NST_DEF => m_DEFRate,
            ZVM_STAT_TYPE.NST_CRITICAL => m_CRITRate,
            ZVM_STAT_TYPE.NST_HIT => m_HITRate,
            ZVM_STAT_TYPE.NST_EVADE => m_EvadeRate,
            _ => m_SubStatValueRate,
        };

    public float GetStatFactorRate(ZVM_STAT_TYPE eStat) => ZVMUnitStatManager.IsMainStat(eStat) ? m_MainStatFactorRate : 1;

    public float GetEquipStatRate() => m_EquipStatRate;
}
