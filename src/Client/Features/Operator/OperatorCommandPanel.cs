namespace Veltrane.Client;

/// <summary>An operator's main skill, with the deployments that set it off and how soon it can come again.</summary>
public sealed class OperatorCommandPanel : Component
{
    public ZVCUIOperatorSkill m_MainSkill = null!;
    public ZVCUIOperatorTacticalSkillCombo m_Combo = null!;
    public Label m_lbTrigger = null!;
    public Label m_lbCoolTime = null!;

    public void SetData(int operatorID, int level)
    {
        var skill = ZVCOperatorUtil.GetMainSkill(operatorID);
        m_MainSkill.SetData(skill, level);
        m_Combo.SetData(operatorID);
        if (skill is not null && ZVMTacticalCommandManager.GetTacticalCommandTempletByStrID(skill.m_OperSkillTarget) is { } command)
        {
            m_lbTrigger.Text = ZVCStringTable.GetString(command.m_listComboType.Count > 0 ? "SI_OPERATOR_TRIGGER" : "SI_OPERATOR_BY_HAND");
            m_lbCoolTime.Text = ZVCStringTable.GetString("SI_DP_REMAIN_TIME_STRING_SECONDS", (int)command.m_fCoolTime);
        }
    }
}
