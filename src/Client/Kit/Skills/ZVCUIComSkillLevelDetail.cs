namespace Veltrane.Client;

/// <summary>What one level of a skill brings. Its layout makes it as high as its text.</summary>
public sealed class ZVCUIComSkillLevelDetail : Component
{
    public int m_iLevel;
    public Image m_imgLevel = null!;
    public Label m_lbLevel = null!;
    public Label m_lbSkillLevelDesc = null!;
    public Color m_colTextTrained = Color.White;
    public Color m_colTextUnTrained = new(0.4f, 0.4f, 0.4f);

    /// <param name="level">-1 keeps the line's own.</param>
    public void SetData(int skillID, bool bTrained, int level = -1)
    {
        m_iLevel = level == -1 ? m_iLevel : level;
        if (ZVMUnitSkillManager.GetSkillTemplet(skillID, m_iLevel) is not { } skill)
        {
            return;
        }

        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", skill.m_Level);
        m_lbSkillLevelDesc.Text = skill.GetSkillDesc();
        m_imgLevel.Color = m_lbSkillLevelDesc.Color = bTrained ? m_colTextTrained : m_colTextUnTrained;
    }
}
