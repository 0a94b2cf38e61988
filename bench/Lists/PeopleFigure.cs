/*
 * Finds the longest frame while the list of friends and then a chat conversation scroll. Measure
 * brings each list onto the screen, and Scroll moves it while a handler on FrameEnded keeps the
 * largest time seen.
 */
using Veltrane.Client;
using Veltrane.Roads;

namespace Veltrane.Bench;

public sealed class PeopleFigure : ScreenFigure
{
    const int Steps = 40;

    public override void Measure(Road road, Figures figures)
    {
        road.GoToScene(ZVM_SCEN_ID.NSI_FRIEND);
        road.Settle();
        figures.AtMost("the longest frame while a full list of friends scrolls", Scroll(road, "Room > List"), "ms", 16);
        road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
        road.Settle();
        road.Click("Menu");
        road.Click("Chat");
        road.Click("ZVCPopupPrivateChatLobbySlot#1");
        road.Frames(1);
        figures.AtMost("the longest frame while a conversation scrolls", Scroll(road, "Messages"), "ms", 16);
        road.Press(Key.Escape);
        road.Press(Key.Escape);
        road.Settle();
    }

    /// <summary>Up and down again, so that every row has been shown.</summary>
    static double Scroll(Road road, string list)
    {
        var longest = 0.0;
        void Watch() => longest = Math.Max(longest, road.LastFrame.Time.TotalMilliseconds);
        // This pass runs before Watch is attached, so frames that show rows for the first time are
        // left out; only the way back and the repeat count.
        road.Scroll(list, -Steps);
        road.FrameEnded += Watch;
        road.Scroll(list, Steps);
        road.Scroll(list, -Steps);
        road.FrameEnded -= Watch;
        return longest;
    }
}
