/*
 * Edits the filter set of an operator sort system in place and hands the system to a callback
 * after each change. Plain options go through the chips, which alter the set and call Apply. The
 * sub skill goes through ChoosePassive, which keeps two things in step: the PassiveSkill option in
 * the set and the skill's ID on the system. InitUI must run before Open, since it makes the chips
 * and the skill slots.
 */
using static Veltrane.Client.ZVCOperatorSortSystem;

namespace Veltrane.Client;

/// <summary>The filter of a list of operators, which it applies by itself. Of the sub skills one at a time can be asked for.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_selection", "ZVM_UI_POPUP_FILTER_OPERATOR", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupFilterOperator : Popup<ZVCPopupFilterOperator>
{
    readonly List<ZVCPopupFilterSubUIOperatorPassiveSlot> passiveSlots = [];
    FilterChips<eFilterCategory, eFilterOption> chips = null!;
    HashSet<eFilterOption> filter = [];
    ZVCOperatorSortSystem? m_ssActive;
    OnFilterSetChange? dOnFilterSetChange;

    public ZVCUIComStateButton m_btnBackground = null!;
    public ZVCUIComStateButton m_btnOk = null!;
    public ZVCUIComStateButton m_btnReset = null!;
    public SceneObject m_objRows = null!;
    public ZVCPopupFilterSubUIOperatorPassiveSlot m_passiveSlot = null!;

    /// <summary>Unfolds below the rows, with a slot for each sub skill.</summary>
    public SceneObject m_objSubFilter = null!;

    public delegate void OnFilterSetChange(ZVCOperatorSortSystem ssActive);

    /// <summary>
    /// Zero means that no sub skill is asked for. An ID left on the system counts only while the
    /// set also holds PassiveSkill.
    /// </summary>
    int PassiveSkillID => m_ssActive is not null && filter.Contains(eFilterOption.PassiveSkill) ? m_ssActive.m_PassiveSkillID : 0;

    public static HashSet<eFilterCategory> MakeDefaultFilterCategory(FILTER_OPEN_TYPE filterOpenType) =>
        ZVCOperatorSortSystem.MakeDefaultFilterCategory(filterOpenType);

    public void Open(ZVCOperatorSortSystem ssActive, HashSet<eFilterCategory> setFilterCategory, OnFilterSetChange? onFilterSetChange)
    {
        (m_ssActive, filter, dOnFilterSetChange) = (ssActive, ssActive.FilterSet ?? [], onFilterSetChange);
        // If the system had no set, the chips work on a new one, which reaches the system when
        // Apply assigns it.
        chips.Offer(setFilterCategory);
        Redraw();
        UIOpened();
    }

    public override void OnBackButton()
    {
        // The first press only folds the skill list; the next one reaches the popup.
        if (m_objSubFilter.ActiveSelf)
        {
            m_objSubFilter.Hide();
        }
        else
        {
            base.OnBackButton();
        }
    }

    protected override void InitUI()
    {
        chips = new(m_objRows, Apply);
        Bind(m_btnBackground, Close);
        Bind(m_btnOk, Close, HotkeyEventType.Confirm);
        Bind(m_btnReset, OnClickReset);
        Bind(m_passiveSlot.m_btn, () => m_objSubFilter.SetActive(!m_objSubFilter.ActiveSelf));
        foreach (var skill in ZVMTempletContainer<ZVMOperatorSkillTemplet>.Values)
        {
            if (skill is { m_OperSkillType: OperatorSkillType.m_Passive, UseFilter: true })
            {
                var slot = m_passiveSlot.Copy(m_objSubFilter);
                slot.SetData(skill, false);
                // Clicking the skill already chosen gives 0 and so drops it. PassiveSkillID is
                // read at the click, not when the slot is made.
                Bind(slot.m_btn, () => ChoosePassive(skill.m_OperSkillID == PassiveSkillID ? 0 : skill.m_OperSkillID));
                passiveSlots.Add(slot);
            }
        }
    }

    void OnClickReset()
    {
        filter.Clear();
        // Also clears the ID on the system, redraws and applies, so emptying the set needs no
        // further step.
        ChoosePassive(0);
    }

    void ChoosePassive(int skillID)
    {
        m_ssActive?.m_PassiveSkillID = skillID;
        _ = skillID == 0 ? filter.Remove(eFilterOption.PassiveSkill) : filter.Add(eFilterOption.PassiveSkill);
        Redraw();
        Apply();
    }

    void Redraw()
    {
        chips.Edit(filter);
        m_objSubFilter.Hide();
        m_passiveSlot.SetData(PassiveSkillID == 0 ? null : ZVCOperatorUtil.GetSkillTemplet(PassiveSkillID), PassiveSkillID != 0);
        passiveSlots.ForEach(slot => slot.SetData(slot.Skill, slot.Skill?.m_OperSkillID == PassiveSkillID));
    }

    void Apply()
    {
        if (m_ssActive is not null)
        {
            m_ssActive.FilterSet = filter;
            dOnFilterSetChange?.Invoke(m_ssActive);
        }
    }
}
