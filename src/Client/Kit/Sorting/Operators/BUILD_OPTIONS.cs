namespace Veltrane.Client;

/// <summary>The switches of a list of operators. They mean what the flags of <see cref="ZVCUnitSortSystem.UnitListOptions"/> do.</summary>
public enum BUILD_OPTIONS
{
    EXCLUDE_LOCKED_UNIT,
    EXCLUDE_DECKED_UNIT,
    HIDE_DECKED_UNIT,
    PUSHBACK_UNSELECTABLE,
    INCLUDE_UNDECKABLE_UNIT,
    IGNORE_CITY_STATE,

    /// <summary>Without effect: operators lead no cities.</summary>
    IGNORE_WORLD_MAP_LEADER,

    /// <summary>Without effect: operators are never seized.</summary>
    INCLUDE_SEIZURE,
    DESCENDING,
    USE_DECKED_STATE,
    USE_LOCKED_STATE,
    USE_LOBBY_STATE,
}
