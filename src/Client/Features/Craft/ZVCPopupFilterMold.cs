/*
 * Offers the filter options for a list of molds in rows and reports the choice to whoever opened
 * it. Open passes the caller's set, the tab's filter keys and a test for each option to the base
 * popup's Show. AddRows supplies the rows, and Choose adds one rule to the base's handling of a
 * click.
 */
using static Veltrane.Client.ZVCMoldSortSystem;
using static Veltrane.Client.ZVCMoldSortSystem.eFilterOption;

namespace Veltrane.Client;

/// <summary>Narrows a list of moulds.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_selection", "ZVM_UI_POPUP_FILTER_MOLD", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupFilterMold : OptionFilterPopup<ZVCPopupFilterMold, string, eFilterOption>
{
    /// <summary>
    /// Receives the very set that was passed to Open, not a copy made here, so the caller and the
    /// popup share one object.
    /// </summary>
    public delegate void OnMoldFilterSetChange(HashSet<eFilterOption> setFilterOption);

    /// <param name="lstFilter">The filter keys of the crafting tab.</param>
    /// <param name="canFind">Whether an option alone would leave anything of the tab.</param>
    public void Open(
        HashSet<eFilterOption> setFilterOption,
        OnMoldFilterSetChange onMoldFilterSetChange,
        IEnumerable<string> lstFilter,
        Func<eFilterOption, bool> canFind
    ) => Show(lstFilter, setFilterOption, canFind, () => onMoldFilterSetChange(setFilterOption));

    protected override void AddRows()
    {
        AddRow(
            "FT_EquipPosition",
            "SI_GEAR_FILTER_POSITION",
            (Mold_Parts_All, "SI_GEAR_FILTER_ANY_PLACE"),
            (Mold_Parts_Weapon, "SI_GEAR_FILTER_WEAPON"),
            (Mold_Parts_Defence, "SI_GEAR_FILTER_ARMOUR"),
            (Mold_Parts_Acc, "SI_GEAR_FILTER_ACCESSORY")
        );
        // Counts down from tier 7 by subtracting from the enum value: i = 0 gives Mold_Tier_7 with
        // "T7", and i = 6 gives the value six lower with "T1". This needs the tier members to have
        // consecutive, rising values.
        AddRow("FT_Tier", "SI_DP_SORT_TIER", [.. Enumerable.Range(0, 7).Select(static i => (Mold_Tier_7 - i, $"T{7 - i}"))]);
        AddRow(
            "FT_ContentType",
            "SI_GEAR_FILTER_KIND",
            (Mold_Type_Normal, "SI_GEAR_FILTER_COMMON"),
            (Mold_Type_Raid, "SI_DP_RAID"),
            (Mold_Type_Etc, "SI_GEAR_FILTER_OTHER")
        );
        AddRow(
            "FT_Makeable",
            "SI_GEAR_FILTER_MATERIALS",
            (Mold_Status_Enable, "SI_DP_SORT_CRAFTABLE"),
            (Mold_Status_Disable, "SI_GEAR_FILTER_LACKING")
        );
        AddRow(
            "FT_UnitType",
            "SI_GEAR_FILTER_UNIT_TYPE",
            (Mold_Unit_Counter, "SI_DP_UNIT_STYLE_NAME_NUST_COUNTER"),
            (Mold_Unit_Soldier, "SI_DP_UNIT_STYLE_NAME_NUST_SOLDIER"),
            (Mold_Unit_Mechanic, "SI_DP_UNIT_STYLE_NAME_NUST_MECHANIC"),
            (Mold_Unit_Etc, "SI_GEAR_FILTER_OTHER")
        );
        AddGrades("FT_Grade", Mold_Grade_SSR, Mold_Grade_SR, Mold_Grade_R, Mold_Grade_N);
    }

    /// <summary>Craftable and not craftable rule each other out.</summary>
    protected override void Choose(eFilterOption option, bool isOn)
    {
        // Both options leave the set before the base handles the click. If Mold_Status_Enable was
        // chosen and Mold_Status_Disable is clicked, the first is already gone when base.Choose
        // runs. Options of other rows skip this step.
        if (option is Mold_Status_Enable or Mold_Status_Disable)
        {
            Chosen.ExceptWith([Mold_Status_Enable, Mold_Status_Disable]);
        }

        base.Choose(option, isOn);
    }
}
