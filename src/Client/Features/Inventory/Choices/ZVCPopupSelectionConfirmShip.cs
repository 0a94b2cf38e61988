using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Client;

/// <summary>Shows the skills of the ship's last upgrade.</summary>
public sealed class ZVCPopupSelectionConfirmShip : CandidateSheet
{
    public ZVCUIShipSelectListSlot m_slot = null!;
    public List<ZVCUISkillSlot> m_lstSkillBtn = [];

    protected override void Show(ZVMUnitTempletBase candidate)
    {
        m_slot.SetData(candidate, 1, bEnableLayoutElement: false, null);
        ShowBaseStats(candidate, NST_HP, NST_ATK, NST_DEF);
        m_lstSkillBtn.ForEach(static slot => slot.Object.Hide());
        var best = ZVMShipManager.GetMaxGradeShipTemplet(candidate) ?? candidate;
        foreach (var (i, slot) in m_lstSkillBtn.Take(best.GetSkillCount()).Index())
        {
            if (ZVMShipSkillManager.GetShipSkillTempletByIndex(best, i) is { } skill)
            {
                slot.SetShipData(skill, bLock: false);
                ExplainOnPress(slot, press => ZVCUITooltip.Instance?.Open(skill, press.Position));
            }
        }
    }
}
