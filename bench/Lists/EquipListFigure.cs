/*
 * Times the equipment list's build, filter and sort for each sort option below CustomAscend1 and
 * reports the slowest. Hoard fills the player first, since the options name unit 1 as the owner.
 */
using static Veltrane.Client.ZVCEquipSortSystem;

namespace Veltrane.Bench;

public sealed class EquipListFigure : ListFigure
{
    public override void Measure(Figures figures, ZVMUserData user)
    {
        Hoard.Fill(user);
        // Tuples compare by their first item, so Max returns the longest time with its option.
        var (time, option) = Enum.GetValues<eSortOption>()
            .Where(static option => option < eSortOption.CustomAscend1)
            .Max(option => (Time(option), option));
        figures.AtMost($"build, filter and sort {Hoard.Pieces:#,0} pieces of equipment by the slowest option, {option}", time, "ms", 8);

        double Time(eSortOption option) =>
            Milliseconds(() =>
            {
                var options = new EquipListOptions
                {
                    setFilterOption = [eFilterOption.Equip_Unlocked, eFilterOption.Equip_Stat],
                    lstSortOption = AddDefaultSortOptions([option]),
                    OwnerUnitID = user.m_ArmyData.m_dicMyUnit[1].m_UnitID,
                };
                // The filters must drop nothing, or the sort would be timed on fewer pieces.
                ArgumentOutOfRangeException.ThrowIfNotEqual(new ZVCEquipSortSystem(user, options).SortedEquipList.Count, Hoard.Pieces);
            });
    }
}
