/*
 * Keeps the sort options and builds the sort system for the listed kind. New options, changes in
 * the inventory and the hide toggle all lead to RefreshLoopScrollList, which drops the old system,
 * settles the toggle, builds a new system and ends in OnSortChanged. The sort bar calls
 * OnSortChanged too. That method copies the system's options back into the fields, from where the
 * next system is built, and updates the cell count.
 */
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

// A sort system learns who stands in which deck when it is made, so each refresh makes a new one. The player's order and filter are
// carried over for as long as the same kind is listed.
public sealed partial class ZVCDeckViewUnitSelectList
{
    ZVCUnitSortSystem.UnitListOptions m_sortOptions;
    ZVCOperatorSortSystem.OperatorListOptions m_OperatorSortOptions;
    /// <summary>
    /// At most one of this and the operators' system is set, and neither is while the list is
    /// closed.
    /// </summary>
    ZVCUnitSortSystem? m_ssActive;
    ZVCOperatorSortSystem? m_OperatorSortSystem;

    public ZVCUnitSortSystem.UnitListOptions SortOptions => m_sortOptions;

    public ZVCOperatorSortSystem.OperatorListOptions SortOperatorOptions => m_OperatorSortOptions;

    /// <summary>
    /// Depends on the listed kind, so it changes meaning as soon as CurrentTargetUnitType does.
    /// </summary>
    ZVM_DECK_TYPE DeckType => ListsOperators ? m_OperatorSortOptions.eDeckType : m_sortOptions.eDeckType;

    /// <summary>Only in these decks can a unit stand in no more than one of them.</summary>
    bool IsExclusive => DeckType == ZVM_DECK_TYPE.NDT_NORMAL;

    public void UpdateLoopScrollList(ZVM_UNIT_TYPE eType, ZVCUnitSortSystem.UnitListOptions options)
    {
        if (IsOpen)
        {
            // Compared before the new options are stored, because DeckType reads the stored ones.
            // The other way round, a change of deck type would go unnoticed while units are
            // listed.
            var keepsHiding = eType == CurrentTargetUnitType && options.eDeckType == DeckType;
            // Replaces everything, order and filter included. A caller that wants to keep the
            // player's choice starts from SortOptions.
            m_sortOptions = options;
            RefreshLoopScrollList(eType, keepsHiding, bResetPosition: false);
        }
    }

    public void UpdateLoopScrollList(ZVM_UNIT_TYPE eType, ZVCOperatorSortSystem.OperatorListOptions options)
    {
        if (IsOpen)
        {
            var keepsHiding = eType == CurrentTargetUnitType && options.eDeckType == DeckType;
            // Direction and passive skill are taken from the held options; the order and the
            // filter are those the caller passes. For a new kind SortOperators resets the
            // direction again.
            options.SetBuildOption(m_OperatorSortOptions.IsHasBuildOption(BUILD_OPTIONS.DESCENDING), BUILD_OPTIONS.DESCENDING);
            options.passiveSkillID = m_OperatorSortOptions.passiveSkillID;
            m_OperatorSortOptions = options;
            RefreshLoopScrollList(eType, keepsHiding, bResetPosition: false);
        }
    }

    /// <summary>Called when something of that kind has come or gone.</summary>
    public void InvalidateSortData(ZVM_UNIT_TYPE type)
    {
        // Nothing is lost by ignoring other kinds or a closed list, since listing them later
        // builds a new sort system anyway.
        if (IsOpen && type == CurrentTargetUnitType)
        {
            RefreshLoopScrollList(type, keepsHiding: true, bResetPosition: true);
            UpdateUnitCount();
        }
    }

    void ToggleHideDeckedUnit(bool value) => RefreshLoopScrollList(CurrentTargetUnitType, keepsHiding: true, bResetPosition: true);

