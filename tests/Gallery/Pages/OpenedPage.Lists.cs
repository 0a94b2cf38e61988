/*
 * Supplies the pages for package contents, enemies, item details, unit pickers and filters. Lists
 * pairs each name with a delegate that opens one popup, and FindAll joins these pages with the
 * other groups. No popup opens while the list is built: the delegate runs from Fill, when Show has
 * already created the frame and initialised the manager. Pick and FilterUnits hold the options
 * that several of the entries share.
 */
using static Veltrane.Client.ZVCUIUnitSelectList;

namespace Veltrane.Gallery;

// What shows many things, or all about one.
sealed partial class OpenedPage
{
    /// <summary>
    /// None of these entries gives a settling time, so they take the constructor's default of 0.6.
    /// The lambdas are static and capture nothing, so each page depends only on static data such as
    /// Item and the gallery's player.
    /// </summary>
    static IEnumerable<OpenedPage> Lists() =>
        [
            new("CONTENTS", static () => ZVCUISlotListViewer.Instance!.OpenPackageInfo(2201)),
            new("CHANCES", static () => ZVCUISlotListViewer.Instance!.OpenItemBoxRatio(2001)),
            new(
                "ENEMIES",
                static () => ZVCUISlotListViewer.Instance!.OpenDeckViewEnemySlotList(FullestStage, "Enemies", "Who waits there.")
            ),
            new("ITEM", static () => ZVCPopupItemBox.Instance!.Open(ZVCPopupItemBox.eMode.Normal, Item)),
            new("EQUIPMENT", static () => ZVCPopupItemEquipBox.Open(GalleryPlayer.User.m_InventoryData.GetItemEquip(51103))),
            new("PICKER", static () => Pick(TargetTabType.Unit, several: false)),
            new("PICKER_SEVERAL", static () => Pick(TargetTabType.Unit, several: true)),
            new("PICKER_SHIPS", static () => Pick(TargetTabType.Ship, several: false)),
            new("PICKER_OPERATORS", static () => Pick(TargetTabType.Operator, several: false)),
            new("PICKER_EMPTY", static () => Pick(TargetTabType.Unit, several: false, eUnitSelectListMode.CUSTOM_LIST)),
            new(
                "PICKER_ORDER",
                static () =>
                {
                    // Pick has to come first: it opens the list, and the next line then selects
                    // the sort menu on that same instance.
                    Pick(TargetTabType.Unit, several: false);
                    ZVCUIUnitSelectList.Instance!.m_SortUI.m_Bar.m_cbtnSortTypeMenu.Select(true);
                }
            ),
            new("FILTER_UNITS", static () => FilterUnits(ZVCPopupFilterUnit.FILTER_TYPE.UNIT)),
            new("FILTER_SHIPS", static () => FilterUnits(ZVCPopupFilterUnit.FILTER_TYPE.SHIP)),
            new(
                "FILTER_EQUIPMENT",
                static () =>
                    ZVCPopupFilterEquip.Instance!.Open(
                        [.. Enum.GetValues<ZVCEquipSortSystem.eFilterCategory>()],
                        new(GalleryPlayer.User, new() { setFilterOption = [ZVCEquipSortSystem.eFilterOption.Equip_Weapon] }),
                        static _ => { },
                        bEnableEnchantModuleFilter: false
                    )
            ),
            new(
                "FILTER_ITEMS",
                static () =>
                    ZVCPopupFilterMisc.Instance!.Open(
                        [.. Enum.GetValues<ZVCMiscSortSystem.eFilterCategory>()],
                        [ZVCMiscSortSystem.eFilterOption.Have],
                        static (_, _) => { },
                        0
                    )
            ),
            new("FILTER_THEMES", static () => ZVCPopupFilterTheme.Instance!.Open(static _ => { }, 0)),
        ];

    /// <summary>
    /// Goes through all stages at each read and takes the one with the most enemies. A stage
    /// without an enemy list counts as 0, the first of equals wins, and the result is null when
    /// there are no stages.
    /// </summary>
    static ZVMStageTemplet? FullestStage =>
        All<ZVMStageTemplet>().MaxBy(static stage => ZVMDungeonManager.GetEnemyUnits(stage)?.Count ?? 0);

    /// <summary>
    /// With several set, up to three units of the player's army are already selected when the list
    /// opens; otherwise there is no selection. PICKER_EMPTY passes CUSTOM_LIST while the options
    /// here name no units for such a list.
    /// </summary>
    static void Pick(TargetTabType kind, bool several, eUnitSelectListMode mode = eUnitSelectListMode.Normal) =>
        ZVCUIUnitSelectList.Instance!.Open(
            new UnitSelectListOptions(kind, several, ZVM_DECK_TYPE.NDT_NORMAL, mode)
            {
                bShowUnitShipChangeMenu = true,
                bEnableLockUnitSystem = true,
                bEnableRemoveUnitSystem = true,
                setSelectedUnitUID = several ? [.. Army.m_dicMyUnit.Keys.Take(3)] : null,
            },
            null
        );

    /// <summary>
    /// One rarity option is passed in for units and ships alike, so the popup does not open with an
    /// empty set of filters.
    /// </summary>
    static void FilterUnits(ZVCPopupFilterUnit.FILTER_TYPE kind) =>
        ZVCPopupFilterUnit.Instance!.Open(
            [ZVCUnitSortSystem.eFilterOption.Rarily_SSR],
            null,
            kind,
            ZVCPopupFilterUnit.FILTER_OPEN_TYPE.NORMAL
        );
}
