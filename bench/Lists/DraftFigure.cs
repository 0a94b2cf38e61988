/*
 * Plays a league draft through its screens and holds its longest frames to a limit. Measure bans
 * two units, then notes each frame's time with the room's state while PickUnits runs. That state
 * splits the frames into the first pick and the later ones. At the end the draft is given up and
 * the arena left.
 */
using Veltrane.Client;
using Veltrane.Model;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>A league draft with 2,000 units to pick from.</summary>
public sealed class DraftFigure : ScreenFigure
{
    public override void Measure(Road road, Figures figures)
    {
        road.GoToScene(ZVM_SCEN_ID.NSI_GAUNTLET_INTRO);
        road.Click("League");
        road.Click("Find a match");
        road.WaitScene(ZVM_SCEN_ID.NSI_GAUNTLET_LEAGUE_ROOM);
        Ban(road, "1");
        Ban(road, "2");
        List<(double Time, string Step)> frames = [];
        // Without room data the step is an empty string, which neither filter below lets through.
        void Watch() => frames.Add((road.LastFrame.Time.TotalMilliseconds, $"{ZVCLeaguePVPMgr.DraftRoomData?.roomState}"));
        road.FrameEnded += Watch;
        road.PickUnits();
        road.FrameEnded -= Watch;
        // Max throws on an empty sequence, so a draft that never showed PICK_UNIT_1 fails here.
        var opening = frames.Where(static one => one.Step == "PICK_UNIT_1").Max(static one => one.Time);
        var updates = frames.Where(static one => one.Step.StartsWith("PICK_UNIT", StringComparison.Ordinal) && one.Step != "PICK_UNIT_1");
        figures.AtMost("a draft's pick list opens among 2,000 units in", opening, "ms", 50);
        figures.AtMost("the longest frame with a change in a draft", updates.Max(static one => one.Time), "ms", 16);
        road.Expect("Take away");
        road.Click("Give up");
        road.Click("OK");
        road.WaitScene(ZVM_SCEN_ID.NSI_GAME_RESULT);
        ArenaCommand.Leave(road);
    }

    static void Ban(Road road, string place)
    {
        road.Click($"{nameof(ZVCDeckViewUnitSelectListSlot)}#{place}");
        road.Click("Ban");
        road.Frames(0.5f);
    }
}
