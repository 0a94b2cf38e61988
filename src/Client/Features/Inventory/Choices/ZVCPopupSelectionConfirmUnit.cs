/*
 * Fills the confirmation sheet for one unit candidate. Show writes the slot, the move and attack
 * types, the base stats and the skill slots from the same templet, so nothing of an earlier
 * candidate is meant to remain when the sheet is used again.
 */
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Client;

public sealed class ZVCPopupSelectionConfirmUnit : CandidateSheet
{
    public ZVCUIUnitSelectListSlot m_slot = null!;
    public Image m_imgBattleType = null!;
    public Label m_lbBattleType = null!;
    public Image m_imgAttackType = null!;
    public Label m_lbAttackType = null!;
    public List<ZVCUISkillSlot> m_lstSkillSlot = [];

    protected override void Show(ZVMUnitTempletBase candidate)
    {
        m_slot.SetData(candidate, 1, bEnableLayoutElement: false, null);
        m_imgBattleType.Sprite = ZVCUtil.GetMoveTypeImg(candidate.m_bAirUnit);
        m_lbBattleType.Text = ZVCUtilString.GetMoveTypeText(candidate.m_bAirUnit);
        m_imgAttackType.Sprite = ZVCResourceUtility.GetOrLoadUnitAttackTypeIcon(candidate.ShownTargetType);
        m_lbAttackType.Text = ZVCUtilString.GetAtkTypeText(candidate.ShownTargetType);
        ShowBaseStats(candidate, NST_HP, NST_ATK, NST_DEF, NST_CRITICAL, NST_HIT, NST_EVADE);
        // The loop below stops at the unit's skill count, so without this the slots of a former
        // unit with more skills would stay visible.
        m_lstSkillSlot.ForEach(static slot => slot.Object.Hide());
        // Take also stops at the end of the slot list: with five skills and four slots, the fifth
        // skill is left out.
        foreach (var (i, slot) in m_lstSkillSlot.Take(candidate.GetSkillCount()).Index())
        {
            if (ZVMUnitSkillManager.GetUnitSkillTemplet(candidate.GetSkillStrID(i), 1) is { } skill)
            {
                slot.SetData(skill, skill.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_HYPER);
                slot.LockSkill(ZVMUnitSkillManager.IsLockedSkill(skill.m_ID, 0));
                ExplainOnPress(slot, press => ZVCUITooltip.Instance?.Open(skill, press.Position, candidate.m_StarGradeMax, 0));
            }
        }
    }
}
