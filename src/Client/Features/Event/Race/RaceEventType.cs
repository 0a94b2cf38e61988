namespace Veltrane.Client;

/// <summary>What can happen to a runner on the way. What kinds there are, the table says.</summary>
public enum RaceEventType
{
    RUN,
    RUN_FAST,
    STONE_JUMP,
    STONE_JUMP_FAIL,
    HURDLE_JUMP,
    HURDLE_JUMP_FAIL,
    VH_JUMP,
    VH_JUMP_FAIL,
    HEAVY_TANK_RIDE,
    GAP_NORMAL,
    GAP_NORMAL_FAIL,
    GAP_RED,
    GAP_RED_FAIL,
    TROPHY,
    Count,
}
