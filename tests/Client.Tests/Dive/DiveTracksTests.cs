namespace Veltrane.Client.Tests;

public sealed class DiveTracksTests
{
    /// <summary>Places are counted from above, in a layout of five or, for an even number of sectors, of four.</summary>
    [Theory]
    [InlineData(3, 1, 0, "1>1 1>2")]
    [InlineData(3, 2, 1, "2>1 2>2 2>3")]
    [InlineData(3, 3, 2, "3>2 3>3")]
    [InlineData(5, 0, 0, "0>0 0>1")]
    [InlineData(5, 4, 4, "4>3 4>4")]
    [InlineData(4, 3, 3, "3>2 3>3")]
    [InlineData(2, 1, 0, "1>1 1>2")]
    public void Tracks_lead_to_the_neighbours_within_the_column(int size, int place, int row, string wanted)
    {
        var lines = MakeLines();

        lines.OpenFromSelected(size, place, row, bToBoss: false);

        Assert.Equal(wanted, Shown(lines));
    }

    [Theory]
    [InlineData(3, 2, 1, "2>1")]
    [InlineData(5, 0, 1, "0>1")]
    [InlineData(4, 3, 3, "3>3")]
    public void The_way_that_is_chosen_is_a_single_track(int size, int place, int target, string wanted)
    {
        var lines = MakeLines();
        lines.OpenFromSelected(size, place, 1, bToBoss: false);

        lines.OpenFromSelectedMyPos(size, size, place, target, bFromStart: false, bToBoss: false);

        Assert.Equal(wanted, Shown(lines));
    }

    static string Shown(ZVCDiveGameSectorLines lines) =>
        string.Join(
            ' ',
            lines
                .m_lstLinesEven.Concat(lines.m_lstLinesOdd)
                .Where(static bundle => bundle.ActiveSelf)
                .SelectMany(static bundle => bundle.Children)
                .Where(static track => track.ActiveSelf)
                .Select(static track => track.Name)
        );

    static ZVCDiveGameSectorLines MakeLines()
    {
        var lines = new SceneObject("Lines").AddComponent<ZVCDiveGameSectorLines>();
        lines.m_lstLinesEven = Bundles(lines.Object, 4);
        lines.m_lstLinesOdd = Bundles(lines.Object, 5);
        lines.Init();
        return lines;
    }

    static List<SceneObject> Bundles(SceneObject parent, int places) =>
        [.. Enumerable.Range(0, places).Select(place => Bundle(new SceneObject("From", parent), place, places))];

    static SceneObject Bundle(SceneObject bundle, int place, int places)
    {
        for (var to = Math.Max(0, place - 1); to <= Math.Min(places - 1, place + 1); to++)
        {
            _ = new SceneObject($"{place}>{to}", bundle);
        }

        return bundle;
    }
}
