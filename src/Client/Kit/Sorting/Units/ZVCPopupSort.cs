/*
 * Turns a set of sort categories into menu rows, and a chosen row into a list of sort options. The
 * public methods that open the menu all end in the private Open, which builds the rows and marks
 * the current one. A click then runs OrderOf and passes its list to the caller's callback.
 * OpenSortMenu first stores the unit type, the collection flag and the direction in fields, from
 * which the rows and OrderOf read them. The static set builders give the usual categories for a
 * kind of list.
 */
using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Client.ZVCUnitSortSystem.eSortCategory;

namespace Veltrane.Client;

/// <summary>The orders of a list of units or players, as its menu offers them. A choice keeps the direction of the order before it.</summary>
public sealed class ZVCPopupSort : Component
{
    /// <summary>
    /// Fixes the order of the rows. A caller's set only picks from this array, so a category that
    /// is missing here is not shown even if it is offered.
    /// </summary>
    static readonly eSortCategory[] Menu =
    [
        Custom1,
        Custom2,
        Custom3,
        IDX,
        Level,
        Rarity,
        UnitSummonCost,
        UID,
        UnitPower,
        UnitAttack,
        UnitHealth,
        UnitDefense,
        UnitCrit,
        UnitHit,
        UnitEvade,
        UnitReduceSkillCool,
        PlayerLevel,
        LoginTime,
        ScoutProgress,
        GuildGrade,
        GuildWeeklyPoint,
        GuildTotalPoint,
        LimitBreakPossible,
        Transcendence,
        UnitLoyalty,
        Squad_Dungeon,
        Squad_Warfare,
        Squad_Gauntlet,
    ];

    /// <summary>
    /// Keyed by option and not by category, so a detail holds for one direction only; the opposite
    /// direction needs an entry of its own.
    /// </summary>
    readonly Dictionary<eSortOption, List<eSortOption>> m_dicSortOptionDetails = [];
    ZVM_UNIT_TYPE m_eUnitType;
    bool m_bIsCollection;
    bool m_bDescending;

    public SortMenu m_Menu = null!;

    /// <summary>Ties are broken by the list's usual order.</summary>
    public bool m_bUseDefaultSortAdd = true;

    public delegate void OnSortOption(List<eSortOption> lstSortOptions);

    /// <summary>
    /// For ships outside a collection this leaves Level, UID, UnitPower, the three Squad
    /// categories, Rarity, UnitAttack and UnitHealth. In a collection IDX takes the place of the
    /// first group, since Level or UID belong to a unit that is owned.
    /// </summary>
    public static HashSet<eSortCategory> MakeDefaultSortSet(ZVM_UNIT_TYPE targetType, bool bIsCollection)
    {
        HashSet<eSortCategory> set = bIsCollection
            ? [IDX]
            : [Level, UID, UnitPower, UnitLoyalty, Squad_Dungeon, Squad_Gauntlet, Squad_Warfare];
        set.UnionWith([Rarity, UnitAttack, UnitHealth]);
        set.UnionWith(targetType == ZVM_UNIT_TYPE.NUT_NORMAL ? [UnitSummonCost, UnitDefense, UnitHit, UnitEvade] : []);
        // Ships have none.
        set.ExceptWith(targetType == ZVM_UNIT_TYPE.NUT_SHIP ? [UnitLoyalty] : []);
        return set;
    }

    /// <summary>
    /// Built in the units' categories and converted at the end. An operator list keeps UnitPower
    /// even as a collection, because the operator group adds it again; the set absorbs the
    /// duplicate otherwise.
    /// </summary>
    public static HashSet<ZVCOperatorSortSystem.eSortCategory> MakeDefaultOprSortSet(ZVM_UNIT_TYPE targetType, bool bIsCollection)
    {
        HashSet<eSortCategory> set = bIsCollection ? [IDX] : [Level, UID, UnitPower];
        set.UnionWith([Rarity, UnitAttack, UnitHealth]);
        set.UnionWith(targetType == ZVM_UNIT_TYPE.NUT_OPERATOR ? [UnitPower, UnitDefense, UnitReduceSkillCool] : []);
        return ZVCOperatorSortSystem.ConvertSortCategory(set);
    }

    public static HashSet<eSortCategory> MakeGlobalBanSortSet() => [UnitPower, .. MakeDefaultSortSet(ZVM_UNIT_TYPE.NUT_NORMAL, true)];

    /// <summary>
    /// A category from Custom1 upwards is named by its distance from Custom1: Custom3 takes the
    /// name at index 2. If the list is null or too short the name is empty. This needs the custom
    /// categories to stay consecutive and at the end of the enum, or others would be taken for
    /// custom ones.
    /// </summary>
    public static string NameOf(eSortOption option, List<string>? customNames) =>
        ZVCUnitSortSystem.GetSortCategoryFromOption(option) is >= Custom1 and var custom
            ? customNames?.ElementAtOrDefault(custom - Custom1) ?? ""
            : GetSortName(option);

    public void OpenSortMenu(
        HashSet<eSortCategory> setCategory,
        eSortOption selectedSortOption,
        OnSortOption? onSortOption,
        bool bOpen,
        ZVM_UNIT_TYPE targetType,
        bool bIsCollection,
        List<string>? customSortName = null
    )
    {
        (m_eUnitType, m_bIsCollection, m_bDescending) = (targetType, bIsCollection, ZVCUnitSortSystem.IsDescending(selectedSortOption));
        Open(setCategory, selectedSortOption, onSortOption, bOpen, customSortName);
    }

    public void OpenSquadSortMenu(eSortOption selectedSortOption, OnSortOption? onSortOption, bool bValue) =>
        Open([UnitPower, PlayerLevel, LoginTime], selectedSortOption, onSortOption, bValue, null);

    public void OpenGuildMemberSortMenu(
        HashSet<eSortCategory> setCategory,
        eSortOption selectedSortOption,
        OnSortOption? onSortOption,
        bool bOpen
    ) => Open(setCategory, selectedSortOption, onSortOption, bOpen, null);

    /// <summary>Choosing the option then stands for the whole list.</summary>
    public void AddSortOptionDetail(eSortOption sortOption, List<eSortOption> lstDetail) => m_dicSortOptionDetails[sortOption] = lstDetail;

    public void Close() => m_Menu.Close();

    void Open(HashSet<eSortCategory> offered, eSortOption selected, OnSortOption? onSortOption, bool isOpened, List<string>? customNames)
    {
        // A request to open with false closes the menu, so that a toggle's value can be passed
        // straight through.
        if (!isOpened)
        {
            Close();
            return;
        }

        m_Menu.Open(
            from category in Menu
            where offered.Contains(category)
            let option = ZVCUnitSortSystem.GetSortOptionByCategory(category, m_bDescending)
            let isChosen = category == ZVCUnitSortSystem.GetSortCategoryFromOption(selected)
            select new SortMenu.Order(category, NameOf(option, customNames), isChosen, () => onSortOption?.Invoke(OrderOf(option)))
        );
    }

    /// <summary>
    /// Runs at the click and not when the menu opens, so a detail that is added in between still
    /// counts.
    /// </summary>
    List<eSortOption> OrderOf(eSortOption option)
    {
        // The copy keeps the stored detail apart from the list that goes out, which the receiver
        // may keep and change.
        List<eSortOption> order = [.. m_dicSortOptionDetails.GetValueOrDefault(option) ?? [option]];
        return m_bUseDefaultSortAdd ? AddDefaultSortOptions(order, m_eUnitType, m_bIsCollection) : order;
    }
}
