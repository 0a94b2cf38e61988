namespace Veltrane.Model;

/// <summary>What wins or loses a warfare.</summary>
public enum WARFARE_GAME_CONDITION
{
    WFC_NONE,
    WFC_KILL_BOSS,
    WFC_KILL_ALL,
    WFC_KILL_TARGET,
    WFC_KILL_COUNT,
    WFC_TILE_ENTER,
    WFC_PHASE,
    WFC_PHASE_TILE_HOLD,
    WFC_ON_DEATH,
}
