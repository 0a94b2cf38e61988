using System.Diagnostics;
using System.Numerics;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>A crowded room of the office, with everybody on his feet.</summary>
static class OfficeBench
{
    const int Lounge = 1;
    const int Pieces = 90;
    const int People = 10;
    const int Rooms = 30;

    public static bool Run(string[] args)
    {
        var figures = new Figures();
        void Play(Road road)
        {
            road.ChecksRecord = false;
            road.GoToScene(ZVM_SCEN_ID.NSI_OFFICE);
            MeasureFrames(road, figures);
            MeasureRooms(road, figures);
        }

        return Road.Play(new RoadOptions { Player = "hoarder" }, Play) == 0 && figures.AllMet;
    }

    static void MeasureFrames(Road road, Figures figures)
    {
        figures.AtMost("into a room for the first time", Open(road), "ms", 50);
        var room = ZVCUIOffice.Instance!.m_OfficeBuilding;
        Fill(room, road);
        road.Frames(5);
        FrameFigures.Measure(
            road,
            figures,
            frames: 1800,
            frame =>
            {
                foreach (var (number, character) in room.GetCharacterEnumerator().Index())
                {
                    var (y, x) = MathF.SinCos((frame / 90f) + number);
                    character.Object.LocalPosition = new Vector3(x, y, 0) * (100 + (35 * number));
                }
            }
        );
    }

    /// <summary>Every second cell, as a player would fill it who wants it all.</summary>
    static void Fill(ZVCOfficeBuilding room, Road road)
    {
        room.ClearAllFunitures();
        var kinds = ZVMOfficeInteriorTemplet
            .InteriorValues.Where(static row => row is { Target: InteriorTarget.Floor, CellX: 1, CellY: 1 })
            .ToList();
        room.AddFuniture(
            Enumerable
                .Range(0, Pieces)
                .Select(i => new ZVCOfficeFunitureData(i + 1, kinds[i % kinds.Count].Id, BuildingFloor.Floor, i % 10, i / 10, i % 2 == 0))
        );
        room.SetSDCharacters([.. road.User.m_ArmyData.m_dicMyUnit.Keys.Take(People)], []);
    }

    static void MeasureRooms(Road road, Figures figures)
    {
        var (times, early) = (new List<double>(), 0);
        for (var visit = 1; visit <= Rooms; visit++)
        {
            ZVCUIOffice.CheckInstanceAndClose();
            road.Frames(1);
            times.Add(Open(road));
            road.Frames(1);
            early = visit == 3 ? CountObjects(World.Roots) : early;
        }

        figures.AtMost("into a room that was seen before", times.Order().ElementAt(Rooms / 2), "ms", 16);
        figures.AtMost($"objects after {Rooms} rooms against 3", CountObjects(World.Roots) - early, "more", 0);
    }

    /// <returns>Milliseconds until it is to be seen.</returns>
    static double Open(Road road)
    {
        var watch = Stopwatch.StartNew();
        ZVCUIOffice.Instance!.Open(Lounge);
        road.Frame();
        return watch.Elapsed.TotalMilliseconds;
    }

    static int CountObjects(IEnumerable<SceneObject> objects) => objects.Sum(static one => 1 + CountObjects(one.Children));
}
