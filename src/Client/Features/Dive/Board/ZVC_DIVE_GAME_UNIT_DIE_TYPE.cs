namespace Veltrane.Client;

/// <summary>How a ship leaves the board.</summary>
public enum ZVC_DIVE_GAME_UNIT_DIE_TYPE
{
    /// <summary>A battle was lost.</summary>
    NDGUDT_EXPLOSION,

    /// <summary>Its squad was given up.</summary>
    NDGUDT_WARP,
}