    void RefreshLoopScrollList(ZVM_UNIT_TYPE targetType, bool keepsHiding, bool bResetPosition)
    {
        // Read before the kind is overwritten. Close sets the kind to NUT_INVALID, so a reopened
        // list starts as a new kind, with default order and filter.
        var isNewKind = targetType != CurrentTargetUnitType;
        (CurrentTargetUnitType, m_ssActive, m_OperatorSortSystem) = (targetType, null, null);
        m_tglHideDeckedUnit.Object.SetActive(IsExclusive);
        // Back to the default for the deck type: hiding is on for normal decks and off for others.
        // This has to precede the sorting, which reads the toggle.
        if (!keepsHiding)
        {
            m_tglHideDeckedUnit.Select(IsExclusive, bForce: true);
        }

        if (ListsOperators)
        {
            SortOperators(isNewKind);
        }
        else
        {
            SortUnits(isNewKind);
        }

        // LayOutCells sets the cell count to zero, so it must run before OnSortChanged, which sets
        // the real one.
        if (isNewKind)
        {
            m_SortUI.ResetUI(targetType == NUT_NORMAL);
            LayOutCells();
        }

        OnSortChanged(bResetPosition || isNewKind);
    }

    void SortUnits(bool isNewKind)
    {
        var (user, type) = (ZVCScenManager.CurrentUserData(), CurrentTargetUnitType);
        // Filter, order and the categories on offer belong to a kind, so none of them is carried
        // over to another.
        if (isNewKind)
        {
            (m_sortOptions.setFilterOption, m_sortOptions.bDescending) = ([], true);
            m_sortOptions.lstSortOption = ZVCUnitSortSystem.GetDefaultSortOptions(type, bIsCollection: false);
            m_SortUI.RegisterCategories(
                ZVCPopupFilterUnit.MakeDefaultFilterOption(type, ZVCPopupFilterUnit.FILTER_OPEN_TYPE.NORMAL),
                ZVCPopupSort.MakeDefaultSortSet(type, false),
                false
            );
        }

        // Has to be set before the sort system is made, as that is built from these options.
        m_sortOptions.bHideDeckedUnit = m_tglHideDeckedUnit.m_bChecked;
        m_ssActive = type == NUT_SHIP ? new ZVCShipSort(user, m_sortOptions, IsLocal) : new ZVCUnitSort(user, m_sortOptions, IsLocal);
        m_ssActive.SetEnableShowBan(ZVCUtil.CheckPossibleShowBan(Mode));
        m_ssActive.SetEnableShowUpUnit(ZVCUtil.CheckPossibleShowUpUnit(Mode));
        m_SortUI.RegisterUnitSort(m_ssActive);
    }

    void SortOperators(bool isNewKind)
    {
        if (isNewKind)
        {
            m_OperatorSortOptions.setFilterOption = [];
            m_OperatorSortOptions.lstSortOption = ZVCOperatorSortSystem.GetDefaultSortOptions(bIsCollection: false);
            // Operators start with this option off, whereas units and ships start descending.
            m_OperatorSortOptions.SetBuildOption(false, BUILD_OPTIONS.DESCENDING);
            m_SortUI.RegisterCategories(
                ZVCOperatorSortSystem.MakeDefaultFilterCategory(ZVCOperatorSortSystem.FILTER_OPEN_TYPE.NORMAL),
                ZVCOperatorSortSystem.setDefaultOperatorSortCategory,
                false
            );
        }

        m_OperatorSortOptions.SetBuildOption(m_tglHideDeckedUnit.m_bChecked, BUILD_OPTIONS.HIDE_DECKED_UNIT);
        m_OperatorSortSystem = new ZVCOperatorSort(ZVCScenManager.CurrentUserData(), m_OperatorSortOptions, IsLocal);
        m_SortUI.RegisterOperatorSort(m_OperatorSortSystem);
    }

    void OnSortChanged(bool bResetScroll)
    {
        // Only the active system has options to give back; those of the other kind stay as they
        // are.
        m_sortOptions = m_ssActive?.Options ?? m_sortOptions;
        m_OperatorSortOptions = m_OperatorSortSystem?.Options ?? m_OperatorSortOptions;
        // With units listed, 40 of them make 43 cells; 40 operators make 41.
        m_scrollList.TotalCount = GetExtraSlotCount() + (ListsOperators ? Operators.Count : Units.Count);
        if (bResetScroll)
        {
            m_scrollList.JumpTo(0);
        }
        else
        {
            // Keeps the position, but the entries behind the cells may have changed even if their
            // number has not.
            m_scrollList.Refresh(force: true);
        }
    }
}
