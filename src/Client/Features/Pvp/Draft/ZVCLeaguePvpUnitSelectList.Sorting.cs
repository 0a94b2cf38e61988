/*
 * Builds, filters and orders what the draft's selection list shows. BuildList makes one sort
 * system for the current kind, registers it with the sort options and lays out the grid. It ends
 * in OnSortChanged, where Arrange fills the shown list and the scroll list gets its count. The
 * answers of ZVCLeaguePVPMgr about each unit are kept in a dictionary, which Arrange empties
 * before it sorts by them.
 */
using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

public sealed partial class ZVCLeaguePvpUnitSelectList
{
    /// <summary>How the room stands to each kind of unit. Asked once for each after a change, not for each of two thousand units.</summary>
    readonly Dictionary<int, eUnitState> states = [];
    /// <summary>
    /// BuildList sets either this or operators and leaves the other null; Close clears both.
    /// </summary>
    ZVCUnitSortSystem? units;
    ZVCOperatorSortSystem? operators;
    /// <summary>
    /// The units in the order of the cells, so a cell's index is an index into this list. It is
    /// empty while operators are listed.
    /// </summary>
    List<ZVMUnitData> shown = [];
    string m_banCandidateSearchString = "";

    /// <summary>Only those whose name has these letters can be banned.</summary>
    public void UpdateSearchString(string searchString)
    {
        m_banCandidateSearchString = searchString;
        // While closed, the text is only stored, and the next BuildList for bans applies it. While
        // open, the current options are handed back so that typing does not reset the player's
        // filter and order.
        if (IsOpen)
        {
            BuildList(units?.Options);
        }
    }

    /// <param name="kept">The filter and order that the player has chosen; the usual ones by default.</param>
    void BuildList(UnitListOptions? kept = null)
    {
        var user = ZVCScenManager.CurrentUserData();
        (units, operators) = (null, null);
        if (CurrentTargetUnitType == NUT_OPERATOR)
        {
            operators = new ZVCOperatorSort(user, new(ZVM_DECK_TYPE.NDT_NONE));
            m_SortUI.RegisterCategories(
                ZVCOperatorSortSystem.MakeDefaultFilterCategory(ZVCOperatorSortSystem.FILTER_OPEN_TYPE.NORMAL),
                ZVCOperatorSortSystem.setDefaultOperatorSortCategory
            );
            m_SortUI.RegisterOperatorSort(operators);
        }
        else
        {
            var options =
                kept
                ?? new UnitListOptions
                {
                    setFilterOption = [],
                    lstSortOption = AddDefaultSortOptions(
                        IsBan ? [eSortOption.Rarity_High] : [],
                        CurrentTargetUnitType,
                        bIsCollection: false
                    ),
                    bDescending = true,
                    bIncludeUndeckableUnit = true,
                    bIgnoreCityState = true,
                    bIgnoreWorldMapLeader = true,
                };
            // Ships and own units are read from the user's data. Bans get no user, because their
            // candidates are dummy units made from templates rather than units that somebody owns.
            units =
                CurrentTargetUnitType == NUT_SHIP ? new ZVCShipSort(user, options)
                : IsBan ? new ZVCGenericUnitSort(null, options, BanCandidates())
                : new ZVCUnitSort(user, options with { AdditionalExcludeFilterFunc = CanBePicked });
            m_SortUI.RegisterCategories(
                IsBan
                    ? ZVCPopupFilterUnit.MakeGlobalBanSortOption()
                    : ZVCPopupFilterUnit.MakeDefaultFilterOption(CurrentTargetUnitType, ZVCPopupFilterUnit.FILTER_OPEN_TYPE.NORMAL),
                IsBan ? ZVCPopupSort.MakeGlobalBanSortSet() : ZVCPopupSort.MakeDefaultSortSet(CurrentTargetUnitType, false)
            );
            m_SortUI.RegisterUnitSort(units);
        }

        m_SortUI.ResetUI(bUseFavorite: !IsBan && CurrentTargetUnitType == NUT_NORMAL);
        // The list is emptied before cell size and columns change, so that no old entries are laid
        // out in the new grid; OnSortChanged at the end sets the real count.
        m_scrollList.TotalCount = 0;
        m_gridLayout.CellSize = CellSize;
        m_scrollList.Columns = m_gridLayout.Columns = Columns;
        m_scrollList.PrepareCells();
        OnSortChanged(bResetScroll: true);
    }

    static bool CanBePicked(ZVMUnitData unit) => ZVMUnitTempletBase.CanBeDraftPickCandidate(unit.m_UnitID);

    /// <summary>A rearmed form is not listed: it is banned with the unit it comes from.</summary>
    IEnumerable<ZVMUnitData> BanCandidates() =>
        ZVMUnitTempletBase
            .GetDraftBanCandidateList()
            .Where(unit =>
                unit.m_bContractable && unit.GetUnitName().Contains(m_banCandidateSearchString, StringComparison.CurrentCultureIgnoreCase)
            )
            .Select(static unit => ZVCUtil.MakeDummyUnit(unit.m_UnitID, bSetMaximum: true)!);

    void OnSortChanged(bool bResetScroll)
    {
        Arrange();
        // Arrange must run first, because the count for units comes from the list it has just
        // filled.
        m_scrollList.TotalCount = operators?.SortedOperatorList.Count ?? shown.Count;
        if (bResetScroll)
        {
            m_scrollList.JumpTo(0);
        }
        else
        {
            m_scrollList.Refresh(force: true);
        }
    }

    /// <summary>Keeps the order, but puts whoever cannot be picked last.</summary>
    void Arrange()
    {
        // Without this the old answers would decide the new order, since StateOf asks the room
        // only about ids it does not know.
        states.Clear();
        var sorted = units?.SortedUnitList ?? [];
        // OrderBy is stable and false sorts before true: with A free, B banned and C free the
        // result is A, C, B. The ban list keeps the plain order and marks its cells in Fill
        // instead.
        shown = IsBan ? sorted : [.. sorted.OrderBy(unit => StateOf(unit.m_UnitID) != eUnitState.NONE)];
    }

    /// <summary>
    /// Answers from the cache and fills it on the first question. RefreshStates later compares
    /// these entries with the room, so an id that was not asked about here is not watched for
    /// changes.
    /// </summary>
    eUnitState StateOf(int unitId)
    {
        if (!states.TryGetValue(unitId, out var state))
        {
            states[unitId] = state = AskState(unitId);
        }

        return state;
    }

    /// <summary>
    /// Goes past the cache to the current room. While banning only the player's own side counts, so
    /// the opponent's bans do not show.
    /// </summary>
    eUnitState AskState(int unitId) => ZVCLeaguePVPMgr.GetUnitSlotState(CurrentTargetUnitType, unitId, checkMyTeamOnly: IsBan);
}
