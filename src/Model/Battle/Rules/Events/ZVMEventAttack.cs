namespace Veltrane.Model;

/// <summary>Hits units with a damage templet while its window is open. A window of no length is one frame.</summary>
[TableRecord]
public sealed partial class ZVMEventAttack : ZVMWindowEvent
{
    /// <summary>Must hold for each unit that is hit.</summary>
    public ZVMEventCondition m_ConditionTarget = new();

    /// <summary>The area runs from here to the maximum along the attacker's facing; negative values reach behind it.</summary>
    public float m_fRangeMin = 100;
    public float m_fRangeMax = 100;

    /// <summary>Ships and bosses are hit whatever the two say.</summary>
    public bool m_bHitLand = true;
    public bool m_bHitAir = true;
    public bool m_bHitSummonOnly;
    public bool m_bHitAwakenUnit = true;
    public bool m_bHitNormalUnit = true;
    public bool m_bHitBossUnit = true;
    public bool m_bForceHit;
    public bool m_bTrueDamage;

    /// <summary>Cannot be evaded.</summary>
    public bool m_bCleanHit;

    public ZVM_DAMAGE_TARGET_TYPE m_ZVM_DAMAGE_TARGET_TYPE = ZVM_DAMAGE_TARGET_TYPE.NDTT_ENEMY;

    /// <summary>Styles and roles that alone can be hit, and those that cannot. Empty: no limit.</summary>
    public HashSet<ZVM_UNIT_STYLE_TYPE> m_listAllowStyle = [];
    public HashSet<ZVM_UNIT_STYLE_TYPE> m_listIgnoreStyle = [];
    public HashSet<ZVM_UNIT_ROLE_TYPE> m_listAllowRole = [];
    public HashSet<ZVM_UNIT_ROLE_TYPE> m_listIgnoreRole = [];

    /// <summary>Only units whose deploy cost is below the one or above the other; -1: any.</summary>
    public int m_TargetCostLess = -1;
    public int m_TargetCostOver = -1;

    /// <summary>The current target is tried first.</summary>
    public bool m_AttackTargetUnit = true;

    /// <summary>One hits one unit. More hits all in the area, with less damage beyond this number.</summary>
    public int m_AttackUnitCount = 1;

    /// <summary>Nobody is hit beyond that number.</summary>
    public bool m_AttackUnitCountOnly;

    /// <summary>Throws back along the attacker's facing instead of away from it.</summary>
    public bool m_bDamageSpeedDependRight;

    public string m_DamageTempletName = "";
    public bool m_bForceCritical;
    public bool m_bNoCritical;

    /// <summary>Whoever is hit takes the attacker as target for this long.</summary>
    public float m_fGetAgroTime;

    public string m_SoundName = "";
    public float m_fLocalVol = 1;
    public string m_EffectName = "";

    /// <summary>The state that the attacker takes when it hits.</summary>
    public string m_HitStateChange = "";

    public bool LoadFromLUA(ZVMLua cZVMLua)
    {
        LoadFields(cZVMLua);
        // Older tables name the allowed styles and roles so.
        cZVMLua.GetDataListEnum("m_listZVM_UNIT_STYLE_TYPE", m_listAllowStyle, bClearList: false);
        cZVMLua.GetDataListEnum("m_listZVM_UNIT_ROLE_TYPE", m_listAllowRole, bClearList: false);
        return true;
    }
}
