namespace Veltrane.Model;

/// <summary>Heals allies. Buffs share some of them by name.</summary>
[TableRecord]
public sealed partial class ZVMEventHeal : ZVMOneTimeEvent, IZVMTemplet
{
    public string m_EventStrID = "";

    /// <summary>An amount, and without one a share of the target's full HP.</summary>
    public float m_fHeal;
    public float m_fHealRate;

    public bool m_bEnableSelfHeal = true;

    /// <summary>Along the unit's facing; both 0: anywhere.</summary>
    public float m_fRangeMin;
    public float m_fRangeMax;

    /// <summary>0: no limit, whatever the skill level adds.</summary>
    public int m_MaxCount;

    /// <summary>Share by which each skill level above the first raises the amount.</summary>
    public float m_fHealPowerPerSkillLevel;
    public int m_HealCountPerSkillLevel;

    public bool m_bIgnoreShip = true;

    /// <summary>Heals those nearest to the target instead of those nearest to the unit.</summary>
    public bool m_bSplashNearTarget;

    /// <summary>Without an allied target, the unit itself is healed first.</summary>
    public bool m_bSelfTargetingOnly;

    public HashSet<ZVM_UNIT_STYLE_TYPE> m_IgnoreStyleType = [];
    public HashSet<ZVM_UNIT_STYLE_TYPE> m_AllowStyleType = [];

    /// <summary>Always 0: the shared events are found by text id only.</summary>
    public int Key => 0;

    public static ZVMEventHeal LoadFromLUA(ZVMLua cZVMLua)
    {
        var heal = new ZVMEventHeal();
        heal.LoadFields(cZVMLua);
        heal.Validate();
        return heal;
    }

    public float CalcHealAmount(int skillLevel, float maxHP) =>
        (m_fHeal > 0 ? m_fHeal : m_fHealRate * maxHP) * (skillLevel <= 1 ? 1 : 1 + m_fHealPowerPerSkillLevel * (skillLevel - 1));

    public void Validate()
    {
        if (m_fHeal.IsNearlyZero() && m_fHealRate.IsNearlyZero())
        {
            Report($"수치가 올바르지 않음. heal:{m_fHeal} healRate:{m_fHealRate}");
        }

        if (m_bSelfTargetingOnly)
        {
            ValidateSelfTargeting();
        }
    }

    void ValidateSelfTargeting()
    {
        if (m_bSplashNearTarget)
        {
            Report("개인 이벤트힐은 m_bSplashNearTarget 설정 불가.");
        }

        if (m_IgnoreStyleType.Count > 0)
        {
            Report("개인 이벤트힐은 m_IgnoreStyleType 설정 불가.");
        }

        if (!m_bEnableSelfHeal)
        {
            Report("개인 이벤트힐은 m_bEnableSelfHeal 설정 필수.");
        }

        if (m_MaxCount > 1)
        {
            Report($"개인 이벤트힐은 m_MaxCount = 0 or 1 제한. maxCount:{m_MaxCount}");
        }

        if (m_HealCountPerSkillLevel != 0)
        {
            Report($"개인 이벤트힐은 m_HealCountPerSkillLevel = 0 설정 필수. m_HealCountPerSkillLevel:{m_HealCountPerSkillLevel}");
        }

        if (!m_fRangeMin.IsNearlyZero() || !m_fRangeMax.IsNearlyZero())
        {
            Report($"개인 이벤트힐은 범위 지정하지 마세요. range min:{m_fRangeMin} max:{m_fRangeMax}");
        }
    }

    void Report(string problem) => ZVMTempletError.Add($"[EventHeal:{m_EventStrID}] {problem}");
}
