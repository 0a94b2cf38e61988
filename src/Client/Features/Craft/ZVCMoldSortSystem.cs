namespace Veltrane.Client;

/// <summary>How the lists of molds are sorted and filtered.</summary>
public sealed partial class ZVCMoldSortSystem
{
    static readonly Dictionary<string, eSortOption[]> m_dicMoldSort = new()
    {
        ["ST_Makeable"] =
        [
            eSortOption.HaveMold_First,
            eSortOption.Craftable_High,
            eSortOption.Tier_High,
            eSortOption.Rarity_High,
            eSortOption.UnitType_First,
            eSortOption.EquipType_FIrst,
            eSortOption.ID_First,
        ],
        ["ST_Makeable_ASC"] =
        [
            eSortOption.HaveMold_Last,
            eSortOption.Craftable_Low,
            eSortOption.Tier_Low,
            eSortOption.Rarity_Low,
            eSortOption.UnitType_Last,
            eSortOption.EquipType_Last,
            eSortOption.ID_Last,
        ],
        ["ST_Tier"] =
        [
            eSortOption.HaveMold_First,
            eSortOption.Tier_High,
            eSortOption.Rarity_High,
            eSortOption.UnitType_First,
            eSortOption.EquipType_FIrst,
            eSortOption.ID_First,
        ],
        ["ST_Tier_ASC"] =
        [
            eSortOption.HaveMold_Last,
            eSortOption.Tier_Low,
            eSortOption.Rarity_Low,
            eSortOption.UnitType_Last,
            eSortOption.EquipType_Last,
            eSortOption.ID_Last,
        ],
        ["ST_Grade"] =
        [
            eSortOption.HaveMold_First,
            eSortOption.Rarity_High,
            eSortOption.Tier_High,
            eSortOption.UnitType_First,
            eSortOption.EquipType_FIrst,
            eSortOption.ID_First,
        ],
        ["ST_Grade_ASC"] =
        [
            eSortOption.HaveMold_Last,
            eSortOption.Rarity_Low,
            eSortOption.Tier_Low,
            eSortOption.UnitType_Last,
            eSortOption.EquipType_Last,
            eSortOption.ID_Last,
        ],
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

    public enum eSortOption
    {
        None,
        Craftable_High,
        Craftable_Low,
        Tier_High,
        Tier_Low,
        Rarity_High,
        Rarity_Low,
        HaveMold_First,
        HaveMold_Last,
        EquipType_FIrst,
        EquipType_Last,
        UnitType_First,
        UnitType_Last,
        ID_First,
        ID_Last,
    }

    /// <summary>The orders that a crafting tab may offer, by the names that its table gives them.</summary>
    public static IReadOnlyDictionary<string, eSortOption[]> MoldSortData => m_dicMoldSort;

    public static IReadOnlyList<string> MoldFilterData => m_lstMoldFilter;
}
