/*
 * Shows a unit's skills in slots and, if SetOpenPopupWhenSelected was called, opens the popup
 * about all of them when one is clicked. SetData keeps the unit for that popup.
 */
namespace Veltrane.Client;

/// <summary>A unit's skills at a glance.</summary>
public sealed class ZVCUIUnitInfoSkillPanel : Component
{
    ZVMUnitData? m_CurUnitData;
    bool m_bOpenPopupWhenSelected;

    public List<UnitSkillSlot> m_lstSkillSlot = [];

    public void Init() => m_lstSkillSlot.ForEach(slot => slot.m_slot.Init(SelectSkill));

    /// <summary>
    /// Without this call a click on a slot does nothing.
    /// </summary>
    public void SetOpenPopupWhenSelected() => m_bOpenPopupWhenSelected = true;

    public void SetData(ZVMUnitData? unitData)
    {
        m_CurUnitData = unitData;
        UnitSkillSlot.Fill(m_lstSkillSlot, unitData);
    }

    public void OpenSkillInfoPopup()
    {
        if (m_CurUnitData is { } unit && ZVMUnitManager.GetUnitTempletBase(unit) is { } templet)
        {
            var (name, stars) = (templet.GetUnitName(), templet.m_StarGradeMax);
            ZVCPopupSkillFullInfo.UnitInstance?.OpenForUnit(unit, name, stars, unit.m_LimitBreakLevel, templet.IsRearmUnit);
        }
    }

    /// <summary>
    /// The clicked skill only has to exist: the popup is opened for the whole unit, not for that
    /// skill.
    /// </summary>
    void SelectSkill(ZVMUnitSkillTemplet? skillTemplet)
    {
        if (skillTemplet is not null && m_bOpenPopupWhenSelected)
        {
            OpenSkillInfoPopup();
        }
    }
}
