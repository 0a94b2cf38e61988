namespace Veltrane.Client;

public sealed class ZVCUITooltipSkillLevel : TooltipBody<ZVCUITooltip.SkillLevelData>
{
    public List<ZVCUIComSkillLevelDetail> m_skillLevelDetail = [];

    protected override void Show(ZVCUITooltip.SkillLevelData data)
    {
        var skill = data.SkillTemplet;
        foreach (var line in m_skillLevelDetail)
        {
            line.Object.SetActive(ZVMUnitSkillManager.GetSkillTemplet(skill.m_ID, line.m_iLevel) is not null);
            line.SetData(skill.m_ID, bTrained: skill.m_Level >= line.m_iLevel);
        }
    }
}
