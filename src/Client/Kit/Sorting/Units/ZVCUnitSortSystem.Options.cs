/*
 * Ties each sort category to its two options and supplies the sort orders, the sets of filter and
 * sort categories and the labels that screens use. GetDefaultSortOptions picks a default order by
 * collection first and by unit type second, and AddDefaultSortOptions puts that order behind
 * options that a caller already has. A new sort category touches several places: a row in Pairs, a
 * comparer in GetDataComparer, which otherwise sorts by uid, and a label in GetSortName, which
 * otherwise gives the one for level.
 */
namespace Veltrane.Client;

// The sort options, and what screens start from. Every default is a copy of its own, which the screen may change.
public abstract partial class ZVCUnitSortSystem
{
    /// <summary>
    /// Built once for the class, unlike the defaults below, whose getters build a new collection at
    /// each read. An option's place in its row cannot be told from its name: Level has its Low
    /// option first, while Transcendence, LimitBreakPossible and the guild rows have High first.
    /// Check the use of both places before swapping any.
    /// </summary>
    public static SortPairs<eSortCategory, eSortOption> Pairs { get; } =
        new(
            (eSortCategory.None, eSortOption.None, eSortOption.None),
            (eSortCategory.Level, eSortOption.Level_Low, eSortOption.Level_High),
            (eSortCategory.Rarity, eSortOption.Rarity_Low, eSortOption.Rarity_High),
            (eSortCategory.UnitSummonCost, eSortOption.Unit_SummonCost_Low, eSortOption.Unit_SummonCost_High),
            (eSortCategory.UnitPower, eSortOption.Power_Low, eSortOption.Power_High),
            (eSortCategory.UID, eSortOption.UID_First, eSortOption.UID_Last),
            (eSortCategory.ID, eSortOption.ID_First, eSortOption.ID_Last),
            (eSortCategory.IDX, eSortOption.IDX_First, eSortOption.IDX_Last),
            (eSortCategory.UnitAttack, eSortOption.Attack_Low, eSortOption.Attack_High),
            (eSortCategory.UnitHealth, eSortOption.Health_Low, eSortOption.Health_High),
            (eSortCategory.UnitDefense, eSortOption.Unit_Defense_Low, eSortOption.Unit_Defense_High),
            (eSortCategory.UnitCrit, eSortOption.Unit_Crit_Low, eSortOption.Unit_Crit_High),
            (eSortCategory.UnitHit, eSortOption.Unit_Hit_Low, eSortOption.Unit_Hit_High),
            (eSortCategory.UnitEvade, eSortOption.Unit_Evade_Low, eSortOption.Unit_Evade_High),
            (eSortCategory.UnitReduceSkillCool, eSortOption.Unit_ReduceSkillCool_Low, eSortOption.Unit_ReduceSkillCool_High),
            (eSortCategory.Decked, eSortOption.Decked_Last, eSortOption.Decked_First),
            (eSortCategory.PlayerLevel, eSortOption.Player_Level_Low, eSortOption.Player_Level_High),
            (eSortCategory.LoginTime, eSortOption.LoginTime_Latly, eSortOption.LoginTime_Old),
            (eSortCategory.ScoutProgress, eSortOption.ScoutProgress_Low, eSortOption.ScoutProgress_High),
            (eSortCategory.GuildGrade, eSortOption.Guild_Grade_High, eSortOption.Guild_Grade_Low),
            (eSortCategory.GuildWeeklyPoint, eSortOption.Guild_WeeklyPoint_High, eSortOption.Guild_WeeklyPoint_Low),
            (eSortCategory.GuildTotalPoint, eSortOption.Guild_TotalPoint_High, eSortOption.Guild_TotalPoint_Low),
            (eSortCategory.LimitBreakPossible, eSortOption.LimitBreak_High, eSortOption.LimitBreak_Low),
            (eSortCategory.Transcendence, eSortOption.Transcendence_High, eSortOption.Transcendence_Low),
            (eSortCategory.UnitLoyalty, eSortOption.Unit_Loyalty_Low, eSortOption.Unit_Loyalty_High),
            (eSortCategory.Squad_Dungeon, eSortOption.Squad_Dungeon_Low, eSortOption.Squad_Dungeon_High),
            (eSortCategory.Squad_Warfare, eSortOption.Squad_Warfare_Low, eSortOption.Squad_Warfare_High),
            (eSortCategory.Squad_Gauntlet, eSortOption.Squad_Gauntlet_Low, eSortOption.Squad_Gauntlet_High),
            (eSortCategory.Favorite, eSortOption.Favorite_First, eSortOption.Favorite_Last),
            (eSortCategory.Custom1, eSortOption.CustomAscend1, eSortOption.CustomDescend1),
            (eSortCategory.Custom2, eSortOption.CustomAscend2, eSortOption.CustomDescend2),
            (eSortCategory.Custom3, eSortOption.CustomAscend3, eSortOption.CustomDescend3)
        );

