/*
 * Lets the player narrow a list of operators, writing the chosen set back to the sort system that
 * Open was given. Ordinary options go straight to the base class. The sub skill option opens a
 * second list instead, because a skill ID has to be stored along with it. That ID lives in the
 * sort system and the option itself in Chosen, so the two have to be changed together.
 */
using static Veltrane.Client.ZVCOperatorSortSystem;

namespace Veltrane.Client;

/// <summary>The filter of a list of operators, which it applies by itself. Of the sub skills one at a time can be asked for.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_selection", "ZVM_UI_POPUP_FILTER_OPERATOR", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupFilterOperator : RosterFilterPopup<ZVCPopupFilterOperator, eFilterCategory, eFilterOption>
{
    const string PassiveKey = "SI_PF_SORT_OPR_PASSIVE_SKILL_OPTION";

    ZVCOperatorSortSystem? m_ssActive;

    public delegate void OnFilterSetChange(ZVCOperatorSortSystem ssActive);

    /// <summary>
    /// Null unless the option is chosen too, so an ID left in the sort system does not by itself
    /// show a skill.
    /// </summary>
    ZVMOperatorSkillTemplet? Passive =>
        m_ssActive is not null && Chosen.Contains(eFilterOption.PassiveSkill)
            ? ZVCOperatorUtil.GetSkillTemplet(m_ssActive.m_PassiveSkillID)
            : null;

    public static HashSet<eFilterCategory> MakeDefaultFilterCategory(FILTER_OPEN_TYPE filterOpenType) =>
        ZVCOperatorSortSystem.MakeDefaultFilterCategory(filterOpenType);

    public void Open(ZVCOperatorSortSystem ssActive, HashSet<eFilterCategory> setFilterCategory, OnFilterSetChange? onFilterSetChange)
    {
        m_ssActive = ssActive;
        // The sub skill option is let through without CanFind, because its skill may not be picked
        // yet when the popup opens.
        Show(
            setFilterCategory,
            ssActive.FilterSet ?? [],
            option => option == eFilterOption.PassiveSkill || ssActive.CanFind(option),
            () =>
            {
                // Comes before the callback, so that the screen is told when the sort system
                // already holds the new filter.
                ssActive.FilterSet = Chosen;
                onFilterSetChange?.Invoke(ssActive);
            }
        );
    }

    protected override void AddRows()
    {
        base.AddRows();
        AddRow(eFilterCategory.PassiveSkill, "SI_OPERATOR_SUB_SKILL", (eFilterOption.PassiveSkill, PassiveKey));
    }

    protected override void ShowChoices()
    {
        base.ShowChoices();
        // Runs after the base class has shown the chips, and puts the chosen skill's name and icon
        // on this one. Without a skill it falls back to the general label and no icon.
        Chips
            .GetValueOrDefault(eFilterOption.PassiveSkill)
            ?.SetData(
                ZVCStringTable.GetString(Passive?.m_OperSkillNameStrID ?? PassiveKey),
                Passive is { } skill ? ZVCUtil.GetSkillIconSprite(skill) : null
            );
    }

    protected override void Choose(eFilterOption option, bool isOn)
    {
        // isOn is ignored here: the click just opens the skill list, and ChoosePassive decides
        // whether the option ends up on.
        if (option == eFilterOption.PassiveSkill)
        {
            OpenPassiveSkillPopup();
        }
        else
        {
            base.Choose(option, isOn);
        }
    }

    protected override void OnClickReset()
    {
        // Cleared before the base class resets, so that nothing the reset sets off can read the
        // old skill ID.
        m_ssActive?.m_PassiveSkillID = 0;
        base.OnClickReset();
    }

    /// <summary>Picking the chosen skill again asks for none.</summary>
    void OpenPassiveSkillPopup()
    {
        // Shows the chips by what is really chosen, as the click itself has not chosen anything
        // yet.
        ShowChoices();
        m_subFilter?.Open(
            ZVCStringTable.GetString("SI_OPERATOR_SUB_SKILL"),
            from skill in ZVMTempletContainer<ZVMOperatorSkillTemplet>.Values
            where skill is { m_OperSkillType: OperatorSkillType.m_Passive, UseFilter: true }
            select new FilterPickList.Entry(
                ZVCStringTable.GetString(skill.m_OperSkillNameStrID),
                ZVCUtil.GetSkillIconSprite(skill),
                skill == Passive,
                () => ChoosePassive(skill == Passive ? 0 : skill.m_OperSkillID)
            )
        );
    }

    void ChoosePassive(int skillID)
    {
        m_subFilter?.Close();
        m_ssActive?.m_PassiveSkillID = skillID;
        // Needs the ID stored first. It calls the base class because the override would open the
        // skill list again. With skill 1200 chosen, picking 1200 again passes 0, so the option is
        // turned off.
        base.Choose(eFilterOption.PassiveSkill, skillID != 0);
    }
}
