/*
 * Opens a filter popup for a list and hands the edited set of options to the caller through a
 * callback. The two Open overloads lead to one Show call: the one that takes a kind of list builds
 * its rows with MakeDefaultFilterOption and then calls the other, which takes the rows ready-made.
 * If a list is passed along, its CanFind decides which options pass; with no list they all do.
 */
using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Client.ZVCUnitSortSystem.eFilterCategory;

namespace Veltrane.Client;

/// <summary>The filter of a list of units, ships or trophies. Every chip takes effect at once; OK only closes.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_selection", "ZVM_UI_POPUP_FILTER_UNIT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupFilterUnit : RosterFilterPopup<ZVCPopupFilterUnit, eFilterCategory, eFilterOption>
{
    public delegate void OnFilterSetChange(HashSet<eFilterOption> setFilterOption);

    public enum FILTER_TYPE
    {
        NONE,
        UNIT,
        OPERATOR,
        SHIP,
    }

    public enum FILTER_OPEN_TYPE
    {
        NONE,
        NORMAL,
        COLLECTION,
        SELECTION,
        ALLUNIT_DEV,
    }

    /// <summary>
    /// Joins the rows for the kind of unit with those for the way the list is opened. NUT_SHIP with
    /// NORMAL gives ShipType, Rarity, Level, Decked and Locked; NONE and COLLECTION add nothing.
    /// Each call builds a new set, so a caller may change the one it gets.
    /// </summary>
    public static HashSet<eFilterCategory> MakeDefaultFilterOption(ZVM_UNIT_TYPE unitType, FILTER_OPEN_TYPE filterOpenType)
    {
        HashSet<eFilterCategory> set = unitType switch
        {
            ZVM_UNIT_TYPE.NUT_OPERATOR => [Rarity],
            ZVM_UNIT_TYPE.NUT_SHIP => [ShipType, Rarity],
            ZVM_UNIT_TYPE.NUT_NORMAL => [UnitType, UnitRole, UnitMoveType, UnitTargetType, Cost, Rarity, SpecialType],
            _ => [],
        };
        set.UnionWith(
            filterOpenType switch
            {
                FILTER_OPEN_TYPE.SELECTION => [Have],
                FILTER_OPEN_TYPE.NORMAL => [Level, Decked, Locked],
                FILTER_OPEN_TYPE.ALLUNIT_DEV => [Level, Decked, Locked, MonsterType],
                _ => [],
            }
        );
        return set;
    }

    /// <summary>
    /// Leaves out UnitMoveType and SpecialType, which the usual rows of a NUT_NORMAL list have.
    /// </summary>
    public static HashSet<eFilterCategory> MakeGlobalBanSortOption() => [UnitType, UnitRole, UnitTargetType, Cost, Rarity];

    /// <summary>Edits the very set that it is given.</summary>
    /// <param name="list">What is filtered, if there is a list yet.</param>
    public void Open(
        HashSet<eFilterCategory> setFilterCategory,
        HashSet<eFilterOption>? setCurrentFilterOption,
        OnFilterSetChange? onFilterSetChange,
        ZVCUnitSortSystem? list = null
    ) =>
        Show(
            setFilterCategory,
            setCurrentFilterOption ?? [],
            option => list?.CanFind(option) != false,
            () => onFilterSetChange?.Invoke(Chosen)
        );

    /// <summary>With the usual rows of that kind of list.</summary>
    public void Open(
        HashSet<eFilterOption>? setFilterOption,
        OnFilterSetChange? onFilterSetChange,
        FILTER_TYPE targetType,
        FILTER_OPEN_TYPE filterOpenType
    )
    {
        // For NONE this stays null, and then the popup is not opened and the callback is not kept.
        ZVM_UNIT_TYPE? unitType = targetType switch
        {
            FILTER_TYPE.UNIT => ZVM_UNIT_TYPE.NUT_NORMAL,
            FILTER_TYPE.SHIP => ZVM_UNIT_TYPE.NUT_SHIP,
            FILTER_TYPE.OPERATOR => ZVM_UNIT_TYPE.NUT_OPERATOR,
            _ => null,
        };
        if (unitType is { } type)
        {
            Open(MakeDefaultFilterOption(type, filterOpenType), setFilterOption, onFilterSetChange);
        }
    }

    /// <summary>The collection sets this one by a switch of its own.</summary>
    protected override bool OutlastsReset(eFilterOption option) => option == eFilterOption.Collection_HasAchieve;
}
