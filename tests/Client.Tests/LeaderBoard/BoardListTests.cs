/*
 * Counts the cells of a leaderboard layout and the row each begins with: in the top-three layouts
 * rows 0 to 2 share the first cell, even if only two exist, and each later row has its own.
 */
namespace Veltrane.Client.Tests;

public class BoardListTests
{
    [Theory]
    [InlineData(LayoutType.TOP_3_AND_RANKING, 0, new int[0])]
    [InlineData(LayoutType.TOP_3_AND_RANKING, 2, new[] { 0 })]
    [InlineData(LayoutType.TOP_3_AND_RANKING, 3, new[] { 0 })]
    [InlineData(LayoutType.TOP_3_AND_RANKING, 6, new[] { 0, 3, 4, 5 })]
    [InlineData(LayoutType.TOP_3_ONLY, 4, new[] { 0, 3 })]
    [InlineData(LayoutType.NORMAL, 2, new[] { 0, 1 })]
    public void Each_row_stands_in_one_cell(LayoutType layout, int rows, int[] firstRows) =>
        Assert.Equal(
            firstRows,
            Enumerable.Range(0, BoardLists.CountCells(layout, rows)).Select(cell => BoardLists.RowsOf(layout, cell).FirstRow)
        );
}
