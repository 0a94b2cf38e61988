/*
 * Fills a panel with one skill at its current level, the gain of the next level and a line for
 * each level. SetData does it all in one pass from the unit and the skill templet, and keeps
 * neither, so it must be called again after a level-up or a limit break.
 */
namespace Veltrane.Client;

/// <summary>All about one skill of a unit: what it does, and what each of its levels brings.</summary>
public sealed class SkillDetail : Component
{
    public Label m_lbSkillName = null!;
    public Label m_lbSkillType = null!;
    public Label m_lbSkillCooldown = null!;
    public Label m_lbSkillAttackCount = null!;
    public SceneObject m_objSkillLockRoot = null!;
    public ZVCUIComStarRank m_SkillLockStars = null!;
    public SceneObject m_objNext = null!;
    public GrowthRow m_rowNext = null!;
    public Label m_lbNextEffect = null!;
    public ScrollView m_SkillDescScrollRect = null!;
    public Label m_lbSkillDescription = null!;
    public List<ZVCUIComSkillLevelDetail> m_lstSkillLevelDetail = [];

    public void SetData(ZVMUnitData? unit, ZVMUnitSkillTemplet? skill)
    {
        Object.SetActive(skill is not null);
        // A null skill has just hidden the panel. The unit's templet is needed below for the stars
        // and the kind of cooldown.
        if (skill is null || ZVMUnitManager.GetUnitTempletBase(unit) is not { } templet)
        {
            return;
        }

        var isLocked = ZVMUnitSkillManager.IsLockedSkill(skill.m_ID, unit!.m_LimitBreakLevel);
        (m_lbSkillName.Text, m_lbSkillName.Color) = (skill.GetSkillName(), isLocked ? Palette.Muted : Palette.Text);
        m_lbSkillType.Text = ZVCUtilString.GetSkillTypeName(skill.m_ZVM_SKILL_TYPE);
        m_lbSkillType.Color = ZVCUtil.GetSkillTypeColor(skill.m_ZVM_SKILL_TYPE);
        m_objSkillLockRoot.SetActive(isLocked);
        // Turns the limit break that unlocks the skill into stars. If the maximum count were 3,
        // the need 1 and the top grade 6, two would be missing and 4 of 6 stars would light up.
        var missingStars = ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT - ZVMUnitSkillManager.GetUnlockReqUpgradeFromSkillId(skill.m_ID);
        m_SkillLockStars.SetStarRank(templet.m_StarGradeMax - missingStars, templet.m_StarGradeMax, false);

        ShowCount(
            m_lbSkillCooldown,
            templet.m_StopDefaultCoolTime ? "SI_DP_COUNT_ONE_PARAM" : "SI_DP_COOLTIME_ONE_PARAM",
            skill.m_fCooltimeSecond
        );
        ShowCount(m_lbSkillAttackCount, "SI_DP_SKILL_ATTACK_COUNT_ONE_PARAM", skill.m_AttackCount);
        // The main text is level 1's, whatever level the skill has; the given templet serves only
        // if level 1 is not found.
        m_lbSkillDescription.Text = (ZVMUnitSkillManager.GetSkillTemplet(skill.m_ID, 1) ?? skill).GetSkillDesc();
        // Null at the last level, which hides the part about the next one.
        var next = ZVMUnitSkillManager.GetSkillTemplet(skill.m_ID, skill.m_Level + 1);
        m_objNext.SetActive(next is not null);
        m_rowNext.SetData(skill.m_Level, skill.m_Level + 1);
        m_lbNextEffect.Text = next?.GetSkillDesc() ?? "";
        // Back to the top, or a new skill's text would open where the last one was scrolled to.
        m_SkillDescScrollRect.NormalizedPosition = new(0, 1);
        foreach (var line in m_lstSkillLevelDetail)
        {
            line.Object.SetActive(line.m_iLevel <= ZVMUnitSkillManager.GetMaxSkillLevel(skill.m_ID));
            line.SetData(skill.m_ID, bTrained: skill.m_Level >= line.m_iLevel);
        }
    }

    static void ShowCount(Label label, string key, float count)
    {
        // A count of zero hides its label, so a skill without a cooldown shows none.
        label.Object.SetActive(count > 0);
        label.Text = ZVCStringTable.GetString(key, count);
    }
}
