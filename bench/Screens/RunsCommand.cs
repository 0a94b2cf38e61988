using Veltrane.Client;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>What a player does again and again, and whether memory grows with it: maps with their battles, and races.</summary>
static class RunsCommand
{
    const int Battles = 30;
    const int Races = 20;

    /// <summary>By then all that is kept for good has been read.</summary>
    const int First = 3;

    public static bool Run(string[] arguments) =>
        Figures.OnRoad(
            new RoadOptions { Player = "veteran" },
            static (road, figures) =>
            {
                road.ChecksRecord = false;
                MeasureRaces(road, figures);
                MeasureMaps(road, figures);
            }
        );

    static void MeasureRaces(Road road, Figures figures)
    {
        var (race, growth, times) = (ZVCPopupEventRace.Instance!, new Growth(), new List<double>());
        for (var round = 1; round <= Races; round++)
        {
            race.Open(RaceTeam.TeamA, Figure("MAREN"), Figure("LUCAN"));
            road.Frames(1);
            race.OnRecv(new() { isWin = round % 2 == 0, selectLine = round % 2 });
            for (var frame = 0; frame < 600; frame++)
            {
                road.Frame();
                times.Add(road.LastFrame.Time.TotalMilliseconds);
            }

            race.Close();
            road.Settle();
            if (round == First)
            {
                growth.Begin();
            }
        }

        times.Sort();
        figures.AtMost("a frame of a running race, half of them", times[times.Count / 2], "ms", 2);
        figures.AtMost("99 % of them", times[times.Count * 99 / 100], "ms", 2);
        growth.End(figures, $"{Races} races against {First}");
    }

    static string Figure(string name) => ZVMUnitManager.GetUnitTempletBase("ZVM_UNIT_" + name)!.m_SpineSDName;

    static void MeasureMaps(Road road, Figures figures)
    {
        // Only a map that has been won plays by itself.
        var maps = ZVMWarfareTemplet.Values.OrderByDescending(static map => map.MapTemplet!.m_MapSizeX).ToList();
        maps.ForEach(map => road.Server.Tell($"clear {map.StageTemplet!.Key}"));
        road.SignInAgain();
        var (growth, battles, wasFighting) = (new Growth(), 0, false);
        road.FrameEnded += () =>
        {
            var isFighting = road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_GAME;
            battles += isFighting && !wasFighting ? 1 : 0;
            wasFighting = isFighting;
        };
        for (var run = 0; battles < Battles; run++)
        {
            road.PlayMap(maps[run % maps.Count].m_WarfareStrID["ZVM_WARFARE_".Length..], run);
            road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
            road.Settle();
            if (!growth.HasBegun && battles >= First)
            {
                growth.Begin();
            }
        }

        growth.End(figures, $"{battles} warfare battles against the first map's");
    }
}
