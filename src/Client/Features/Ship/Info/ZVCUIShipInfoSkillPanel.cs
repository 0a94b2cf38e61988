/*
 * Fills a fixed row of skill slots, either from a ship's templet or by comparing two ship records
 * index by index, and hides the slots that have no skill.
 */
namespace Veltrane.Client;

/// <summary>A ship's skills, the passive ones first.</summary>
public sealed class ZVCUIShipInfoSkillPanel : Component
{
    public List<ZVCUIShipSkillSlot> m_lstSkillSlot = [];

    public void Init(Action dOnCallSkillInfo) => m_lstSkillSlot.ForEach(slot => slot.Init(_ => dOnCallSkillInfo(), bCallToolTip: false));

    public void SetData(ZVMUnitTempletBase? shipTemplet)
    {
        // Made into a list because it is counted and indexed again for each slot.
        var skills = ZVCUIShipInfoSummary.SkillsOf(shipTemplet).ToList();
        foreach (var (index, slot) in m_lstSkillSlot.Index())
        {
            slot.Object.SetActive(index < skills.Count);
            slot.SetData(skills.ElementAtOrDefault(index));
        }
    }

    /// <summary>The skills after a step, in their own order, with a word on each that is new or better.</summary>
    public void SetData(ZVMUnitData before, ZVMUnitData after)
    {
        // With skills A, B before and A, C, D after, slot 0 keeps the status NONE, slot 1 is
        // marked with the upgrade text and slot 2 with the text for a new skill.
        foreach (var (index, slot) in m_lstSkillSlot.Index())
        {
            var (old, skill) = (before.GetShipSkillTempletByIndex(index), after.GetShipSkillTempletByIndex(index));
            slot.Object.SetActive(skill is not null);
            slot.SetData(
                skill,
                skill == old ? ZVCUIShipSkillSlot.eShipSkillSlotStatus.NONE : ZVCUIShipSkillSlot.eShipSkillSlotStatus.NEW_GET_POPUP
            );
            slot.SetText(ZVCStringTable.GetString(old is null ? "SI_DP_HANGAR_SHIPYARD_SKILL_NEW" : "SI_DP_HANGAR_SHIPYARD_SKILL_UPGRADE"));
        }
    }
}
