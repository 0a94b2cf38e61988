/*
 * Shows the scrolling list from which a player picks or bans in a draft. Init stores the callbacks
 * and must come first, since it makes the cell pool; Open sets mode and kind and has the list
 * built, and Fill then dresses each cell as it comes into view. A click goes back through one of
 * the two callbacks, and nothing is sent from here. When the room changes, RefreshStates brings
 * order and states up to date.
 */
using System.Numerics;
using static Veltrane.Client.ZVCUIDeckViewer;
using static Veltrane.Client.ZVCUIUnitSelectList;
using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

/// <summary>
/// Whom one can pick in a draft, among the player's own, or ban, among everybody there is. Whoever is gone comes last and says why.
/// </summary>
public sealed partial class ZVCLeaguePvpUnitSelectList : Component
{
    const float SlideSeconds = 0.4f;
    /// <summary>
    /// The distance of the slide's start, in widths of the panel: one 400 wide starts at X = 600
    /// and moves to 0.
    /// </summary>
    const float AwayWidths = 1.5f;

    Action<long, ZVM_UNIT_TYPE>? dOnDeckUnitChangeClicked;
    Action<ZVMUnitTempletBase>? dOnSelectThisSlot;
    CellPool<ZVCUIUnitSelectListSlotBase> cells = null!;
    DeckViewerMode mode;
    /// <summary>
    /// Kept apart from the cells, which are reused while scrolling, so that Fill can restore the
    /// highlight.
    /// </summary>
    long marked;

    public LoopingList m_scrollList = null!;
    public GridGroup m_gridLayout = null!;
    public ZVCUIUnitSelectListSlotBase m_pfbUnitSlot = null!;
    public ZVCUIUnitSelectListSlotBase m_pfbShipSlot = null!;
    public ZVCUIUnitSelectListSlotBase m_pfbOperatorSlot = null!;
    public Vector2 m_vUnitSlotSize;
    public Vector2 m_vShipSlotSize;
    public Vector2 m_vOperatorSlotSize;
    public ZVCUIComUnitSortOptions m_SortUI = null!;

    public bool IsOpen { get; private set; }

    public ZVM_UNIT_TYPE CurrentTargetUnitType { get; private set; }

    bool IsBan => mode == DeckViewerMode.LeaguePvPGlobalBan;

    /// <summary>
    /// Ships and operators fill one column; units have seven in the ban list, otherwise three.
    /// </summary>
    int Columns =>
        CurrentTargetUnitType != NUT_NORMAL ? 1
        : IsBan ? 7
        : 3;

    /// <param name="onPick">Gets the uid and kind of one of the player's own.</param>
    /// <param name="onBan">Gets a kind of unit, where these are banned.</param>
    public void Init(Action<long, ZVM_UNIT_TYPE>? onPick, Action<ZVMUnitTempletBase>? onBan)
    {
        (dOnDeckUnitChangeClicked, dOnSelectThisSlot) = (onPick, onBan);
        // The template is passed as a function because the kind changes after Init, and with it
        // the prefab.
        cells = new(m_scrollList, () => Template, Fill, static cell => cell.Init());
        ZVCUtil.SetScrollHotKey(m_scrollList);
        m_SortUI.Init(OnSortChanged, false);
        Object.Hide();
    }

    public void Open(bool bAnimate, ZVM_UNIT_TYPE targetType, DeckViewerMode deckViewerMode)
    {
        // The slide belongs to the opening only; a call while open just switches mode or kind.
        // Without animation X starts at 0, so the tween has no way to go.
        if (!IsOpen)
        {
            Object.Show();
            Tweens.Stop(Object);
            Object.AnchoredPosition = Object.AnchoredPosition with { X = bAnimate ? AwayWidths * Object.Size.X : 0 };
            Object.TweenAnchoredX(0, SlideSeconds).Eased(Ease.OutCubic);
        }

        (IsOpen, mode) = (true, deckViewerMode);
        // The mode is set before this because BuildList reads it through IsBan. An unchanged kind
        // keeps the list with its filter and scroll position, while Close resets the kind to
        // NUT_INVALID so that the next opening builds it afresh.
        if (targetType != CurrentTargetUnitType)
        {
            CurrentTargetUnitType = targetType;
            BuildList();
        }
    }

    public void Close()
    {
        (IsOpen, CurrentTargetUnitType, units, operators) = (false, NUT_INVALID, null, null);
        Tweens.Stop(Object);
        Object.Hide();
    }

