/*
 * Checks how floating battle texts find a free place: Take returns the position for a text of a
 * given size and lifetime, a row higher when neighbours are in the way, or null when no row is
 * free.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

public class TextCrowdTests
{
    [Fact]
    public void A_text_moves_up_past_its_neighbours_and_gives_up_only_while_all_rows_are_taken()
    {
        TextCrowd crowd = new();
        // Texts are 100 wide and 40 high. The one at 30 hits the first and moves up to 40, the one
        // at 60 finds both rows taken, and 200 is clear of them all.
        Assert.Equal([0, 40, null, 0], [Height(x: 0), Height(x: 30), Height(x: 60), Height(x: 200)]);
        // Delayed by 1, it begins as the first ones end, so the bottom row is free. It then lasts
        // until 2, which pushes the next text, at 1.5, up to 40.
        Assert.Equal(0, Height(x: 0, delay: 1));
        Assert.Equal(40, Height(x: 0, now: 1.5f));

        float? Height(float x, float now = 0, float delay = 0) =>
            crowd.Take(new(x, 0, 0), new Vector2(100, 40), rows: 2, now, delay, lasts: 1)?.Y;
    }

    [Fact]
    public void A_text_that_rises_does_not_end_in_an_elder()
    {
        TextCrowd elders = new();
        elders.Take(new(0, 50, 0), new Vector2(100, 40), rows: 1, now: 0, delay: 0, lasts: 1);
        Assert.NotNull(Take(new(elders)));
        // The elder sits at height 50. A text starting at 0 fits below it, but rising by 40 would
        // carry it into the elder, and there is no second row.
        Assert.Null(Take(new(elders, rise: 40)));

        static Vector3? Take(TextCrowd crowd) => crowd.Take(Vector3.Zero, new Vector2(100, 40), rows: 1, now: 0, delay: 0, lasts: 1);
    }
}
