namespace Veltrane.Model;

public sealed partial class ZVMBuffTemplet
{
    public const int StatCount = 3;

    public bool IsBarrierBuff => m_fBarrierHP > 0;

    /// <summary>Its coming and going can change its holder's stats. Some follow from statuses.</summary>
    public bool ChangesStats =>
        m_StatType1 != ZVM_STAT_TYPE.NST_END
        || m_StatType2 != ZVM_STAT_TYPE.NST_END
        || m_StatType3 != ZVM_STAT_TYPE.NST_END
        || m_UnitLevel != 0
        || m_ApplyStatus.Count + m_ImmuneStatus.Count > 0;

    public static ZVMBuffTemplet? Find(string key) => ZVMBuffManager.GetBuffTempletByStrID(key);

    /// <summary>Entry 0 to 2. One without a stat has the type <see cref="ZVM_STAT_TYPE.NST_END"/>.</summary>
    public BuffStat GetStat(int index) =>
        index switch
        {
            0 => new(m_StatType1, m_StatValue1, m_StatFactor1, m_StatAddPerLevel1),
            1 => new(m_StatType2, m_StatValue2, m_StatFactor2, m_StatAddPerLevel2),
            _ => new(m_StatType3, m_StatValue3, m_StatFactor3, m_StatAddPerLevel3),
        };

    public float GetLifeTimeMax(int timeLevel) =>
        timeLevel >= 1 && m_fLifeTime > 0 ? m_fLifeTime + m_fLifeTimePerLevel * (timeLevel - 1) : m_fLifeTime;

    /// <summary>-1 for a buff without a barrier.</summary>
    public float GetBarrierHPMax(float fHPMax, float fReinforceBarrier, int buffLevel)
    {
        if (m_fBarrierHP < 0)
        {
            return -1;
        }

        var barrier = m_fBarrierHP + m_fBarrierHPPerLevel * (buffLevel - 1);
        return barrier * (m_bBarrierHPRate ? fHPMax : 1) * (1 + fReinforceBarrier);
    }

    public bool HasStatus(ZVM_UNIT_STATUS_EFFECT status) => m_ApplyStatus.Contains(status);

    public bool HasImmuneStatus(ZVM_UNIT_STATUS_EFFECT status) => m_ImmuneStatus.Contains(status);

    /// <summary>It stays where it was given instead of moving with its holder.</summary>
    public bool IsFixedPosBuff() => m_bShipSkillPos || m_fOffsetX != 0;
}
