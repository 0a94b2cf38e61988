using System.Numerics;

namespace Veltrane.Engine.Tests;

public class LoopingListTests
{
    readonly Stage stage = new();
    readonly LoopingList list;
    readonly SceneObject park = new("park");
    readonly Stack<SceneObject> pool = new();
    int data;
    int made;
    int fills;

    public LoopingListTests()
    {
        park.Hide();
        var window = stage.Box("window", new Rect(0, 0, 400, 300));
        window.AddComponent<Mask>();
        list = window.AddComponent<LoopingList>();
        list.Content = new SceneObject("content", window);
        list.Content.FillParent();
        list.GetCell = _ => pool.TryPop(out var cell) ? cell : NewCell();
        list.ReturnCell = cell =>
        {
            cell.Hide();
            cell.SetParent(park);
            pool.Push(cell);
        };
        list.FillCell = (cell, index) =>
        {
            fills++;
            cell.Name = $"{index}";
            cell.SetActive(index < data);
        };
    }

    SceneObject NewCell()
    {
        made++;
        return stage.Box("cell", new Rect(0, 0, 400, 100), park);
    }

    LoopingList Rows(int count)
    {
        data = list.TotalCount = count;
        list.Content!.AddComponent<VerticalGroup>();
        list.PrepareCells();
        return list;
    }

    LoopingList Grid(int count, int columns)
    {
        data = list.TotalCount = count;
        var grid = list.Content!.AddComponent<GridGroup>();
        (grid.CellSize, grid.Columns) = (new Vector2(100), columns);
        list.PrepareCells();
        return list;
    }

    /// <summary>The entries in view by name, from the top, with the distance of their upper edge from the view's.</summary>
    string Shown() =>
        string.Join(
            ", ",
            list.Content!.Children.Where(static cell => cell.IsActive)
                .Select(cell =>
                    $"{cell.Name}:{MathF.Round(list.Object.Rect.Top - list.Object.ToLocal(cell.ToWorld(new Vector3(0, cell.Rect.Top, 0))).Y)}"
                )
        );

    [Fact]
    public void Only_entries_in_view_have_cells_and_these_are_used_again()
    {
        Rows(100_000);
        Assert.Equal("0:0, 1:100, 2:200", Shown());
        list.MoveContent(new Vector2(0, 150));
        Assert.Equal("1:-50, 2:50, 3:150, 4:250", Shown());
        list.MoveContent(new Vector2(0, 4_000_000));
        Assert.Equal("40001:-50, 40002:50, 40003:150, 40004:250", Shown());
        Assert.Equal(4, made);
        list.MoveContent(new Vector2(0, -3_999_900));
        Assert.Equal("2:-50, 3:50, 4:150, 5:250", Shown());
        Assert.InRange(fills, 10, 16);
    }

    [Fact]
    public void A_grid_fills_its_last_row_only_as_far_as_there_are_entries()
    {
        Grid(11, 4);
        Assert.Equal("0:0, 1:0, 2:0, 3:0, 4:100, 5:100, 6:100, 7:100, 8:200, 9:200, 10:200", Shown());
        Assert.Equal(11, list.Content!.ChildCount);
        Assert.Equal([0, 100, 200], Enumerable.Range(8, 3).Select(index => list.CellAt(index)!.Position.X - list.Object.Position.X));
    }

    [Fact]
    public void An_entry_beyond_the_data_is_hidden_but_holds_its_place()
    {
        Rows(3);
        data = 1;
        list.TotalCount = 10;
        list.Refresh();
        Assert.Equal("0:0", Shown());
        Assert.Equal(3, list.Content!.ChildCount);
        data = 10;
        list.Refresh();
        Assert.Equal("0:0, 1:100, 2:200", Shown());
    }

    [Fact]
    public void A_refresh_keeps_the_position_and_a_jump_sets_it()
    {
        Rows(20);
        list.JumpTo(5);
        Assert.Equal("5:0, 6:100, 7:200", Shown());
        list.MoveContent(new Vector2(0, 30));
        data = list.TotalCount = 50;
        list.Refresh();
        Assert.Equal("5:-30, 6:70, 7:170, 8:270", Shown());
        list.FillFromEnd();
        Assert.Equal("47:0, 48:100, 49:200", Shown());
        data = list.TotalCount = 4;
        list.Refresh();
        Assert.Equal("1:0, 2:100, 3:200", Shown());
        data = list.TotalCount = 0;
        list.Refresh();
        Assert.Equal("", Shown());
        data = list.TotalCount = 2;
        list.JumpTo(7);
        Assert.Equal("0:0, 1:100", Shown());
    }

    [Fact]
    public void Cells_keep_their_own_heights_also_when_they_grow_later()
    {
        var fill = list.FillCell!;
        list.FillCell = (cell, index) =>
        {
            fill(cell, index);
            cell.SizeDelta = new Vector2(400, 50 + (index % 3 * 50));
        };
        Rows(1000);
        Assert.Equal("0:0, 1:50, 2:150", Shown());
        list.FillFromEnd();
        Assert.Equal("997:0, 998:100, 999:250", Shown());
        list.JumpTo(1);
        Assert.Equal("1:0, 2:100, 3:250", Shown());
        list.CellAt(1)!.SizeDelta = new Vector2(400, 180);
        Stage.Frame();
        Assert.Equal("1:0, 2:180", Shown());
    }

