namespace Veltrane.Model.Tests;

public class ZVMAStarSearchTests
{
    // S start, G goal, # wall, ~ water.
    [Theory]
    [InlineData(true, "S.G", "10 20")]
    [InlineData(true, "S#G/...", "01 11 21 20")]
    [InlineData(false, "S#G/...", "11 20")]
    [InlineData(true, "S~G/.../...", "01 11 21 20")]
    [InlineData(true, "S#G/.#.", "")]
    public void The_cheapest_way_is_found(bool straight, string map, string path)
    {
        var rows = map.Split('/');
        var grid = new SquareGrid(0, 0, rows[0].Length, rows.Length)
        {
            bCrossMoveType = straight,
            tiles = new ZVM_ASTAR_SEARCH_TILE_TYPE[rows[0].Length, rows.Length],
        };
        for (var y = 0; y < rows.Length; y++)
        {
            for (var x = 0; x < rows[y].Length; x++)
            {
                grid.tiles[x, y] = rows[y][x] switch
                {
                    '#' => ZVM_ASTAR_SEARCH_TILE_TYPE.NASTT_WALL,
                    '~' => ZVM_ASTAR_SEARCH_TILE_TYPE.NASTT_WATER,
                    _ => ZVM_ASTAR_SEARCH_TILE_TYPE.NASTT_FLOOR,
                };
            }
        }

        var search = new ZVMAStarSearch(grid, new(0, 0), new(rows[0].IndexOf('G'), 0));
        Assert.Equal(path, string.Join(' ', search.FindPath().Select(step => $"{step.x}{step.y}")));
    }
}
