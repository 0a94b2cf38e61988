namespace Veltrane.Client;

/// <summary>A skill on an operator's card, with what the card would do to another operator's as training material.</summary>
public sealed class OperatorSkillBadge : Component
{
    public ZVCUIOperatorSkill m_SkillInfo = null!;
    public SceneObject? m_MAX;
    public SceneObject? m_ENHANCE;
    public SceneObject? m_IMPLANT;

    /// <summary>Without a skill the badge is hidden.</summary>
    public void SetData(ZVMOperatorSkill? skill, bool enhances = false, bool implants = false)
    {
        Object.SetActive(skill is { id: > 0 });
        if (skill is { id: > 0 })
        {
            m_SkillInfo.SetData(skill.id, skill.level);
            m_MAX?.SetActive(ZVCOperatorUtil.IsMaximumSkillLevel(skill.id, skill.level));
            m_ENHANCE?.SetActive(enhances);
            m_IMPLANT?.SetActive(implants);
        }
    }
}
