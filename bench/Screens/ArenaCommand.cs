using Veltrane.Client;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>The arena: how fast its lobby and tabs open and its rankings scroll, when a replay begins, and whether matches leave memory behind.</summary>
static class ArenaCommand
{
    const string Account = "veteran";
    const int OpeningFrames = 5;
    const int Matches = 20;

    /// <summary>By then all that is kept for good has been read.</summary>
    const int First = 3;

    static readonly string[] Tabs = ["Strategy", "Sparring", "Revenge", "Rankings", "Opponents", "Replays", "Friendly", "Ranked"];

    public static bool Run(string[] arguments) =>
        Figures.OnRoad(
            new RoadOptions { Player = Account },
            static (road, figures) =>
            {
                road.ChecksRecord = false;
                MeasureLobby(road, figures);
                MeasureMatches(road, figures);
            }
        );

    static void MeasureLobby(Road road, Figures figures)
    {
        road.GoToScene(ZVM_SCEN_ID.NSI_GAUNTLET_INTRO);
        road.Settle();
        for (var visit = 1; visit <= 2; visit++)
        {
            var (which, limit) = visit == 1 ? ("first", 50) : ("second", 16);
            road.Click("Ranked");
            figures.AtMost(
                $"the lobby, {which} time",
                LongestFrame(road, () => ZVCUIGauntletLobby.OpenedInstance is not null),
                "ms",
                limit
            );
            road.Settle();
            if (visit == 1)
            {
                road.Click("Claim");
            }

            foreach (var tab in Tabs)
            {
                road.Settle();
                road.Click(tab);
                figures.AtMost($"  {tab}", LongestFrame(road, static () => true), "ms", limit);
            }

            if (visit == 1)
            {
                MeasureScrolling(road, figures);
            }

            road.Settle();
            road.Press(Key.Escape);
            road.WaitScene(ZVM_SCEN_ID.NSI_GAUNTLET_INTRO);
            road.Settle();
        }
    }

    /// <summary>A touch has the whole list sent.</summary>
    static void MeasureScrolling(Road road, Figures figures)
    {
        road.Settle();
        road.Click("Everyone");
        road.Settle();
        road.Scroll("People", 1);
        road.Settle();
        var list = ZVCUIGauntletLobby.OpenedInstance!.m_ZVCUIGauntletLobbyRank.m_Ranking.m_List;
        var times = new List<double>();
        for (var line = 0; line < list.TotalCount; line++)
        {
            list.ScrollTo(line, 0);
            road.Frame();
            times.Add(road.LastFrame.Time.TotalMilliseconds);
        }

        figures.AtMost($"the longest frame while {list.TotalCount} ranks go by", times.Max(), "ms", 16);
        figures.AtMost("half of them", ScreenWatch.Median(times), "ms", 16);
    }

    static void MeasureMatches(Road road, Figures figures)
    {
        var growth = new Growth();
        for (var match = 1; match <= Matches; match++)
        {
            road.Server.Tell($"match rival {Account}");
            road.WaitPlay();
            road.FightAutomatically();
            if (match == 1)
            {
                road.NoteEnd();
            }
            else
            {
                road.Frames(20);
                road.Server.Tell($"decide {Account} true");
            }

            road.WaitScene(ZVM_SCEN_ID.NSI_GAME_RESULT);
            road.Expect("Statistics");
            if (match == 1)
            {
                road.KeepReplay();
            }

            Leave(road);
            if (match == 1)
            {
                MeasureReplay(road, figures);
            }
            else if (match == First)
            {
                growth.Begin();
            }
        }

        growth.End(figures, $"{Matches} matches against {First}");
    }

    static void MeasureReplay(Road road, Figures figures)
    {
        // Frames are at least as long as the clock says, however fast they are made here.
        var (seconds, work) = (0.0, 0.0);
        void Add()
        {
            if (road.Game.GetNowScenID() != ZVM_SCEN_ID.NSI_GAME || road.Game.GetNowScenState() != ZVC_SCEN_STATE.NSS_START)
            {
                seconds += Math.Max(road.FrameTime, road.LastFrame.Time.TotalSeconds);
                work += road.LastFrame.Time.TotalMilliseconds;
            }
        }

        road.FrameEnded += Add;
        road.PlayReplay();
        road.FrameEnded -= Add;
        Figures.Say("work until a replay is on the screen", $"{work:0} ms");
        figures.AtMost("a replay is on the screen after", seconds, "s", 1);
        road.Press(Key.Escape);
        road.Click("Options");
        road.Click("Leave");
        road.Click("OK");
        road.WaitScene(ZVM_SCEN_ID.NSI_GAME_RESULT);
        road.Expect("Continue");
        Leave(road);
    }

    /// <summary>Through the result, however many pages it has.</summary>
    public static void Leave(Road road)
    {
        road.Frames(2);
        while (road.Game.GetNowScenID() != ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY)
        {
            road.Click("Continue");
            road.Frames(2);
        }

        road.Settle();
    }

    static double LongestFrame(Road road, Func<bool> hasBegun)
    {
        var (longest, left) = (0.0, OpeningFrames);
        while (left > 0)
        {
            road.Frame();
            longest = Math.Max(longest, road.LastFrame.Time.TotalMilliseconds);
            left -= hasBegun() ? 1 : 0;
        }

        return longest;
    }
}
