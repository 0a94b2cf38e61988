using System.Globalization;

namespace Veltrane.Roads;

/// <summary>Plays the road that the command line asks for: the file, then the scene, then the loose steps, then the picture.</summary>
static class UnattendedRun
{
    public static int Play(RoadCommand options)
    {
        var script = options.RoadFile is { } file ? RoadScript.Load(file) : new RoadScript();
        if (options.RoadFile is not null)
        {
            // A road names the numbers that it expects as the tests read them.
            CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        }

        var loose = new RoadScript().Add(options.Steps ?? "", "--do");
        // The day on which the tests play it. What has been changed about it would come to another account.
        var road = (options.RoadFile is null ? new() : script.TestOptions with { Account = null }) with
        {
            HasWindow = !options.Headless,
            ReadsProofs = options.ReadsProofs,
            ShowsLongest = options.ShowsLongest,
            IsWatched = options.IsWatched,
            IsVerbose = options.IsVerbose,
            Size = new Vector2(options.Width, options.Height),
            StopsAtTitle = options.Timings || options.Until == ZVM_SCEN_ID.NSI_LOGIN,
        };
        road = road with
        {
            Player = options.Player ?? script.Player ?? loose.Player ?? road.Player,
            Edition = options.Edition ?? script.Edition ?? loose.Edition ?? road.Edition,
            Language = options.Language ?? road.Language,
            Folder = options.Folder,
            ShotsFolder = options.ShotsFolder ?? road.ShotsFolder,
        };
        return Road.Play(
            road,
            road =>
            {
                if (options.Timings)
                {
                    Timings.Measure(road);
                }

                script.Play(road);
                Reach(road, options.Until);
                loose.Play(road);
                if (options.Shot is { } shot)
                {
                    road.Shot(shot);
                }
            }
        );
    }

    static void Reach(Road road, ZVM_SCEN_ID? scene)
    {
        if (scene is not { } target)
        {
            return;
        }

        if (ZVCScenManager.GetScenManager() is null)
        {
            road.SignIn();
        }

        road.GoToScene(target);
        Console.WriteLine($"{target} reached");
    }
}