    /// <summary>
    /// Each option matters only where the ones before it tie. Two copies of one unit at the same
    /// level also share rarity, cost and id, so UID_Last is what separates them, with the higher
    /// uid in front. Without it their order would be left open.
    /// </summary>
    public static List<eSortOption> DEFAULT_UNIT_SORT_OPTION_LIST =>
        [eSortOption.Level_High, eSortOption.Rarity_High, eSortOption.Unit_SummonCost_High, eSortOption.ID_First, eSortOption.UID_Last];

    /// <summary>
    /// Neither cost nor id takes part, so ships of equal level and rarity go straight to the uid,
    /// and ships of one kind need not stand together.
    /// </summary>
    public static List<eSortOption> DEFAULT_SHIP_SORT_OPTION_LIST =>
        [eSortOption.Level_High, eSortOption.Rarity_High, eSortOption.UID_Last];

    /// <summary>
    /// The records from BuildUnitCollection all have level 1, so a sort by level would not order
    /// them. Ship collections get this list too, because GetDefaultSortOptions tests bIsCollection
    /// before the unit type.
    /// </summary>
    public static List<eSortOption> DEFAULT_UNIT_COLLECTION_SORT_OPTION_LIST => [eSortOption.IDX_First];

    /// <summary>
    /// GetDefaultSortOptions returns this only when bIsCollection and bIsSelection are both true;
    /// bIsSelection alone changes nothing.
    /// </summary>
    public static List<eSortOption> DEFAULT_UNIT_SELECTION_SORT_OPTION_LIST => [eSortOption.Rarity_High, eSortOption.IDX_First];

    /// <summary>
    /// A set says which filters are offered, not in what order, so the layout of a screen must not
    /// rest on the order of these entries. Since each read gives a new set, adding to the
    /// property's result without keeping it has no effect.
    /// </summary>
    public static HashSet<eFilterCategory> setDefaultUnitFilterCategory =>
        [
            eFilterCategory.UnitType,
            eFilterCategory.UnitRole,
            eFilterCategory.UnitMoveType,
            eFilterCategory.UnitTargetType,
            eFilterCategory.Rarity,
            eFilterCategory.Cost,
            eFilterCategory.Level,
            eFilterCategory.Decked,
            eFilterCategory.Locked,
            eFilterCategory.SpecialType,
        ];

    /// <summary>
    /// Sorts by id, IDX, decked state, favourites and skill cooldown have options and comparers but
    /// are not offered by default. The three squad categories reach beyond the order of the list:
    /// while one is in use, GetDeckIndexCacheByOption also picks the deck that a slot shows by it.
    /// </summary>
    public static HashSet<eSortCategory> setDefaultUnitSortCategory =>
        [
            eSortCategory.Level,
            eSortCategory.Rarity,
            eSortCategory.UnitSummonCost,
            eSortCategory.UID,
            eSortCategory.UnitPower,
            eSortCategory.UnitAttack,
            eSortCategory.UnitHealth,
            eSortCategory.UnitDefense,
            eSortCategory.UnitHit,
            eSortCategory.UnitEvade,
            eSortCategory.UnitCrit,
            eSortCategory.UnitLoyalty,
            eSortCategory.LimitBreakPossible,
            eSortCategory.Transcendence,
            eSortCategory.Squad_Dungeon,
            eSortCategory.Squad_Warfare,
            eSortCategory.Squad_Gauntlet,
        ];

    /// <summary>
    /// Role, movement, target, cost and special type are left to units. Under the level filter a
    /// ship counts as Level_Max only when it has no further upgrade, as IsFullyGrown decides.
    /// </summary>
    public static HashSet<eFilterCategory> setDefaultShipFilterCategory =>
        [eFilterCategory.ShipType, eFilterCategory.Rarity, eFilterCategory.Level, eFilterCategory.Decked, eFilterCategory.Locked];

    /// <summary>
    /// A subset of the unit categories. Cost is missing here just as it is in the default order for
    /// ships.
    /// </summary>
    public static HashSet<eSortCategory> setDefaultShipSortCategory =>
        [
            eSortCategory.Level,
            eSortCategory.Rarity,
            eSortCategory.UID,
            eSortCategory.UnitPower,
            eSortCategory.UnitAttack,
            eSortCategory.UnitHealth,
        ];

    /// <summary>
    /// Leaves out level and deck state, which the sets for units and ships both offer.
    /// </summary>
    public static HashSet<eFilterCategory> setDefaultTrophyFilterCategory =>
        [eFilterCategory.UnitRole, eFilterCategory.Rarity, eFilterCategory.Locked];

    /// <summary>
    /// Rarity leaves many ties, and the uid is the one other key offered to order them.
    /// </summary>
    public static HashSet<eSortCategory> setDefaultTrophySortCategory => [eSortCategory.Rarity, eSortCategory.UID];

