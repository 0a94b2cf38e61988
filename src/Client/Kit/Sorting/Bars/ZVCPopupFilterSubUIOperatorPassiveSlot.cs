/*
 * Shows one operator skill, or a prompt when given none: null leaves the icon without a sprite and
 * picks the fallback text. The skill is kept in Skill, so the popup can redraw the slot with only
 * its selection changed.
 */
namespace Veltrane.Client;

/// <summary>A sub skill to filter by, or the invitation to choose one.</summary>
public sealed class ZVCPopupFilterSubUIOperatorPassiveSlot : Component
{
    public ZVCUIComStateButton m_btn = null!;
    public Image m_imgIcon = null!;
    public Label m_lbName = null!;

    public ZVMOperatorSkillTemplet? Skill { get; private set; }

    public void SetData(ZVMOperatorSkillTemplet? skillTemplet, bool bSelected)
    {
        Skill = skillTemplet;
        m_btn.Select(bSelected, bForce: true, bImmediate: true);
        ZVCUtil.SetImageSprite(
            m_imgIcon,
            skillTemplet is null ? null : ZVCUtil.GetSkillIconSprite(skillTemplet),
            bDisableIfSpriteNull: true
        );
        m_lbName.Text = ZVCStringTable.GetString(skillTemplet?.m_OperSkillNameStrID ?? "SI_PF_SORT_OPR_PASSIVE_SKILL_OPTION");
    }
}
