/*
 * Lets the player pick one unit or ship from a choice box. Offer turns the box entries into
 * temporary unit data and hands them to a sorter, m_ssActive, which the sort bar then works on.
 * Each change of order or filter comes back through OnSortChanged, which sets the length of the
 * list in use, and Fill draws a cell from the sorter's current order. HasShips decides the title,
 * list, categories and owned count, so Box has to be set before Offer runs.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>Offers the units or the ships of a choice box.</summary>
[ScreenLayout("AB_UI_ZVM_UI_UNIT_SELECTION", "ZVM_UI_UNIT_SELECTION", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUISelection : ChoiceBox<ZVCUISelection>
{
    static readonly HashSet<eFilterCategory> m_setShipFilterCategory =
    [
        eFilterCategory.Have,
        eFilterCategory.ShipType,
        eFilterCategory.Rarity,
    ];

    static readonly HashSet<eFilterCategory> m_setUnitFilterCategory =
    [
        eFilterCategory.Have,
        eFilterCategory.UnitType,
        eFilterCategory.UnitRole,
        eFilterCategory.UnitTargetType,
        eFilterCategory.Rarity,
        eFilterCategory.Cost,
    ];

    static readonly HashSet<eSortCategory> m_setShipSortCategory =
    [
        eSortCategory.ID,
        eSortCategory.Rarity,
        eSortCategory.UnitAttack,
        eSortCategory.UnitHealth,
    ];

    /// <summary>
    /// Static fields are set in the order they are written, so this set must stay below the ship
    /// set; above it, the spread would meet null and the type would fail to load.
    /// </summary>
    static readonly HashSet<eSortCategory> m_setUnitSortCategory =
    [
        .. m_setShipSortCategory,
        eSortCategory.UnitSummonCost,
        eSortCategory.UnitDefense,
        eSortCategory.UnitHit,
        eSortCategory.UnitEvade,
    ];

    ZVCUnitSortSystem? m_ssActive;

    public LoopingList m_loopScrollRectUnit = null!;
    public LoopingList m_loopScrollRectShip = null!;
    public ZVCUIUnitSelectListSlot m_pfbUnitSlot = null!;
    public ZVCUIShipSelectListSlot m_pfbShipSlot = null!;
    public ZVCUIComUnitSortOptions m_SortUI = null!;

    protected override string TitleKey => HasShips ? "SI_DP_CHOICE_TITLE_SHIP" : "SI_DP_CHOICE_TITLE_UNIT";

    /// <summary>
    /// Read from Box at each use and not stored; without a box it is false, which means units.
    /// </summary>
    bool HasShips => Box?.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_CHOICE_SHIP;

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUIUnitSelectListSlot>(m_loopScrollRectUnit, m_pfbUnitSlot, Fill, static card => card.Init());
        _ = new CellPool<ZVCUIShipSelectListSlot>(m_loopScrollRectShip, m_pfbShipSlot, Fill, static card => card.Init());
        ZVCUtil.SetScrollHotKey(m_loopScrollRectUnit, this);
        ZVCUtil.SetScrollHotKey(m_loopScrollRectShip, this);
        m_SortUI.Init(_ => OnSortChanged());
        m_SortUI.m_ZVCPopupSort.m_bUseDefaultSortAdd = false;
    }

    protected override void Offer(List<ZVMRandomBoxItemTemplet> entries)
    {
        var options = new UnitListOptions
        {
            eDeckType = ZVM_DECK_TYPE.NDT_NORMAL,
            bIncludeUndeckableUnit = true,
            lstSortOption = GetDefaultSortOptions(
                HasShips ? ZVM_UNIT_TYPE.NUT_SHIP : ZVM_UNIT_TYPE.NUT_NORMAL,
                bIsCollection: true,
                bIsSelection: true
            ),
        };
        // The query is lazy: the unit data is made when the sorter goes through it, and going
        // through it twice would make the data twice.
        var candidates = entries.Select(static entry => ZVMDungeonManager.MakeUnitDataFromID(entry.m_RewardID, entry.m_RewardID, 1, 0, 0));
        m_ssActive = new ZVCGenericUnitSort(ZVCScenManager.CurrentUserData(), options, candidates);
        // Both lists exist from InitUI on, so one is switched off whenever the other is switched
        // on; the same screen may have offered the other kind before.
        m_loopScrollRectUnit.Object.SetActive(!HasShips);
        m_loopScrollRectShip.Object.SetActive(HasShips);
        m_SortUI.RegisterCategories(
            HasShips ? m_setShipFilterCategory : m_setUnitFilterCategory,
            HasShips ? m_setShipSortCategory : m_setUnitSortCategory
        );
        m_SortUI.RegisterUnitSort(m_ssActive);
        m_SortUI.ResetUI();
        OnSortChanged();
    }

    /// <summary>
    /// Counts what the filter leaves, not the entries of the box. If 3 of 10 units pass the filter,
    /// the list gets 3 cells, and Fill's index stays within SortedUnitList.
    /// </summary>
    void OnSortChanged() => Show(HasShips ? m_loopScrollRectShip : m_loopScrollRectUnit, m_ssActive?.SortedUnitList.Count ?? 0);

    void Fill(ZVCUIUnitSelectListSlotBase card, int index)
    {
        var unit = m_ssActive!.SortedUnitList[index];
        var army = ZVCScenManager.CurrentUserData()?.m_ArmyData;
        // The click keeps the unit and not the index, so it still picks what the cell shows after
        // the list has been sorted anew.
        card.SetData(unit, ZVMDeckIndex.None, bEnableLayoutElement: true, (_, _, _, _, _) => Pick(unit.m_UnitID));
        card.SetHaveCount((HasShips ? army?.GetSameKindShipCountFromID(unit.m_UnitID) : army?.GetUnitCountByID(unit.m_UnitID)) ?? 0);
    }
}
