/*
 * Lays out and fills the cells of the candidate list and handles taps on them. The extra cells
 * come first and the sorted entries follow, so an entry's cell index is its position plus the
 * number of extra cells: with three of them, cell 5 shows entry 2. The pool calls ProvideSlotData
 * for each cell, which hands ordinary ones to FillEntry. A tap on an entry runs through
 * OnSlotSelected, which may ask first, and ends in ConfirmSlotSelected and the owner's callback.
 * Entries come from whichever sort system is active.
 */
using System.Numerics;
using static Veltrane.Client.ZVCUIUnitSelectListSlotBase;
using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

public sealed partial class ZVCDeckViewUnitSelectList
{
    /// <summary>The kinds of cells. Tutorials refer to them by name.</summary>
    public enum SlotType
    {
        /// <summary>
        /// Has to stay the first value: GetSlottypeByIndex falls back on the enum's default for an
        /// index past the extra cells. With ships listed, index 0 gives Empty and index 1 gives
        /// Normal.
        /// </summary>
        Normal,
        Empty,
        ClearAll,
        AutoComplete,
    }

    /// <summary>
    /// For units and operators; ships stand in a single column.
    /// </summary>
    const int CardColumns = 3;

    static readonly SlotType[] BeforeUnits = [SlotType.Empty, SlotType.ClearAll, SlotType.AutoComplete];
    static readonly SlotType[] BeforeOthers = [SlotType.Empty];

    public LoopingList m_scrollList = null!;
    public GridGroup m_gridLayout = null!;
    public ZVCDeckViewUnitSelectListSlot m_pfbUnitSlot = null!;
    public ZVCUIShipSelectListSlot m_pfbShipSlot = null!;
    public ZVCUIUnitSelectListSlotBase m_pfbOperatorSlot = null!;
    public Vector2 m_vUnitSlotSize;
    public Vector2 m_vShipSlotSize;

    SlotType[] ExtraSlots => CurrentTargetUnitType == NUT_NORMAL ? BeforeUnits : BeforeOthers;

    /// <summary>
    /// Empty while operators are listed or the list is closed, as no unit sort system exists then.
    /// </summary>
    List<ZVMUnitData> Units => m_ssActive?.SortedUnitList ?? [];

    List<ZVMOperator> Operators => m_OperatorSortSystem?.SortedOperatorList ?? [];

    ZVCUIUnitSelectListSlotBase Template =>
        CurrentTargetUnitType switch
        {
            NUT_SHIP => m_pfbShipSlot,
            NUT_OPERATOR => m_pfbOperatorSlot,
            _ => m_pfbUnitSlot,
        };

    public int GetExtraSlotCount() => ExtraSlots.Length;

    public SlotType GetSlottypeByIndex(int index) => ExtraSlots.ElementAtOrDefault(index);

    public void UpdateSlot(ZVMUnitData unitData)
    {
        m_ssActive?.UpdateUnitData(unitData);
        // Without an active sort system the index is -1, and RefillCellOf does nothing.
        RefillCellOf(m_ssActive?.ReplaceShown(unitData) ?? -1);
    }

    public void UpdateSlot(ZVMOperator operatorData)
    {
        m_OperatorSortSystem?.UpdateOperatorData(operatorData);
        RefillCellOf(m_OperatorSortSystem?.ReplaceShown(operatorData) ?? -1);
    }

    /// <summary>
    /// Looks for the ID of the kind, not the uid of one unit, so the first match in the current
    /// order wins. Returns null if there is none, or if no cell stands at the index after the jump.
    /// </summary>
    public ZVCUIUnitSelectListSlotBase? GetAndScrollToTargetUnitSlot(int unitID)
    {
        var entry = ListsOperators ? Operators.FindIndex(one => one.id == unitID) : Units.FindIndex(unit => unit.m_UnitID == unitID);
        if (entry < 0)
        {
            Log.Error("Target unit not found!!");
            return null;
        }

        return ScrollTo(GetExtraSlotCount() + entry);
    }

