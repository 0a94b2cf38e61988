/*
 * Checks the paths ZVCAStar finds on small maps drawn as text, with and without smoothing. Walk
 * turns the rows into a map, asks for the path and writes its cells as pairs of digits.
 */
using Veltrane.Model;

namespace Veltrane.Client.Tests;

/// <summary>
/// The start is left out of a plain path, so going nowhere gives "", while smoothing gives the goal
/// "11". No way through gives null, but a start outside the map gives "". Between two covered
/// corners a diagonal step is allowed.
/// </summary>
public sealed class WayTests
{
    /// <summary>Rows from the front one on; # is covered. From the first cell to the last one, as "xy xy".</summary>
    [Theory]
    [InlineData("....", "....", 0, 0, 3, 1, false, "11 21 31")]
    [InlineData("....", "....", 0, 0, 3, 1, true, "31")]
    [InlineData(".#..", ".#..", 0, 0, 3, 1, true, null)]
    [InlineData(".#..", "#...", 0, 0, 1, 1, false, "11")]
    [InlineData("....", "....", 1, 1, 1, 1, false, "")]
    [InlineData("....", "....", 1, 1, 1, 1, true, "11")]
    [InlineData("#...", "....", 0, 0, 3, 1, true, "00")]
    [InlineData("....", "....", -1, 0, 3, 1, false, "")]
    public void People_find_their_way(string front, string back, int x, int y, int goalX, int goalY, bool smoothen, string? way) =>
        Assert.Equal(way, Walk([front, back], new(x, y), new(goalX, goalY), smoothen));

    /// <summary>
    /// The only opening in column 2 is at row 3, so smoothing must keep "23".
    /// </summary>
    [Fact]
    public void A_smooth_way_still_goes_through_the_gap() =>
        Assert.Equal("12 23 41 40", Walk(["..#..", "..#..", "..#..", ".....", "..#.."], new(0, 0), new(4, 0), smoothen: true));

    static string? Walk(string[] rows, OfficeFloorPosition from, OfficeFloorPosition to, bool smoothen)
    {
        // Indexed by column, then row; the first row sets the width, so the rows should be equally
        // long.
        var map = new long[rows[0].Length, rows.Length];
        foreach (var (y, row) in rows.Index())
        {
            foreach (var (x, cell) in row.Index())
            {
                map[x, y] = cell == '#' ? 1 : 0;
            }
        }

        var path = new ZVCAStar(map, from, to).GetPath(smoothen);
        return path is null ? null : string.Join(' ', path.Select(static cell => $"{cell.x}{cell.y}"));
    }
}
