/*
 * Supplies the comparisons that a sort chain is built from, reading IDs and cached values of the
 * two items. Each descending one calls its ascending twin with the arguments swapped, so equal
 * values tie in both directions and the next comparison in the chain decides. StartChain makes the
 * opening part of such a chain, to which the chosen options are added afterwards.
 */
namespace Veltrane.Client;

public abstract partial class RosterSortSystem<TSelf, TItem, TCache, TCategory, TSort, TFilter>
{
    /// <summary>Entries that can be picked come first.</summary>
    public int CompareByState(TItem lhs, TItem rhs) => IsSelectable(rhs).CompareTo(IsSelectable(lhs));

    public int CompareByUIDAscending(TItem lhs, TItem rhs) => KeyOf(lhs).CompareTo(KeyOf(rhs));

    /// <summary>
    /// For uids 3 and 8 the ascending result is negative; swapped it is positive, so 8 comes first.
    /// </summary>
    public int CompareByUIDDescending(TItem lhs, TItem rhs) => CompareByUIDAscending(rhs, lhs);

    public int CompareByIDAscending(TItem lhs, TItem rhs) => UnitIDOf(lhs).CompareTo(UnitIDOf(rhs));

    public int CompareByIDDescending(TItem lhs, TItem rhs) => CompareByIDAscending(rhs, lhs);

    /// <summary>
    /// A uid without a record counts as 0, so it comes ahead of any positive power here and behind
    /// it in the descending order.
    /// </summary>
    public int CompareByPowerAscending(TItem lhs, TItem rhs) => GetUnitPowerCache(KeyOf(lhs)).CompareTo(GetUnitPowerCache(KeyOf(rhs)));

    public int CompareByPowerDescending(TItem lhs, TItem rhs) => CompareByPowerAscending(rhs, lhs);

    public int CompareByAttackAscending(TItem lhs, TItem rhs) => GetUnitAttackCache(KeyOf(lhs)).CompareTo(GetUnitAttackCache(KeyOf(rhs)));

    public int CompareByAttackDescending(TItem lhs, TItem rhs) => CompareByAttackAscending(rhs, lhs);

    public int CompareByHealthAscending(TItem lhs, TItem rhs) => GetUnitHPCache(KeyOf(lhs)).CompareTo(GetUnitHPCache(KeyOf(rhs)));

    public int CompareByHealthDescending(TItem lhs, TItem rhs) => CompareByHealthAscending(rhs, lhs);

    public int CompareByDefenseAscending(TItem lhs, TItem rhs) => GetUnitDefCache(KeyOf(lhs)).CompareTo(GetUnitDefCache(KeyOf(rhs)));

    public int CompareByDefenseDescending(TItem lhs, TItem rhs) => CompareByDefenseAscending(rhs, lhs);

    public int CompareByReduceSkillAscending(TItem lhs, TItem rhs) =>
        GetUnitSkillCoolCache(KeyOf(lhs)).CompareTo(GetUnitSkillCoolCache(KeyOf(rhs)));

    public int CompareByReduceSkillDescending(TItem lhs, TItem rhs) => CompareByReduceSkillAscending(rhs, lhs);

    /// <summary>
    /// Identifies the template, which several items may share, whereas KeyOf is unique within the
    /// list.
    /// </summary>
    protected abstract int UnitIDOf(TItem item);

    /// <summary>Null for a unit that the collection does not have.</summary>
    protected int? CollectionIndexOf(TItem item) => ZVCCollectionManager.GetUnitTemplet(UnitIDOf(item))?.Idx;

    /// <summary>
    /// Both steps outrank the player's options: with pushBackUnselectable set, an item that cannot
    /// be picked stays behind the others even if its power is the highest. Just the screen's own
    /// first comparison can override that.
    /// </summary>
    protected ZVCDataComparerer<TItem> StartChain(ZVCDataComparerer<TItem>.CompareFunc? first, bool pushBackUnselectable)
    {
        var chain = new ZVCDataComparerer<TItem>();
        chain.AddFunc(first);
        chain.AddFunc(pushBackUnselectable ? CompareByState : null);
        return chain;
    }
}
