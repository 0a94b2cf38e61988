/*
 * Finds or builds the list behind the tab on show, and filters and sorts it. ProcessByType is the
 * way in: it records the tab, lets AttachUnits or AttachOperators do the work, then calls
 * OnSortChanged and UpdateUnitCount. Filter and order travel through m_currentOption: a kept list
 * writes its own back there, a new one starts from the caller's options or the sort UI. Units,
 * ships and trophies share m_dicUnitSortSystem and m_ssActive, while operators have a list of
 * another type and so a field of their own.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <remarks>Each tab has a sort system of its own, built at the first visit and kept until the picker closes or the army changes.</remarks>
public sealed partial class ZVCUIUnitSelectList
{
    /// <summary>
    /// Has no entry for the operators. An entry also carries its tab's filter and order, so once it
    /// is removed the next visit starts from ChooseFirstOrder.
    /// </summary>
    readonly Dictionary<TargetTabType, ZVCUnitSortSystem> m_dicUnitSortSystem = [];
    TargetTabType m_currentTargetUnitType;

    /// <summary>The list of the last tab shown that was not the operators'.</summary>
    ZVCUnitSortSystem? m_ssActive;
    /// <summary>
    /// Null until the operators' tab is visited, and again once their list is outdated or
    /// forgotten.
    /// </summary>
    ZVCOperatorSortSystem? m_OperatorSortSystem;
    /// <summary>
    /// Counts only for a tab that has no list yet; afterwards the list's own filter and order win
    /// over those in the sort UI.
    /// </summary>
    bool m_bKeepSortFilterOptions;

    /// <summary>False after a change while another screen lay on top.</summary>
    bool m_bDataValid;

    /// <summary>
    /// m_ssActive keeps the last unit list while operators are on show, so code about the visible
    /// cards must ask this first.
    /// </summary>
    bool ShowsOperators => m_currentTargetUnitType == TargetTabType.Operator;

    /// <summary>The list that these options would show, for screens that leaf through it without opening the picker.</summary>
    public static ZVCUnitSortSystem GetUnitDummySortSystem(UnitSelectListOptions options) => Build(options, options.eTargetUnitType);

    /// <summary>
    /// The arms are tried from the top, so the two DEV modes must stand before the arms that accept
    /// any mode. CUSTOM_LIST has no arm of its own; BuildForTab handles it without calling this.
    /// </summary>
    static ZVCUnitSortSystem Build(in UnitSelectListOptions options, TargetTabType tab)
    {
        var (user, sort) = (UserData, options.m_SortOptions);
        return (options.m_UnitSelectListMode, tab) switch
        {
            (eUnitSelectListMode.ALLUNIT_DEV or eUnitSelectListMode.ALLSKIN_DEV, TargetTabType.Ship) => new ZVCAllShipSort(user, sort),
            (eUnitSelectListMode.ALLUNIT_DEV, TargetTabType.Trophy) => Of(
                ZVMUnitTempletBase.Values.Where(static kind => kind.IsTrophy()).Select(static kind => MakeTempUnitData(kind.m_UnitID, 1, 0))
            ),
            (eUnitSelectListMode.ALLUNIT_DEV, _) => new ZVCAllUnitSort(user, sort),
            (eUnitSelectListMode.ALLSKIN_DEV, TargetTabType.Trophy) => Of([]),
            (eUnitSelectListMode.ALLSKIN_DEV, _) => Of(
                ZVMTempletContainer<ZVMSkinTemplet>.Values.Select(static skin => MakeTempUnitData(skin, 1, 0))
            ),
            (_, TargetTabType.Ship) => new ZVCShipSort(user, sort),
            (_, TargetTabType.Trophy) => Of(user?.m_ArmyData.m_dicMyTrophy.Values),
            _ => new ZVCUnitSort(user, sort),
        };

        ZVCUnitSortSystem Of(IEnumerable<ZVMUnitData>? units) => new ZVCGenericUnitSort(user, sort, units);
    }

    void ForgetLists()
    {
        SetUnitListAddEffect(false);
        (m_ssActive, m_OperatorSortSystem) = (null, null);
        m_dicUnitSortSystem.Clear();
    }

    void ProcessByType(TargetTabType targetType, bool bForceRebuildList = false)
    {
        // Needs the old tab, so it runs before the assignment below. With &=, staying on the same
        // tab keeps the flag as it was, and a change of tab clears it.
        m_bCellPrepared &= targetType == m_currentTargetUnitType;
        (m_currentTargetUnitType, m_bDataValid) = (targetType, true);
        ToggleOf(targetType).Select(true, bForce: true);
        if (ShowsOperators)
        {
            AttachOperators(bForceRebuildList);
        }
        else
        {
            AttachUnits(targetType, bForceRebuildList);
        }

        OnSortChanged(bResetScroll: true);
        UpdateUnitCount();
    }

    void AttachUnits(TargetTabType tab, bool isRebuilt)
    {
        // A ref, so what is written here lands in m_currentOption, where BuildForTab reads it.
        ref var options = ref m_currentOption;
        List<eSortOption>? order;
        if (m_dicUnitSortSystem.TryGetValue(tab, out var list))
        {
            // Done even when a rebuild follows: the replacement is then built with the filter and
            // order of the list it replaces.
            order = list.lstSortOption;
            (options.setFilterOption, options.lstSortOption, options.bDescending) = (list.FilterSet, order, list.Descending);
        }
        else
        {
            order = ChooseFirstOrder(tab);
        }

        if (list is null || isRebuilt)
        {
            list = m_dicUnitSortSystem[tab] = BuildForTab(tab);
        }

        // Passes order and not options.lstSortOption, since on a first visit to the trophies the
        // two can differ.
        list.BuildFilterAndSortedList(options.setFilterOption, order, options.bHideDeckedUnit);
        var (filters, orders) = tab switch
        {
            TargetTabType.Ship => (options.setShipFilterCategory, options.setShipSortCategory),
            TargetTabType.Trophy => (setDefaultTrophyFilterCategory, setDefaultTrophySortCategory),
            _ => (options.setUnitFilterCategory, options.setUnitSortCategory),
        };
        m_SortUI.RegisterCategories(filters, orders, list.FilterSet?.Contains(eFilterOption.Favorite) == true);
        m_SortUI.RegisterUnitSort(m_ssActive = list);
        m_SortUI.ResetUI(options.m_bUseFavorite && tab != TargetTabType.Ship);
    }

    /// <summary>
    /// The order of the tab before stays, and each tab has its own filter. Trophies start by rarity, which says nothing about the tabs
    /// after them.
    /// </summary>
    List<eSortOption> ChooseFirstOrder(TargetTabType tab)
    {
        ref var options = ref m_currentOption;
        // The default is stored in the options, so tabs first visited later start with it too
        // instead of with one of their own type.
        if (options.lstSortOption is not { Count: > 0 })
        {
            options.lstSortOption = GetDefaultSortOptions(GetUnitType(tab), bIsCollection: false);
        }

        // Only for trophies the player owns; the order goes into a local and leaves
        // options.lstSortOption alone.
        var isByRarity = tab == TargetTabType.Trophy && options.m_UnitSelectListMode == eUnitSelectListMode.Normal;
        var order = isByRarity ? [eSortOption.Rarity_High, eSortOption.UID_First] : options.lstSortOption;
        if (m_bKeepSortFilterOptions)
        {
            // The sort UI has the last word, even over the rarity order; null from it leaves the
            // value as it was.
            order = m_SortUI.GetUnitSortOption() ?? order;
            options.setFilterOption = m_SortUI.GetUnitFilterOption() ?? options.setFilterOption;
        }

        // The first option decides the direction, so [Rarity_High, UID_First] goes by Rarity_High.
        // An empty order counts as descending.
        options.bDescending = order is not [var first, ..] || ZVCUnitSortSystem.IsDescending(first);
        return order;
    }

    /// <summary>
    /// A custom list ignores the tab: two ids in setOnlyIncludeUnitID give the same two entries
    /// wherever it is shown.
    /// </summary>
    ZVCUnitSortSystem BuildForTab(TargetTabType tab) =>
        m_currentOption.m_UnitSelectListMode == eUnitSelectListMode.CUSTOM_LIST
            ? new ZVCGenericUnitSort(
                UserData,
                m_currentOption.m_SortOptions,
                m_currentOption.setOnlyIncludeUnitID?.Select(static id => MakeTempUnitData(id, 1, 0))
            )
            : Build(m_currentOption, tab);

    void AttachOperators(bool isRebuilt)
    {
        ref var options = ref m_currentOption.m_OperatorSortOptions;
        // The list's own settings come first, then the sort UI's if they are to be kept, then
        // those the caller gave.
        if (m_OperatorSortSystem is { } before)
        {
            (options.setFilterOption, options.lstSortOption, options.passiveSkillID) = (
                before.FilterSet,
                before.lstSortOption,
                before.m_PassiveSkillID
            );
        }
        else if (m_bKeepSortFilterOptions)
        {
            options.lstSortOption = m_SortUI.GetOperatorSortOption() ?? options.lstSortOption;
            options.setFilterOption = m_SortUI.GetOperatorFilterOption() ?? options.setFilterOption;
            options.passiveSkillID = m_SortUI.GetOperatorPassiveSkill();
        }

        if (options.lstSortOption is not { Count: > 0 })
        {
            options.lstSortOption = ZVCOperatorSortSystem.GetDefaultSortOptions(bIsCollection: false);
        }

        // Must come before BuildOperators, which hands these options to the new list. The check
        // above has filled an empty order, so there is a first option to read.
        options.SetBuildOption(ZVCOperatorSortSystem.IsDescending(options.lstSortOption[0]), BUILD_OPTIONS.DESCENDING);
        var list = m_OperatorSortSystem = isRebuilt ? BuildOperators() : m_OperatorSortSystem ?? BuildOperators();
        // Hiding those in a deck is one setting for all tabs, and it lives in the unit options.
        list.BuildFilterAndSortedList(options.setFilterOption, options.lstSortOption, m_currentOption.bHideDeckedUnit);
        m_SortUI.RegisterCategories(m_currentOption.setOperatorFilterCategory, m_currentOption.setOperatorSortCategory, false);
        m_SortUI.RegisterOperatorSort(list);
        m_SortUI.ResetUI();
    }

    /// <summary>
    /// Both DEV modes end in the last arm. In a custom list, OfType drops ids for which no dummy
    /// operator came back.
    /// </summary>
    ZVCOperatorSortSystem BuildOperators() =>
        m_currentOption.m_UnitSelectListMode switch
        {
            eUnitSelectListMode.Normal => new ZVCOperatorSort(UserData, m_currentOption.m_OperatorSortOptions),
            eUnitSelectListMode.CUSTOM_LIST => new ZVCGenericOperatorSort(
                UserData,
                m_currentOption.m_OperatorSortOptions,
                m_currentOption.setOnlyIncludeUnitID?.Select(static id => ZVCOperatorUtil.GetDummyOperator(id)).OfType<ZVMOperator>()
            ),
            _ => new ZVCAllOperatorSort(UserData, m_currentOption.m_OperatorSortOptions),
        };
}