    /// <summary>
    /// A type that the listed kind has no extra cell for leads to the first entry. ClearAll with
    /// ships listed is not found, so the jump goes to index 1.
    /// </summary>
    public ZVCUIUnitSelectListSlotBase? GetAndScrollSlotBySlotType(SlotType type) =>
        ScrollTo(Array.IndexOf(ExtraSlots, type) is >= 0 and var index ? index : GetExtraSlotCount());

    void ShowInfo(ZVMUnitData? unit) => CandidateFiles.Open(unit, Units, ZVCUIDeckViewer.ZVMArmyData);

    void ShowInfo(ZVMOperator? one) => CandidateFiles.Open(one, Operators);

    ZVCUIUnitSelectListSlotBase? ScrollTo(int index)
    {
        m_scrollList.JumpTo(index);
        return m_scrollList.CellAt(index)?.GetComponent<ZVCUIUnitSelectListSlotBase>();
    }

    void InitCells(ZVCUIDeckViewer deckView)
    {
        // The template is passed as a function because the prefab depends on the kind listed at
        // the time.
        _ = new CellPool<ZVCUIUnitSelectListSlotBase>(m_scrollList, () => Template, ProvideSlotData, static cell => cell.Init());
        ZVCUtil.SetScrollHotKey(m_scrollList, deckView);
    }

    void LayOutCells()
    {
        var isShip = CurrentTargetUnitType == NUT_SHIP;
        // The list counts no cells while their size and columns change. OnSortChanged sets the
        // real number afterwards.
        m_scrollList.TotalCount = 0;
        m_gridLayout.CellSize = isShip ? m_vShipSlotSize : m_vUnitSlotSize;
        m_scrollList.Columns = m_gridLayout.Columns = isShip ? 1 : CardColumns;
        m_scrollList.PrepareCells();
    }

    void RefillCellOf(int entry)
    {
        // An entry without a cell at the moment needs nothing here; it is read anew when a cell is
        // filled for it.
        if (entry >= 0 && m_scrollList.CellAt(GetExtraSlotCount() + entry)?.GetComponent<ZVCUIUnitSelectListSlotBase>() is { } cell)
        {
            ProvideSlotData(cell, GetExtraSlotCount() + entry);
        }
    }

    void ProvideSlotData(ZVCUIUnitSelectListSlotBase cell, int index)
    {
        // After Close the sort systems are gone, so the cells keep their content while the panel
        // slides out.
        if (!IsOpen)
        {
            return;
        }

        switch (GetSlottypeByIndex(index))
        {
            case SlotType.Empty:
                cell.SetEmpty(true, (_, _, _, _, _) => ConfirmSlotSelected(0), (_, _, _, _, _) => ConfirmSlotSelected(0));
                break;
            case SlotType.ClearAll:
                cell.SetMode(eUnitSlotMode.ClearAll, true, (_, _, _, _, _) => dOnClearDeck?.Invoke(), null);
                break;
            case SlotType.AutoComplete:
                cell.SetMode(eUnitSlotMode.AutoComplete, true, (_, _, _, _, _) => dOnAutoCompleteDeck?.Invoke(), null);
                break;
            default:
                cell.SetEnableShowBan(ZVCUtil.CheckPossibleShowBan(Mode));
                cell.SetEnableShowUpUnit(ZVCUtil.CheckPossibleShowUpUnit(Mode));
                FillEntry(cell, index - GetExtraSlotCount());
                break;
        }
    }

