using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>
/// Plays the main story to its end with only what the game gives, and tells what each stage took.
/// It begins behind the tutorials, and <c>story new</c> at a first start. With a folder behind that it leaves the company there, for
/// <c>./play --player new --folder FOLDER --do "sign in; ..."</c>.
/// </summary>
static class StoryCommand
{
    const int MostDays = 14;
    const int MostBattlesBetweenStages = 20;
    const int MostMegabytes = 500;

    public static bool Run(string[] arguments)
    {
        var player = arguments.FirstOrDefault("rookie");
        return Figures.OnRoad(
            new RoadOptions { Player = player, Folder = arguments.ElementAtOrDefault(1) },
            (road, figures) =>
            {
                if (player == RoadOptions.NewPlayer)
                {
                    RoadScript.Load(Path.Combine(Repository.Root, "tests", "Roads", "story.road")).Play(road);
                    // The last lessons lie between the next jobs.
                    new Newcomer(road, isHurried: true).PlayOn(static () =>
                        ZVCTutorialManager.TutorialCompleted(TutorialStep.HRNegotiate) && !ZVCGameEventManager.IsEventPlaying()
                    );
                }

                var campaign = new Campaign(road);
                campaign.Play();
                figures.AtMost("the story takes", campaign.Day, "days", MostDays);
                figures.AtMost("the longest wait for a stage", campaign.LongestDetour, "battles", MostBattlesBetweenStages);
                road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
                figures.AtMost("memory at home after it", Environment.WorkingSet / 1024.0 / 1024.0, "MB", MostMegabytes);
                Figures.Say(
                    "  of it the collector's",
                    $"{GC.GetGCMemoryInfo().TotalCommittedBytes >> 20} MB, {GC.GetTotalMemory(true) >> 20} MB in use"
                );
            }
        );
    }
}
