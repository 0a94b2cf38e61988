/*
 * Offers sort orders as rows and turns the player's pick into a list of sort options for a
 * callback. The three opening methods all end in the private Open, which walks the fixed Menu
 * array, makes missing rows and shows those offered. A pick runs OnTglSortOption, which applies
 * the stored direction, swaps in a registered detail list if there is one, closes the menu and
 * only then reports.
 */
using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Client.ZVCUnitSortSystem.eSortCategory;

namespace Veltrane.Client;

/// <summary>The menu of orders that drops from a sort bar. A choice keeps the direction of the order before it.</summary>
public sealed class ZVCPopupSort : Component
{
    /// <summary>
    /// A category missing here gets no row, even if a caller offers it.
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

    readonly Dictionary<eSortCategory, ZVCUIComToggle> m_dicToggle = [];
    /// <summary>
    /// The key includes the direction, so a detail registered for the descending option of a
    /// category does not serve its ascending one.
    /// </summary>
    readonly Dictionary<eSortOption, List<eSortOption>> m_dicSortOptionDetails = [];
    OnSortOption? dOnSortOption;
    ZVM_UNIT_TYPE m_eUnitType;
    bool m_bIsCollection;
    bool m_bDescending;

    public SceneObject m_objRows = null!;
    public ZVCUIComToggle m_pfbRow = null!;

    /// <summary>Covers the screen behind the menu.</summary>
    public ZVCUIComStateButton m_btnOutside = null!;

    /// <summary>Ties are broken by the list's usual order.</summary>
    public bool m_bUseDefaultSortAdd = true;

    public delegate void OnSortOption(List<eSortOption> lstSortOptions);

    /// <summary>For the switch that opened the menu.</summary>
    [NotInLayout]
    public Action? Closed { get; set; }

    /// <summary>
    /// NUT_NORMAL outside the collection gives fourteen categories: seven, then three, then four.
    /// Inside the collection the first seven shrink to IDX alone, which leaves eight.
    /// </summary>
    public static HashSet<eSortCategory> MakeDefaultSortSet(ZVM_UNIT_TYPE targetType, bool bIsCollection)
    {
        HashSet<eSortCategory> set = bIsCollection
            ? [IDX]
            : [Level, UID, UnitPower, UnitLoyalty, Squad_Dungeon, Squad_Gauntlet, Squad_Warfare];
        set.UnionWith([Rarity, UnitAttack, UnitHealth]);
        set.UnionWith(targetType == ZVM_UNIT_TYPE.NUT_NORMAL ? [UnitSummonCost, UnitDefense, UnitHit, UnitEvade] : []);
        return set;
    }

    /// <summary>
    /// Built in the units' categories and converted at the end. NUT_OPERATOR outside the collection
    /// gives eight, as UnitPower is named twice but counts once; inside it, the second mention is
    /// what adds UnitPower.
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
    /// Custom1 takes the first of customNames, and a list that is null or too short gives an empty
    /// string. Each category valued at or above Custom1 is treated as custom, so an ordinary one
    /// must be numbered below it.
    /// </summary>
    public static string NameOf(eSortOption option, List<string>? customNames) =>
        GetSortCategoryFromOption(option) is >= Custom1 and var custom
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
        (m_eUnitType, m_bIsCollection, m_bDescending) = (targetType, bIsCollection, IsDescending(selectedSortOption));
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

    public void Close()
    {
        Object.Hide();
        Closed?.Invoke();
    }

    void Open(HashSet<eSortCategory> offered, eSortOption selected, OnSortOption? onSortOption, bool isOpened, List<string>? customNames)
    {
        // Turning the switch off arrives here too, and Closed is still called.
        if (!isOpened)
        {
            Close();
            return;
        }

        dOnSortOption = onSortOption;
        ZVCUtil.SetBindFunction(m_btnOutside, Close);
        foreach (var category in Menu)
        {
            // The first opening makes a row for every category in Menu, offered or not, so the
            // rows are created in that order whatever sets come later.
            var row = m_dicToggle.GetValueOrDefault(category) ?? MakeRow(category);
            row.Object.SetActive(offered.Contains(category));
            if (row.Object.ActiveSelf)
            {
                // Only the name is wanted here, so the direction is fixed; m_bDescending counts
                // when a row is picked.
                row.SetTitleText(NameOf(GetSortOptionByCategory(category, true), customNames));
                row.Select(category == GetSortCategoryFromOption(selected), bForce: true, bImmediate: true);
            }
        }

        Object.Show();
    }

    ZVCUIComToggle MakeRow(eSortCategory category)
    {
        var row = m_dicToggle[category] = m_pfbRow.Copy(m_objRows);
        row.Object.Name = category.ToString();
        // Added once for the life of the row, so the handler takes the callback and direction from
        // the fields, which later openings can change.
        row.OnValueChanged.Add(_ => OnTglSortOption(category));
        return row;
    }

    void OnTglSortOption(eSortCategory category)
    {
        var option = GetSortOptionByCategory(category, m_bDescending);
        // A new list, so that neither AddDefaultSortOptions nor the receiver can alter the
        // registered detail.
        List<eSortOption> order = [.. m_dicSortOptionDetails.GetValueOrDefault(option) ?? [option]];
        Close();
        dOnSortOption?.Invoke(m_bUseDefaultSortAdd ? AddDefaultSortOptions(order, m_eUnitType, m_bIsCollection) : order);
    }
}
