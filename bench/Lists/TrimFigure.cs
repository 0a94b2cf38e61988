/*
 * Times the trim dungeon's screen as it opens and as its levels scroll. The last timed opening
 * leaves it open for the scrolling, which moves the content one row a frame.
 */
using Veltrane.Roads;

namespace Veltrane.Bench;

public sealed class TrimFigure : ScreenFigure
{
    const float RowHeight = 80;

    public override void Measure(Road road, Figures figures)
    {
        road.GoToScene(ZVM_SCEN_ID.NSI_TRIM);
        road.Settle();
        var screen = ZVCUIPopupTrimDungeon.Instance!;
        figures.AtMost("a trim with 60 cleared levels opens", Milliseconds(road, _ => screen.Open(1), screen.Close), "ms", 50);
        road.Settle();
        List<double> frames = [];
        // Three passes of 50 rows, each 50 × 80 = 4,000 long, give 150 frames.
        foreach (var direction in new[] { -1, 1, -1 })
        {
            for (var row = 0; row < 50; row++)
            {
                frames.Add(WithFrame(road, () => screen.m_trimLevelScrollRect.MoveContent(new(0, direction * RowHeight))));
            }
        }

        figures.AtMost("the slowest frame while its levels scroll", frames.Max(), "ms", 16);
        screen.Close();
    }
}
