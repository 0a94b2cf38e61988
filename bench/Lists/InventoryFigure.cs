/*
 * Times the inventory's equipment tab as it opens, takes another order and takes another filter.
 * The last timed opening leaves the inventory open, and the sort and filter steps work on that
 * open screen until Close ends them.
 */
using Veltrane.Roads;
using static Veltrane.Client.ZVCEquipSortSystem;

namespace Veltrane.Bench;

public sealed class InventoryFigure : ScreenFigure
{
    public override void Measure(Road road, Figures figures)
    {
        var inventory = ZVCUIInventory.Instance!;
        void Open(int round) =>
            inventory.Open(new(ZVC_INVENTORY_OPEN_TYPE.NIOT_NORMAL), openTab: ZVCUIInventory.ZVC_INVENTORY_TAB.NIT_EQUIP);
        figures.AtMost("the hoarder's inventory opens on its equipment", Milliseconds(road, Open, inventory.Close), "ms", 50);

        var bar = inventory.m_SortOptions;
        // Taken in turn by round % 4, so no round asks for the order that the one before it set.
        eSortOption[] orders = [eSortOption.Tier_Low, eSortOption.SetOption_High, eSortOption.UID_Last, eSortOption.Rarity_High];
        figures.AtMost(
            "it takes another order",
            Milliseconds(road, round => bar.OnSort(AddDefaultSortOptions([orders[round % orders.Length]]))),
            "ms",
            16
        );

        // Built once, outside the timed work; Filter only swaps its filter set.
        var list = new ZVCEquipSortSystem(road.User, inventory.GetZVCUIInventoryOption().m_EquipListOptions);
        void Filter(int round)
        {
            // Even and odd rounds differ, so each one changes the filter.
            list.m_EquipListOptions.setFilterOption = [round % 2 == 0 ? eFilterOption.Equip_Unlocked : eFilterOption.Equip_Unused];
            bar.OnSelectFilter(list);
        }

        figures.AtMost("it takes another filter", Milliseconds(road, Filter), "ms", 16);
        inventory.Close();
    }
}
