namespace Veltrane.Model;

/// <summary>An attack, skill or hyper skill.</summary>
[TableRecord]
public sealed partial class ZVMAttackStateData : ZVMStateChoice
{
    public ZVM_ATTACK_STATE_DATA_TYPE m_ZVM_ATTACK_STATE_DATA_TYPE;

    /// <summary>Share of its cooldown that a skill starts the battle with.</summary>
    public float m_fStartCool;

    /// <summary>The same for hyper skills in battles between players.</summary>
    public float m_fStartCoolPVP = 1;

    /// <summary>Needs no target, so that range and kind of target do not count.</summary>
    public bool m_bNoTarget;

    public bool m_bTargetLandOnly;
    public bool m_bTargetAirOnly;
    public float m_fRangeMin;
    public float m_fRangeMax;

    /// <summary>Without a range of its own it has the unit's.</summary>
    public bool LoadFromLUA(ZVMLua cZVMLua, float fTargetNearRange)
    {
        LoadFields(cZVMLua);
        if (m_fRangeMax.IsNearlyZero())
        {
            m_fRangeMax = fTargetNearRange;
        }

        return true;
    }

    /// <summary>Whether the attack can be used without a target.</summary>
    public bool CanUseAttack(ZVM_ATTACK_STATE_DATA_TYPE eZVM_ATTACK_STATE_DATA_TYPE, float fHPRate, int phaseNow, float fRangeFactor) =>
        m_bNoTarget && CanUseAttack(eZVM_ATTACK_STATE_DATA_TYPE, fHPRate, bAirUnit: false, 0, phaseNow, fRangeFactor);

    public bool CanUseAttack(
        ZVM_ATTACK_STATE_DATA_TYPE eZVM_ATTACK_STATE_DATA_TYPE,
        float fHPRate,
        bool bAirUnit,
        float fDistToTarget,
        int phaseNow,
        float fRangeFactor
    ) =>
        eZVM_ATTACK_STATE_DATA_TYPE == m_ZVM_ATTACK_STATE_DATA_TYPE
        && (m_bNoTarget || Reaches(bAirUnit, fDistToTarget, fRangeFactor))
        && CanUseState(fHPRate, phaseNow);

    bool Reaches(bool airUnit, float distance, float rangeFactor) =>
        !(airUnit ? m_bTargetLandOnly : m_bTargetAirOnly)
        && (m_fRangeMin * rangeFactor <= 0 || distance >= m_fRangeMin * rangeFactor)
        && distance <= m_fRangeMax * rangeFactor;
}
