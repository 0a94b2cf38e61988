namespace Veltrane.Client;

/// <summary>A skill of a rearmed form, as a row.</summary>
public sealed class ZVCUIPopupRearmamentConfirmSkillInfo : Component
{
    public Image m_SkillIcon = null!;
    public Label m_SkillType = null!;
    public Label m_SkillName = null!;
    public Label m_SkillLevel = null!;
    public Label m_SkillDesc = null!;

    /// <summary>The first row is the leader skill's.</summary>
    public static void Fill(List<ZVCUIPopupRearmamentConfirmSkillInfo> rows, ZVMUnitData unit)
    {
        var skills = UnitSkillSlot.Arrange(ZVMUnitSkillManager.GetUnitAllSkillTemplets(unit));
        foreach (var (place, row) in rows.Index())
        {
            row.SetData(skills.ElementAtOrDefault(place));
        }
    }

    public void SetData(ZVMUnitSkillTemplet? skillTemplet)
    {
        Object.SetActive(skillTemplet is not null);
        if (skillTemplet is { } skill)
        {
            m_SkillIcon.Sprite = ZVCUtil.GetSkillIconSprite(skill);
            m_SkillType.Text = ZVCUtilString.GetSkillTypeName(skill.m_ZVM_SKILL_TYPE);
            m_SkillType.Color = ZVCUtil.GetSkillTypeColor(skill.m_ZVM_SKILL_TYPE);
            m_SkillName.Text = skill.GetSkillName();
            m_SkillLevel.Text = ZVCStringTable.GetString(
                "SI_PF_REARM_RESULT_SKILL_AFTER_LV_TEXT",
                skill.m_Level,
                ZVMUnitSkillManager.GetMaxSkillLevel(skill.m_ID)
            );
            m_SkillDesc.Text = (ZVMUnitSkillManager.GetSkillTemplet(skill.m_ID, 1) ?? skill).GetSkillDesc();
        }
    }
}
