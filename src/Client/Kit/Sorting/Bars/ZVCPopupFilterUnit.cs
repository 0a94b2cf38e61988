/*
 * Edits a caller's set of unit filter options through chips and reports each change by passing
 * that set to a callback. Open decides which rows show and which set the chips work on, while the
 * static methods build category sets that can be passed to it. InitUI must have made the chips
 * before Open uses them.
 */
using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Client.ZVCUnitSortSystem.eFilterCategory;

namespace Veltrane.Client;

/// <summary>The filter of a list of units, ships or trophies. Every chip takes effect at once; OK only closes.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_selection", "ZVM_UI_POPUP_FILTER_UNIT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupFilterUnit : Popup<ZVCPopupFilterUnit>
{
    FilterChips<eFilterCategory, eFilterOption> chips = null!;
    HashSet<eFilterOption> m_setFilterOption = [];
    OnFilterSetChange? dOnFilterSetChange;

    public ZVCUIComStateButton m_btnBackground = null!;
    public ZVCUIComStateButton m_btnOk = null!;
    public ZVCUIComStateButton m_btnReset = null!;
    public SceneObject m_objRows = null!;

    public delegate void OnFilterSetChange(HashSet<eFilterOption> setFilterOption);

    public enum FILTER_OPEN_TYPE
    {
        NONE,
        NORMAL,
        COLLECTION,
        SELECTION,
        ALLUNIT_DEV,
    }

    /// <summary>
    /// Joins the rows for the kind of unit with those for the use of the list: NUT_SHIP with
    /// SELECTION gives ShipType, Rarity and Have. NONE and COLLECTION add nothing, and a unit type
    /// not named here starts from an empty set.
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

    public static HashSet<eFilterCategory> MakeGlobalBanSortOption() => [UnitType, UnitRole, UnitTargetType, Cost, Rarity];

    /// <summary>Edits the very set that it is given.</summary>
    public void Open(
        HashSet<eFilterCategory> setFilterCategory,
        HashSet<eFilterOption>? setCurrentFilterOption,
        OnFilterSetChange? onFilterSetChange
    )
    {
        (m_setFilterOption, dOnFilterSetChange) = (setCurrentFilterOption ?? [], onFilterSetChange);
        chips.Offer(setFilterCategory);
        // If the caller gave null, this is a new set, which it first sees through the callback.
        chips.Edit(m_setFilterOption);
        UIOpened();
    }

    protected override void InitUI()
    {
        // Both fields are read at each change, so chips made once serve whichever list opened the
        // popup last.
        chips = new(m_objRows, () => dOnFilterSetChange?.Invoke(m_setFilterOption));
        Bind(m_btnBackground, Close);
        Bind(m_btnOk, Close, HotkeyEventType.Confirm);
        Bind(m_btnReset, OnClickReset);
    }

    void OnClickReset()
    {
        // Removes in place, because the caller may hold this very set.
        m_setFilterOption.RemoveWhere(static option => option != eFilterOption.Collection_HasAchieve);
        chips.Edit(m_setFilterOption);
        dOnFilterSetChange?.Invoke(m_setFilterOption);
    }
}
