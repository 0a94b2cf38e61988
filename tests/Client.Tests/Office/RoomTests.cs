/*
 * Checks the geometry of a real room of 4 by 4 cells: which cells furniture covers, how places
 * turn into cells, how collisions are coloured, and in which order pieces are drawn. Tests put
 * records into the stage, call Show, and then question the building or its floor.
 */
using System.Numerics;
using Veltrane.Model;

namespace Veltrane.Client.Tests;

public sealed class RoomTests : IDisposable
{
    readonly OfficeStage stage = new();

    ZVCOfficeBuilding Room => stage.Building;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Furniture_takes_its_cells_also_where_the_room_has_shrunk_around_it()
    {
        // Two cells wide from column 3, it would reach column 4, which the room lacks, so just (3,
        // 1) and (3, 2) are marked. Piece 8 lies on the tile plane under everything and leaves the
        // floor map alone: (3, 3) still counts as empty.
        stage.Put(7, 3, 1, 2, 2);
        stage.Put(8, 0, 0, 4, 4, BuildingFloor.Tile);
        stage.Show();

        Assert.Equal(
            [(3, 1), (3, 2)],
            from x in Enumerable.Range(0, 4)
            from y in Enumerable.Range(0, 4)
            where Room.FloorMap[x, y] == 7
            select (x, y)
        );
        Assert.Equal(new OfficeFloorPosition(3, 3), Room.FindNearestEmptyCell(new(3, 2)));
        Assert.False(Room.IsPositionUnblocked(new(3, 1)));

        Room.RemoveFuniture(7);
        stage.Data.RemoveFuniture(7);
        // The map is rebuilt after the piece has gone from both the building and the data.
        Room.UpdateFloorMap();
        Assert.True(Room.IsPositionUnblocked(new(3, 1)));
    }

    /// <summary>
    /// The numbers fit cells of 100 with the origin in the middle of the floor: -150 is the centre
    /// of cell 0, and a piece of size 2 centred on 0 starts at cell 1. Without clamping, a place
    /// outside gives a cell outside, such as -8.
    /// </summary>
    [Theory]
    [InlineData(-150, -150, 1, false, 0, 0)]
    [InlineData(0, 0, 2, false, 1, 1)]
    [InlineData(-900, 900, 1, true, 0, 3)]
    [InlineData(-900, 0, 1, false, -8, 2)]
    public void Places_become_cells(float x, float y, int size, bool clamps, int cellX, int cellY)
    {
        stage.Show();
        Assert.Equal(new OfficeFloorPosition(cellX, cellY), Room.CalculateFloorPosition(new Vector3(x, y, 0), size, size, clamps));
    }

    /// <summary>Which cells are coloured how, a row of the floor a word, the front one first.</summary>
    [Theory]
    [InlineData(1, BuildingFloor.Floor, "SS.. SPO. .OO. ....", false)]
    [InlineData(7, BuildingFloor.Floor, "SS.. SS.. .... ....", true)]
    [InlineData(1, BuildingFloor.Tile, ".... .OO. .OO. ....", true)]
    public void The_grid_shows_where_a_piece_collides(long uid, BuildingFloor plane, string cells, bool isFree)
    {
        // Covers (1, 1) to (2, 2). A new piece of 2 by 2 at (0, 0) meets it in (1, 1), the P.
        // Under uid 7 the selection is the same piece, so its old cells don't count, and a tile
        // doesn't collide with furniture.
        stage.Put(7, 1, 1, 2, 2);
        stage.Show();
        var selected = stage.Put(uid, 0, 0, 2, 2, plane);
        var tile = Room.m_Floor.m_SelectableTile!;

        Assert.Equal(isFree, tile.MakeSelectionGrid(selected, stage.Data, out var grid));

        // Keyed by colour, so the four states need four different colours; a colour outside these
        // would throw.
        var letters = new Dictionary<Color, char>
        {
            [tile.GetColor(ZVCOfficeSelectableTile.TileState.Empty)] = '.',
            [tile.GetColor(ZVCOfficeSelectableTile.TileState.Selected)] = 'S',
            [tile.GetColor(ZVCOfficeSelectableTile.TileState.Occupied)] = 'O',
            [tile.GetColor(ZVCOfficeSelectableTile.TileState.Prohibited)] = 'P',
        };
        Assert.Equal(
            cells,
            string.Join(' ', Enumerable.Range(0, 4).Select(y => string.Concat(Enumerable.Range(0, 4).Select(x => letters[grid[x, y]]))))
        );
    }

    [Fact]
    public void What_is_nearer_is_drawn_later()
    {
        stage.Put(1, 0, 0);
        stage.Put(2, 3, 3);
        stage.Put(3, 1, 1);
        stage.Put(4, 2, 1);
        stage.Show();

        // Later children are drawn over earlier ones: (3, 3) comes first, then (2, 1), (1, 1) and
        // (0, 0).
        Assert.Equal([2, 4, 3, 1], Room.trFloorFunitureRoot.Children.Select(static piece => piece.GetComponent<ZVCOfficeFuniture>()!.UID));
    }

    [Fact]
    public void A_finish_of_pieces_without_a_size_is_left_out()
    {
        stage.Show();
        Room.m_Floor.SetDecoration(new() { Target = InteriorTarget.Floor, PrefabName = "FNC_KEG_SEAT" });
        Assert.Empty(Room.m_Floor.m_rtDecorationRoot!.Children);
        Room.m_Floor.SetDecoration(
            new()
            {
                Target = InteriorTarget.Floor,
                PrefabName = "FNC_KEG_SEAT",
                CellX = 3,
                CellY = 2,
            }
        );
        // Pieces of 3 by 2 need two columns and two rows to cover 4 by 4 cells, which makes 4.
        Assert.Equal(4, Room.m_Floor.m_rtDecorationRoot!.Children.Count);
    }
}