    /// <summary>Empty for what is neither a unit nor a ship.</summary>
    public static List<eSortOption> GetDefaultSortOptions(ZVM_UNIT_TYPE unitType, bool bIsCollection, bool bIsSelection = false) =>
        unitType switch
        {
            _ when bIsCollection => bIsSelection ? DEFAULT_UNIT_SELECTION_SORT_OPTION_LIST : DEFAULT_UNIT_COLLECTION_SORT_OPTION_LIST,
            ZVM_UNIT_TYPE.NUT_SHIP => DEFAULT_SHIP_SORT_OPTION_LIST,
            ZVM_UNIT_TYPE.NUT_NORMAL => DEFAULT_UNIT_SORT_OPTION_LIST,
            _ => [],
        };

    /// <summary>
    /// Changes the list it is given and returns that same list, so calls can be chained, but a
    /// caller that still needs the short list must copy it first. For a collection this adds the
    /// plain collection order, as bIsSelection keeps its default of false.
    /// </summary>
    public static List<eSortOption> AddDefaultSortOptions(List<eSortOption> sortOptions, ZVM_UNIT_TYPE unitType, bool bIsCollection)
    {
        // Repeats are not removed: Rarity_High with the ship defaults becomes Rarity_High,
        // Level_High, Rarity_High, UID_Last. The second one is harmless, since it only meets units
        // that already tie on rarity.
        sortOptions.AddRange(GetDefaultSortOptions(unitType, bIsCollection));
        return sortOptions;
    }

    /// <summary>Empty for the custom options, whose labels the screen has.</summary>
    public static string GetSortName(eSortOption option) =>
        GetSortCategoryFromOption(option) switch
        {
            eSortCategory.Rarity => ZVCUtilString.GET_STRING_SORT_RARITY,
            eSortCategory.UnitSummonCost => ZVCUtilString.GET_STRING_SORT_COST,
            eSortCategory.UnitPower => ZVCUtilString.GET_STRING_SORT_POPWER,
            eSortCategory.UID => ZVCUtilString.GET_STRING_SORT_UID,
            eSortCategory.ID or eSortCategory.IDX => ZVCUtilString.GET_STRING_SORT_IDX,
            eSortCategory.UnitAttack => ZVCUtilString.GET_STRING_SORT_ATTACK,
            eSortCategory.UnitHealth => ZVCUtilString.GET_STRING_SORT_HEALTH,
            eSortCategory.UnitDefense => ZVCUtilString.GET_STRING_SORT_DEFENSE,
            eSortCategory.UnitCrit => ZVCUtilString.GET_STRING_SORT_CRIT,
            eSortCategory.UnitHit => ZVCUtilString.GET_STRING_SORT_HIT,
            eSortCategory.UnitEvade => ZVCUtilString.GET_STRING_SORT_EVADE,
            eSortCategory.UnitReduceSkillCool => ZVCStringTable.GetString("SI_PF_OPERATOR_INFO_STAT_NAME_SKILL"),
            eSortCategory.PlayerLevel => ZVCUtilString.GET_STRING_SORT_PLAYER_LEVEL,
            eSortCategory.LoginTime => ZVCUtilString.GET_STRING_SORT_LOGIN_TIME,
            eSortCategory.ScoutProgress => ZVCUtilString.GET_STRING_SORT_SCOUT_PROGRESS,
            eSortCategory.LimitBreakPossible => ZVCUtilString.GET_STRING_SORT_LIMIT_BREAK_PROGRESS,
            eSortCategory.Transcendence => ZVCUtilString.GET_STRING_SORT_TRANSCENDENCE,
            eSortCategory.UnitLoyalty => ZVCUtilString.GET_STRING_SORT_LOYALTY,
            eSortCategory.Squad_Dungeon => ZVCUtilString.GET_STRING_SORT_SQUAD_DUNGEON,
            eSortCategory.Squad_Warfare => ZVCUtilString.GET_STRING_SORT_SQUAD_WARFARE,
            eSortCategory.Squad_Gauntlet => ZVCUtilString.GET_STRING_SORT_SQUAD_PVP,
            eSortCategory.GuildGrade => ZVCStringTable.GetString("SI_PF_CONSORTIUM_MEMBER_SORT_LIST_GRADE"),
            eSortCategory.GuildWeeklyPoint => ZVCStringTable.GetString("SI_PF_CONSORTIUM_MEMBER_SORT_LIST_SCORE"),
            eSortCategory.GuildTotalPoint => ZVCStringTable.GetString("SI_PF_CONSORTIUM_MEMBER_SORT_LIST_SCORE_ALL"),
            eSortCategory.Custom1 or eSortCategory.Custom2 or eSortCategory.Custom3 => "",
            _ => ZVCUtilString.GET_STRING_SORT_LEVEL,
        };
}
