namespace Veltrane.Model;

/// <summary>A field of tiles and the moves on it. The owner sets the tiles.</summary>
/// <param name="x">The lowest column.</param>
/// <param name="y">The lowest row.</param>
/// <param name="width">The first column out of range.</param>
/// <param name="height">The first row out of range.</param>
public sealed class SquareGrid(int x, int y, int width, int height)
{
    public static readonly ZVMAStarSearchLocation[] DIRS_Cross = [new(1, 0), new(0, -1), new(-1, 0), new(0, 1)];
    public static readonly ZVMAStarSearchLocation[] DIRS = [.. DIRS_Cross, new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)];

    /// <summary>Only straight moves, no diagonal ones.</summary>
    public bool bCrossMoveType;

    /// <summary>By column and row from 0; covers every valid location.</summary>
    public ZVM_ASTAR_SEARCH_TILE_TYPE[,] tiles = new ZVM_ASTAR_SEARCH_TILE_TYPE[0, 0];

    public bool InBounds(ZVMAStarSearchLocation id) => x <= id.x && id.x < width && y <= id.y && id.y < height;

    public bool Passable(ZVMAStarSearchLocation id) => tiles[id.x, id.y] < ZVM_ASTAR_SEARCH_TILE_TYPE.NASTT_WALL;

    /// <summary>Depends only on the tile entered.</summary>
    public float Cost(ZVMAStarSearchLocation a, ZVMAStarSearchLocation b) => (float)tiles[b.x, b.y];

    public IEnumerable<ZVMAStarSearchLocation> Neighbors(ZVMAStarSearchLocation id)
    {
        foreach (var direction in bCrossMoveType ? DIRS_Cross : DIRS)
        {
            var next = id + direction;
            if (InBounds(next) && Passable(next))
            {
                yield return next;
            }
        }
    }
}
