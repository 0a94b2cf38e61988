/*
 * Holds the tables of sort orders and turns sort options into keys, lists, opposites and display
 * names. Sort first settles the direction with GetDescendingBySorting and ChangeSortOption, then
 * asks GetSortOption for the full order, which finds its key through GetSortKey. The list methods
 * hand out copies, but MoldSortData exposes the shared table itself.
 */
using static Veltrane.Client.ZVCMoldSortSystem.eSortOption;

namespace Veltrane.Client;

// The six orders. Each begins with whether the mold is held; its second option is the one that it stands for.
public sealed partial class ZVCMoldSortSystem
{
    public const string SORT_MAKEABLE_DESC = "ST_Makeable";
    public const string SORT_MAKEABLE_ASC = "ST_Makeable_ASC";
    public const string SORT_TIER_DESC = "ST_Tier";
    public const string SORT_TIER_ASC = "ST_Tier_ASC";
    public const string SORT_GRADE_DESC = "ST_Grade";
    public const string SORT_GRADE_ASC = "ST_Grade_ASC";

    /// <summary>
    /// GetSortKey reads the option at index 1, so an order needs at least two options, and its
    /// second one must differ from those of the other orders to be found.
    /// </summary>
    static readonly Dictionary<string, eSortOption[]> m_dicMoldSort = new()
    {
        [SORT_MAKEABLE_DESC] = [HaveMold_First, Craftable_High, Tier_High, Rarity_High, UnitType_First, EquipType_FIrst, ID_First],
        [SORT_MAKEABLE_ASC] = [HaveMold_Last, Craftable_Low, Tier_Low, Rarity_Low, UnitType_Last, EquipType_Last, ID_Last],
        [SORT_TIER_DESC] = [HaveMold_First, Tier_High, Rarity_High, UnitType_First, EquipType_FIrst, ID_First],
        [SORT_TIER_ASC] = [HaveMold_Last, Tier_Low, Rarity_Low, UnitType_Last, EquipType_Last, ID_Last],
        [SORT_GRADE_DESC] = [HaveMold_First, Rarity_High, Tier_High, UnitType_First, EquipType_FIrst, ID_First],
        [SORT_GRADE_ASC] = [HaveMold_Last, Rarity_Low, Tier_Low, UnitType_Last, EquipType_Last, ID_Last],
    };

    static readonly string[] m_lstMoldFilter =
    [
        "FT_EquipPosition",
        "FT_Tier",
        "FT_ContentType",
        "FT_Makeable",
        "FT_UnitType",
        "FT_Grade",
        "FT_Makeable",
    ];

    /// <summary>The orders that a crafting tab may offer, by the names that its table gives them.</summary>
    public static IReadOnlyDictionary<string, eSortOption[]> MoldSortData => m_dicMoldSort;

    public static IReadOnlyList<string> MoldFilterData => m_lstMoldFilter;

    /// <summary>
    /// Built anew at each call. It stops at the equipment type, while ST_Makeable also compares
    /// unit type and id.
    /// </summary>
    public static List<eSortOption> EQUIP_CRAFTABLE_SORT_LIST_DESC =>
        [HaveMold_First, Craftable_High, Tier_High, Rarity_High, EquipType_FIrst];

    public static List<eSortOption> GetDefaultSortOption() => EQUIP_CRAFTABLE_SORT_LIST_DESC;

    /// <summary>
    /// Null for an unknown key, otherwise a list that the caller may change without touching the
    /// table.
    /// </summary>
    public static List<eSortOption>? GetDefaultSortOption(string sortKey) => m_dicMoldSort.GetValueOrDefault(sortKey)?.ToList();

    /// <summary>Null for an option that no order stands for.</summary>
    public static string? GetSortKey(eSortOption targetOption) => m_dicMoldSort.FirstOrDefault(order => order.Value[1] == targetOption).Key;

    /// <summary>
    /// Tier_Low, for example, leads to ST_Tier_ASC and its six options. HaveMold_First stands
    /// second in no order, so it logs an error and gives an empty list, on which Sort keeps the
    /// order it had.
    /// </summary>
    public static List<eSortOption> GetSortOption(eSortOption targetOption)
    {
        if (GetSortKey(targetOption) is { } key)
        {
            return [.. m_dicMoldSort[key]];
        }

        Log.Error("허용되는 키가 없습니다! 확인해주세요!");
        return [];
    }

    /// <summary>The same order the other way round.</summary>
    public static eSortOption ChangeSortOption(eSortOption option) =>
        option switch
        {
            Craftable_High => Craftable_Low,
            Craftable_Low => Craftable_High,
            Tier_High => Tier_Low,
            Tier_Low => Tier_High,
            Rarity_High => Rarity_Low,
            Rarity_Low => Rarity_High,
            _ => None,
        };

    /// <summary>
    /// Anything not named here counts as descending, None included, so Sort leaves such an option
    /// as it is while the player sorts downwards.
    /// </summary>
    public static bool GetDescendingBySorting(eSortOption sortOption) =>
        sortOption is not (Craftable_Low or Tier_Low or Rarity_Low or EquipType_Last);

    public static bool GetDescendingBySorting(List<eSortOption> lstSortOption) => GetDescendingBySorting(lstSortOption.FirstOrDefault());

    public static string GetSortName(eSortOption option) =>
        option switch
        {
            Tier_High or Tier_Low => ZVCUtilString.GET_STRING_SORT_TIER,
            Rarity_High or Rarity_Low => ZVCUtilString.GET_STRING_SORT_RARITY,
            _ => ZVCUtilString.GET_STRING_SORT_CRAFTABLE,
        };
}
