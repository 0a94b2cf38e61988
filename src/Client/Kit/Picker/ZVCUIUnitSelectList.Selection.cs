/*
 * Keeps the selection of a picker that lets the player choose several, and shows it on the cards
 * and in the bar below. Taps, the automatic button and its popup all add through
 * Select(IEnumerable), which keeps out duplicates and stops at the maximum. After a change
 * ShowSelection must run, since the count and the marks on the cards are not bound to
 * m_listSelectedUnit. Confirming hands that list to OnUnitSelectComplete.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <remarks>Choosing several, by hand or automatically.</remarks>
public sealed partial class ZVCUIUnitSelectList
{
    /// <summary>In the order in which they were chosen.</summary>
    readonly List<long> m_listSelectedUnit = [];

    public SceneObject m_objMultipleSelectRoot = null!;
    public SceneObject m_objMultipleSelectButtons = null!;
    public Label m_lbMultipleSelectText = null!;
    public Label m_lbMultipleSelectCount = null!;
    public ZVCUIComStateButton m_cbtnMultipleSelectOK = null!;
    public Image m_cbtnMultipleSelectOK_img = null!;
    public Label m_cbtnMultipleSelectOK_text = null!;
    public ZVCUIComStateButton m_btnMultiCancel = null!;
    public ZVCUIComStateButton m_btnMultiAuto = null!;

    /// <summary>No mode of the picker shows these two at present.</summary>
    public ZVCUIComStateButton m_btnMultiAutoN = null!;
    public ZVCUIComStateButton m_btnMultiAutoR = null!;
    public ZVCUIUnitSelectListRemovePopup m_popupSmartSelect = null!;

    /// <summary>
    /// Not below zero even if the list is longer than the maximum: 3 of 8 leaves 5, and 9 of 8
    /// leaves 0.
    /// </summary>
    int Room => Math.Max(m_currentOption.iMaxMultipleSelect - m_listSelectedUnit.Count, 0);

    /// <summary>
    /// The live list, not a copy: later taps and ClearMultipleSelect change what the caller holds.
    /// </summary>
    public List<long> GetSelectedUnitList() => m_listSelectedUnit;

    public void ClearMultipleSelect()
    {
        m_listSelectedUnit.Clear();
        ShowSelection();
        UpdateUnitCount();
    }

    void InitSelectionBar()
    {
        ZVCUtil.SetBindFunction(m_cbtnMultipleSelectOK, () => OnUnitSelectComplete(m_listSelectedUnit));
        ZVCUtil.SetBindFunction(m_btnMultiCancel, OnTouchMultiCancel);
        ZVCUtil.SetBindFunction(m_btnMultiAuto, OnTouchAutoSelect);
        ZVCUtil.SetBindFunction(m_btnMultiAutoN, () => OnAutoSelectByGrade(ZVM_UNIT_GRADE.NUG_N));
        ZVCUtil.SetBindFunction(m_btnMultiAutoR, () => OnAutoSelectByGrade(ZVM_UNIT_GRADE.NUG_R));
    }

    void ShowSelectionBar()
    {
        // Ships are told by the tab the picker was opened for, not by the one on show.
        var (isHarmful, isShips) = (m_currentOption.bShowRemoveItem, m_currentOption.eTargetUnitType == TargetTabType.Ship);
        m_objMultipleSelectRoot.SetActive(m_currentOption.bMultipleSelect);
        m_objMultipleSelectButtons.SetActive(m_currentOption.bMultipleSelect);
        m_objMultipleSelectGetItem.SetActive(isHarmful);
        m_btnMultiAuto.Object.SetActive(
            (m_currentOption.bUseRemoveSmartAutoSelect && !isShips) || m_currentOption.dOnAutoSelectFilter is not null
        );
        m_lbMultipleSelectText.Text = ZVCStringTable.GetString(isShips ? "SI_DP_UNIT_SELECT_SHIP_COUNT" : "SI_DP_UNIT_SELECT_UNIT_COUNT");
        m_cbtnMultipleSelectOK_img.Color = isHarmful ? Palette.Harm : Palette.Accent;
        m_cbtnMultipleSelectOK_text.Text = ZVCStringTable.GetString(
            !IsRemoveMode ? "SI_DP_CONFIRM"
            : isShips ? "SI_PICKER_SCRAP"
            : "SI_PICKER_DISMISS"
        );
    }

    /// <summary>
    /// Being selected is checked before being full. At 8 of 8 the chosen eight keep their mark and
    /// the rest are DISABLE.
    /// </summary>
    eUnitSlotSelectState SelectStateOf(long uid) =>
        !m_currentOption.bMultipleSelect ? eUnitSlotSelectState.NONE
        : m_listSelectedUnit.Contains(uid) ? (m_currentOption.bShowRemoveItem ? eUnitSlotSelectState.DELETE : eUnitSlotSelectState.SELECTED)
        : Room > 0 ? eUnitSlotSelectState.NONE
        : eUnitSlotSelectState.DISABLE;

    void ShowSelection()
    {
        m_lbMultipleSelectCount.Text = $"{m_listSelectedUnit.Count:N0} / {m_currentOption.iMaxMultipleSelect:N0}";
        // Only visible cards are touched; a card without a uid gets NONE even when the selection
        // is full.
        foreach (var card in m_lstVisibleSlot.Keys)
        {
            card.SetSlotSelectState(UidOf(card) is { } uid ? SelectStateOf(uid) : eUnitSlotSelectState.NONE);
        }

        UpdateMultiSelectGetItemResult();
    }

    void OnSlotSelectedInMuiltiSelect(long? tapped)
    {
        // The order matters: Remove comes before the check for room, so a tap on a chosen card
        // frees it even when the selection is full. A tap on another card then only redraws.
        if (tapped is not { } uid || m_listSelectedUnit.Remove(uid) || Room == 0)
        {
            ShowSelection();
        }
        else if (m_currentOption.dOnSelectedUnitWarning is { } warn && warn(uid, m_listSelectedUnit, out var warning))
        {
            // Nothing is added until the player agrees; Select then checks room and duplicates
            // afresh.
            Prompts.AskText(warning, () => Select(uid));
        }
        else
        {
            Select(uid);
        }
    }

    void Select(long uid)
    {
        Select([uid]);
        if (m_currentOption.bShowRemoveItem && m_currentTargetUnitType == TargetTabType.Unit)
        {
            ZVCUINPCBase.PlayVoice(NPC_TYPE.MACHINE_GAP, NPC_ACTION_TYPE.DISMISSAL_SELECT);
        }
    }

    /// <summary>Selects as many of them as there is room for.</summary>
    void Select(IEnumerable<long> uids)
    {
        // Except comes before Take, so those already chosen use up no room: with room for 2 and 5
        // chosen, the uids 5, 7, 9 add 7 and 9. The query reads the list it fills, so it is run to
        // its end first.
        m_listSelectedUnit.AddRange([.. uids.Except(m_listSelectedUnit).Take(Room)]);
        ShowSelection();
    }

    /// <summary>Selects units automatically, and tells the player if none could be taken.</summary>
    void SelectUnasked(IEnumerable<long> uids)
    {
        // Select returns nothing, so the count tells whether anyone was added. The message thus
        // also comes when the selection was already full.
        var before = m_listSelectedUnit.Count;
        Select(uids);
        if (m_listSelectedUnit.Count == before)
        {
            Prompts.Say("SI_PICKER_AUTO_NONE");
        }
    }

    void OnTouchMultiCancel()
    {
        if (IsRemoveMode)
        {
            OnRemoveMode(false);
        }
        else
        {
            Close();
        }
    }

    void OnTouchAutoSelect()
    {
        // Ships skip the popup and are taken at once, through the caller's filter.
        if (m_currentOption.bUseRemoveSmartAutoSelect && m_currentTargetUnitType != TargetTabType.Ship)
        {
            m_popupSmartSelect.Open(OnOKAutoSelectPopup, bOperator: m_currentTargetUnitType != TargetTabType.Unit);
        }
        else
        {
            SelectUnasked(AutoPicks(ZVM_UNIT_GRADE.NUG_COUNT));
        }
    }

    /// <summary>As many as there is room for, of those whom the caller admits.</summary>
    /// <param name="grade">NUG_COUNT: any.</param>
    List<long> AutoPicks(ZVM_UNIT_GRADE grade) =>
        ShowsOperators || m_ssActive is null
            ? []
            : m_ssActive
                .AutoSelect([.. m_listSelectedUnit], Room, unit => AutoSelectFilter(unit, grade))
                .ConvertAll(static unit => unit.m_UnitUID);

    /// <summary>
    /// Without a filter from the caller the last comparison is null == true, which is false, so
    /// nobody is admitted.
    /// </summary>
    bool AutoSelectFilter(ZVMUnitData unitData, ZVM_UNIT_GRADE grade) =>
        (grade == ZVM_UNIT_GRADE.NUG_COUNT || unitData.GetUnitGrade() == grade)
        && m_currentOption.dOnAutoSelectFilter?.Invoke(unitData) == true;

    /// <summary>Where nobody more of that grade can be taken, those who are taken are let go.</summary>
    void OnAutoSelectByGrade(ZVM_UNIT_GRADE grade)
    {
        var picks = AutoPicks(grade);
        if (picks.Count == 0)
        {
            // A uid the army does not know has no grade to compare and stays selected.
            m_listSelectedUnit.RemoveAll(uid => UserData?.m_ArmyData.GetUnitFromUID(uid)?.GetUnitGrade() == grade);
        }

        // With no picks this adds nobody, but it still redraws after the removal above.
        Select(picks);
    }

    void OnOKAutoSelectPopup(HashSet<ZVM_UNIT_GRADE> setGrade, bool bSmart)
    {
        // The popup's answer replaces the selection instead of adding to it, and emptying the list
        // first gives it the full room.
        m_listSelectedUnit.Clear();
        // Operators are checked first because m_ssActive may still hold a unit list. bSmart
        // matters only for units, where it chooses between the two ways of finding spares.
        if (ShowsOperators && m_OperatorSortSystem is { } operators)
        {
            SelectUnasked(SpareCopies.PlainOperators(operators, setGrade));
        }
        else if (m_ssActive is { } units && UserData?.m_ArmyData is { } army)
        {
            SelectUnasked(bSmart ? SpareCopies.BeyondLimitBreaks(army, units, setGrade) : SpareCopies.PlainUnits(units, setGrade));
        }
    }
}
