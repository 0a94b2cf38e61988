using System.Globalization;
using System.Numerics;

namespace Veltrane.Engine.Tests;

public class LayoutGroupTests
{
    readonly Stage stage = new();

    /// <summary>Each child as "minimum preferred flexible" width.</summary>
    static void AddChildren(SceneObject group, string children)
    {
        foreach (var child in children.Split(", "))
        {
            var sizes = child.Split(' ').Select(static size => float.Parse(size, CultureInfo.InvariantCulture)).ToArray();
            var element = new SceneObject(child, group).AddComponent<LayoutElement>();
            (element.MinWidth, element.PreferredWidth, element.FlexibleWidth) = (sizes[0], sizes[1], sizes[2]);
        }
    }

    static string Widths(SceneObject group) => string.Join(" ", group.Children.Select(static child => child.Size.X));

    [Theory]
    [InlineData(100, "50 80 0, 60 90 0", "50 60")] // too narrow even for the minimum
    [InlineData(140, "50 80 0, 60 90 0", "65 75")] // what is left, in proportion to what they lack
    [InlineData(140, "50 80 0, 90 90 0", "50 90")]
    [InlineData(300, "50 80 0, 60 90 0", "80 90")]
    [InlineData(300, "0 100 1, 0 100 3", "125 175")] // the rest by weight
    [InlineData(300, "0 100 0, 0 0 1", "100 200")]
    public void A_row_shares_its_width(float width, string children, string expected)
    {
        var row = stage.Area("row", new Rect(0, 0, width, 50));
        AddChildren(row, children);
        row.AddComponent<HorizontalGroup>();
        Stage.Frame();
        Assert.Equal(expected, Widths(row));
    }

    [Theory]
    [InlineData(ChildAlignment.MiddleLeft)]
    [InlineData(ChildAlignment.MiddleRight)]
    public void A_long_name_makes_room_for_its_level(ChildAlignment alignment)
    {
        var row = stage.Area("row", new Rect(0, 0, 200, 50));
        row.AddComponent<HorizontalGroup>().Alignment = alignment;
        var (name, level) = (AddLabel("A name that is a good deal wider than its row"), AddLabel("Lv. 99"));
        name.Ellipsis = true;
        Stage.Frame();
        Assert.Equal(level.PreferredWidth, level.Object.Size.X, 0.01f);
        Assert.Equal(200 - level.PreferredWidth, name.Object.Size.X, 0.01f);

        // What cannot be shortened runs over the row's far end, never over its neighbour.
        name.Ellipsis = false;
        Stage.Frame();
        Assert.Equal(name.PreferredWidth, name.Object.Size.X, 0.01f);
        Assert.Equal(alignment == ChildAlignment.MiddleRight ? 200 - level.PreferredWidth : name.PreferredWidth, LeftOf(level), 0.01f);

        Label AddLabel(string text)
        {
            var label = new SceneObject(text, row).AddComponent<Label>();
            (label.Text, label.Wrap) = (text, false);
            return label;
        }

        float LeftOf(Label label) => row.ToLocal(label.Object.ToWorld(new Vector3(label.Object.Rect.Left, 0, 0))).X - row.Rect.Left;
    }

    [Fact]
    public void A_column_places_children_from_the_top_and_closes_the_gap_of_a_hidden_one()
    {
        var column = stage.Area("column", new Rect(0, 0, 200, 500));
        var group = column.AddComponent<VerticalGroup>();
        (group.Spacing, group.Margins, group.Alignment) = (10, new Vector4(20, 0, 20, 30), ChildAlignment.UpperCenter);
        var rows = Enumerable.Range(0, 3).Select(i => stage.Area($"{i}", new Rect(0, 0, 100, 50), column)).ToArray();
        Stage.Frame();
        Assert.Equal([new Vector2(50, 420), new Vector2(50, 360), new Vector2(50, 300)], rows.Select(static row => row.AnchoredPosition));

        rows[1].Hide();
        Stage.Frame();
        Assert.Equal(new Vector2(50, 360), rows[2].AnchoredPosition);

        rows[0].SizeDelta = new Vector2(100, 70);
        Stage.Frame();
        Assert.Equal(new Vector2(50, 340), rows[2].AnchoredPosition);
    }

