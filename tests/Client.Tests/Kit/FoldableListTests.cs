/*
 * Builds a menu of two foldable categories and follows which rows exist and which entries are
 * reported. The constructor uses one inactive row as the prefab for both categories and entries,
 * and every callback lands in reports as a (major, minor) pair. Shown writes the rows below the
 * scroll content as "major.minor", from top to bottom.
 */
using static Veltrane.Client.ZVCUIComFoldableList;

namespace Veltrane.Client.Tests;

public sealed class FoldableListTests : IDisposable
{
    readonly UiStage stage = new();
    readonly List<(int, int)> reports = [];
    readonly ZVCUIComFoldableList list;

    public FoldableListTests()
    {
        list = UiStage
            .Make(
                """
                <Object name="Menu">
                  <ZVCUIComFoldableList m_scrollRect="#Rows" m_pfbMajor="#Row" m_pfbMinor="#Row"/>
                  <Use layout="SCROLL" name="Rows"/>
                  <Use layout="TAB_SIDE" name="Row" active="false"><ZVCUIComFoldableListSlot m_Toggle="#"/></Use>
                </Object>
                """
            )
            .GetComponent<ZVCUIComFoldableList>()!;
        // The entries arrive unsorted. Those with true head a category, and the third value orders
        // the rest: entry 7 with 1 comes before entry 3 with 5.
        List<Element> entries = [new(2, 9, 0, false), new(1, 3, 5, false), new(2, 0, 0, true), new(1, 7, 1, false), new(1, 0, 0, true)];
        list.BuildList(entries, (major, minor) => reports.Add((major, minor)));
    }

    string Shown =>
        string.Join(
            ' ',
            list.m_scrollRect!.Content!.GetComponentsBelow<ZVCUIComFoldableListSlot>().Select(row => $"{row.MajorKey}.{row.MinorKey}")
        );

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Opening_a_category_folds_the_others_and_reports_its_first_entry()
    {
        Assert.Equal("1.0 2.0", Shown);
        list.GetMajorSlot(2)!.Select(true);
        // Opening category 1 removes row 2.9 again and reports (1, 7), the first entry by order
        // and not by key.
        list.GetMajorSlot(1)!.Select(true);

        Assert.Equal("1.0 1.7 1.3 2.0", Shown);
        Assert.Equal([(2, 9), (1, 7)], reports);
    }

    [Fact]
    public void The_keys_step_through_the_entries_of_all_categories_and_stop_at_the_end()
    {
        list.SelectMinorSlot(1, 3);
        // 1.3 is the last entry of its category, so a step forward crosses into category 2 and
        // lands on 2.9.
        Assert.True(list.MoveSelection(1));
        list.SelectMinorSlot(2, 9);

        Assert.False(list.MoveSelection(1));
        // One report in all: selecting (1, 3) by call adds none, and neither does the step refused
        // at the end.
        Assert.Equal([(2, 9)], reports);
    }
}
