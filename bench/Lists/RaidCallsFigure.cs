/*
 * Times the world map's list of events as it opens, as 60 calls for help arrive and as they
 * scroll. The server is given the number of calls before the scene is entered. One list of frame
 * times serves both the arrival and the scrolling.
 */
using Veltrane.Roads;

namespace Veltrane.Bench;

public sealed class RaidCallsFigure : ScreenFigure
{
    const int Calls = 60;
    const int Rows = 50;
    const float RowHeight = 80;

    public override void Measure(Road road, Figures figures)
    {
        road.Server($"calls {Calls}");
        road.GoToScene(ZVM_SCEN_ID.NSI_WORLDMAP);
        road.Settle();
        void Open() => road.Find<ZVCUIWorldMap>()!.OpenEventList();
        figures.AtMost("the list of events opens for the first time", WithFrame(road, Open), "ms", 50);
        var list = ZVCPopupWorldMapEventList.Instance!;
        figures.AtMost("it opens again", Milliseconds(road, _ => Open(), list.Close), "ms", 16);

        List<double> frames = [];
        road.FrameEnded += Watch;
        road.Click("Calls for help");
        road.Until(() => list.m_LoopScrollRect.TotalCount == Calls, $"{Calls} calls for help");
        // WithFrame steps frames too, so a Watch still attached would add the scrolling frames
        // twice.
        road.FrameEnded -= Watch;
        figures.AtMost($"the slowest frame while {Calls} calls for help arrive", frames.Max(), "ms", 16);
        // Without this the arrival's slowest frame could show up in the scrolling figure.
        frames.Clear();
        foreach (var direction in new[] { -1, 1, -1 })
        {
            for (var row = 0; row < Rows; row++)
            {
                frames.Add(WithFrame(road, () => list.m_LoopScrollRect.MoveContent(new(0, direction * RowHeight))));
            }
        }

        figures.AtMost("the slowest frame while they scroll", frames.Max(), "ms", 16);
        list.Close();
        road.Settle();

        void Watch() => frames.Add(road.LastFrame.Time.TotalMilliseconds);
    }
}