    [Fact]
    public void A_child_is_passed_over_only_while_the_element_that_says_so_is_switched_on()
    {
        var row = stage.Area("row", new Rect(0, 0, 300, 50));
        row.AddComponent<HorizontalGroup>();
        var element = stage.Area("passed over", new Rect(0, 0, 100, 50), row).AddComponent<LayoutElement>();
        var second = stage.Area("second", new Rect(0, 0, 100, 50), row);
        element.IgnoreLayout = true;
        Stage.Frame();
        Assert.Equal(0, second.AnchoredPosition.X);
        element.Enabled = false;
        Stage.Frame();
        Assert.Equal(100, second.AnchoredPosition.X);
    }

    [Fact]
    public void What_is_passed_over_still_places_its_own_children()
    {
        var column = stage.Area("column", new Rect(0, 0, 300, 300));
        column.AddComponent<VerticalGroup>();
        var marks = stage.Area("marks", new Rect(0, 0, 200, 40), column);
        marks.AddComponent<LayoutElement>().IgnoreLayout = true;
        marks.AddComponent<HorizontalGroup>();
        var first = stage.Area("first", new Rect(0, 0, 60, 40), marks);
        var second = stage.Area("second", new Rect(0, 0, 60, 40), marks);
        Stage.Frame();
        first.Hide();
        Stage.Frame();
        Assert.Equal(0, second.AnchoredPosition.X);
    }

    [Fact]
    public void A_folding_row_moves_what_lies_below_and_the_frame_around_it()
    {
        var frame = stage.Area("frame", new Rect(0, 0, 300, 0));
        frame.AddComponent<VerticalGroup>().Stretch = true;
        frame.AddComponent<SizeToContent>().Height = true;
        var fold = new SceneObject("fold", frame).AddComponent<LayoutElement>();
        var inner = new SceneObject("inner", frame);
        inner.AddComponent<HorizontalGroup>().Margins = new Vector4(5, 5, 5, 5);
        stage.Area("leaf", new Rect(0, 0, 40, 40), inner);
        foreach (var height in new[] { 100f, 60f, 0f })
        {
            fold.PreferredHeight = height;
            Stage.Frame();
            Assert.Equal((height + 50, 300, 50), (frame.Size.Y, inner.Size.X, inner.Size.Y));
            Assert.Equal(
                frame.ToWorld(new Vector3(0, frame.Rect.Top - height, 0)).Y,
                inner.ToWorld(new Vector3(0, inner.Rect.Top, 0)).Y,
                0.01f
            );
        }
    }

    [Fact]
    public void Laying_out_at_once_gives_the_sizes_of_the_frame()
    {
        var column = stage.Area("column", new Rect(0, 0, 240, 600));
        column.AddComponent<VerticalGroup>().Stretch = true;
        var row = new SceneObject("row", column);
        row.AddComponent<VerticalGroup>().Stretch = true;
        var label = new SceneObject("label", row).AddComponent<Label>();
        label.Text = "A text that is long enough to need more than one line in a narrow column";
        LayoutPass.RunNow(row);
        var atOnce = (row.Size, label.Object.Size, label.Object.Position);
        Assert.True(row.Size.Y > label.Size * 2);
        Stage.Frame();
        Assert.Equal(atOnce, (row.Size, label.Object.Size, label.Object.Position));

        label.Text = "Short";
        Stage.Frame();
        Assert.True(row.Size.Y < label.Size * 2);
    }

    [Theory]
    [InlineData(3, "0 400, 110 400, 220 400, 0 290")]
    [InlineData(0, "0 400, 110 400, 0 290, 110 290")] // two fit
    public void A_grid_fills_rows_from_the_upper_left(int columns, string expected)
    {
        var grid = stage.Area("grid", new Rect(0, 0, 250, 500));
        for (var i = 0; i < 4; i++)
        {
            stage.Area("cell", default, grid);
        }

        var group = grid.AddComponent<GridGroup>();
        (group.CellSize, group.Spacing, group.Columns) = (new Vector2(100), new Vector2(10), columns);
        Stage.Frame();
        Assert.Equal(
            expected,
            string.Join(", ", grid.Children.Select(static cell => $"{cell.AnchoredPosition.X} {cell.AnchoredPosition.Y}"))
        );
    }

    [Fact]
    public void A_group_follows_the_size_that_its_surroundings_give_it()
    {
        var outer = stage.Area("outer", new Rect(0, 0, 400, 100));
        var row = new SceneObject("row", outer);
        row.FillParent();
        row.AddComponent<HorizontalGroup>();
        AddChildren(row, "0 0 1, 0 0 1");
        Stage.Frame();
        outer.SizeDelta = new Vector2(600, 100);
        Stage.Frame();
        Assert.Equal("300 300", Widths(row));
    }
}
