/*
 * Keeps the pieces of equipment of one list and serves them filtered and sorted, with the filter,
 * the order and the exclusions held in m_Options. The constructor weeds out excluded pieces once
 * and admits the rest to the base class. BuildFilterAndSortedList and FilterList store their
 * choices in m_Options and then call Refilter of the base. The ref properties only write to
 * m_Options, so whoever uses them has to call FilterList afterwards for the list to follow.
 */
using static Veltrane.Client.ZVCEquipSortSystem;

namespace Veltrane.Client;

/// <summary>The engine of every list of equipment.</summary>
public sealed partial class ZVCEquipSortSystem
    : SortSystem<ZVCEquipSortSystem, ZVMEquipItemData, eSortCategory, eSortOption, eFilterOption>,
        ISortTable<eSortCategory, eSortOption>
{
    EquipListOptions m_Options;

    /// <summary>Over all that the player owns.</summary>
    public ZVCEquipSortSystem(ZVMUserData userData, EquipListOptions options)
        : this(userData, options, userData.m_InventoryData.m_ItemEquipData.Values) { }

    public ZVCEquipSortSystem(ZVMUserData? userData, EquipListOptions options, IEnumerable<ZVMEquipItemData> lstEquipData)
        : base(m_lstFilterCategory)
    {
        // Has to be set before the loop, because IsExcluded reads it for each piece.
        m_Options = options;
        foreach (var piece in lstEquipData.Where(piece => !IsExcluded(piece)))
        {
            Admit(piece);
        }
    }

    public delegate bool AutoSelectExtraFilter(ZVMEquipItemData equipData);

    public List<ZVMEquipItemData> SortedEquipList => SortedList;

    public HashSet<eFilterOption>? ExcludeFilterSet => m_Options.setExcludeFilterOption;

    /// <summary>Writing it filters anew.</summary>
    public bool bHideEquippedItem
    {
        get => m_Options.bHideEquippedItem;
        set => FilterList(ChosenFilter, value);
    }

    // Writing any of these does not filter.
    public ref EquipListOptions m_EquipListOptions => ref m_Options;

    public ref ZVM_STAT_TYPE FilterStatType_01 => ref m_Options.FilterStatType_01;

    public ref ZVM_STAT_TYPE FilterStatType_02 => ref m_Options.FilterStatType_02;

    public ref ZVM_STAT_TYPE FilterStatType_03 => ref m_Options.FilterStatType_03;

    public ref int FilterStatType_SetOptionID => ref m_Options.FilterSetOptionID;

    /// <summary>
    /// Handed out by reference, so that the base class reads and replaces the very set inside
    /// m_Options.
    /// </summary>
    protected override ref HashSet<eFilterOption>? ChosenFilter => ref m_Options.setFilterOption;

    protected override ref List<eSortOption>? ChosenOrder => ref m_Options.lstSortOption;

    public void BuildFilterAndSortedList(HashSet<eFilterOption>? setfilterType, List<eSortOption>? lstSortOption, bool bHideEquippedItem)
    {
        // Stored first, since the one Refilter that follows has to serve both the new filter and
        // the new order.
        ChosenOrder = lstSortOption;
        FilterList(setfilterType, bHideEquippedItem);
    }

    public void FilterList(HashSet<eFilterOption>? setFilter, bool bHideEquippedItem)
    {
        m_Options.bHideEquippedItem = bHideEquippedItem;
        Refilter(setFilter);
    }

    public void FilterList(eFilterOption filterOption, bool bHideEquippedItem) => FilterList([filterOption], bHideEquippedItem);

    public void UpdateEquipData(ZVMEquipItemData equipData) => Replace(equipData);

    /// <summary>Null before the first filtering.</summary>
    public List<ZVMEquipItemData>? GetCurrentEquipList() => CurrentList;

    /// <summary>Unlike units, pieces have no state that bars them.</summary>
    public static bool IsEquipSelectable(ZVMEquipItemData equipData) => true;

    /// <summary>
    /// Takes the first piece in sorted order that passes, so the present order decides what counts
    /// as best. A null set bars nothing and a null extrafilter accepts everything; null comes back
    /// when no piece passes.
    /// </summary>
    public ZVMEquipItemData? AutoSelect(HashSet<long>? setExcludeEquipUid, AutoSelectExtraFilter? extrafilter = null) =>
        SortedList.Find(piece => setExcludeEquipUid?.Contains(piece.m_ItemUid) != true && extrafilter?.Invoke(piece) != false);

    protected override long KeyOf(ZVMEquipItemData item) => item.m_ItemUid;

    static ZVMEquipTemplet? TempletOf(ZVMEquipItemData piece) => ZVMItemManager.GetEquipTemplet(piece.m_ItemEquipID);

    /// <summary>
    /// One reason is enough to keep a piece out. AdditionalExcludeFilterFunc keeps a piece by
    /// returning true, in spite of its name. With a highest level of 5, bHideMaxLvItem drops a
    /// piece at 5 and keeps one at 4; a piece without a templet stays. An empty
    /// setOnlyIncludeEquipID restricts nothing, just like null.
    /// </summary>
    bool IsExcluded(ZVMEquipItemData piece) =>
        m_Options.AdditionalExcludeFilterFunc?.Invoke(piece) == false
        || m_Options.setExcludeEquipUID?.Contains(piece.m_ItemUid) == true
        || (m_Options.bHideLockItem && piece.m_bLock)
        || (
            m_Options.bHideMaxLvItem
            && TempletOf(piece) is { } templet
            && piece.m_EnchantLevel >= ZVMItemManager.GetMaxEquipEnchantLevel(templet.m_ZVM_ITEM_TIER)
        )
        || (m_Options.setOnlyIncludeEquipID is { Count: > 0 } wanted && !wanted.Contains(piece.m_ItemEquipID))
        || m_Options.setExcludeEquipID?.Contains(piece.m_ItemEquipID) == true
        || (m_Options.setExcludeFilterOption is { } unwanted && CheckFilter(piece, unwanted));
}
