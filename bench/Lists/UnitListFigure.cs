/*
 * Times the unit list's build, filter and sort over the hoard. Sorting by power has a limit to
 * meet; the slowest of the default categories is only reported.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Bench;

public sealed class UnitListFigure : ListFigure
{
    public override void Measure(Figures figures, ZVMUserData user)
    {
        Hoard.Fill(user);
        figures.AtMost($"build, filter and sort {Hoard.Units:#,0} units by power", Time(eSortOption.Power_High), "ms", 8);
        // The time comes first in the tuple, so Max picks the slowest order and uses the option
        // only to settle a tie.
        var (time, option) = setDefaultUnitSortCategory
            .Select(static category => ZVCUnitSortSystem.GetSortOptionByCategory(category, true))
            .Max(option => (Time(option), option));
        Figures.Say($"the same by the slowest order, {option}", $"{time:0.###} ms");

        double Time(eSortOption option) =>
            Milliseconds(() =>
            {
                var options = new UnitListOptions
                {
                    eDeckType = ZVM_DECK_TYPE.NDT_NORMAL,
                    setFilterOption = [eFilterOption.Unlocked, eFilterOption.Unit_Move_Ground, eFilterOption.Unit_Move_Air],
                    lstSortOption = [option],
                    lstDefaultSortOption = DEFAULT_UNIT_SORT_OPTION_LIST,
                    bIncludeUndeckableUnit = true,
                    bPushBackUnselectable = true,
                    bUseDeckedState = true,
                };
                // Reading the sorted list here keeps it inside the timed work, and the count
                // proves that the three filters let every unit through.
                ArgumentOutOfRangeException.ThrowIfNotEqual(new ZVCUnitSort(user, options).SortedUnitList.Count, Hoard.Units);
            });
    }
}
