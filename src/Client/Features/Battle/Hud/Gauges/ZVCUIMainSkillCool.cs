namespace Veltrane.Client;

/// <summary>How near the skill and the ultimate of a boss, or of a card's unit, are. A skill that is still locked has no bar.</summary>
public sealed class ZVCUIMainSkillCool : Component
{
    public ZVCUIComSkillGauge m_Bars = null!;

    public static bool HaveUnlockedSkill(ZVMUnitTemplet? cZVMUnitTemplet, ZVMUnitData? cZVMUnitData) =>
        IsFirstUnlocked(cZVMUnitTemplet?.m_listSkillStateData, cZVMUnitTemplet, cZVMUnitData);

    public static bool HaveUnlockedHyper(ZVMUnitTemplet? cZVMUnitTemplet, ZVMUnitData? cZVMUnitData) =>
        IsFirstUnlocked(cZVMUnitTemplet?.m_listHyperSkillStateData, cZVMUnitTemplet, cZVMUnitData);

    public void Init() => SetUnitTemplet(null, null);

    public void SetUnitTemplet(ZVMUnitTemplet? cZVMUnitTemplet, ZVMUnitData? cZVMUnitData)
    {
        m_Bars.SetActiveSkillGauge(HaveUnlockedSkill(cZVMUnitTemplet, cZVMUnitData));
        m_Bars.SetActiveHyperGauge(HaveUnlockedHyper(cZVMUnitTemplet, cZVMUnitData));
        m_Bars.SetSkillType(cZVMUnitTemplet?.m_UnitTempletBase?.m_StopDefaultCoolTime == true);
        SetUnitData(1, 1);
    }

    /// <summary>Each from 1, just used, to 0, ready.</summary>
    public void SetUnitData(float fSkillCoolRate, float fHyperSkillCoolRate)
    {
        m_Bars.SetSkillCoolTime(1 - fSkillCoolRate);
        m_Bars.SetHyperCoolTime(1 - fHyperSkillCoolRate);
    }

    static bool IsFirstUnlocked(List<ZVMAttackStateData>? skills, ZVMUnitTemplet? templet, ZVMUnitData? unit) =>
        skills is [{ } first, ..]
        && templet?.GetUnitState(first.m_StateName) is { } state
        && unit?.IsUnitSkillUnlockedByType(state.m_ZVM_SKILL_TYPE) == true;
}
