namespace Veltrane.Client;

public abstract partial class ZVCUnitSortSystem
{
    /// <summary>How a slot looks. Only NONE, SEIZURE and LOBBY_UNIT can be picked; DUNGEON_RESTRICTED to the league states come from screens.</summary>
    public enum eUnitState
    {
        NONE,
        DUPLICATE,
        CITY_SET,
        CITY_MISSION,
        WARFARE_BATCH,
        DIVE_BATCH,
        DECKED,
        MAINUNIT,
        LOCKED,
        SEIZURE,
        LOBBY_UNIT,
        DUNGEON_RESTRICTED,
        CHECKED,
        LEAGUE_BANNED,
        LEAGUE_DECKED_LEFT,
        LEAGUE_DECKED_RIGHT,
        OFFICE_DORM_IN,
    }
}
