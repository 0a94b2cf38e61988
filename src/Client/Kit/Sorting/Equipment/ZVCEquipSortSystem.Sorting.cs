/*
 * Puts equipment in order by the chosen sort options. GetDataComparer turns an option into a
 * comparison, StartChain lets a screen's own comparison go first, and Sort fills the caches before
 * the base class does the sorting. The static comparisons read the piece or its templet directly.
 * Those for power, priority and decks are instance methods, because they read caches that belong
 * to this object and date from its latest sort.
 */
using static Veltrane.Client.ZVCEquipSortSystem.eSortOption;

namespace Veltrane.Client;

public sealed partial class ZVCEquipSortSystem
{
    /// <summary>
    /// The screen's own comparisons for Custom1 to Custom3, or null if it supplied none.
    /// </summary>
    protected override Dictionary<eSortCategory, (string Name, ZVCDataComparerer<ZVMEquipItemData>.CompareFunc Compare)>? CustomOrders =>
        m_Options.lstCustomSortFunc;

    public static int CompareByUIDAscending(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => lhs.m_ItemUid.CompareTo(rhs.m_ItemUid);

    /// <summary>
    /// Swapping the arguments reverses the order and leaves equal pieces equal. The id and enchant
    /// comparisons do the same.
    /// </summary>
    public static int CompareByUIDDescending(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => CompareByUIDAscending(rhs, lhs);

    public static int CompareByIDAscending(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => lhs.m_ItemEquipID.CompareTo(rhs.m_ItemEquipID);

    public static int CompareByIDDescending(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => CompareByIDAscending(rhs, lhs);

    public static int CompareByEnhanceAscending(ZVMEquipItemData lhs, ZVMEquipItemData rhs) =>
        lhs.m_EnchantLevel.CompareTo(rhs.m_EnchantLevel);

    public static int CompareByEnhanceDescending(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => CompareByEnhanceAscending(rhs, lhs);

    public static int CompareByTierAscending(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => SortKeys.Up(TierOf(lhs), TierOf(rhs));

    /// <summary>
    /// A piece with an unknown id has a null tier, so both directions hand nullable keys to
    /// SortKeys instead of swapping arguments.
    /// </summary>
    public static int CompareByTierDescending(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => SortKeys.Down(TierOf(lhs), TierOf(rhs));

    public static int CompareByRarityAscending(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => SortKeys.Up(GradeOf(lhs), GradeOf(rhs));

    public static int CompareByRarityDescending(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => SortKeys.Down(GradeOf(lhs), GradeOf(rhs));

    public static int CompareBySetOptionLow(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => SortKeys.Up(SetIDOf(lhs), SetIDOf(rhs));

    public static int CompareBySetOptionHigh(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => SortKeys.Down(SetIDOf(lhs), SetIDOf(rhs));

    /// <summary>
    /// Reads the cache only. Outside a sort that asked for OperationPower both keys are null,
    /// whatever the pieces are.
    /// </summary>
    public int CompareByOperationPowerLow(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => SortKeys.Up(PowerOf(lhs), PowerOf(rhs));

    public int CompareByOperationPowerHigh(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => SortKeys.Down(PowerOf(lhs), PowerOf(rhs));

    public int CompareByPriorityByClassLow(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => SortKeys.Up(PriorityOf(lhs), PriorityOf(rhs));

    public int CompareByPriorityByClassHigh(ZVMEquipItemData lhs, ZVMEquipItemData rhs) => SortKeys.Down(PriorityOf(lhs), PriorityOf(rhs));

    /// <summary>Pieces in decks by the deck's number, then other worn pieces, then the spare ones.</summary>
    public int CompareByEquippedFirst(ZVMEquipItemData lhs, ZVMEquipItemData rhs) =>
        IsSpare(lhs) || IsSpare(rhs) ? IsSpare(lhs).CompareTo(IsSpare(rhs)) : DeckOf(lhs).CompareDecked(DeckOf(rhs), deckedFirst: true);

    /// <summary>
    /// Spare pieces come first, then worn ones outside the decks, then those in decks. This is not
    /// the exact reverse of CompareByEquippedFirst: two pieces in decks 1 and 3 still come in the
    /// order 1, 3, because CompareDecked ignores the direction there.
    /// </summary>
    public int CompareByEquippedLast(ZVMEquipItemData lhs, ZVMEquipItemData rhs) =>
        IsSpare(lhs) || IsSpare(rhs) ? IsSpare(rhs).CompareTo(IsSpare(lhs)) : DeckOf(lhs).CompareDecked(DeckOf(rhs), deckedFirst: false);

    /// <summary>
    /// Lets a screen sort a list other than the system's own. The caches are refilled from the list
    /// given here, replacing the values of the sort before.
    /// </summary>
    public void SortEquipDataList(List<ZVMEquipItemData> lstEquipData, List<eSortOption> lstSortOption) =>
        Sort(lstEquipData, lstSortOption);

    /// <summary>The options without an order of their own sort by enchant level.</summary>
    public override ZVCDataComparerer<ZVMEquipItemData>.CompareFunc? GetDataComparer(eSortOption sortOption) =>
        sortOption switch
        {
            Enhance_Low => CompareByEnhanceAscending,
            Tier_Low => CompareByTierAscending,
            Tier_High => CompareByTierDescending,
            Rarity_Low => CompareByRarityAscending,
            Rarity_High => CompareByRarityDescending,
            UID_First => CompareByUIDAscending,
            UID_Last => CompareByUIDDescending,
            SetOption_Low => CompareBySetOptionLow,
            SetOption_High => CompareBySetOptionHigh,
            OperationPower_Low => CompareByOperationPowerLow,
            OperationPower_High => CompareByOperationPowerHigh,
            OptionWeightByClassType_Low => CompareByPriorityByClassLow,
            OptionWeightByClassType_High => CompareByPriorityByClassHigh,
            Equipped_First => CompareByEquippedFirst,
            Equipped_Last => CompareByEquippedLast,
            ID_First => CompareByIDAscending,
            ID_Last => CompareByIDDescending,
            >= CustomAscend1 and <= CustomDescend3 => GetCustomComparer(sortOption),
            _ => CompareByEnhanceDescending,
        };

    protected override bool AlwaysSorts(List<eSortOption> order) => GetDescendingBySorting(order);

    /// <summary>
    /// No option is turned away, which fits GetDataComparer: an option it does not list still gets
    /// a comparison by enchant level.
    /// </summary>
    protected override bool SortsBy(eSortOption option) => true;

    /// <summary>
    /// A preemptive comparison opens the chain, so the chosen options only order the pieces that it
    /// leaves equal.
    /// </summary>
    protected override ZVCDataComparerer<ZVMEquipItemData> StartChain() => m_Options.PreemptiveSortFunc is { } first ? new(first) : new();

    protected override void Sort(List<ZVMEquipItemData> items, List<eSortOption> order)
    {
        // Has to run before base.Sort, or the comparisons would read values from the previous
        // sort. Options become categories in a set, so OperationPower_High and UID_Last ask for
        // power and leave the priorities empty.
        UpdateCaches(items, [.. order.Select(GetSortCategoryFromOption)]);
        base.Sort(items, order);
    }

    static int? TierOf(ZVMEquipItemData piece) => TempletOf(piece)?.m_ZVM_ITEM_TIER;

    /// <summary>
    /// The cast to int? keeps a missing templet null. As a plain 0 it would pass for grade N, which
    /// CheckFilter takes as 0.
    /// </summary>
    static int? GradeOf(ZVMEquipItemData piece) => (int?)TempletOf(piece)?.m_ZVM_ITEM_GRADE;

    /// <summary>
    /// Pieces without a set get a null key, so they do not count as having the lowest set id.
    /// </summary>
    static int? SetIDOf(ZVMEquipItemData piece) => piece.m_SetOptionId > 0 ? piece.m_SetOptionId : null;

    static bool IsSpare(ZVMEquipItemData piece) => piece.m_OwnerUnitUID == ZVMEquipItemData.NoOwner;
}
