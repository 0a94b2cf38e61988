/*
 * Checks text and grid helpers against real labels and lists on a UI stage. Widths come from
 * measuring the label, so the tests set its size relative to the text or allow some room instead
 * of counting letters.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

public sealed class TextLayoutTests : IDisposable
{
    readonly UiStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_line_slightly_too_wide_becomes_two_of_about_the_same_length()
    {
        var label = UiStage.Make("""<Object name="Text" size="400 100"><Label Size="24" Wrap="false"/></Object>""").GetComponent<Label>()!;
        const string Text = "The harbour lights went out all at once";
        label.Text = Text;
        // At 95% of the needed width, filling the first line would leave hardly more than a word
        // for the second; the helper has to break earlier. The space at the break stays at the end
        // of the first line.
        label.Object.SetWidth(label.PreferredWidth * 0.95f);

        var lines = ZVCUtil.TextSplitLine(Text, label).Split('\n');

        Assert.Equal(["The harbour lights went ", "out all at once"], lines);
        Assert.Equal("Short", ZVCUtil.TextSplitLine("Short", label));
    }

    [Fact]
    public void Long_names_are_cut_with_a_mark()
    {
        var label = UiStage
            .Make("""<Object name="Text" size="120 40"><Label Text="A name that is far too long for it" Size="24"/></Object>""")
            .GetComponent<Label>()!;

        var cut = ZVCUtil.LabelLongTextCut(label);

        Assert.Matches("^A name.*\\.\\.\\.$", cut);
        // The helper's result is put back into the label to measure it, dots included. The limit
        // of 140 allows 20 more than the label's own width of 120.
        label.Text = cut;
        Assert.True(label.PreferredWidth < 140);
    }

    [Fact]
    public void A_grid_takes_as_many_columns_as_fit()
    {
        var list = new SceneObject("List", UiStage.Common);
        list.SetSize(new Vector2(1000, 500));
        var (area, grid) = (list.AddComponent<LoopingList>(), list.AddComponent<GridGroup>());

        ZVCUtil.CalculateContentRectSize(area, grid, 1, new Vector2(200), new Vector2(10));
        // Four cells need 4 × 200 + 3 × 10 = 830 of the 1000; a fifth would bring it to 1040.
        Assert.Equal(4, area.Columns);

        // Six are wanted: the cells give way.
        ZVCUtil.CalculateContentRectSize(area, grid, 6, new Vector2(200), new Vector2(10));
        // Six columns with five gaps leave (1000 - 50) / 6, about 158, for each cell.
        Assert.Equal((6, true), (area.Columns, grid.CellSize.X < 160));
    }
}
