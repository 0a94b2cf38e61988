/*
 * Comparers for rows of static data, for use with any sort that takes an IComparer. Most derive
 * from ByKey, which asks KeyOf for a tuple per row and leaves comparing the two tuples to
 * SortKeys.Up. CompNET compares one catalogue value instead, and also accepts bare ids.
 */
namespace Veltrane.Client;

/// <summary>The orders of catalogues and reward lists: the best first, what no table has last.</summary>
public static class CompTemplet
{
    public sealed class CompNUTB : ByKey<ZVMUnitTempletBase, (int, int, int)>
    {
        /// <summary>
        /// Tuples compare from left to right, and the minus puts higher grades first. Grade 3 with
        /// id 10 gives (-3, .., 10), ahead of grade 2 with id 5; the id only breaks ties.
        /// </summary>
        protected override (int, int, int) KeyOf(ZVMUnitTempletBase row) =>
            (-(int)row.m_ZVM_UNIT_GRADE, (int)row.m_ZVM_UNIT_STYLE_TYPE, row.m_UnitID);
    }

    public sealed class CompNET : IComparer<ZVMEquipTemplet>, IComparer<int>
    {
        public int Compare(ZVMEquipTemplet? x, ZVMEquipTemplet? y) => SortKeys.Up(x?.CatalogueOrder, y?.CatalogueOrder);

        /// <summary>
        /// An id without a templet becomes a null key here, not an exception.
        /// </summary>
        public int Compare(int x, int y) => Compare(ZVMItemManager.GetEquipTemplet(x), ZVMItemManager.GetEquipTemplet(y));
    }

    public sealed class CompNIMT : ByKey<ZVMItemMiscTemplet, (int, int, int)>
    {
        protected override (int, int, int) KeyOf(ZVMItemMiscTemplet row) =>
            (-(int)row.m_ZVM_ITEM_GRADE, (int)row.m_ItemMiscType, row.m_ItemMiscID);
    }

    public sealed class CompNMT : ByKey<ZVMItemMoldTemplet, (int, int, int, int, int)>
    {
        protected override (int, int, int, int, int) KeyOf(ZVMItemMoldTemplet row) =>
            (-row.m_Tier, -(int)row.m_Grade, (int)row.m_RewardEquipUnitType, (int)row.m_RewardEquipPosition, row.m_MoldID);
    }

    public abstract class ByKey<TRow, TKey> : IComparer<TRow>
        where TRow : class
        where TKey : struct, IComparable<TKey>
    {
        public int Compare(TRow? x, TRow? y) => SortKeys.Up<TKey>(x is null ? null : KeyOf(x), y is null ? null : KeyOf(y));

        protected abstract TKey KeyOf(TRow row);
    }
}
