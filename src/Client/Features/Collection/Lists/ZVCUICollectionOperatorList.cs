/*
 * Lists the operators of the collection with sorting and a rarity filter, and reports how many the
 * player has collected. Init binds the cells and sort controls and has to run before Open. Open
 * builds display copies through UpdateCollectionUnitList, wraps them in a new sort system and
 * passes the counts to the callback. Sort changes come back through OnSortChanged, which resizes
 * the list, and FillCard then reads the sorted operators by index.
 */
using static Veltrane.Client.ZVCOperatorSortSystem;

namespace Veltrane.Client;

/// <summary>All the operators there are. A click opens a profile.</summary>
public sealed class ZVCUICollectionOperatorList : Component, ICollectionTab
{
    static readonly HashSet<eFilterCategory> eOperatorFilterCategories = [eFilterCategory.Rarity];

    static readonly HashSet<eSortCategory> eOperatorSortCategories =
    [
        eSortCategory.IDX,
        eSortCategory.Rarity,
        eSortCategory.UnitPower,
        eSortCategory.UnitAttack,
        eSortCategory.UnitHealth,
        eSortCategory.UnitDefense,
        eSortCategory.UnitReduceSkillCool,
    ];

    /// <summary>
    /// Null until the first Open and replaced by each one, so its readers fall back to an empty
    /// list.
    /// </summary>
    ZVCOperatorSortSystem? m_OperatorSortSystem;
    ZVCUICollection.OnSyncCollectingData? dOnOnSyncCollectingData;

    public LoopingList m_LoopScrollRect = null!;
    public ZVCUIUnitSelectListSlotBase m_pfbUnitSlot = null!;
    public ZVCUIComUnitSortOptions m_SortUI = null!;
    public SceneObject m_objNone = null!;

    /// <summary>Adds to both counts.</summary>
    /// <returns>Display copies at full growth, if they are asked for.</returns>
    public static List<ZVMOperator> UpdateCollectionUnitList(ref int collectionUnit, ref int totalUnit, bool createOperatorDataList)
    {
        List<ZVMOperator> copies = [];
        foreach (var entry in ZVMCollectionUnitTemplet.EnableValues)
        {
            // Excluded entries appear, and count, only once the player has the operator, so the
            // total can grow with the player's collection.
            if (entry.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_OPERATOR || (entry.m_bExclude && !IsHasOperator(entry.m_UnitID)))
            {
                continue;
            }

            // Adds to what the caller passes in, so a caller that wants this list's own numbers
            // starts both at zero. Two collected out of five listed turn (0, 0) into (2, 5).
            collectionUnit += IsHasOperator(entry.m_UnitID) ? 1 : 0;
            totalUnit++;
            // An entry for which no copy can be made still counts but gets no card.
            if (createOperatorDataList && ZVCOperatorUtil.GetDummyOperator(entry.UnitTemplet, bSetMaximum: true) is { } copy)
            {
                copies.Add(copy);
            }
        }

        return copies;
    }

    /// <summary>
    /// Without user data the comparison with true gives false, so nothing counts as collected.
    /// </summary>
    public static bool IsHasOperator(int UnitID) => ZVCScenManager.CurrentUserData()?.m_ArmyData.IsCollectedUnit(UnitID) == true;

    public void Init(ZVCUICollection.OnSyncCollectingData callBack)
    {
        dOnOnSyncCollectingData = callBack;
        _ = new CellPool<ZVCUIUnitSelectListSlotBase>(m_LoopScrollRect, m_pfbUnitSlot, FillCard, static card => card.Init());
        m_LoopScrollRect.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect);
        m_SortUI.Init(OnSortChanged, bIsCollection: true);
        m_SortUI.RegisterCategories(eOperatorFilterCategories, eOperatorSortCategories);
        m_SortUI.m_ZVCPopupSort.m_bUseDefaultSortAdd = false;
    }

    public void Open()
    {
        var (collected, total) = (0, 0);
        var entries = UpdateCollectionUnitList(ref collected, ref total, createOperatorDataList: true);
        var options = new OperatorListOptions(ZVM_DECK_TYPE.NDT_NONE)
        {
            setFilterOption = [],
            lstSortOption = GetDefaultSortOptions(bIsCollection: true),
        };
        m_OperatorSortSystem = new ZVCGenericOperatorSort(null, options, entries);
        m_SortUI.RegisterOperatorSort(m_OperatorSortSystem);
        m_SortUI.ResetUI();
        OnSortChanged(bResetScroll: true);
        // The counts were taken before any filter, so they describe the whole collection and not
        // the cards in view.
        dOnOnSyncCollectingData?.Invoke(ZVCUICollection.CollectionType.CT_OPERATOR, collected, total);
    }

    void OnSortChanged(bool bResetScroll)
    {
        // Also the callback of the sort controls: the sort system has its new order by then, and
        // only the list's length and cells have to follow.
        m_LoopScrollRect.Show(m_OperatorSortSystem?.SortedOperatorList.Count ?? 0, bResetScroll);
        m_objNone.SetActive(m_LoopScrollRect.TotalCount == 0);
    }

    void FillCard(ZVCUIUnitSelectListSlotBase card, int index)
    {
        if (m_OperatorSortSystem?.SortedOperatorList.ElementAtOrDefault(index) is not { } one)
        {
            return;
        }

        // The click keeps the operator itself and not its index, which would point to another one
        // after a new sort.
        card.SetDataForCollection(one, ZVMDeckIndex.None, (_, _, _, _, _) => OnSlotSelected(one), IsHasOperator(one.id));
        // The first sort option decides which value the card displays; with no option it falls
        // back to the default.
        var order = m_OperatorSortSystem.lstSortOption is [var first, ..] ? first : default;
        var value = ZVCUIUnitSelectList.SortValueOf(m_OperatorSortSystem, order, one.uid);
        // A null value means that this order has no number to show; the 0 only fills the argument.
        card.SetSortingTypeValue(value is not null, order, value ?? 0);
    }

    void OnSlotSelected(ZVMOperator one)
    {
        var shown = m_OperatorSortSystem?.SortedOperatorList ?? [];
        // The profile gets a copy of the list in its current order and the clicked operator's
        // place in it, so later sorting here does not alter it.
        ZVCUICollectionOperatorInfo.Instance?.Open(one, new([.. shown], shown.IndexOf(one)));
    }
}
