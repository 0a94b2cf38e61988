/*
 * Takes a player through StoryRun on the real client, prints each stage's result, and then checks
 * the memory of the whole process. A first start plays a road script and the remaining lessons
 * beforehand, because the story run does not begin until the tutorial step is completed and no
 * event is playing.
 */
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>The main story through the real client.</summary>
static class ClientStory
{
    const int MostMegabytes = 500;

    /// <param name="beginning">A sample player's name, or that of a first start.</param>
    public static bool Run(StoryPlayer who, string beginning, string? folder, int seed) =>
        Figures.OnRoad(
            new RoadOptions { Player = beginning, Folder = folder },
            (road, figures) =>
            {
                if (beginning == RoadOptions.NewPlayer)
                {
                    RoadScript.Load(Path.Combine(Repository.Root, "tests", "Roads", "story.road")).Play(road);
                    // The last lessons lie between the next jobs.
                    new Newcomer(road, isHurried: true).PlayOn(static () =>
                        ZVCTutorialManager.TutorialCompleted(TutorialStep.HRNegotiate) && !ZVCGameEventManager.IsEventPlaying()
                    );
                }

                (road.WatchesCutscenes, road.Patience) = (false, 60);
                road.Server($"seed {seed}");
                foreach (var stage in new StoryRun(new ClientCompany(road, seed), who).Play())
                {
                    Console.WriteLine(stage);
                }

                // Home is the common place to measure, whatever the last stage left loaded.
                road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
                figures.AtMost("memory at home after it", Environment.WorkingSet / 1024.0 / 1024.0, "MB", MostMegabytes);
                // GetTotalMemory(true) forces a collection, so it comes after the working set has
                // been read. Shifting by 20 turns bytes into whole megabytes.
                Figures.Say(
                    "  of it the collector's",
                    $"{GC.GetGCMemoryInfo().TotalCommittedBytes >> 20} MB, {GC.GetTotalMemory(true) >> 20} MB in use"
                );
            }
        );
}
