/*
 * Shows an operator skill's icon, level, name and kind, and a cooldown if the skill is tactical
 * and its command is found.
 */
namespace Veltrane.Client;

public sealed class ZVCUITooltipOperatorSkill : TooltipBody<ZVCUITooltip.OperatorSkillData>
{
    public Image SkillIcon = null!;
    public Label m_SkillLv = null!;
    public Label m_SkillName = null!;
    public Label m_SkillType = null!;
    public SceneObject m_SkillCool = null!;
    public Label m_SkillCoolTime = null!;

    protected override void Show(ZVCUITooltip.OperatorSkillData data)
    {
        var skill = data.skillTemplet;
        var isTactical = skill.m_OperSkillType == OperatorSkillType.m_Tactical;
        SkillIcon.Sprite = ZVCUtil.GetSkillIconSprite(skill);
        m_SkillLv.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", data.skillLevel);
        m_SkillName.Text = ZVCStringTable.GetString(skill.m_OperSkillNameStrID);
        m_SkillType.Text = ZVCStringTable.GetString(
            isTactical ? "SI_PF_OPERATOR_TOOLTIP_ACTIVE_SKILL_TITLE" : "SI_PF_OPERATOR_TOOLTIP_PASSIVE_SKILL_TITLE"
        );
        // The target is looked up as a command only for tactical skills; otherwise the command
        // stays null and the cooldown is hidden.
        var command = isTactical ? ZVMTacticalCommandManager.GetTacticalCommandTempletByStrID(skill.m_OperSkillTarget) : null;
        m_SkillCool.SetActive(command is not null);
        // Whole seconds only, so 12.7 becomes 12; without a command the text is made with 0 while
        // m_SkillCool is off.
        m_SkillCoolTime.Text = ZVCStringTable.GetString("SI_DP_REMAIN_TIME_STRING_SECONDS", (int)(command?.m_fCoolTime ?? 0));
    }
}
