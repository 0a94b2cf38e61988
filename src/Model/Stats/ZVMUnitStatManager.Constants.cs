namespace Veltrane.Model;

// Constants of the damage formula; the common constants overwrite them.
public static partial class ZVMUnitStatManager
{
    public static float m_fConstEvade = 1000;
    public static float m_fConstHit = 1000;
    public static float m_fConstCritical = 2000;
    public static float m_fConstDef = 1000;
    public static float m_fConstEvadeDamage = 0.75f;

    /// <summary>Units further apart than this strike at long range.</summary>
    public static float m_fLONG_RANGE = 800;

    public static float m_fPercentPerBanLevel = 0.2f;
    public static float m_fMaxPercentPerBanLevel = 0.8f;
    public static float m_fPercentPerUpLevel = 0.1f;
    public static float m_fMaxPercentPerUpLevel = 0.2f;
    public static float ROLE_TYPE_BONUS_FACTOR = 0.3f;
    public static float ROLE_TYPE_REDUCE_FACTOR = 0.3f;
    public static float m_fDEFENDER_PROTECT_RATE = 0.05f;
    public static float m_fDEFENDER_PROTECT_RATE_MAX = 0.5f;

    /// <summary>What a ban of an operator takes from its skills and tactical command in battle.</summary>
    public static byte m_OperatorSkillLevelPerBanLevel = 2;
    public static byte m_MinOperatorSkillLevelPerBanLevel = 1;
    public static float m_OperatorTacticalCommandPerBanLevel = 3;
    public static float m_MaxOperatorTacticalCommandPerBanLevel = 12;
}
