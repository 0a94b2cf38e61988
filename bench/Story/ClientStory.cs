using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>The main story through the real client.</summary>
static class ClientStory
{
    const int MostDays = 14;
    const int MostBattlesBetweenStages = 20;
    const int MostMegabytes = 500;

    public static bool Run(string player, string? folder) =>
        Figures.OnRoad(
            new RoadOptions { Player = player, Folder = folder },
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
