/*
 * Lists units or ships, as m_eUnitType says, as cards that can be sorted and filtered. Init binds
 * the cells and sort controls and has to run before Open. Open gathers display copies and counts,
 * puts the copies into a new m_ssActive, and reports the counts to the collection. That sort
 * system is shared by the cards, the sort controls and the goals' filter; whatever changes its
 * order or filter must end in OnSortChanged, which fits the list to the new length.
 */
using static Veltrane.Client.ZVCUICollection.CollectionType;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>All the units or ships there are, those that the player has yet to meet in the dark. A click opens a profile.</summary>
public sealed partial class ZVCUICollectionUnitList : Component, ICollectionTab
{
    static readonly HashSet<eFilterCategory> eUnitFilterCategories =
    [
        eFilterCategory.UnitType,
        eFilterCategory.SpecialType,
        eFilterCategory.UnitRole,
        eFilterCategory.UnitTargetType,
        eFilterCategory.Rarity,
        eFilterCategory.Cost,
        eFilterCategory.Collected,
    ];

    static readonly HashSet<eSortCategory> eUnitSortCategories =
    [
        eSortCategory.IDX,
        eSortCategory.Rarity,
        eSortCategory.UnitSummonCost,
        eSortCategory.UnitPower,
        eSortCategory.UnitAttack,
        eSortCategory.UnitHealth,
        eSortCategory.UnitDefense,
        eSortCategory.UnitCrit,
        eSortCategory.UnitHit,
        eSortCategory.UnitEvade,
    ];

    static readonly HashSet<eFilterCategory> eShipFilterCategories = [eFilterCategory.ShipType, eFilterCategory.Rarity];

    static readonly HashSet<eSortCategory> eShipSortCategories =
    [
        eSortCategory.IDX,
        eSortCategory.Rarity,
        eSortCategory.UnitAttack,
        eSortCategory.UnitHealth,
    ];

    /// <summary>
    /// Null until the first Open. Each Open replaces it, and with it the filter and order that the
    /// player had chosen.
    /// </summary>
    ZVCUnitSortSystem? m_ssActive;
    ZVCUICollection.OnSyncCollectingData? dOnOnSyncCollectingData;

    /// <summary>
    /// Has to be set before Init, which registers the sort and filter categories for it only once.
    /// </summary>
    public ZVM_UNIT_TYPE m_eUnitType = ZVM_UNIT_TYPE.NUT_NORMAL;
    public LoopingList m_LoopScrollRect = null!;
    public ZVCUIUnitSelectListSlotBase m_pfbUnitSlot = null!;
    public ZVCUIComUnitSortOptions m_SortUI = null!;
    public SceneObject m_objNone = null!;

    bool ShowsShips => m_eUnitType == ZVM_UNIT_TYPE.NUT_SHIP;

    public void Init(ZVCUICollection.OnSyncCollectingData callBack)
    {
        dOnOnSyncCollectingData = callBack;
        _ = new CellPool<ZVCUIUnitSelectListSlotBase>(m_LoopScrollRect, m_pfbUnitSlot, FillCard, static card => card.Init());
        m_LoopScrollRect.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect);
        m_SortUI.Init(OnSortChanged, bIsCollection: true);
        m_SortUI.RegisterCategories(
            ShowsShips ? eShipFilterCategories : eUnitFilterCategories,
            ShowsShips ? eShipSortCategories : eUnitSortCategories
        );
        m_SortUI.m_ZVCPopupSort.m_bUseDefaultSortAdd = false;
        InitGoals();
    }

    /// <summary>Opens the list in the collection's own order, without a filter.</summary>
    public void Open()
    {
        var (collected, total) = (0, 0);
        // Both counts start at zero because the method adds to them. They cover all listed
        // entries, whatever filter follows.
        var entries = UpdateCollectionUnitList(ref collected, ref total, m_eUnitType, getUnitDataList: true);
        var options = new UnitListOptions { setFilterOption = [], lstSortOption = GetDefaultSortOptions(m_eUnitType, bIsCollection: true) };
        m_ssActive = new ZVCGenericUnitSort(null, options, entries);
        m_SortUI.RegisterUnitSort(m_ssActive);
        m_SortUI.ResetUI(bUseFavorite: false);
        OnSortChanged(bResetScroll: true);
        dOnOnSyncCollectingData?.Invoke(ShowsShips ? CT_SHIP : CT_UNIT, collected, total);
        // Comes after m_ssActive is replaced, since it reads the reward switch from that system's
        // filter.
        ShowGoals();
    }

    public void Refresh()
    {
        // Goals come first because they may change the filter, and the list's length is only right
        // after that.
        ShowGoals();
        OnSortChanged(bResetScroll: false);
    }

    void OnSortChanged(bool bResetScroll)
    {
        // The length is that of the filtered list, so the sign for an empty list also appears when
        // a filter leaves nothing.
        m_LoopScrollRect.Show(m_ssActive?.SortedUnitList.Count ?? 0, bResetScroll);
        m_objNone.SetActive(m_LoopScrollRect.TotalCount == 0);
    }

    void FillCard(ZVCUIUnitSelectListSlotBase card, int index)
    {
        // An index without a unit leaves the card as it is.
        if (m_ssActive?.SortedUnitList.ElementAtOrDefault(index) is not { } unit)
        {
            return;
        }

        // The copies are all fully grown, so whether the player has the unit is asked separately,
        // by its id. The click holds the unit and stays right after a new sort.
        card.SetDataForCollection(unit, ZVMDeckIndex.None, (_, _, _, _, _) => OnSlotSelected(unit), IsHasUnit(m_eUnitType, unit.m_UnitID));
        var order = m_ssActive.lstSortOption is [var first, ..] ? first : eSortOption.None;
        // The number on the card belongs to the first sort option. Null means there is none for
        // this order, and the card is then told to show no value.
        var value = ZVCUIUnitSelectList.SortValueOf(m_ssActive, order, unit.m_UnitUID);
        card.SetSortingTypeValue(value is not null, order, value ?? 0);
    }

    void OnSlotSelected(ZVMUnitData unit)
    {
        var shown = m_ssActive?.SortedUnitList ?? [];
        // A copy of the list in its present order, with the clicked unit's place, so the profile
        // keeps its sequence when this list is sorted again.
        var option = new ZVCUIUnitInfo.OpenOption([.. shown], shown.IndexOf(unit));
        if (ShowsShips)
        {
            ZVCUICollectionShipInfo.Instance?.Open(unit, ZVMDeckIndex.None, option);
        }
        else
        {
            ZVCUICollectionUnitInfo.CheckInstanceAndOpen(unit, option);
        }
    }
}
