namespace Veltrane.Client;

public sealed class ZVCUITooltipSkillUnit : TooltipBody<ZVCUITooltip.UnitSkillData>
{
    public ZVCUISkillSlot m_slot = null!;
    public Label m_type = null!;
    public Label m_name = null!;
    public SceneObject m_objCooltime = null!;
    public Label m_cooltime = null!;
    public SceneObject m_objAttackCount = null!;
    public Label m_attackCount = null!;
    public SceneObject m_objCondUnlock = null!;
    public List<SceneObject> m_listCondUnlock = [];

    public override void Init() => m_slot.Init(null);

    protected override void Show(ZVCUITooltip.UnitSkillData data)
    {
        var skill = data.UnitSkillTemplet;
        m_slot.SetData(skill, skill.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_HYPER);
        m_type.Text = ZVCUtilString.GetSkillTypeName(skill.m_ZVM_SKILL_TYPE);
        m_type.Color = ZVCUtil.GetSkillTypeColor(skill.m_ZVM_SKILL_TYPE);
        m_name.Text = skill.GetSkillName();
        m_objCooltime.SetActive(skill.m_fCooltimeSecond > 0);
        m_cooltime.Text = ZVCStringTable.GetString("SI_DP_TIME_SECOND_ONE_PARAM", skill.m_fCooltimeSecond);
        m_objAttackCount.SetActive(skill.m_AttackCount > 0);
        m_attackCount.Text = ZVCStringTable.GetString("SI_DP_SKILL_ATTACK_COUNT_ONE_PARAM", skill.m_AttackCount);
        m_objCondUnlock.SetActive(ZVMUnitSkillManager.IsLockedSkill(skill.m_ID, data.UnitLimitBreakLevel));
        ZVCUtil.SetSkillUnlockStarRank(m_listCondUnlock, skill, data.UnitStarGradeMax);
    }
}
