/*
 * Resolves a tutorial step to one of the player's own units, ships or pieces of equipment. The
 * words of the step are turned into options for a sort system, whose AutoSelect names the winner.
 * FindInPicker and FindInInventory, both called from TargetOf, then hand the uid of that winner to
 * the open list, which scrolls to it and returns the object to point at. They give null when the
 * list is not open or nothing was selected. FindPiece needs no open screen, as the caller supplies
 * the user and the selected uids.
 */
namespace Veltrane.Client;

// Which of the player's units or pieces of equipment a step means: its number is their kind, its words say which one of them.
public static partial class ZVCGameEventManager
{
    /// <param name="chosen">The uids that are selected already.</param>
    public static ZVMEquipItemData? FindPiece(ZVMUserData user, ZVCGameEventTemplet step, HashSet<long> chosen)
    {
        // The words are applied from left to right. Each sort word replaces the whole sort list,
        // so "HIGHEST_LEVEL,UID_FIRST" sorts by UID_First alone, whereas the exclusions set
        // different options and add up. A word that is not listed changes nothing.
        var wanted = step.Words.Aggregate(
            new ZVCEquipSortSystem.EquipListOptions { setOnlyIncludeEquipID = [step.Value] },
            (options, word) =>
                word switch
                {
                    "HIGHEST_LEVEL" => options with { lstSortOption = [ZVCEquipSortSystem.eSortOption.Enhance_High] },
                    "LOWEST_LEVEL" => options with { lstSortOption = [ZVCEquipSortSystem.eSortOption.Enhance_Low] },
                    "UID_FIRST" => options with { lstSortOption = [ZVCEquipSortSystem.eSortOption.UID_First] },
                    "UID_LAST" => options with { lstSortOption = [ZVCEquipSortSystem.eSortOption.UID_Last] },
                    "UNSELECTED" => options with { setExcludeEquipUID = chosen },
                    "EXCLUDE_LOCKED_ITEM" => options with { bHideLockItem = true },
                    // Not bHideEquippedItem, which keeps the worn pieces and no others.
                    "EXCLUDE_EQUIPPED_ITEM" => options with { setExcludeFilterOption = [ZVCEquipSortSystem.eFilterOption.Equip_Equipped] },
                    "EXCLUDE_MAX_ITEM" => options with { bHideMaxLvItem = true },
                    _ => options,
                }
        );
        return new ZVCEquipSortSystem(user, wanted).AutoSelect(null);
    }

    static SceneObject? FindInPicker(ZVCGameEventTemplet step)
    {
        if (ZVCUIManager.GetOpenedUIByType<ZVCUIUnitSelectList>() is not { } picker)
        {
            return null;
        }

        // This choice decides both the default sort order and the sorter class below, so the two
        // have to stay in step.
        var isShip = step.EventType == GameEventType.TUTORIAL_SELECT_UNITLIST_SHIP;
        var options = new ZVCUnitSortSystem.UnitListOptions
        {
            eDeckType = ZVM_DECK_TYPE.NDT_NORMAL,
            setOnlyIncludeUnitID = [step.Value],
            setFilterOption = [],
            lstSortOption = ZVCUnitSortSystem.GetDefaultSortOptions(isShip ? ZVM_UNIT_TYPE.NUT_SHIP : ZVM_UNIT_TYPE.NUT_NORMAL, false),
            bDescending = true,
            bPushBackUnselectable = true,
            bIncludeUndeckableUnit = true,
        };
        // For ships the words that begin with "UID_" are dropped: "UID_LAST,EXCLUDE_LOCKED_UNIT"
        // keeps the default ship order and applies the lock rule only.
        foreach (var word in step.Words.Where(word => !isShip || !word.StartsWith("UID_", StringComparison.Ordinal)))
        {
            // Narrowed returns a changed copy, so without this assignment the word would have no
            // effect.
            options = Narrowed(options, word, picker);
        }

        ZVCUnitSortSystem units = isShip ? new ZVCShipSort(User, options) : new ZVCUnitSort(User, options);
        return units.AutoSelect(null) is { } unit ? picker.ScrollToUnitAndGetRect(unit.m_UnitUID) : null;
    }

    /// <summary>
    /// A sort word sets the direction along with the key, because the defaults start out descending
    /// and LOWEST_LEVEL needs the opposite. Where words contradict each other the last one wins.
    /// </summary>
    static ZVCUnitSortSystem.UnitListOptions Narrowed(ZVCUnitSortSystem.UnitListOptions options, string word, ZVCUIUnitSelectList picker) =>
        word switch
        {
            "HIGHEST_LEVEL" => options with { lstSortOption = [ZVCUnitSortSystem.eSortOption.Level_High], bDescending = true },
            "LOWEST_LEVEL" => options with { lstSortOption = [ZVCUnitSortSystem.eSortOption.Level_Low], bDescending = false },
            "UID_FIRST" => options with { lstSortOption = [ZVCUnitSortSystem.eSortOption.UID_First], bDescending = true },
            "UID_LAST" => options with { lstSortOption = [ZVCUnitSortSystem.eSortOption.UID_Last], bDescending = true },
            "UNSELECTED" => options with { setExcludeUnitUID = [.. picker.GetSelectedUnitList()] },
            "FILTER_FUNC_CAN_LIMIT_BREAK" => options with { AdditionalExcludeFilterFunc = ZVMUnitLimitBreakManager.CanThisUnitLimitBreak },
            "EXCLUDE_LOCKED_UNIT" => options with { bExcludeLockedUnit = true },
            "INCLUDE_LOCKED_UNIT" => options with { bExcludeLockedUnit = false },
            "EXCLUDE_DECKED_UNIT" => options with { bExcludeDeckedUnit = true },
            "INCLUDE_DECKED_UNIT" => options with { bHideDeckedUnit = false, bExcludeDeckedUnit = false },
            _ => options,
        };

    /// <summary>
    /// The chain stops at the first null, so the inventory scrolls only once a piece has been
    /// chosen. The selected uids matter only to a step with the word "UNSELECTED".
    /// </summary>
    static SceneObject? FindInInventory(ZVCGameEventTemplet step) =>
        ZVCUIManager.GetOpenedUIByType<ZVCUIInventory>() is { } inventory
        && User is { } user
        && FindPiece(user, step, inventory.GetSelectedEquips()) is { } piece
            ? inventory.ScrollToUnitAndGetRect(piece.m_ItemUid)
            : null;
}