    [Fact]
    public void Pulled_beyond_the_end_the_position_exceeds_one_until_more_entries_come()
    {
        Rows(5);
        Assert.Equal(0, list.VerticalPosition);
        list.FillFromEnd();
        Assert.Equal(1, list.VerticalPosition);
        Stage.Mouse(200, 50, down: true);
        Stage.Mouse(200, 150, down: true);
        Assert.InRange(list.VerticalPosition, 1.05f, 1.3f);
        data = list.TotalCount = 10;
        list.Refresh();
        Assert.InRange(list.VerticalPosition, 0.2f, 0.5f);

        Stage.Mouse(200, 150, down: false);
        list.TotalCount = 2;
        list.JumpTo(0);
        Assert.Equal(1, list.VerticalPosition);
        list.MoveContent(new Vector2(0, 50));
        Assert.True(list.VerticalPosition > 1);
        Stage.Frames(90);
        Assert.Equal("0:0, 1:100", Shown());
    }

    [Fact]
    public void Scrolling_to_an_entry_takes_its_time_and_ends_exactly_there()
    {
        Rows(1000);
        var done = 0;
        list.ScrollTo(500, 0.5f, centered: true, () => done++);
        Stage.Frames(15);
        Assert.Equal(0, done);
        Assert.NotEqual("0:0, 1:100, 2:200", Shown());
        Stage.Frames(16);
        Assert.Equal((1, "499:0, 500:100, 501:200"), (done, Shown()));

        list.ScrollTo(0, 10, done: () => done++);
        Stage.Frame();
        Stage.Mouse(200, 50, down: true);
        Assert.Equal(2, done);

        list.ScrollTo(900, 10, done: () => done++);
        list.JumpTo(5);
        Assert.Equal(3, done);
    }

    [Fact]
    public void An_inactive_list_builds_its_cells_when_it_is_shown()
    {
        list.Object.Hide();
        Rows(10);
        Assert.Equal(0, made);
        list.Object.Show();
        Assert.Equal("0:0, 1:100, 2:200", Shown());
        list.Object.Hide();
        data = list.TotalCount = 2;
        list.Refresh(force: true);
        Assert.Single(pool);
    }

    [Fact]
    public void The_grid_takes_as_many_columns_as_fit_and_at_least_those_asked_for()
    {
        (list.MinColumns, var asked) = (2, 0);
        list.Repopulating = () => asked++;
        Grid(20, 1);
        Assert.Equal((4, 1), (list.Columns, asked));
        list.Object.SizeDelta = new Vector2(150, 300);
        Stage.Frames(2);
        Assert.Equal((2, 2), (list.Columns, asked));
        Assert.Equal(new Vector2(75), list.CellAt(0)!.Size);
        // What the narrow window made of them is forgotten in a wide one.
        (list.StretchCells, list.Object.SizeDelta) = (true, new Vector2(450, 300));
        Stage.Frames(2);
        Assert.Equal((4, new Vector2(112.5f, 100)), (list.Columns, list.CellAt(0)!.Size));
    }

    [Fact]
    public void The_first_cells_fit_although_the_list_only_hears_of_new_data()
    {
        list.Content!.AddComponent<GridGroup>().CellSize = new Vector2(100);
        list.MinColumns = 2;
        data = 8;
        list.Show(data, fromFirst: false);
        Assert.Equal(4, list.Columns);
    }

    [Theory]
    [InlineData(8, 4)]
    [InlineData(9, 5)]
    [InlineData(6, 4)]
    public void Cells_become_a_little_wider_where_that_fills_the_last_row(int entries, int columns)
    {
        list.Content!.AddComponent<GridGroup>().CellSize = new Vector2(100);
        (list.MinColumns, list.StretchCells, list.FillsRows, list.Object.SizeDelta) = (1, true, true, new Vector2(550, 300));
        data = entries;
        list.Show(data, fromFirst: false);
        Assert.Equal(columns, list.Columns);
    }

    [Theory]
    [InlineData(4, 125)]
    [InlineData(8, 125)]
    [InlineData(12, 100)]
    public void Cells_become_higher_where_all_rows_then_fill_the_view(int entries, int height)
    {
        list.Content!.AddComponent<GridGroup>().CellSize = new Vector2(100);
        (list.MinColumns, list.StretchCells, list.MostHeight, list.Object.SizeDelta) = (1, true, 1.25f, new Vector2(400, 250));
        data = entries;
        list.Show(data, fromFirst: false);
        Assert.Equal(height, list.CellAt(0)!.Size.Y);
    }

    [Theory]
    [InlineData(1, "0:50")]
    [InlineData(3, "0:83, 1:83, 2:83")]
    [InlineData(6, "0:17, 1:17, 2:17, 3:150, 4:150, 5:150")]
    [InlineData(9, "0:0, 1:0, 2:0, 3:0, 4:100, 5:100, 6:100, 7:100, 8:200")]
    public void Few_entries_are_large_and_in_the_middle(int entries, string places)
    {
        var grid = list.Content!.AddComponent<GridGroup>();
        (grid.CellSize, list.MinColumns, list.MostScale) = (new Vector2(100), 1, 2);
        data = entries;
        list.Show(data, fromFirst: false);
        Assert.Equal(places, Shown());
        list.Show(data = 40, fromFirst: false);
        Assert.StartsWith("0:0, 1:0, 2:0, 3:0, 4:100", Shown(), StringComparison.Ordinal);
        list.Show(data = entries, fromFirst: false);
        Assert.Equal(places, Shown());
    }

    [Fact]
    public void The_wheel_reports_the_position_before_and_after()
    {
        Rows(4);
        Vector2 before = default,
            after = default;
        list.Wheeled = (_, from, to) => (before, after) = (from, to);
        Input.SetPointer(new Vector2(200, 50), false);
        Stage.Wheel(-0.5f);
        Assert.Equal((0, 0.5f), (before.Y, after.Y));
    }
}
