namespace Veltrane.Client;

/// <summary>One skill of an operator; pressing it explains it.</summary>
public sealed class ZVCUIOperatorSkill : Component
{
    int m_skillID;
    int m_skillLevel;

    public Image? m_SkillIcon;
    public Label? m_lbSkillName;
    public Label? m_lbSkillDesc;
    public Label? m_lbSkillLevel;
    public ZVCUIComStateButton? m_csbtnButton;

    public void SetData(int skillID, int skillLevel, bool Banned = false) =>
        SetData(ZVCOperatorUtil.GetSkillTemplet(skillID), skillLevel, Banned);

    public void SetData(ZVMOperatorSkill? skill) => SetData(skill?.id ?? 0, skill?.level ?? 0);

    public void SetData(ZVMOperatorSkillTemplet? skillTemplet, int skillLevel, bool Banned = false)
    {
        (m_skillID, m_skillLevel) = (skillTemplet?.m_OperSkillID ?? 0, skillLevel);
        if (skillTemplet is null)
        {
            return;
        }

        m_SkillIcon?.Sprite = ZVCUtil.GetSkillIconSprite(skillTemplet);
        m_lbSkillLevel?.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", skillLevel);
        m_lbSkillLevel?.Color = Banned ? ZVCOperatorUtil.BAN_COLOR_RED : Color.White;
        m_lbSkillName?.Text = ZVCStringTable.GetString(skillTemplet.m_OperSkillNameStrID);
        m_lbSkillDesc?.Text = ZVCOperatorUtil.MakeOperatorSkillDesc(skillTemplet, skillLevel);
    }

    /// <summary>The main skill of a kind of operator; at its highest level where <paramref name="level"/> is negative.</summary>
    public void SetDataForCollection(int OperatorID, int level = -1)
    {
        var skill = ZVCOperatorUtil.IsOperatorUnit(OperatorID) ? ZVCOperatorUtil.GetMainSkill(OperatorID) : null;
        SetData(skill, level < 0 ? skill?.m_MaxSkillLevel ?? 1 : level);
    }

    protected override void OnCreated() =>
        m_csbtnButton?.PointerDown.Add(eventData => ZVCUITooltip.Instance?.Open(m_skillID, m_skillLevel, eventData.Position));
}
