namespace Veltrane.Client;

/// <summary>What the device may notify of while the game is closed.</summary>
public enum ZVC_GAME_OPTION_ALARM_GROUP
{
    ALLOW_ALL_ALARM,
    WORLD_MAP_MISSION_COMPLETE,
    RESOURCE_SUPPLY_COMPLETE,
    PVP_POINT_COMPLETE,
    CRAFT_COMPLETE,
    LONG_TERM_NOT_CONNECTED_NOTIFY,
    GUILD_DUNGEON_NOTIFY,
    MAX,
}