    /// <summary>Only one is highlighted; 0 for nobody. Those who are banned go by the id of their kind.</summary>
    public void Mark(long uid)
    {
        // Stored before the loop because ShowMark reads it, and so do cells that are filled later.
        marked = uid;
        foreach (var cell in cells.Shown)
        {
            ShowMark(cell);
        }
    }

    /// <summary>The room has changed. Mostly that concerns nobody here.</summary>
    public void RefreshStates()
    {
        // Asks the room again about each cached id and rearranges only if an answer differs, which
        // spares a sort and a forced refresh on most updates.
        if (IsOpen && states.Any(known => known.Value != AskState(known.Key)))
        {
            Arrange();
            m_scrollList.Refresh(force: true);
        }
    }

    /// <summary>
    /// False for 0, for a uid that the army does not hold, and for a unit that is banned or already
    /// picked.
    /// </summary>
    public bool CanChoose(long uid) =>
        uid != 0
        && ZVCScenManager.CurrentUserData()?.m_ArmyData.GetUnitFromUID(uid) is { } unit
        && StateOf(unit.m_UnitID) == eUnitState.NONE;

    ZVCUIUnitSelectListSlotBase Template =>
        CurrentTargetUnitType switch
        {
            NUT_SHIP => m_pfbShipSlot,
            NUT_OPERATOR => m_pfbOperatorSlot,
            _ => m_pfbUnitSlot,
        };

    Vector2 CellSize =>
        CurrentTargetUnitType switch
        {
            NUT_SHIP => m_vShipSlotSize,
            NUT_OPERATOR => m_vOperatorSlotSize,
            _ => m_vUnitSlotSize,
        };

    void Fill(ZVCUIUnitSelectListSlotBase cell, int index)
    {
        // An index beyond the end gives null here instead of throwing, and the cell then gets no
        // new data.
        if (operators?.SortedOperatorList.ElementAtOrDefault(index) is { } helper)
        {
            cell.SetData(helper, ZVMDeckIndex.None, true, (_, _, _, state, _) => Choose(helper.uid, state));
            cell.SetTouchHoldEvent((Action<ZVMOperator?>)(one => CandidateFiles.Open(one, operators.SortedOperatorList)));
        }
        else if (shown.ElementAtOrDefault(index) is { } unit)
        {
            if (IsBan)
            {
                cell.SetData(ZVMUnitTempletBase.Find(unit.m_UnitID), 0, true, (_, kind, _, _, _) => dOnSelectThisSlot?.Invoke(kind!));
            }
            else
            {
                cell.SetData(unit, ZVMDeckIndex.None, true, (_, _, _, state, _) => Choose(unit.m_UnitUID, state));
                cell.SetTouchHoldEvent((Action<ZVMUnitData?>)ShowUnitInfo);
            }

            var state = StateOf(unit.m_UnitID);
            cell.SetSlotState(state);
            if (IsBan && state != eUnitState.NONE)
            {
                // Must be set before ShowMark, which leaves disabled cells alone; otherwise the
                // highlight would overwrite it.
                cell.SetSlotSelectState(eUnitSlotSelectState.DISABLE);
            }
        }

        ShowMark(cell);
    }

    static ZVMArmyData? Army => ZVCScenManager.CurrentUserData()?.m_ArmyData;

    void ShowUnitInfo(ZVMUnitData? unit) => CandidateFiles.Open(unit, shown, Army);

    void Choose(long uid, eUnitState state)
    {
        // Clicks on somebody banned or already picked are ignored, going by the state that the
        // cell passes along.
        if (state == eUnitState.NONE)
        {
            dOnDeckUnitChangeClicked?.Invoke(uid, CurrentTargetUnitType);
        }
    }

    void ShowMark(ZVCUIUnitSelectListSlotBase cell)
    {
        // Takes the first id the cell has: the operator's uid, the unit's uid, then the id of the
        // kind. A ban cell for kind 1001 is thus highlighted by Mark(1001).
        var uid = cell.ZVMOperatorData?.uid ?? cell.ZVMUnitData?.m_UnitUID ?? cell.ZVMUnitTempletBase?.m_UnitID ?? 0;
        if (cell.UnitSelectState != eUnitSlotSelectState.DISABLE)
        {
            // The test for 0 is needed because a cell without data also yields 0 and would
            // otherwise look selected when nobody is marked.
            cell.SetSlotSelectState(marked != 0 && uid == marked ? eUnitSlotSelectState.SELECTED : eUnitSlotSelectState.NONE);
        }
    }
}
