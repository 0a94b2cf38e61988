/*
 * Shows the filter options for a list of equipment and changes the choices of that list directly.
 * Open takes over the list, hands its filter set to Show and says which options can be offered;
 * AddRows lays out the rows by category. After a change the callback receives the list itself,
 * with the choices already in its FilterSet and stat properties. The row of stats works
 * differently from the others and is handled by the other half of the class.
 */
using static Veltrane.Client.ZVCEquipSortSystem;
using static Veltrane.Client.ZVCEquipSortSystem.eFilterOption;

namespace Veltrane.Client;

/// <summary>Narrows a list of equipment. The opener filters anew after each change.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_selection", "ZVM_UI_POPUP_FILTER_EQUIP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupFilterEquip : OptionFilterPopup<ZVCPopupFilterEquip, eFilterCategory, eFilterOption>
{
    public delegate void OnEquipFilterSetChange(ZVCEquipSortSystem ssActive);

    /// <summary>
    /// An empty list until Open brings the real one, so the stat chips can read it without a null
    /// check.
    /// </summary>
    ZVCEquipSortSystem m_ssActive = new(null, new(), []);

    public void Open(
        HashSet<eFilterCategory> setFilterCategory,
        ZVCEquipSortSystem ssActive,
        OnEquipFilterSetChange onFilterSetChange,
        bool bEnableEnchantModuleFilter
    )
    {
        // Set before Show, because ShowChoices reads the stats and the set from this list.
        m_ssActive = ssActive;
        // A missing filter set is created on the list and not just for the popup, so that the list
        // and the popup start from the same set. Modules need the caller's consent on top of
        // CanFind; every other option depends on CanFind alone.
        Show(
            setFilterCategory,
            ssActive.FilterSet ??= [],
            option => (option != Equip_Enchant || bEnableEnchantModuleFilter) && ssActive.CanFind(option),
            () => onFilterSetChange(ssActive)
        );
    }

    protected override void AddRows()
    {
        // Has no options of its own; AddStatSlots fills the row with chips that open pick lists.
        AddRow(eFilterCategory.StatType, "SI_GEAR_FILTER_STATS", [], AddStatSlots);
        AddRow(
            eFilterCategory.UnitType,
            "SI_GEAR_FILTER_UNIT_TYPE",
            (Equip_Counter, "SI_DP_UNIT_STYLE_NAME_NUST_COUNTER"),
            (Equip_Soldier, "SI_DP_UNIT_STYLE_NAME_NUST_SOLDIER"),
            (Equip_Mechanic, "SI_DP_UNIT_STYLE_NAME_NUST_MECHANIC")
        );
        AddRow(
            eFilterCategory.EquipType,
            "SI_GEAR_FILTER_POSITION",
            (Equip_Weapon, "SI_GEAR_FILTER_WEAPON"),
            (Equip_Armor, "SI_GEAR_FILTER_ARMOUR"),
            (Equip_Acc, "SI_GEAR_FILTER_ACCESSORY"),
            (Equip_Enchant, "SI_GEAR_FILTER_MODULE")
        );
        // Counts up through the enumeration while the label counts down: i = 0 gives Equip_Tier_7
        // as T7, i = 6 gives the sixth option after it as T1. The seven tier options therefore
        // have to stand side by side, from highest to lowest.
        AddRow(eFilterCategory.Tier, "SI_DP_SORT_TIER", [.. Enumerable.Range(0, 7).Select(static i => (Equip_Tier_7 + i, $"T{7 - i}"))]);
        AddGrades(eFilterCategory.Rarity, Equip_Rarity_SSR, Equip_Rarity_SR, Equip_Rarity_R, Equip_Rarity_N);
        // These labels are bare numbers, where most other rows pass string keys.
        AddRow(
            eFilterCategory.SetOptionPart,
            "SI_GEAR_FILTER_SET_PARTS",
            (Equip_Set_Part_2, "2"),
            (Equip_Set_Part_3, "3"),
            (Equip_Set_Part_4, "4")
        );
        AddRow(
            eFilterCategory.SetOptionType,
            "SI_GEAR_FILTER_SET_EFFECT",
            (Equip_Set_Effect_Red, "SI_DP_SORT_ATTACK"),
            (Equip_Set_Effect_Blue, "SI_DP_SORT_DEFENSE"),
            (Equip_Set_Effect_Yellow, "SI_GEAR_FILTER_OTHER")
        );
        AddRow(
            eFilterCategory.Equipped,
            "SI_GEAR_FILTER_USE",
            (Equip_Equipped, "SI_GEAR_FILTER_WORN"),
            (Equip_Unused, "SI_GEAR_FILTER_SPARE")
        );
        AddRow(
            eFilterCategory.Locked,
            "SI_INVENTORY_LOCK",
            (Equip_Locked, "SI_GEAR_FILTER_LOCKED"),
            (Equip_Unlocked, "SI_FILTER_UNLOCKED")
        );
        AddRow(
            eFilterCategory.Have,
            "SI_FILTER_OWNERSHIP",
            (Equip_Have, "SI_GEAR_FILTER_OWNED"),
            (Equip_NotHave, "SI_GEAR_FILTER_NOT_OWNED")
        );
        AddRow(
            eFilterCategory.PrivateEquip,
            "SI_GEAR_FILTER_KIND",
            (Equip_Private, "SI_GEAR_FILTER_EXCLUSIVE"),
            (Equip_Non_Private, "SI_GEAR_FILTER_COMMON"),
            (Equip_Relic, "SI_GEAR_FILTER_RELIC")
        );
    }
}
