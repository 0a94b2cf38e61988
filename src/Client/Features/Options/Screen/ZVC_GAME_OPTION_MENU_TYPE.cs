namespace Veltrane.Client;

/// <summary>What the options are opened over.</summary>
public enum ZVC_GAME_OPTION_MENU_TYPE
{
    NORMAL,
    WARFARE,
    DUNGEON,
    DIVE,
    REPLAY,
    OBSERVE,
}