    void FillEntry(ZVCUIUnitSelectListSlotBase cell, int entry)
    {
        // At most one of the two lists has entries, so the order of these checks does not matter.
        // An entry beyond the end leaves the cell as it was. The tap handlers hold the uid and not
        // the index, so they still mean the same one after a new sort.
        if (Operators.ElementAtOrDefault(entry) is { uid: var operatorUid } one)
        {
            cell.SetData(one, DeckOf(operatorUid), true, (_, kind, _, state, _) => OnSlotSelected(operatorUid, kind, state));
            cell.SetSlotState(m_OperatorSortSystem!.GetUnitSlotState(operatorUid));
            cell.SetTouchHoldEvent((Action<ZVMOperator?>)ShowInfo);
        }
        else if (Units.ElementAtOrDefault(entry) is { m_UnitUID: var uid } unit)
        {
            cell.SetData(unit, DeckOf(uid), true, (_, kind, _, state, _) => OnSlotSelected(uid, kind, state));
            cell.SetSlotState(m_ssActive!.GetUnitSlotState(uid));
            cell.SetTouchHoldEvent((Action<ZVMUnitData?>)ShowInfo);
            (cell as ZVCDeckViewUnitSelectListSlot)?.SetCityLeaderTag(m_DeckViewerOptions.CityStateOf(unit));
        }
    }

    /// <summary>The squad that the card tells. In an order by squads it may be one of another kind than the list's.</summary>
    ZVMDeckIndex DeckOf(long uid) => OnCards(uid, m_ssActive?.GetDeckIndexCacheByOption(uid, true));

    /// <summary>The squad that somebody leaves for the place.</summary>
    ZVMDeckIndex LeftDeckOf(long uid) => OnCards(uid, m_ssActive?.GetDeckIndexCache(uid, true));

    /// <summary>
    /// The operators' system answers if there is one, otherwise the squad found for the unit is
    /// used, and None if neither has any.
    /// </summary>
    ZVMDeckIndex OnCards(long uid, ZVMDeckIndex? ofUnit) =>
        new ShownDeck(m_OperatorSortSystem?.GetDeckIndexCache(uid, true) ?? ofUnit ?? ZVMDeckIndex.None, IsLocal).OnCards;

    /// <summary>A cell that cannot be chosen says why by itself.</summary>
    void OnSlotSelected(long uid, ZVMUnitTempletBase? kind, eUnitState state)
    {
        // In local preparation a duplicate may still be chosen, though it can lead to the warning
        // below. Otherwise only the three states named in the next check pass.
        var isLocalDuplicate = IsLocal && state == eUnitState.DUPLICATE;
        if (state is not (eUnitState.NONE or eUnitState.SEIZURE or eUnitState.LOBBY_UNIT) && !isLocalDuplicate)
        {
            return;
        }

        // Taking somebody out of another normal deck needs the player's consent, except for ships,
        // which move without a question.
        var leavesADeck = IsExclusive && CurrentTargetUnitType != NUT_SHIP && LeftDeckOf(uid) != ZVMDeckIndex.None;
        if (leavesADeck || (isLocalDuplicate && kind is not null && IsLocalDeckedUnitId(kind)))
        {
            Prompts.Warn("SI_DP_DECK_CHANGE_UNIT_WARNING", () => ConfirmSlotSelected(uid));
        }
        else
        {
            ConfirmSlotSelected(uid);
        }
    }

    bool IsLocalDeckedUnitId(ZVMUnitTempletBase kind)
    {
        // The base kind counts as well: a kind with ID 1002 and base 1001 is decked if either ID
        // is. A base ID of 0 means that there is none to check.
        return IsDecked(kind.m_UnitID) || (kind.m_BaseUnitID > 0 && IsDecked(kind.m_BaseUnitID));

        bool IsDecked(int id) =>
            m_OperatorSortSystem?.IsDeckedOperatorId(id) ?? m_ssActive?.IsDeckedUnitId(kind.m_ZVM_UNIT_TYPE, id) ?? false;
    }

    /// <summary>
    /// Squad and kind are read at this moment, so after a warning the owner gets the values that
    /// hold when the player agrees.
    /// </summary>
    void ConfirmSlotSelected(long uid) => dOnDeckUnitChangeClicked?.Invoke(LeftDeckOf(uid), uid, CurrentTargetUnitType);
}
