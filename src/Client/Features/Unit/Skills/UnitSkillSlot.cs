namespace Veltrane.Client;

/// <summary>A skill's icon with its kind and, where there is room, its name and what it does.</summary>
public sealed class UnitSkillSlot : Component
{
    public ZVCUISkillSlot m_slot = null!;
    public Label m_lbType = null!;
    public Label? m_lbName;
    public Label? m_lbEffect;

    /// <summary>How much of its training the skill has behind it.</summary>
    public Image? m_imgLevel;

    /// <summary>Shines on an ultimate that can be used.</summary>
    public SceneObject? m_objHyperSkillGlowEffect;

    /// <summary>Plays when the skill has gained a level.</summary>
    public SceneObject? m_objEffect;

    /// <summary>The first slot is the leader skill's, and stays hidden without one. Skills beyond the slots are not shown.</summary>
    public static void Fill(List<UnitSkillSlot> slots, ZVMUnitData? unit)
    {
        var skills = Arrange(ZVMUnitSkillManager.GetUnitAllSkillTemplets(unit));
        foreach (var (place, slot) in slots.Index())
        {
            slot.SetData(skills.ElementAtOrDefault(place), unit?.m_LimitBreakLevel ?? 0);
        }
    }

    /// <summary>The leader skill or none, then the others in their order.</summary>
    public static List<ZVMUnitSkillTemplet?> Arrange(List<ZVMUnitSkillTemplet> skills) =>
        [skills.Find(IsLeader), .. skills.Where(static skill => !IsLeader(skill))];

    public void ShowEffect(bool bValue)
    {
        m_objEffect?.Hide();
        m_objEffect?.SetActive(bValue);
    }

    protected override void OnDeactivated() => ShowEffect(false);

    static bool IsLeader(ZVMUnitSkillTemplet skill) => skill.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_LEADER;

    void SetData(ZVMUnitSkillTemplet? skill, int limitBreakLevel)
    {
        Object.SetActive(skill is not null);
        m_slot.SetData(skill, skill?.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_HYPER);
        if (skill is not null)
        {
            var isLocked = ZVMUnitSkillManager.IsLockedSkill(skill.m_ID, limitBreakLevel);
            m_slot.LockSkill(isLocked);
            m_objHyperSkillGlowEffect?.SetActive(!isLocked && skill.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_HYPER);
            m_imgLevel?.FillAmount = (float)skill.m_Level / ZVMUnitSkillManager.GetMaxSkillLevel(skill.m_ID);
            m_lbType.Text = ZVCUtilString.GetSkillTypeName(skill.m_ZVM_SKILL_TYPE);
            m_lbName?.Text = skill.GetSkillName();
            // Later levels only tell what they add.
            m_lbEffect?.Text = (ZVMUnitSkillManager.GetSkillTemplet(skill.m_ID, 1) ?? skill).GetSkillDesc();
        }
    }
}
