/*
 * Races two runners over courses from RaceCourse.MakeTwo, with the animation tables of the
 * repository, and checks that the faster course arrives first. The constructor resets the world
 * and loads both tables, and Dispose clears this shared state again. MakeRunner turns a course
 * into a runner by looking up each event in the race table and then its steps in the event table.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

public sealed class RaceTests : IDisposable
{
    const int TrackLength = 12;

    static readonly string Tables = Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content", "tables", "ab_script");

    public RaceTests()
    {
        World.Reset();
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_ANIMATION_EVENT_TEMPLET"] = File.ReadAllText(Path.Combine(Tables, "LUA_ANIMATION_EVENT_TEMPLET.lua")),
            ["LUA_EVENT_RACE_ANIMATION_TEMPLET"] = File.ReadAllText(Path.Combine(Tables, "LUA_EVENT_RACE_ANIMATION_TEMPLET.lua")),
        };
        ZVCAnimationEventManager.LoadFromLua();
        ZVCEventRaceAnimationManager.LoadFromLua();
    }

    public void Dispose()
    {
        World.Reset();
        GameTables.Drop();
        ZVMLua.Source = new ScriptTexts();
    }

    /// <summary>Of 500 such races, some 25 went wrong when each runner lost what a frame had left at the end of an event.</summary>
    [Fact]
    public void Who_is_to_win_comes_in_first_however_uneven_the_frames_are()
    {
        // The fixed seed gives the same frames on each run.
        var random = new Random(7);
        for (var race = 0; race < 500; race++)
        {
            var (faster, slower) = RaceCourse.MakeTwo(TrackLength);
            var (winner, loser) = (MakeRunner(faster), MakeRunner(slower));
            // The work is done in the condition: RunBoth moves both runners by one frame and ends
            // the loop when it returns true. About one frame in 30 is a long one of 0.1 to 0.3 s.
            while (!RaceRunner.RunBoth(loser, winner, random.Next(30) == 0 ? 0.1f + (random.NextSingle() * 0.2f) : 1f / 60)) { }

            Assert.True(
                winner.HasArrived && !loser.HasArrived,
                $"{string.Join(' ', faster.Events)} should beat {string.Join(' ', slower.Events)}"
            );
        }
    }

    static RaceRunner MakeRunner(RaceCourse course)
    {
        var actor = new SceneObject("Runner").AddComponent<ZVCAnimationActor>();
        // Both runners get isWinner false, so the courses alone decide.
        var runner = new RaceRunner(actor, null, null, isWinner: false);
        foreach (var type in course.Events)
        {
            var row = ZVCEventRaceAnimationManager.Find(type)!.Find(static row => row.IsRunner)!;
            var silent = ZVCAnimationEventManager
                .Find(row.m_AnimationEventSetID)!
                .FindAll(static step => step.m_AniEventType != AnimationEventType.PLAY_SOUND);
            // Each event gets a way of length 1, so its speeds and times settle how long it takes.
            runner.Add([new(actor, null, silent, Vector3.Zero, Vector3.UnitX)]);
        }

        return runner;
    }
}
