/*
 * Times the unit picker as it opens, sorts, filters and scrolls. The last timed opening leaves it
 * open, and the later steps share that one screen, so each works on the order and filter left by
 * the step before.
 */
using Veltrane.Roads;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Bench;

public sealed class PickerFigure : ScreenFigure
{
    const float RowHeight = 296;

    public override void Measure(Road road, Figures figures)
    {
        var picker = ZVCUIUnitSelectList.Instance!;
        figures.AtMost("the picker opens on the hoarder's units", Milliseconds(road, _ => road.OpenPicker(), picker.Close), "ms", 50);

        var bar = picker.m_SortUI;
        eSortOption[] orders = [eSortOption.Power_High, eSortOption.Attack_Low, eSortOption.UID_Last, eSortOption.Rarity_High];
        // Round 4 starts again at the first order, so neighbouring rounds never ask for the same
        // one.
        void Sort(int round) => bar.OnSort(AddDefaultSortOptions([orders[round % orders.Length]], ZVM_UNIT_TYPE.NUT_NORMAL, false));
        figures.AtMost("it takes another order", Milliseconds(road, Sort), "ms", 16);

        void Filter(int round) => bar.OnSelectFilter([round % 2 == 0 ? eFilterOption.Unlocked : eFilterOption.NotDecked]);
        figures.AtMost("it takes another filter", Milliseconds(road, Filter), "ms", 16);

        // There is no undo here: 21 rounds ask for one row more each, 21 × 296 = 6,216 in all.
        figures.AtMost(
            "a frame in which it scrolls by a row",
            Milliseconds(road, _ => picker.m_scrollList.MoveContent(new(0, RowHeight))),
            "ms",
            2
        );
        picker.Close();
    }
}
