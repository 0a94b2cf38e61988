namespace Veltrane.Model;

/// <summary>The number is also the cost of entering such a tile; a wall cannot be entered.</summary>
public enum ZVM_ASTAR_SEARCH_TILE_TYPE
{
    NASTT_FLOOR = 1,
    NASTT_WATER = 99998,
    NASTT_WALL = 99999,
}
